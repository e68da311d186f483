using Tarnwick.Game.Features.Shop;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Features.Platform;

/// <summary>
/// The store of this platform. It sells without taking money, signs a receipt for each purchase, and keeps that until
/// the game has confirmed it.
/// </summary>
public sealed class TestStore
{
    /// <summary>What was never confirmed is given back after that.</summary>
    static readonly TimeSpan Kept = TimeSpan.FromDays(3);

    readonly KeptList<Pending> _pending = new("purchases.json");

    sealed record Pending(string Sku, string Token, DateTimeOffset Bought);

    public static TestStore Ins => RunningGame.Current.Get<TestStore>();

    /// <summary>The game's server reads the same key from the same folder.</summary>
    public byte[] Key { get; set; } = GameOptions.Current.DataFolder is { } folder ? StoreReceipt.KeyIn(folder) : [];

    static DateTimeOffset Now => GameOptions.Current.Clock.UtcNow;

    /// <summary>Purchases of earlier runs too.</summary>
    public IEnumerable<(string Sku, string Token)> Unconfirmed()
    {
        _pending.Replace([.. _pending.Items.Where(static purchase => Now - purchase.Bought < Kept)]);
        return [.. _pending.Items.Select(static purchase => (purchase.Sku, purchase.Token))];
    }

    /// <param name="price">As the buyer reads it.</param>
    /// <param name="done">Takes the proof of purchase, or null when she doesn't buy.</param>
    public void Sell(StoreProduct product, string price, Action<string?> done) =>
        RunningGame.Current.Get<Scene>().Root.Add(new PurchaseBox(product, price, buys => done(buys ? Sign(product.Id) : null)));

    public void Confirm(string token)
    {
        foreach (var purchase in _pending.Items.Where(purchase => purchase.Token == token).ToArray()) _pending.Remove(purchase);
    }

    string Sign(string sku)
    {
        string token = StoreReceipt.For(sku).Sign(Key);
        _pending.Add(new(sku, token, Now));
        return token;
    }
}
