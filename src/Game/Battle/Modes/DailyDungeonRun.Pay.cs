using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// Floors that are won, or swept once they are, pay coins of their team.
sealed partial class DailyDungeonRun
{
    public const int Diamonds = 500;

    const int SevenDaysGoal = 1;

    /// <summary>The floor of each dungeon.</summary>
    public static DB_PrefInt[] Floors =>
        [Saved.forestFloor, Saved.eastFloor, Saved.southFloor, Saved.mercenaryFloor, Saved.empireFloor, Saved.otherWorldFloor];

    static DB_PrefInt[] Entries => [Saved.dailyEnterDailyDungeon, Saved.weeklyEnterDailyDungeon];

    public static GoodsAmount Coins(int dungeon, int floor, int runs = 1) => new(((CharacterTeam)dungeon).Coin(), (floor / 5 * 50 + 10) * runs);

    public static RunReward Win(int dungeon)
    {
        List<ItemEarnDataContainer> pay = [];
        DB_Pref.SaveTogether(() =>
        {
            Count(dungeon, 1, Saved.dailyDungeonClearCount[dungeon].Value);
            pay.Add(new GoodsAmount(GoodsType.Diamond, Diamonds).Give());
            Floors[dungeon].Value++;
            pay.Add(Coins(dungeon, Floors[dungeon].Value).Give());
            Saved.allDailyFloor.Value = Floors.Sum(static floor => floor.Value);
        });
        GlobalEventModule.EmitEvent(DataChanged.OnTeamReinforceChanged);

        GameScenePopupIndex? window = QuestGate.IsOpen("Run/TeamsWindow") ? GameScenePopupIndex.DailyDungeon_Popup : null;
        return new(window, pay);
    }

    /// <summary>The last floor is won again without a fight. The caller knows that so many runs are left.</summary>
    public static List<ItemEarnDataContainer> Sweep(int dungeon, int runs, int diamonds)
    {
        List<ItemEarnDataContainer> pay = [];
        int floor = Floors[dungeon].Value;
        DB_Pref.SaveTogether(() =>
        {
            Count(dungeon, runs, floor);
            foreach (var mission in Entries) MissionCounts.Raise(mission, runs);
            if (diamonds > 0) pay.Add(new GoodsAmount(GoodsType.Diamond, diamonds).Give());
            pay.Add(Coins(dungeon, floor, runs).Give());
        });
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.FloorsSwept, false);
        GlobalEventModule.EmitEvent(DataChanged.OnTeamReinforceChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnDungeonChanged);
        return pay;
    }

    /// <param name="least">So many runs of this dungeon there must have been before.</param>
    static void Count(int dungeon, int runs, int least)
    {
        Saved.dailyDungeonClearSumCount[dungeon].Value = Math.Max(Saved.dailyDungeonClearSumCount[dungeon].Value, least) + runs;
        Saved.dailyDungeonClearCount[dungeon].Value += runs;
        Saved.dailyDungeonEnterCount.Value += runs;
        MissionCounts.RaiseUpTo(Saved.sevenDailyCnt, SevenDaysGoal);
    }
}
