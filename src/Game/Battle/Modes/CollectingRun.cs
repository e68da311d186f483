using Tarnwick.Game.Net;

namespace Tarnwick.Game.Battle;

/// <summary>
/// A run that its time ends. It pays what it has collected, or as much as the best run before if that was more.
/// </summary>
abstract class CollectingRun(CsvRow row) : BattleMode(row)
{
    public const int SevenDaysGoal = 9;

    public abstract DB_PrefInt Key { get; }
    public abstract DB_PrefInt Visits { get; }
    public abstract GoodsType Goods { get; }

    /// <summary>What the run under way has collected.</summary>
    public abstract decimal Earned { get; }
    public abstract ISavedAmount Best { get; }
    public abstract ISavedAmount Last { get; }
    public abstract GameScenePopupIndex Window { get; }

    public virtual int Bonus => 0;
    public virtual EQuestType? Quest => null;
    public virtual DB_PrefInt? SevenDays => null;

    /// <summary>Saves on the server tell what they follow: a run, or runs that were swept.</summary>
    protected abstract int RunSave { get; }
    public abstract int SweepSave { get; }

    /// <summary>What lets its window open after a run, by its name in menu-unlocks.csv; null for always.</summary>
    protected virtual string? WindowOpens => null;

    public static new CollectingRun Of(DungeonType mode) => (CollectingRun)BattleMode.Of(mode);

    /// <summary>Pays and counts the run; what remains is to show it.</summary>
    public RunReward Pay()
    {
        decimal earned = Earned, paid = Saturating.Sum(Math.Max(Best.Amount, earned), Bonus);
        var goods = GoodsKind.Of(Goods);
        DB_Pref.SaveTogether(() =>
        {
            Key.Value--;
            goods.Add(paid);
            Last.Amount = earned;
            Best.Amount = Math.Max(Best.Amount, earned);
            Visits.Value++;
            Count();
        });
        ZtServerAction.Ins.account_cloud_save_doing(RunSave, false);
        GameScenePopupIndex? window = WindowOpens is null || QuestGate.IsOpen(WindowOpens) ? Window : null;
        return new(window, [new(goods.RewardKey, (double)paid)]);
    }

    public override FightLine LineOf(EnemySpawnManager fight) => new(FightMeasure.Goods, Goods: Goods, Amount: Earned);

    internal override IEnumerator<Wait>? EndByTime()
    {
        GoBack(Pay());
        return null;
    }

    private protected static void GoBack(RunReward reward)
    {
        EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL);
        GameEndManager.instance?.ReInitStage();
        reward.Show();
    }

    void Count()
    {
        if (SevenDays != null) MissionCounts.RaiseUpTo(SevenDays, SevenDaysGoal);
        if (Quest is { } quest) QuestManager.instance.Count(quest);
        PetGrade.TellMissions();
    }
}
