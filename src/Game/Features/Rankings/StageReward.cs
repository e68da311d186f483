/*
 * Pays a daily reward that grows with the player's best stage. StepOf turns a stage into an index
 * into Steps, Now applies it to the saved best stage, and Claim gives the goods of that step. The
 * saved stgRewardCnt holds the state: 1 means that a reward waits, and Claim sets it to 0.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>What the days pay from a stage on.</summary>
public sealed record StageRewardStep(int Stage, int Diamonds, int Tickets)
{
    public GoodsAmount[] Goods => [new(GoodsType.Diamond, Diamonds), new(GoodsType.CharacterTicket, Tickets)];
}

/// <summary>Each day pays once for the stage that was the best one when it began.</summary>
public static class StageReward
{
    const int Waits = 1, SevenDaysGoal = 1;

    public static IReadOnlyList<StageRewardStep> Steps { get; } = GameTable.Open("ranking-rewards.csv")
        .Read(static row => new StageRewardStep(row.Int("stage"), row.Int("diamonds"), row.Int("tickets")));

    public static bool IsWaiting => Player.stgRewardCnt.Value == Waits;

    /// <summary>The number of today's step.</summary>
    public static int Now => StepOf(Player.bfBestStgClear.Value);

    public static long SecondsToNext => (long)ZtTime.Ins.RestOfKoreanDay().TotalSeconds;

    public static Watched[] Changes => [Player.stgRewardCnt, Player.bfBestStgClear];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>
    /// With steps at 100, 200 and 300, stage 250 passes two of them and gives index 1. Below the
    /// first step the index is 0 as well. Rows have to rise by stage for the count to serve as an
    /// index.
    /// </summary>
    public static int StepOf(int stage) => Math.Max(0, Steps.Count(step => step.Stage <= stage) - 1);

    public static void Claim()
    {
        if (!IsWaiting)
        {
            UI_Controller.Ins.ShowToastForScene("New/Ranking_Already");
            return;
        }
        List<ItemEarnDataContainer> given = [];
        // Clearing the mark, giving the goods and raising the mission counts belong to one save.
        // The popup reads the list filled in here, so it comes after.
        DB_Pref.SaveTogether(() =>
        {
            Player.stgRewardCnt.Value = 0;
            given.AddRange(Steps[Now].Goods.Select(static goods => goods.Give()));
            MissionCounts.Raise(Player.dailyEarnRanking);
            MissionCounts.Raise(Player.weeklyEarnRanking);
            MissionCounts.RaiseUpTo(Player.sevenRakingRwdCnt, SevenDaysGoal);
        });
        ItemEarnPopup.ShowPopup(given);
        // Events go out after the mark is cleared; the ranking badge listens to this one and reads
        // the mark again.
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
    }
}
