using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>A bonus of a class; while it is dark, the rank stands there that lights it.</summary>
sealed class ClassBonus : Row
{
    readonly IconView _icon, _lit = new(Icon.Taken, 24);
    readonly Label _words, _rank;

    public ClassBonus(Icon icon, string term, Bonus bonus, string rank)
    {
        Grow = 1;
        Gap = 6;
        _icon = new IconView(icon, 27);
        _words = new Label(Style.NoteText) { Term = term, Values = [BonusWords.Write(bonus)], Grow = 1 };
        _rank = Words.Plain(rank, Style.NoteText);
        Content = [_icon, _words, _lit, _rank];
    }

    public void Show(bool isLit)
    {
        _icon.Alpha = isLit ? 1 : .35f;
        _words.Style = isLit ? Style.NoteText with { Color = Style.Text } : Style.NoteText;
        _lit.Active = isLit;
        _rank.Active = !isLit;
    }
}
