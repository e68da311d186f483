using Tarnwick.Art.Places;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Essence;

/// <summary>Raises the level for what enemies of that world have dropped, again and again while it is held.</summary>
sealed class RiseButton : HoldableButton
{
    readonly Label _deed = new(Style.HeadingLight, Align.Center) { Term = "Essence/Rise" }, _price = new(Style.HeadingLight) { Name = "price", Plain = true };
    readonly IconView _flag = new("", 38);

    public RiseButton(Action rise) : base(Style.Button(Style.Honey), rise)
    {
        IdleSurface = Style.Button(Style.Idle);
        Add(new Row { Pin = new(.5f, .5f), Gap = 10, Content = [_deed, _flag, _price] });
    }

    public void Show(WorldEssence essence)
    {
        Interactable = essence.CanRise;
        _deed.Term = essence.IsFull ? "Kit/Full" : "Essence/Rise";
        _flag.Active = _price.Active = !essence.IsFull;
        _flag.Picture = PlacePictures.FlagOf(essence.World);
        if (!essence.IsFull) _price.Text = Words.Whole(essence.PriceFrom(essence.Level));
    }
}
