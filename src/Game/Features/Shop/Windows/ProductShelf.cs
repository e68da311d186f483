using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>The cards of some products, as many beside each other as there is room for.</summary>
sealed class ProductShelf : Node
{
    readonly Func<IEnumerable<StoreProduct>> _products;
    readonly Grid _grid = new() { LeastCellWidth = ProductCard.LeastWidth, CellHeight = ProductCard.CardHeight, Gap = Style.Gap };
    StoreProduct[] _shown = [];

    /// <param name="products">In the order of the moment.</param>
    /// <param name="changes">What else may bring other products.</param>
    public ProductShelf(Func<IEnumerable<StoreProduct>> products, params Watched[] changes)
    {
        _products = products;
        Add(_grid);
        this.Follows([DB_PlayerGameData.Ins.vipAcc, Purchases.OnPurchaseItemUIUpdate, .. changes], Arrange);
    }

    void Arrange()
    {
        StoreProduct[] now = [.. _products()];
        if (now.SequenceEqual(_shown)) return;
        _shown = now;
        _grid.Refill(now.Select(product => product.MakeCard()));
    }
}
