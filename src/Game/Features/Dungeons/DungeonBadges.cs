using Tarnwick.Game.Features.TeamDungeon;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>Dungeons that can be entered today.</summary>
static class DungeonBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        .. KeyDungeon.All.Select(static dungeon => Key(dungeon.Badge, dungeon.Door, dungeon.Run.Key)),
        Key("Dungeons/Challenges/Exploration", "Dungeons/Exploration", Saved.exploreKey),
        Key("Dungeons/Challenges/SoulTower", "Dungeons/SoulTower", Saved.soulTowerKey),
        new("Dungeons/Challenges/Teams", static () => Lit(QuestGate.IsOpen("Dungeons/Teams") && DungeonOfTeam.All.Any(static dungeon => dungeon.RunsLeft > 0)),
            [OnFishingChanged, .. DungeonOfTeam.All.SelectMany(static dungeon => dungeon.Changes)]),
    ];

    /// <summary>A key and an open door.</summary>
    static RedDotCondition Key(string place, string door, DB_PrefInt keys) =>
        new(place, () => Lit(keys.Value >= 1 && QuestGate.IsOpen(door)), OnDungeonChanged, OnFishingChanged, keys);
}
