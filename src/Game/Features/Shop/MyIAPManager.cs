namespace Tarnwick.Game.Features.Shop;

/// <summary>The store that sells for money. Until it is built it has no products, so that no purchase can start.</summary>
public partial class MyIAPManager
{
    public static MyIAPManager Ins => RunningGame.Current.Find<MyIAPManager>() ?? RunningGame.Current.Put(new MyIAPManager());

    /// <summary>The currency of the product's local price, or null for one that isn't sold here.</summary>
    public virtual string? GetPriceCurrencyCode(string sku) => null;

    public virtual decimal GetPriceNumber(string sku) => 0;

    /// <summary>Opens the store's own purchase window.</summary>
    public virtual void StartPurchase(string sku) { }

    /// <summary>The server has verified this purchase; the store need not report it again.</summary>
    public virtual void ConfirmPendingPurchase(string sku, string token) { }
}
