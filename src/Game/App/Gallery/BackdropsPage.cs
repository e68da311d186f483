/*
 * Shows one land at a time, with buttons to the one before and after; Turn changes the index and
 * the number together, and the constructor's Turn(0) writes the first number without moving.
 */
using Tarnwick.Art.Backdrops;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The lands, walked through one after the other.</summary>
sealed class BackdropsPage : Node
{
    readonly Label _number = new(Style.HeadingLight, Align.Center) { Plain = true, Width = 160 };
    readonly LandView _land = new() { UnitsASecond = 160 };

    public BackdropsPage()
    {
        Fills = true;
        Add(_land);
        Add(new Row
        {
            Pin = new(.5f, 1, 0, -Style.Edge),
            Gap = Style.Gap,
            Content = [Buttons.Make("<", Style.Sky, () => Turn(-1)), _number, Buttons.Make(">", Style.Sky, () => Turn(1))],
        });
        Turn(0);
    }

    void Turn(int by)
    {
        // Adding Count keeps the remainder from being negative: from 0, a turn by -1 gives Count -
        // 1.
        _land.Index = (_land.Index + by + BackdropPictures.Count) % BackdropPictures.Count;
        _number.Text = $"{_land.Index}";
    }
}
