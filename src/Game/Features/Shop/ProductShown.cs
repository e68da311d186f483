using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Puts a product on its card, as it is now.</summary>
public static class ProductShown
{
    public static void Show(this ProductCard card, StoreProduct product)
    {
        var now = product.ForNow;
        card.Show(Ware(now), product.Limit.Most > 0 ? StockOf(product.Limit, now.State) : null, now is { State: ProductState.Covered, Needs: { } need } ? CoverOf(need) : null);
    }

    static Product Ware(StoreProduct product) => new(product.Name, product.Picture, Grounds.Of(product.Ground), PriceOf(product.Price))
    {
        Goods = [.. product.Contents.Select(GoodsAmount.Of).OfType<GoodsAmount>()],
        About = product.Does,
    };

    static string PriceOf(ProductPrice price) =>
        price.IsMoney ? price.Text : price.Goods is { } goods ? Words.Amount(goods.Count) : "Kit/Claim";

    static Stock StockOf(ProductLimit limit, ProductState state) => new(
        state == ProductState.SoldOut ? 0 : limit.Left, limit.Most, limit.Period switch
        {
            ResetPeriod.Day => StockPeriod.Day,
            ResetPeriod.Week => StockPeriod.Week,
            ResetPeriod.Month => StockPeriod.Month,
            _ => StockPeriod.Ever,
        }, limit.Period == ResetPeriod.Ever ? null : () => limit.SecondsToReset!.Value);

    static Cover CoverOf(ProductNeed need) =>
        new($"Product/Counted/{need.Kind}", need.Now, need.Level, RunningGame.Current.Get<Scene>().Terms.Format($"Product/Needs/{need.Kind}", need.Level));
}
