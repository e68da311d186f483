using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>A set of abilities to choose: its number and a bar for each place, the better the taller; or what opens it.</summary>
sealed class SetCard : Node
{
    readonly int _number;
    readonly Label _digit;
    readonly AbilityBars _bars = new() { Grow = 1, Height = 50 };
    readonly Row _open, _closed;

    public SetCard(int number)
    {
        _number = number;
        Fills = true;
        _digit = Words.Plain($"{number + 1}", Style.TitleText);
        _open = Add(new Row { Fills = true, Pad = new(18, 8, 16, 8), Gap = 14, Content = [_digit, _bars] });
        _closed = Add(new Row
        {
            Pin = new(.5f, .5f),
            Gap = 8,
            Content =
            [
                new IconView(Icon.Lock, 38),
                new Column
                {
                    Content =
                    [
                        Words.Term("Abilities/Preset", Style.SoftText with { LineHeight = 1.1f }, Align.Start, number + 1),
                        Words.Term("Abilities/SlateLevel", Style.NoteText with { LineHeight = 1.1f }),
                    ],
                },
            ],
        });
    }

    public void Show()
    {
        var set = AbilitySet.All[_number];
        bool isChosen = set == AbilitySet.Current;
        (_open.Active, _closed.Active) = (set.IsOpen, !set.IsOpen);
        _digit.Style = isChosen ? Style.TitleLight : Style.TitleText with { Color = Style.TextSoft };
        _bars.Show(set, isChosen);
        Tip = set.IsOpen && set.Places.Any(static place => place.Kind != null) ? () => new SetTip(set) : null;
    }
}
