using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The deed of the window: it stays pressed while the line is out.</summary>
sealed class CastButton : Button
{
    readonly IconView _rod = new("", 74);
    readonly Label _deed = new(Style.TitleLight) { Name = "deed" }, _left = new(Style.BodyLight) { Name = "left" };

    public CastButton() : base(Style.GreatButton(Style.Honey))
    {
        Name = "main";
        Width = 300;
        Height = 114;
        Add(new Row { Pin = new(.5f, .5f), Gap = Style.Gap, Content = [_rod, new Column { Content = [_deed, _left] }] });
    }

    public void Write(FishingTrip trip)
    {
        var color = FishingEnergy.Now > 0 || trip.IsLineOut ? Style.Honey : Style.Idle;
        Surface = trip.IsLineOut ? Style.GreatButton(color) with { Lip = 0 } : Style.GreatButton(color);
        _rod.Picture = Rod.PictureAt(Rod.Level);
        _deed.Term = trip.IsLineOut ? "Fishing/Out" : "Fishing/Cast";
        (_left.Term, _left.Values) = ("Fishing/CastsLeft", [Words.Whole(FishingEnergy.Now)]);
    }
}
