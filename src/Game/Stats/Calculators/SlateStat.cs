/*
 * Adds slate growth to damage and accuracy in the first pass: level 1 gives .1 damage, level 11
 * gives .2, level 0 none.
 */
namespace Tarnwick.Game.Stats;

public sealed class SlateStat : PStatCalculator
{
    public override void SumStat(PlayerStatData stats)
    {
        int level = Player.slateGrowthLev.Value;
        if (level != 0) stats.Add(Stat.multiplyDamage, (level - 1) * .01f + .1f);
        if (level >= WorldGrowth.HighestLevel) stats.Add(Stat.multiplyAccuracy, .2f);
        foreach (var accuracy in Player.slateSlotStats) stats.Add(Stat.plusAccuracy, accuracy.Value);
    }
}
