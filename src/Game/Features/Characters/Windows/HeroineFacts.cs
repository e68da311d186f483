using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>What a heroine's numbers are: attack, speed, range, and what owning her gives.</summary>
sealed class HeroineFacts : Panel
{
    const float RowHeight = 30;

    readonly Label _attack = Value(), _speed = Value(), _range = Value();
    readonly Label _own = new(Style.NoteText with { Color = Style.Text }, Align.End) { Grow = 1 };

    public HeroineFacts(Action explain) : base(Style.Card)
    {
        Add(new Column
        {
            Pad = new(8, 6),
            Content =
            [
                Fact(Icon.Sword, "Party/Attack", _attack),
                Fact(Icon.Bolt, "Party/AttackSpeed", _speed),
                Fact(Icon.Bow, "Party/AttackRange", _range, new IconView(Icon.Question, 20)),
                Fact(Icon.Heart, "Party/Owned", _own),
            ],
        });
        Add(new Button(Surface.None, explain) { Name = "stats", Fills = true });
    }

    public void Show(CharacterInfo she)
    {
        _attack.Text = Words.Whole(she.Attack);
        _speed.Text = Numbers.Text(she.attackSpeed);
        _range.Text = Numbers.Text(she.attackRange);
        _own.Text = she.OwnEffect;
    }

    static Label Value() => new(Style.BodyText, Align.End) { Grow = 1 };

    static Row Fact(Icon icon, string term, Label value, Node? hint = null) => new()
    {
        Height = RowHeight,
        Gap = Style.Tight,
        Content = [new IconView(icon, 26), Words.Term(term, Style.NoteText), hint, value],
    };
}
