using Tarnwick.Game.Battle.Stage;

namespace Tarnwick.Game.Battle.Units;

/// <summary>How a mode's fight is laid out.</summary>
/// <param name="ExitX">Where the button stands that leaves the mode.</param>
readonly record struct FightPlan(int Waves, float ExitX, float ExitY, float FirstWaveAt = 3.5f)
{
    public static FightPlan Of(DungeonType mode) => mode switch
    {
        DungeonType.NORMAL => new(7, 0, -210),
        DungeonType.NORMAL_BOSS => new(1, 170, -168),
        DungeonType.EXPLORE => new(2, 0, -210),
        DungeonType.TREASURE_ISLAND => new(1, 0, -185),
        DungeonType.SOUL_TOWER => new(4, 208, -185),
        DungeonType.DAILY_DUNGEON => new(4, 0, -210),
        DungeonType.DICE_DUNGEON => new(999999999, 0, -185),
        DungeonType.WORLD_RAID => new(1, 160, -235, 30),
        _ => new(1, 0, -185, 10),
    };
}
