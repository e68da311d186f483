using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Puts a product on its card, as it is now.</summary>
public static class ProductShown
{
    /// <summary>A card that sells the product and keeps up with it.</summary>
    public static ProductCard MakeCard(this StoreProduct product, bool isLarge = false)
    {
        if (product.Offer is { IsFresh: true } offer) return OfferOpener.MakeCard(offer);
        var card = new ProductCard(product.Buy, isLarge) { Name = product.Id };
        card.Follows([.. product.Changes, DataChanged.OnLanguageChanged], () => card.Show(product));
        return card;
    }

    public static void Show(this ProductCard card, StoreProduct product)
    {
        var now = product.ForNow;
        card.Show(Ware(product, now), product.Stock(), now is { State: ProductState.Covered, Needs: { } need } ? CoverOf(need) : null);
    }

    /// <summary>Null where she can have as many as she likes.</summary>
    public static Stock? Stock(this StoreProduct product)
    {
        var limit = product.Limit;
        if (limit.Most == 0 || product.Offer != null) return null;
        return new(
            product.State == ProductState.SoldOut ? 0 : limit.Left, limit.Most, Enum.Parse<StockPeriod>($"{limit.Period}"),
            limit.Period == ResetPeriod.Ever ? null : () => limit.SecondsToReset!.Value);
    }

    /// <summary>A sentence that says what opens it.</summary>
    public static string Sentence(this ProductNeed need) => TextTable.Fill(TD.Text($"Product/Needs/{need.Kind}"), need.Level);

    /// <summary>What the button says: money, or the way to what is free. Goods say it themselves.</summary>
    public static string Words(this ProductPrice price) =>
        price.IsMoney ? price.Text : price.NeedsAd ? "Shop/WatchAd" : price.Goods is null ? "Kit/Claim" : "";

    public static Icon? Mark(this ProductPrice price) => price.NeedsAd ? Icon.Ad : null;

    static Product Ware(StoreProduct product, StoreProduct now) => new(now.Name, now.Picture, Grounds.Of(now.Ground), now.Price.Words())
    {
        Contents = [.. now.Contents.Where(reward => now.Does == "" || RewardLook.Of(reward).Count != "")],
        About = now.Does,
        Cost = now.Price.Goods,
        PriceIcon = now.Price.Mark(),
        SecondsLeft = product.Offer is { } offer ? () => offer.SecondsLeft : null,
        Praise = PraiseOf(product, now),
    };

    /// <summary>The large packs of diamonds hold more: the first time, and the largest one each time.</summary>
    static Praise? PraiseOf(StoreProduct product, StoreProduct now) =>
        now != product ? new(TD.Text("Shop/Twice"), TD.Text("Shop/FirstTime"))
        : product.Id == GrowingDiamonds.Product ? new(Percent("Shop/Bonus", GrowingDiamonds.BonusNow), Percent("Shop/BonusMost", GrowingDiamonds.BonusMost))
        : null;

    static string Percent(string term, int percent) => TextTable.Fill(TD.Text(term), percent);

    static Cover CoverOf(ProductNeed need) => new($"Product/Counted/{need.Kind}", need.Now, need.Level, need.Sentence());
}
