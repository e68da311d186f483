namespace Tarnwick.Game.Battle;

// Kept without a caller: older notes know these names.
public sealed partial class EnemySpawnManager
{
    public int GetWaveIndex() => waveIndex;

    public DungeonType GetDungeonType() => dungeonType;
}
