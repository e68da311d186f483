namespace Tarnwick.Game.Core;

/// <summary>What is being fought, and which of its places was chosen.</summary>
public sealed class CurrentFight
{
    public static CurrentFight Ins => RunningGame.Current.Get<CurrentFight>();

    public DungeonType dungeonType { get; set; }

    public bool IsRaid => dungeonType == DungeonType.WORLD_RAID;

    /// <summary>The raid's boss, 1 to 6, and 0 before the first raid.</summary>
    public int currentRaidType { get; set; }

    /// <summary>The place of the exploration, counted over all its maps.</summary>
    public int targetPointIndex { get; set; }
}
