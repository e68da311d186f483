/*
 * Lights a red dot for the season's reward and one for the week's, each only if its switch is on,
 * its reward is marked as available and there was a grade against the boss in question.
 */
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What a raid still owes, for its season and for the week.</summary>
static class RaidBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        new("Dungeons/Raid/Season",
            static () => Lit(Setting.i_world_raid_on_off == 1 && Saved.worldraidRewardAvail.Value == 1 && HadGrade(RaidBoss.OfSeason)), OnAttendance),
        new("Dungeons/Raid/Week",
            static () => Lit(Setting.i_world_raid_reward_on_off == 1 && Saved.worldraidWeekRwdAvail.Value == 1 && HadGrade(RaidBoss.OfSeason?.Before)), OnAttendance),
    ];

    /// <summary>
    /// Without a boss the comparison is with null and gives false, so no dot is lit.
    /// </summary>
    static bool HadGrade(RaidBoss? boss) => boss?.GradeOfDay.Value > 0;
}
