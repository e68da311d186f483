using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>A limited offer that the player begins herself, when she likes: its time runs only from then on.</summary>
static class OfferOpener
{
    public static ProductCard MakeCard(LimitedOffer offer)
    {
        var card = new ProductCard(() => Open(offer)) { Name = $"offer {offer.Slot}" };
        card.Follows([DataChanged.OnLanguageChanged], () => card.Show(Ware(offer)));
        return card;
    }

    static Product Ware(LimitedOffer offer)
    {
        var product = StoreProduct.Of(offer.Product);
        return new(product.Name, product.Picture, Grounds.Of(product.Ground), "Offers/Open")
        {
            Contents = product.Contents,
            PriceIcon = Icon.Offer,
            Praise = new(TextTable.Fill(TD.Text("Offers/Hours"), offer.Seconds / 3600), TD.Text("Offers/OnceOpen")),
        };
    }

    static void Open(LimitedOffer offer)
    {
        ShopManager.instance.OfferOnce(offer.Slot);
        PopupManager.instance.Popup(GameScenePopupIndex.HotDealPopup, offer.Slot);
    }
}
