namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The goods that she has bought, and what she paid for them.</summary>
public sealed class TradingStore
{
    readonly (int Count, int Paid)[] _held = new (int, int)[TradingGood.All.Count];

    public int Room { get; private set; } = 100;
    public int Used => _held.Sum(static held => held.Count);
    public int Free => Room - Used;

    /// <summary>All of them at what they were bought for.</summary>
    public int Value => _held.Sum(static held => held.Count * held.Paid);

    /// <summary>How many of a good there are, and what one has cost on average.</summary>
    public (int Count, int Paid) this[TradingGood good] => _held[good.Number];

    internal void Enlarge(int by) => Room += by;

    internal void Put(TradingGood good, int count, int price)
    {
        var (held, paid) = this[good];
        _held[good.Number] = (held + count, (int)(((long)held * paid + (long)count * price) / (held + count)));
    }

    internal void Take(TradingGood good, int count)
    {
        var (held, paid) = this[good];
        _held[good.Number] = held == count ? default : (held - count, paid);
    }
}
