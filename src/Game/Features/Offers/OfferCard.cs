using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>A limited offer in small: its pack, its name and the time left.</summary>
sealed class OfferCard : Button
{
    /// <summary>Pictures are asked for before they scroll into sight.</summary>
    const float Ahead = 500;

    public OfferCard(LimitedOffer offer, Action chosen) : base(Style.Card, chosen)
    {
        var product = StoreProduct.Of(offer.Product);
        Name = $"offer {offer.Slot}";
        Height = 204;
        Add(new Column
        {
            Fills = true,
            Pad = new(7, 7, 7, 4),
            Items = Align.Center,
            Content =
            [
                new Panel(Style.Patch(Grounds.Of(product.Ground))) { Width = 226, Grow = 1, Content = [new IconView(product.Picture, 108).Pinned(.5f, .5f)] },
                new Label(Style.BodyText with { Size = 19 }, Align.Center) { Text = product.Name, Width = 222, Wraps = true },
                new TimeLeft(() => offer.SecondsLeft) { Height = 34 },
            ],
        });
    }

    /// <summary>Of the hundred and more that may run, those far out of sight aren't even begun.</summary>
    protected override SKRect Reach => SKRect.Inflate(Bounds, Ahead, Ahead);
}
