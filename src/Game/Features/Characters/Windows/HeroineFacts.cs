using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>What a heroine's numbers are: attack, speed, range, and what owning her gives.</summary>
sealed class HeroineFacts : Panel
{
    const float RowHeight = 30;

    readonly Label _attack = Value(), _speed = Value(), _range = Value();
    readonly GrowthArrow _arrow = new();
    readonly Label _next = new(Style.GainText) { Name = "next attack", Plain = true };
    readonly Label _own = new(Style.NoteText with { Color = Style.Text }, Align.End) { Grow = 1 };

    public HeroineFacts(Action explain) : base(Style.Card)
    {
        Add(new Column
        {
            Pad = new(8, 6),
            Content =
            [
                Fact(Icon.Sword, "Party/Attack", _attack, _arrow, _next),
                Fact(Icon.Bolt, "Party/AttackSpeed", _speed),
                Fact(Icon.Bow, "Party/AttackRange", new IconView(Icon.Question, 20), _range),
                Fact(Icon.Heart, "Party/Owned", _own),
            ],
        });
        Add(new Button(Surface.None, explain) { Name = "stats", Fills = true });
    }

    /// <param name="next">Her attack at the next level, where she can have one.</param>
    public void Show(CharacterInfo she, int? next = null)
    {
        _attack.Text = Words.Whole(she.Attack);
        _arrow.Active = _next.Active = next != null;
        _next.Text = next is { } attack ? Words.Whole(attack) : "";
        _speed.Text = Numbers.Text(she.attackSpeed);
        _range.Text = Numbers.Text(she.attackRange);
        _own.Text = she.OwnEffect;
    }

    static Label Value() => new(Style.BodyText, Align.End) { Grow = 1 };

    static Row Fact(Icon icon, string term, params Node[] value) => new()
    {
        Height = RowHeight,
        Gap = Style.Tight,
        Content = [new IconView(icon, 26), Words.Term(term, Style.NoteText), .. value],
    };
}
