using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>A floor of one of the six team dungeons that was won: it pays diamonds and coins of its team.</summary>
static class DailyDungeonRun
{
    const int Diamonds = 500, SevenDaysGoal = 1;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The floor of each dungeon.</summary>
    public static DB_PrefInt[] Floors =>
        [Player.forestFloor, Player.eastFloor, Player.southFloor, Player.mercenaryFloor, Player.empireFloor, Player.otherWorldFloor];

    public static RunReward Win(int dungeon)
    {
        List<ItemEarnDataContainer> pay = [];
        DB_Pref.SaveTogether(() =>
        {
            CountClear(Player.dailyDungeonClearCount[dungeon], Player.dailyDungeonClearSumCount[dungeon]);
            Player.dailyDungeonEnterCount.Value++;
            pay.Add(new GoodsAmount(GoodsType.Diamond, Diamonds).Give());
            Floors[dungeon].Value++;
            pay.Add(new GoodsAmount(((CharacterTeam)dungeon).Coin(), Floors[dungeon].Value / 5 * 50 + 10).Give());
            Player.allDailyFloor.Value = Floors.Sum(static floor => floor.Value);
        });
        MissionCounts.RaiseUpTo(Player.sevenDailyCnt, SevenDaysGoal);
        GlobalEventModule.EmitEvent(DataChanged.OnTeamReinforceChanged);

        GameScenePopupIndex? window = QuestGate.IsOpen("Run/TeamsWindow") ? GameScenePopupIndex.DailyDungeon_Popup : null;
        return new(window, pay);
    }

    /// <summary>The sum of all days never falls behind today's count.</summary>
    static void CountClear(DB_PrefInt today, DB_PrefInt sum)
    {
        sum.Value = Math.Max(sum.Value, today.Value) + 1;
        today.Value++;
    }
}
