namespace Tarnwick.Game.Features.Shop;

/// <summary>
/// The store of this platform. It sells without taking money, hands the server's order back as the receipt, and keeps
/// that until the game has confirmed it.
/// </summary>
public sealed class TestStore
{
    /// <summary>What was never confirmed is given back after that.</summary>
    static readonly TimeSpan Kept = TimeSpan.FromDays(3);

    readonly KeptList<Pending> _pending = new("purchases.json");

    /// <param name="Buyer">Null for those of an older game, which anyone may claim.</param>
    sealed record Pending(string Sku, string Token, DateTimeOffset Bought, string? Buyer = null)
    {
        public bool IsHers => Buyer is null || Buyer == Player;

        public static string Player => $"{SignedIn.Ins.iServerRegion}/{SignedIn.Ins.UID_GS}";
    }

    public static TestStore Ins => RunningGame.Current.Get<TestStore>();

    static DateTimeOffset Now => GameOptions.Current.Clock.UtcNow;

    /// <summary>Some purchase on its way may be lost. It is never confirmed, so nobody pays for it.</summary>
    public bool IsDamaged => _pending.IsDamaged;

    /// <summary>What the player who is signed in has bought, in earlier runs too.</summary>
    public IEnumerable<(string Sku, string Token)> Unconfirmed()
    {
        _pending.Replace([.. _pending.Items.Where(static purchase => Now - purchase.Bought < Kept)]);
        return [.. _pending.Items.Where(static purchase => purchase.IsHers).Select(static purchase => (purchase.Sku, purchase.Token))];
    }

    /// <summary>She has paid for one that hasn't arrived yet.</summary>
    public bool IsOnItsWay(string sku) => Unconfirmed().Any(purchase => purchase.Sku == sku);

    /// <param name="price">As the buyer reads it.</param>
    /// <param name="answered">Takes whether she buys.</param>
    public static void Ask(StoreProduct product, string price, Action<bool> answered) =>
        RunningGame.Current.Get<Scene>().Root.Add(new PurchaseBox(product, price, answered));

    /// <summary>Returns the proof of purchase.</summary>
    /// <param name="order">What the server has signed.</param>
    public string Sell(StoreProduct product, string order)
    {
        _pending.Add(new(product.Id, order, Now, Pending.Player));
        return order;
    }

    /// <summary>This purchase is over: it has arrived, or was refused and is taken back.</summary>
    public void End(string token)
    {
        foreach (var purchase in _pending.Items.Where(purchase => purchase.Token == token).ToArray()) _pending.Remove(purchase);
    }
}
