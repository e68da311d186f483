using Tarnwick.Game.Features.TeamDungeon;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>Dungeons that can be entered today, and what a raid still owes.</summary>
static class DungeonBadges
{
    public static IEnumerable<RedDotCondition> Goods =>
    [
        Key("Goods", "TreasureIsland", Saved.treasureIslandKey),
        Key("Goods", "Mine", Saved.mineKey),
        Key("Goods", "LandOfTrials", Saved.landOfTrialsKey),
        Key("Goods", "Dice", Saved.diceDungeonKey),
    ];

    public static IEnumerable<RedDotCondition> Exploration => [Key("Challenges", "Exploration", Saved.exploreKey)];

    public static IEnumerable<RedDotCondition> Tower => [Key("Challenges", "SoulTower", Saved.soulTowerKey)];

    public static IEnumerable<RedDotCondition> Teams =>
    [
        new("Dungeons/Challenges/Teams", static () => Lit(QuestGate.IsOpen("Dungeons/Teams") && DungeonOfTeam.All.Any(static dungeon => dungeon.RunsLeft > 0)),
            [OnFishingChanged, .. DungeonOfTeam.All.SelectMany(static dungeon => dungeon.Changes)]),
    ];

    public static IEnumerable<RedDotCondition> Raid =>
    [
        new("Dungeons/Raid/Season",
            static () => Lit(Setting.i_world_raid_on_off == 1 && Saved.worldraidRewardAvail.Value == 1 && HadGrade(RaidBoss.OfSeason)), OnAttendance),
        new("Dungeons/Raid/Week", static () => RaidBoss.OfSeason is { } boss
            ? Lit(Setting.i_world_raid_reward_on_off == 1 && Saved.worldraidWeekRwdAvail.Value == 1 && HadGrade(boss.Before)) : BadgeState.Unchanged, OnAttendance),
    ];

    /// <summary>A key and an open door.</summary>
    static RedDotCondition Key(string tab, string name, DB_PrefInt keys) =>
        new($"Dungeons/{tab}/{name}", () => Lit(keys.Value >= 1 && QuestGate.IsOpen($"Dungeons/{name}")), OnDungeonChanged, OnFishingChanged, keys);

    static bool HadGrade(RaidBoss? boss) => boss?.GradeOfDay.Value > 0;
}
