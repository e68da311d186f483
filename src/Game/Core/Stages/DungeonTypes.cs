namespace Tarnwick.Game.Core;

/// <summary>What some modes have in common.</summary>
public static class DungeonTypes
{
    /// <summary>Their targets pay for each hit, refill and never die.</summary>
    public static bool PaysPerHit(this DungeonType mode) =>
        mode is DungeonType.TREASURE_ISLAND or DungeonType.MINE or DungeonType.LAND_OF_TRIALS;

    /// <summary>The waves and the boss of the campaign's stages.</summary>
    public static bool IsCampaign(this DungeonType mode) => mode is DungeonType.NORMAL or DungeonType.NORMAL_BOSS;
}
