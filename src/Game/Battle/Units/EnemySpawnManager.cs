using Tarnwick.Game.Battle.Stage;

namespace Tarnwick.Game.Battle.Units;

/// <summary>Sends the enemies; there is none outside the main scene. So far it only knows the mode that is played.</summary>
public sealed partial class EnemySpawnManager
{
    public static EnemySpawnManager? instance => RunningGame.Current.Find<EnemySpawnManager>();

    public DungeonType dungeonType { get; set; }
}
