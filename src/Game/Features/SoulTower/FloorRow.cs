using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SoulTower;

/// <summary>One floor of the tower and what it pays.</summary>
sealed class FloorRow : Panel
{
    /// <summary>What lies far above is hardly seen.</summary>
    const float PalerByFloor = .25f;

    readonly IconView _mark = new("", 40);
    readonly Label _name = new(Style.HeadingText) { Term = "Tower/Floor", Name = "floor" };
    readonly GoodsLabel _pay = new(null, 38, Style.HeadingText);

    public FloorRow() : base(Style.Card)
    {
        Grow = 1;
        Add(new Row { Fills = true, Pad = new(14, 4, 18, 4), Gap = 12, Content = [_mark, _name.Growing(), _pay] });
    }

    /// <param name="ahead">1 is the next one; below that they are won.</param>
    public void Show(int floor, int ahead)
    {
        _name.Values = [floor];
        _pay.Amount = floor > 0 ? TowerRuns.PayOf(floor) : null;
        _mark.Picture = IconPictures.Name(ahead < 1 ? Icon.Taken : ahead == 1 ? Icon.SoulTower : Icon.Lock);
        Surface = ahead < 1 ? Style.DoneCard : ahead == 1 ? Style.ChosenCard : Style.Well;
        Alpha = floor < 1 ? 0 : 1 - PalerByFloor * Math.Max(0, ahead - 1);
    }
}
