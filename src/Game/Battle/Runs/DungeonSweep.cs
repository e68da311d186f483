using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>Settles runs of a key dungeon without a fight. Each pays as much as the best one and leaves the records alone.</summary>
sealed class DungeonSweep(DungeonType mode)
{
    readonly CollectingRun _run = CollectingRun.Of(mode);

    /// <summary>A run under way pays with its key at its end.</summary>
    public int FreeKeys => _run.Key.Value - (CurrentFight.Ins.dungeonType == mode ? 1 : 0);

    public bool CanSettle(int runs) => runs >= 1 && runs <= FreeKeys && _run.Best.Amount > 0;

    /// <summary>What so many runs pay.</summary>
    public GoodsAmount Worth(int runs) => new(_run.Goods, (double)Total(runs));

    /// <returns>What it has paid; nothing where it can't be done.</returns>
    public GoodsAmount? Settle(int runs)
    {
        if (!CanSettle(runs)) return null;
        var goods = GoodsKind.Of(_run.Goods);
        decimal paid = Total(runs);
        DB_Pref.SaveTogether(() =>
        {
            _run.Key.Value -= runs;
            goods.Add(paid);
            _run.Visits.Value += runs;
            Count(runs);
        });
        ZtServerAction.Ins.account_cloud_save_doing(_run.SweepSave, false);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnDungeonChanged);
        PetGrade.TellMissions();
        return new(goods.Type, (double)paid);
    }

    decimal Total(int runs) => Saturating.Product(Saturating.Sum(_run.Best.Amount, _run.Bonus), runs);

    void Count(int runs)
    {
        foreach (var mission in _run.Missions) MissionCounts.Raise(mission, runs);
        if (_run.SevenDays != null) MissionCounts.RaiseUpTo(_run.SevenDays, CollectingRun.SevenDaysGoal, runs);
        if (_run.Quest is { } quest) QuestManager.instance.Count(quest, runs);
    }
}
