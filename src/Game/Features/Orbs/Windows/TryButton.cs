using Tarnwick.Art.Altar;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>Tries one side of the orb: its sign, and how likely its next step is.</summary>
sealed class TryButton : Button
{
    readonly Label _chance = new(Style.TitleLight with { LineHeight = 1.1f }) { Name = "chance" };

    public TryButton(bool isSun, Action clicked) : base(Style.Button(Style.Honey, 20), clicked)
    {
        Name = isSun ? "try sun" : "try moon";
        Grow = 1;
        IdleSurface = Style.Button(Style.Idle, 20);
        var sign = new Painting((ink, size) => ink.At(size.Width / 2, size.Height / 2, 0, 1, () => OrbGem.PaintSign(ink, isSun, 27))) { Width = 62, Height = 62 };
        Add(new Row
        {
            Pin = new(.5f, .5f),
            Gap = Style.Gap,
            Content = [sign, new Column { Content = [Words.Term(isSun ? "Orbs/TrySun" : "Orbs/TryMoon", Style.BodyLight), _chance] }],
        });
    }

    public void Show(OrbMaking making, OrbSide side)
    {
        Interactable = making.CanTry(side);
        if (side.IsFull) _chance.Term = "Kit/Full";
        else _chance.Text = Numbers.Percent(making.ChanceOf(side));
    }
}
