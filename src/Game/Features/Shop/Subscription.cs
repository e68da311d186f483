using Tarnwick.Game.Data;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Goods for each day of four weeks, claimed by hand. A day that isn't claimed is lost.</summary>
public sealed class Subscription
{
    public const int Days = 28;

    const int DaySeconds = 86_400, Seconds = Days * DaySeconds;

    static readonly Dictionary<string, Subscription> All =
        GameTable.Open("subscriptions.csv").Rows.ToDictionary(static row => row.Text("productId"), static row => new Subscription(row));

    readonly NamedAmount _end, _days, _claimable;
    readonly bool _closes;

    Subscription(CsvRow row)
    {
        _end = new(row, "end");
        _days = new(row, "days");
        _claimable = new(row, "claimable");
        _closes = row.Bool("closes");
        Daily = row.Read("daily", GoodsAmount.Read);
    }

    /// <summary>What each day brings.</summary>
    public GoodsAmount Daily { get; }

    /// <summary>It runs with the clock, so ask again each second.</summary>
    public int SecondsLeft => ZtTime.Ins.GetRestOfTimeSec_ToEnd((long)_end.Value!.Amount);

    public bool IsRunning => SecondsLeft > 0;

    /// <summary>Which of its days it is, from 0 on, also after days away. They turn at midnight, not at the hour of purchase.</summary>
    public int Day => Math.Min((Seconds - SecondsLeft + Today.Ins.SecondsLeft(ResetPeriod.Day) - 1) / DaySeconds, Days - 1);

    /// <summary>How many more bring goods after today. Who was away for one can still claim on the last morning, before the hour of purchase.</summary>
    public int DaysLeft => Math.Max(0, Math.Min(Midnights, (int)_days.Value!.Amount - 1));

    public bool CanClaim => _days.Value!.Amount > 0 && _claimable.Value!.Amount == 1 && IsRunning;

    int Midnights => (SecondsLeft - Today.Ins.SecondsLeft(ResetPeriod.Day) + DaySeconds - 1) / DaySeconds;

    internal Watched[] Changes => [_end.Value!.Changes, _days.Value!.Changes, _claimable.Value!.Changes];

    public static Subscription? Of(string productId) => All.GetValueOrDefault(productId);

    /// <summary>Makes today's goods the player's, once.</summary>
    public bool Claim()
    {
        if (!CanClaim) return false;
        DB_Pref.SaveTogether(() =>
        {
            _claimable.Value!.Amount = 0;
            Daily.Give();
            if (_closes && SecondsLeft < Today.Ins.SecondsLeft(ResetPeriod.Day)) Set(end: 0, days: 0);
        });
        ItemEarnPopup.ShowPopup([Daily.AsReward]);
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
        if (Daily.Kind == GoodsType.WorkPoint) GlobalEventModule.EmitEvent(DataChanged.OnFishingChanged);
        return true;
    }

    internal void Begin() => Set(ZtTime.Ins.GetEpochTimeForDBSave(Seconds), Days);

    void Set(long end, int days)
    {
        _end.Value!.Amount = end;
        _days.Value!.Amount = days;
        _claimable.Value!.Amount = 1;
    }
}
