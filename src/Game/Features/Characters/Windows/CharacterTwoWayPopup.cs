using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Asks a newcomer whether she wants to begin with this heroine. Whoever lets her choose shows it.</summary>
public sealed class CharacterTwoWayPopup : Panel
{
    static readonly string[] Colours = ["", "#DA2858", "#9A6B14", "#2F85D6"];

    readonly Label _name = new(Style.HeadingText, Align.Center) { Name = "name" };
    readonly UICharacterMotion _figure = new(zoom: .48f) { Pin = new(.5f, 1, 0, -14) };

    /// <param name="confirm">Is given the number of the heroine who was chosen.</param>
    public CharacterTwoWayPopup(Action<int> confirm, Action decline) : base(Style.Window)
    {
        (Width, Height) = (640, 460);
        Solid = true;
        Add(new Column
        {
            Fills = true,
            Pad = new(28, 22),
            Gap = Style.Gap,
            Content =
            [
                Words.Term("Party/BeginWithHer", Style.TitleText, Align.Center),
                new Node { Grow = 1, Content = [_figure] },
                _name,
                new Row
                {
                    Gap = Style.Gap,
                    Content =
                    [
                        Buttons.Make("Party/Yes", Style.Honey, () => confirm(index), grow: 1).Named("yes"),
                        Buttons.Make("Party/No", Style.Sky, decline, grow: 1).Named("no"),
                    ],
                },
            ],
        });
    }

    /// <summary>One of the three whom a newcomer can choose: 1, 2 or 3.</summary>
    public int index { get; private set; }

    /// <summary>To be called when it stands in the scene.</summary>
    public void SetPopup(int candidate)
    {
        index = candidate;
        var she = CharacterInfoManager.instance.characters[candidate];
        _name.Text = $"<color={Colours[candidate]}>[ {Scene.Terms[she.characterClass.Term()]} ]</color> {she.name}";
        _figure.characterNum = candidate;
    }
}
