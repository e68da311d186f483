namespace Tarnwick.Game.Features.Shop;

/// <summary>How often a product can be bought until its count begins anew. Some products share a count.</summary>
/// <param name="most">0: as often as one likes.</param>
public sealed class ProductLimit(NamedAmount counter, int most, ResetPeriod period)
{
    public int Most => most;

    public ResetPeriod Period => period;

    public int Bought => (int)(counter.Value?.Amount ?? 0);

    public int Left => Math.Max(0, most - Bought);

    public bool IsReached => most > 0 && Bought >= most;

    /// <summary>Null for a count that never begins anew. It runs with the clock, so ask again each second.</summary>
    public int? SecondsToReset => period == ResetPeriod.Ever ? null : Today.Ins.SecondsLeft(period);

    internal IEnumerable<Watched> Changes => counter.Value is { } count ? [count.Changes] : [];

    /// <param name="isFlag">For what one has or hasn't; what is further along already stays there.</param>
    internal void Count(bool isFlag)
    {
        if (counter.Value is { } count) count.Amount = isFlag ? Math.Max(1, count.Amount) : count.Amount + 1;
    }
}
