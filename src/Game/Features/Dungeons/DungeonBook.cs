namespace Tarnwick.Game.Features.Dungeons;

/// <summary>All cards of the hub, one line each, by their tab.</summary>
static class DungeonBook
{
    public static DungeonPlace[] Challenges => [ExplorationPlace.Card, TowerPlace.Card, TeamsPlace.Card];

    public static DungeonPlace[] Goods => [.. KeyDungeon.All.Select(static dungeon => dungeon.Card)];
}
