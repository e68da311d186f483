namespace Tarnwick.Game.Core;

/// <summary>The mode that is being played.</summary>
public enum DungeonType
{
    NORMAL,
    NORMAL_BOSS,
    EXPLORE,
    TREASURE_ISLAND,
    SOUL_TOWER,
    DAILY_DUNGEON,
    MINE,
    LAND_OF_TRIALS,
    DICE_DUNGEON,
    WORLD_RAID,
}
