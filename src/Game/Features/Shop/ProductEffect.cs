namespace Tarnwick.Game.Features.Shop;

/// <summary>What a purchase changes at once. The goods of a pack come by mail.</summary>
/// <param name="also">What else it does: some of <see cref="Deeds"/>, and "flag" for what one has or hasn't.</param>
sealed class ProductEffect(StoreProduct product, string[] also)
{
    const int AfterAds = 104;

    static readonly Dictionary<string, Action> Deeds = new()
    {
        ["flag"] = static () => { },
        ["quickForge"] = static () => DB_PlayerGameData.Ins.equipAccelNum.Value = 1,
        ["farewell"] = static () => ShopManager.instance.OfferOnce(AfterAds),
    };

    readonly bool _isFlag = also.Contains("flag");

    /// <summary>Writes it down, as part of one save.</summary>
    public void Apply()
    {
        if (product.Price.Points > 0) GoodsKind.Of(GoodsType.Mileage).Add(product.Price.Points);
        product.Limit.Count(_isFlag);
        product.Subscription?.Begin();
        if (product.Offer is { } offer) offer.End.Value = 0;
        foreach (string deed in also) Deeds[deed]();
        foreach (var goods in product.AtOnce) goods.Give();
    }
}
