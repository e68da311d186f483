using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>The cards of some products, as many beside each other as there is room for.</summary>
sealed class ProductShelf : Column
{
    const int Few = 4, OfFullWidth = 3;
    const float LargeHeight = 824;

    readonly Func<IEnumerable<StoreProduct>> _products;
    StoreProduct[] _shown = [];

    /// <param name="products">In the order of the moment.</param>
    /// <param name="changes">What else may bring other products.</param>
    public ProductShelf(Func<IEnumerable<StoreProduct>> products, params Watched[] changes)
    {
        _products = products;
        this.Follows([DB_PlayerGameData.Ins.vipAcc, Purchases.OnPurchaseItemUIUpdate, .. changes], Arrange);
    }

    /// <summary>Nothing else is on its page: a few cards take all of it.</summary>
    public bool IsAlone { get; init; }

    void Arrange()
    {
        StoreProduct[] now = [.. _products()];
        if (now.SequenceEqual(_shown)) return;
        _shown = now;
        Refill(IsAlone && now.Length <= Few ? LargeCards(now) : Cards(now));
    }

    static Grid Cards(StoreProduct[] products) => new()
    {
        LeastCellWidth = ProductCard.LeastWidth,
        CellHeight = ProductCard.CardHeight,
        Gap = Style.Gap,
        Content = products.Select(static product => product.MakeCard()),
    };

    /// <summary>One or two stand in the middle.</summary>
    static Row LargeCards(StoreProduct[] products)
    {
        float beside = Math.Max(0, OfFullWidth - products.Length) / 2f;
        return new()
        {
            Height = LargeHeight,
            Items = Align.Stretch,
            Gap = Style.Gap,
            Content = [new Node { Grow = beside }, .. products.Select(static product => product.MakeCard(isLarge: true).Growing()), new Node { Grow = beside }],
        };
    }
}
