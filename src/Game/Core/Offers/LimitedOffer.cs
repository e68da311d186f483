using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>A pack that the shop sells for a while after a milestone, and only once.</summary>
public sealed class LimitedOffer
{
    const int WithoutAds = 5;

    static readonly LimitedOffer[] Offers = GameTable.Open("offers.csv").Read(static row => new LimitedOffer(row));

    readonly int _saved;
    readonly NamedAmount _reached;
    readonly int _from, _to;

    LimitedOffer(CsvRow row)
    {
        Slot = row.Int("slot");
        Product = row.Text("product");
        Heroine = row.Has("heroine") ? row.Int("heroine") : null;
        _saved = Heroine ?? row.Int("saved");
        Seconds = row.Int("seconds");
        Reason = row.Text("reason");
        _reached = new(row, "field");
        (_from, _to) = (row.Int("from", 0), row.Int("to", int.MaxValue));
    }

    public static IReadOnlyList<LimitedOffer> All => Offers;

    public int Slot { get; }

    /// <summary>The store's name for what it sells.</summary>
    public string Product { get; }

    /// <summary>Whose awakening it helps, if it is for one of them.</summary>
    public int? Heroine { get; }

    /// <summary>How long it runs.</summary>
    public int Seconds { get; }

    /// <summary>What brought it.</summary>
    public string Reason { get; }

    /// <summary>0 before it has run, and again once it was bought.</summary>
    public DB_PrefLong End => Heroine is null ? Player.hotDealPackageTimer[_saved] : Player.hotDealAwakenURPackTimer[_saved];

    public DB_PrefInt Bought => Heroine is null ? Player.hotDealPackageBuyCount[_saved] : Player.hotDealAwakenURPackCount[_saved];

    public int SecondsLeft => End.Value == 0 ? 0 : ZtTime.Ins.GetRestOfTimeSec_ToEnd(End.Value);

    public bool Runs => SecondsLeft > 0;

    /// <summary>It never ran, nor was it bought; and who sees no ads needs no way around them.</summary>
    public bool IsFresh => End.Value == 0 && Bought.Value == 0 && (Slot != WithoutAds || Player.adFree.Value == 0 && Player.infinityBuff.Value == 0);

    /// <summary>The player has long reached what brings it, as far as that can be seen from her growth.</summary>
    internal bool IsOverdue => _reached.Value is { } reached && reached.Amount >= _from && reached.Amount <= _to;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static LimitedOffer Of(int slot) => Offers[slot];
}
