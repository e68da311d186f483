using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.UI.Badges.RuleWords;

namespace Tarnwick.Game.UI.Badges;

/// <summary>Gifts of the events: for newcomers, for kills, for days of a collaboration, and for the mini game of these two weeks.</summary>
static class EventBadges
{
    const int Days = 7, QuestOfGifts = 50, QuestOfKills = 72;

    /// <summary>Kills of a day that are rewarded.</summary>
    static readonly int[] KillGoals = [100, 300, 500, 1000, 2000, 3000, 5000, 7000, 10000];

    static readonly MiniGameGoal[] MiniGameGoals = GameTable.Open("badge-mini-game-goals.csv").Read(static row => new MiniGameGoal(
        row.Int("missionType"), row.Text("score") == "best", [row.Int("game0"), row.Int("game1"), row.Int("game2"), row.Int("game3")]));

    readonly record struct MiniGameGoal(int Mission, bool OfBestScore, int[] Games);

    public static IEnumerable<RedDotCondition> All =>
    [
        .. Each(0, Days - 1, static gift => new($"Events/Gifts/{gift}",
            () => Forced(Quest >= QuestOfGifts && IsGift(gift)), OnNoobDailyRewardChanged, OnAttendance)),
        .. Each(0, KillGoals.Length - 1, static row => new($"Events/Kills/{row}",
            () => Lit(IsKillReward(row)), OnNoobDailyRewardChanged, OnMissionChanged)),
        .. Each(1, Days, static day => new($"Events/Collaboration/{day}", () => Forced(IsCollaborationDay(day)), OnAttendance)),
        new("Events/MiniGame/Day", static () => OfMiniGame(static game => game.Reward.Value == 0), OnHalfMiniEventChanged),
        new("Events/MiniGame/Missions",
            static () => OfMiniGame(static game => game.HasMission()), OnHalfMiniEventMissionChanged, OnHalfMiniEventChanged),
    ];

    /// <summary>Newcomers are paid by the day; who has all of that is paid by time played.</summary>
    static bool IsGift(int gift) => Player.noobDailyRewardCount.Value < Days
        ? Player.noobDailyRewardCount.Value == gift && Player.attendanceCount.Value > gift
        : Player.repeatDailyRwdCount.Value == gift && Player.repeatDailyCount.Value > gift;

    static bool IsKillReward(int row) =>
        Player.dailyKillRewardEarned.Value == row && Player.dailyKillCount.Value >= KillGoals[row] && Quest >= QuestOfKills;

    static bool IsCollaborationDay(int day) =>
        Settings.i_tavrimo_can == 0 && Player.HDRwdCnt()?.Value + 1 == day && Player.HDEvtCntN()?.Value >= day;

    /// <summary>Only one mini game runs at a time, and its badges are the same ones.</summary>
    static BadgeState OfMiniGame(Func<MiniGame, bool> waits) => Settings.i_mini_tap_lock == 0 ? BadgeState.Unchanged : Forced(waits(MiniGame.Running));

    readonly record struct MiniGame(int Number, DB_PrefInt Reward, DB_PrefInt[] Claims, DB_PrefInt AllScore, DB_PrefInt BestScore)
    {
        public static MiniGame Running => (GameManager.instance?.miniTwoWeek ?? 0) switch
        {
            1 => new(1, Player.miniGame2DailyReward, Player.miniGame2Quest, Player.miniGame2AllScore, Player.miniGame2BestScore),
            2 => new(2, Player.miniGame3DailyReward, Player.miniGame3Quest, Player.miniGame3AllScore, Player.miniGame3BestScore),
            3 => new(3, Player.miniGame4DailyReward, Player.miniGame4Quest, Player.miniGame4AllScore, Player.miniGame4BestScore),
            _ => new(0, Player.halfGameDailyReward, Player.halfGameQuest, Player.halfGameAllScore, Player.halfGameBestScore),
        };

        public bool HasMission()
        {
            foreach (var goal in MiniGameGoals)
                if (Claims[goal.Mission].Value < 1 && (goal.OfBestScore ? BestScore : AllScore).Value >= goal.Games[Number]) return true;
            return false;
        }
    }
}
