using Tarnwick.Game.Data;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Goods for mileage. Keys are sold up to so many a week; materials only as long as the player can still use them.</summary>
public sealed class MileageGood
{
    public const int WeeklyMost = 30;

    readonly int _counter;
    readonly int? _week;
    readonly NamedAmount _level;
    readonly float _slope, _each;
    readonly int _most;

    MileageGood(CsvRow row)
    {
        Brings = GoodsAmount.Read(row.Text("brings"));
        Price = new(GoodsType.Mileage, row.Int("points"));
        _counter = row.Int("counter");
        _week = row.Has("week") ? row.Int("week") : null;
        _level = new(row, "level");
        if (!row.Has("most")) return;
        (_slope, _each, _most) = (row.Float("slope"), row.Float("each"), row.Int("most"));
    }

    public static IReadOnlyList<MileageGood> All { get; } = GameTable.Open("mileage-shop.csv").Read(static row => new MileageGood(row));

    public static Watched[] Changes => [.. Player.mileageBuyCnt];

    public GoodsAmount Brings { get; }
    public GoodsAmount Price { get; }

    public bool HasLimit => _week != null;

    /// <summary>How many she can still buy this week.</summary>
    public int Left => _week is { } week ? Math.Max(0, WeeklyMost - Player.mileageBuyCnt[week].Value) : int.MaxValue;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>What her level took and what she has are more than she will ever need.</summary>
    public bool IsPlenty => _level.Value is { } level && Taken((int)level.Amount) + GoodsKind.Of(Brings.Kind).Amount > _most;

    public GoodsAmount PriceOf(int times) => Price with { Count = Price.Count * times };

    /// <summary>Tells the player if she can't have any now.</summary>
    public bool AskWhetherSold()
    {
        string? why = !Price.IsOwned || Left == 0 ? "New/Shop_Notenough_Mileage" : IsPlenty ? "New/Shop_Over_Cant" : null;
        if (why != null) UI_Controller.Ins.ShowToastForScene(why);
        return why is null;
    }

    /// <summary>False and nothing changed where means or stock no longer allow it.</summary>
    public bool Buy(int times = 1)
    {
        if (times < 1 || Left < times || !PriceOf(times).IsOwned) return false;
        var brought = Brings with { Count = Brings.Count * times };
        DB_Pref.SaveTogether(() =>
        {
            PriceOf(times).Take();
            brought.Give();
            Player.mileageBuyCntAcc[_counter].Value += times;
            if (_week is { } week) Player.mileageBuyCnt[week].Value += times;
        });
        Finish(brought.AsReward);
        return true;
    }

    internal static void Finish(ItemEarnDataContainer brought)
    {
        ItemEarnPopup.ShowPopup([brought]);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.BoughtForPoints, false);
    }

    /// <summary>The material that all levels up to this one took, in single precision.</summary>
    int Taken(int level) => (int)((level + _slope) * level * _each * .5f);
}
