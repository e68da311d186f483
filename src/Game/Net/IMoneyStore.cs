namespace Tarnwick.Game.Net;

/// <summary>The store that sells for money. The server agrees to each purchase before it and sees its receipt after it.</summary>
public interface IMoneyStore
{
    /// <summary>The currency of the product's local price, or null for one that isn't sold here.</summary>
    string? GetPriceCurrencyCode(string sku);

    decimal GetPriceNumber(string sku);

    /// <param name="order">The server's, which becomes the receipt.</param>
    void StartPurchase(string sku, string order);

    /// <summary>The server has verified this purchase.</summary>
    void ConfirmPendingPurchase(string sku, string token);

    /// <summary>The server will never take this receipt.</summary>
    void TakeBack(string token);

    /// <summary>Shows something now, or when the main scene is there.</summary>
    void Tell(Action show);
}
