using Tarnwick.Game.Features.Shop;

namespace Tarnwick.Game.Features.Offers;

/// <summary>All limited offers that run, the next one to end first, each with its time left.</summary>
sealed class OffersPage : Node
{
    public OffersPage()
    {
        Fills = true;
        Add(new ShelfPage(new OfferStall(), above: null, new ProductShelf(Running, LimitedOffers.Ins) { IsAlone = true }));
    }

    protected override void OnShown() => LimitedOffers.Ins.Seen();

    static IEnumerable<StoreProduct> Running() =>
        LimitedOffers.Ins.Running.OrderBy(static offer => offer.SecondsLeft).Select(static offer => StoreProduct.Of(offer.Product));
}
