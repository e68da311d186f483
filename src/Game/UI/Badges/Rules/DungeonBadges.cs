using Tarnwick.Game.Battle.Stage;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.UI.Badges.RuleWords;

namespace Tarnwick.Game.UI.Badges;

/// <summary>Dungeons that can be entered today, and what a raid still owes.</summary>
static class DungeonBadges
{
    const int RunsOfDay = 3, LastTeam = 5, StageOfDice = 300, QuestOfTeams = 107;

    public static IEnumerable<RedDotCondition> All =>
    [
        Key("Challenges/SoulTower", Player.soulTowerKey, 39),
        Key("Goods/TreasureIsland", Player.treasureIslandKey, 32),
        Key("Goods/Mine", Player.mineKey, 88),
        Key("Goods/LandOfTrials", Player.landOfTrialsKey, 173),
        new("Dungeons/Goods/Dice", static () => Lit(Player.diceDungeonKey.Value >= 1 && Stage >= StageOfDice), OnDungeonChanged),
        new("Dungeons/Challenges/Teams", static () => Lit(Quest >= QuestOfTeams && HasTeamRun(GameManager.instance?.whatDay ?? 0)), OnDungeonChanged),
        new("Dungeons/Raid/Season",
            static () => Lit(Settings.i_world_raid_on_off == 1 && Player.worldraidRewardAvail.Value == 1 && HadGrade(Boss - 1)), OnAttendance),
        new("Dungeons/Raid/Week", static () => WeekBefore(Boss) is { } boss
            ? Lit(Settings.i_world_raid_reward_on_off == 1 && Player.worldraidWeekRwdAvail.Value == 1 && HadGrade(boss)) : BadgeState.Unchanged, OnAttendance),
    ];

    static int Boss => GameManager.instance?.worldraidTwoWeek ?? 0;

    static RedDotCondition Key(string name, DB_PrefInt keys, int quest) =>
        new($"Dungeons/{name}", () => Lit(keys.Value >= 1 && Quest >= quest), OnDungeonChanged);

    /// <summary>Each day opens the dungeon of one team, the seventh all of them.</summary>
    static bool HasTeamRun(int day)
    {
        if (day <= LastTeam) return IsLeft(day);
        for (int team = 0; team <= LastTeam; team++)
            if (IsLeft(team)) return true;
        return false;

        static bool IsLeft(int team) => Player.dailyDungeonClearCount[team].Value < RunsOfDay;
    }

    static bool HadGrade(int boss) => boss >= 0 && Player.worldRaidBeforeRecords[boss].Value > 0;

    /// <summary>The boss whose turn it was before this one.</summary>
    static int? WeekBefore(int boss) => boss switch
    {
        1 => 1,
        2 => 3,
        4 => 5,
        6 => 0,
        _ => null,
    };
}
