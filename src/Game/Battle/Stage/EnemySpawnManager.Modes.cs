using Tarnwick.Game.Battle.Stage;

namespace Tarnwick.Game.Battle.Units;

// Which mode is played.
public sealed partial class EnemySpawnManager
{
    /// <summary>One normal stage follows another: gauges and cooldowns go on.</summary>
    public bool isSameNormal { get; private set; }

    /// <summary>Sets the mode of the next fight; the caller starts it then.</summary>
    public void SetDungeonType(DungeonType type)
    {
        isSameNormal = type == dungeonType && type == DungeonType.NORMAL;
        dungeonType = type;
    }

    public DungeonType GetDungeonType() => dungeonType;

    public bool GetIsBoss() => dungeonType == DungeonType.NORMAL_BOSS;
}
