namespace Tarnwick.Game.Battle.Units;

// What follows a fight that is won.
public sealed partial class EnemySpawnManager
{
    public void CompleteStage() { }

    /// <summary>The player has closed the reward of an exploration point.</summary>
    public void ExploreComplete() { }
}
