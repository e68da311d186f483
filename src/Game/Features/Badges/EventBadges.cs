using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Events;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>Gifts of the events: for newcomers, for kills, for days of a collaboration, and for the mini game of these two weeks.</summary>
static class EventBadges
{
    const int Days = 7;

    static readonly MiniGameGoal[] MiniGameGoals = GameTable.Open("badge-mini-game-goals.csv").Read(static row => new MiniGameGoal(
        row.Int("missionType"), row.Text("score") == "best", [row.Int("game0"), row.Int("game1"), row.Int("game2"), row.Int("game3")]));

    readonly record struct MiniGameGoal(int Mission, bool OfBestScore, int[] Games);

    public static IEnumerable<RedDotCondition> All =>
    [
        .. Each(0, Days - 1, static gift => new($"Events/Gifts/{gift}",
            () => Forced(Open("Events/Gifts") && DayGifts.Now.StateOf(gift) == ClaimState.Ready), DayGifts.Changes)),
        .. Each(0, KillsOfDay.Free.Rows.Count - 1, static row => new($"Events/Kills/{row}",
            () => Lit(Open("Events/Kills") && KillsOfDay.Free.StateOf(row) == ClaimState.Ready), KillsOfDay.Changes)),
    ];

    public static IEnumerable<RedDotCondition> Collaboration =>
        Each(1, Days, static day => new($"Events/Collaboration/{day}", () => Forced(IsCollaborationDay(day)), OnAttendance));

    public static IEnumerable<RedDotCondition> MiniGames =>
    [
        new("Events/MiniGame/Day", static () => OfMiniGame(static game => game.Reward.Value == 0), OnHalfMiniEventChanged),
        new("Events/MiniGame/Missions",
            static () => OfMiniGame(static game => game.HasMission()), OnHalfMiniEventMissionChanged, OnHalfMiniEventChanged),
    ];

    static bool IsCollaborationDay(int day) =>
        Setting.i_tavrimo_can == 0 && Saved.HDRwdCnt()?.Value + 1 == day && Saved.HDEvtCntN()?.Value >= day;

    /// <summary>Only one mini game runs at a time, and its badges are the same ones.</summary>
    static BadgeState OfMiniGame(Func<MiniGame, bool> waits) => Setting.i_mini_tap_lock == 0 ? BadgeState.Unchanged : Forced(waits(MiniGame.Running));

    readonly record struct MiniGame(int Number, DB_PrefInt Reward, DB_PrefInt[] Claims, DB_PrefInt AllScore, DB_PrefInt BestScore)
    {
        public static MiniGame Running => Today.Ins.miniTwoWeek switch
        {
            1 => new(1, Saved.miniGame2DailyReward, Saved.miniGame2Quest, Saved.miniGame2AllScore, Saved.miniGame2BestScore),
            2 => new(2, Saved.miniGame3DailyReward, Saved.miniGame3Quest, Saved.miniGame3AllScore, Saved.miniGame3BestScore),
            3 => new(3, Saved.miniGame4DailyReward, Saved.miniGame4Quest, Saved.miniGame4AllScore, Saved.miniGame4BestScore),
            _ => new(0, Saved.halfGameDailyReward, Saved.halfGameQuest, Saved.halfGameAllScore, Saved.halfGameBestScore),
        };

        public bool HasMission()
        {
            foreach (var goal in MiniGameGoals)
                if (Claims[goal.Mission].Value < 1 && (goal.OfBestScore ? BestScore : AllScore).Value >= goal.Games[Number]) return true;
            return false;
        }
    }
}
