namespace Tarnwick.Game.Core;

/// <summary>What some modes have in common.</summary>
public static class DungeonTypes
{
    /// <summary>The waves and the boss of the campaign's stages.</summary>
    public static bool IsCampaign(this DungeonType mode) => mode is DungeonType.NORMAL or DungeonType.NORMAL_BOSS;
}
