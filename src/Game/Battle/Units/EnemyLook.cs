namespace Tarnwick.Game.Battle;

/// <summary>Which monster an enemy is: an area's, by number, at a size.</summary>
public readonly record struct EnemyLook(string Area, int Number, float Scale, bool HasAura = false, bool HasBar = true)
{
    const int Kinds = 12;

    static readonly string[] TeamAreas = ["field", "sky", "sea", "temple", "ruin", "madfield"];

    public static EnemyLook Draw(EnemySpawnManager spawner, string area, bool isElite, bool isOpaque)
    {
        var random = BattleRandom.Ins;
        int number = random.Whole(0, Kinds);
        float scale = isElite ? 2 : 1;
        return spawner.dungeonType switch
        {
            DungeonType.NORMAL when isElite => new("elite", 0, scale),
            DungeonType.TREASURE_ISLAND => new("treasure", 0, 1.76f),
            DungeonType.MINE => new("mine", random.Whole(0, 3), 1.6f),
            DungeonType.LAND_OF_TRIALS => new("trials", random.Whole(0, 4), 1.2f),
            DungeonType.SOUL_TOWER => new("soultower", number, scale * 1.2f, isElite),
            DungeonType.DAILY_DUNGEON => new(TeamAreas[spawner.currentDailyIndex], number, scale, isElite),
            DungeonType.DICE_DUNGEON => new("cube", random.Whole(0, 2), 1.5f),
            // the boss by its number; those after the first are only there to be hit
            DungeonType.WORLD_RAID => new("worldraid", isOpaque ? 0 : CurrentFight.Ins.currentRaidType, 8, HasBar: false),
            _ => new(area, number, scale, isElite),
        };
    }
}
