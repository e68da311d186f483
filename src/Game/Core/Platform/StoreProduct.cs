using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>What the store sells. Its price follows from the points that a purchase is worth.</summary>
/// <param name="Group">What kind of thing it is, as the store tells the buyer.</param>
/// <param name="TellsProgress">Attribution also learns how far the buyer had come.</param>
public sealed record StoreProduct(string Id, string Group, int Points, bool TellsProgress)
{
    const int Korea = 1, Japan = 3;

    static readonly Dictionary<string, StoreProduct> All = GameTable.Open("store-products.csv")
        .Read(static row => new StoreProduct(row.Text("productId"), row.Text("group"), row.Int("vip"), row.Text("attribution") == "detail"))
        .ToDictionary(static product => product.Id);

    public static StoreProduct? Find(string sku) => All.GetValueOrDefault(sku);

    public (string Currency, decimal Amount) PriceIn(int region) => region switch
    {
        Korea => ("KRW", Points * 100),
        Japan => ("JPY", Points * 10),
        _ => ("USD", Math.Ceiling(Points * .08m + .01m) - .01m),
    };
}
