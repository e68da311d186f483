/*
 * Adds purification to damage in the second pass: level 1 gives .1, level 11 gives .15, and slots
 * count only where their lock value is not 0.
 */
namespace Tarnwick.Game.Stats;

public sealed class PurificationStats : PStatCalculator
{
    public override void MultiplierStat(PlayerStatData stats)
    {
        int level = Player.puriGrowthLev.Value;
        if (level != 0) stats.Add(Stat.multiplyDamage, (level - 1) * .005f + .1f);
        if (level >= WorldGrowth.HighestLevel) stats.Add(Stat.lastMultiplyDamage, .05f);
        for (int slot = 0; slot < Player.puriSlotStats.Length; slot++)
            if (Player.puriSlotLocks[slot].Value != 0) stats.Add(Stat.multiplyDamage, Player.puriSlotStats[slot].Value / 100);
    }
}
