/*
 * Adds the tree's level as flat damage in the first pass, along with each slot whose lock value is
 * not 0.
 */
namespace Tarnwick.Game.Stats;

public sealed class TreeStat : PStatCalculator
{
    public override void SumStat(PlayerStatData stats)
    {
        int level = Player.treeGrowthLev.Value;
        stats.Add(Stat.originalPlusDamage, level);
        if (level >= WorldGrowth.HighestLevel) stats.Add(Stat.plusEarnItem, .1f);
        for (int slot = 0; slot < Player.treeSlotStats.Length; slot++)
            if (Player.treeSlotLocks[slot].Value != 0) stats.Add(Stat.originalPlusDamage, Player.treeSlotStats[slot].Value);
    }
}
