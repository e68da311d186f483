using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>The missions of the seven days, and what is paid for their number.</summary>
static class SevenDayBadges
{
    const int MissionsOfDay = 7;

    /// <summary>Claimed missions that each step takes.</summary>
    static readonly int[] Steps = [6, 12, 18, 30, 38, 45];

    static readonly Mission[] Missions = GameTable.Open("badge-seven-day-missions.csv")
        .Read(static row => new Mission(row.Int("entry"), row.Int("day"), row.Text("progress"), row.Int("goal")));

    sealed record Mission(int Entry, int Day, string Progress, int Goal);

    public static IEnumerable<RedDotCondition> All => [.. Missions.Select(OfMission), .. Each(0, Steps.Length - 1, OfStep)];

    static RedDotCondition OfMission(Mission mission)
    {
        var progress = PlayerProgress.Of(mission.Progress);
        var claimed = Saved.sevenMissionRwdCnts[mission.Entry];
        return new($"Events/SevenDays/{mission.Day}/{mission.Entry % MissionsOfDay}",
            () => Saved.sevenAttendanceCnt.Value < mission.Day || !Open("SevenDays") ? BadgeState.Unchanged : Lit(claimed.Value == 0 && progress() >= mission.Goal),
            OnMissionChanged);
    }

    static RedDotCondition OfStep(int step) => new($"Events/SevenDays/Steps/{step}",
        () => Forced(Saved.sevenGoalRewardCnt.Value == step && ClaimedMissions() >= Steps[step]), OnMissionChanged);

    static int ClaimedMissions()
    {
        int count = 0;
        foreach (var claimed in Saved.sevenMissionRwdCnts)
            if (claimed.Value == 1) count++;
        return count;
    }
}
