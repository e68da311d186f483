namespace Tarnwick.Game.Battle;

/// <summary>The reward of an exploration point. Until its panel is built, it is taken at once.</summary>
public sealed partial class ExploreReward
{
    public static ExploreReward instance => RunningGame.Current.Get<ExploreReward>();

    /// <summary>Shows the reward of the point that was cleared; closing it ends the run.</summary>
    public void RewardSet(int stage, bool isAuto) => EnemySpawnManager.instance?.ExploreComplete();
}
