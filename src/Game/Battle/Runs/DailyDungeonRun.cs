using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>Floors of the six team dungeons that are won, or swept once they are: they pay coins of their team.</summary>
static class DailyDungeonRun
{
    public const int Diamonds = 500;

    const int SevenDaysGoal = 1, SweepSave = 35;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The floor of each dungeon.</summary>
    public static DB_PrefInt[] Floors =>
        [Player.forestFloor, Player.eastFloor, Player.southFloor, Player.mercenaryFloor, Player.empireFloor, Player.otherWorldFloor];

    public static GoodsAmount Coins(int dungeon, int floor, int runs = 1) => new(((CharacterTeam)dungeon).Coin(), (floor / 5 * 50 + 10) * runs);

    public static RunReward Win(int dungeon)
    {
        List<ItemEarnDataContainer> pay = [];
        DB_Pref.SaveTogether(() =>
        {
            Count(dungeon, 1, Player.dailyDungeonClearCount[dungeon].Value);
            pay.Add(new GoodsAmount(GoodsType.Diamond, Diamonds).Give());
            Floors[dungeon].Value++;
            pay.Add(Coins(dungeon, Floors[dungeon].Value).Give());
            Player.allDailyFloor.Value = Floors.Sum(static floor => floor.Value);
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
            MissionCounts.Raise(Player.dailyEnterDailyDungeon, runs);
            MissionCounts.Raise(Player.weeklyEnterDailyDungeon, runs);
            if (diamonds > 0) pay.Add(new GoodsAmount(GoodsType.Diamond, diamonds).Give());
            pay.Add(Coins(dungeon, floor, runs).Give());
        });
        ZtServerAction.Ins.account_cloud_save_doing(SweepSave, false);
        GlobalEventModule.EmitEvent(DataChanged.OnTeamReinforceChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnDungeonChanged);
        return pay;
    }

    /// <param name="least">So many runs of this dungeon there must have been before.</param>
    static void Count(int dungeon, int runs, int least)
    {
        Player.dailyDungeonClearSumCount[dungeon].Value = Math.Max(Player.dailyDungeonClearSumCount[dungeon].Value, least) + runs;
        Player.dailyDungeonClearCount[dungeon].Value += runs;
        Player.dailyDungeonEnterCount.Value += runs;
        MissionCounts.RaiseUpTo(Player.sevenDailyCnt, SevenDaysGoal);
    }
}
