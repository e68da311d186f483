using Tarnwick.Game.Features.TeamDungeon;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>Dungeons that can be entered today.</summary>
static class DungeonBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        Key("Goods", "TreasureIsland", Saved.treasureIslandKey),
        Key("Goods", "Mine", Saved.mineKey),
        Key("Goods", "LandOfTrials", Saved.landOfTrialsKey),
        Key("Goods", "Dice", Saved.diceDungeonKey),
        Key("Challenges", "Exploration", Saved.exploreKey),
        Key("Challenges", "SoulTower", Saved.soulTowerKey),
        new("Dungeons/Challenges/Teams", static () => Lit(QuestGate.IsOpen("Dungeons/Teams") && DungeonOfTeam.All.Any(static dungeon => dungeon.RunsLeft > 0)),
            [OnFishingChanged, .. DungeonOfTeam.All.SelectMany(static dungeon => dungeon.Changes)]),
    ];

    /// <summary>A key and an open door.</summary>
    static RedDotCondition Key(string tab, string name, DB_PrefInt keys) =>
        new($"Dungeons/{tab}/{name}", () => Lit(keys.Value >= 1 && QuestGate.IsOpen($"Dungeons/{name}")), OnDungeonChanged, OnFishingChanged, keys);
}
