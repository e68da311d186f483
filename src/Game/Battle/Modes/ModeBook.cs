using Tarnwick.Game.Data;

namespace Tarnwick.Game.Battle;

/// <summary>Every mode: its row of battle-modes.csv, and the class that knows what is special about it.</summary>
static class ModeBook
{
    static readonly BattleMode[] All =
        [.. GameTable.Open("battle-modes.csv").Read(static row => Make(row.Enum<DungeonType>("mode"), row)).OrderBy(static mode => mode.Type)];

    public static BattleMode Of(DungeonType mode) =>
        (int)mode < All.Length ? All[(int)mode] : throw new KeyNotFoundException($"battle-modes.csv has no row for {mode}.");

    static BattleMode Make(DungeonType mode, CsvRow row) => mode switch
    {
        DungeonType.NORMAL => new StageFight(row),
        DungeonType.NORMAL_BOSS => new BossFight(row),
        DungeonType.EXPLORE => new ExplorationRun(row),
        DungeonType.TREASURE_ISLAND => new TreasureIslandRun(row),
        DungeonType.SOUL_TOWER => new SoulTowerRun(row),
        DungeonType.DAILY_DUNGEON => new DailyDungeonRun(row),
        DungeonType.MINE => new MineRun(row),
        DungeonType.LAND_OF_TRIALS => new LandOfTrialsRun(row),
        DungeonType.DICE_DUNGEON => new DiceDungeonRun(row),
        DungeonType.WORLD_RAID => new WorldRaid(row),
        _ => throw new ArgumentOutOfRangeException(nameof(mode), mode, "ModeBook has no class for this mode."),
    };
}
