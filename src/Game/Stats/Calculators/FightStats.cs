/*
 * Adds the soul's gifts in one pass: some by its level, two chosen by the leader's class, and
 * critical chance from each slot whose lock value isn't 0.
 */
namespace Tarnwick.Game.Stats;

/// <summary>The fighting soul, while it is switched on.</summary>
public sealed class FightStats : PStatCalculator
{
    public override void SumStat(PlayerStatData stats)
    {
        if (Player.fightSetOnOff.Value != 1) return;
        int level = Player.fightLevel.Value;
        // Level 0 already gives 1.5, and level 200 gives 1.7; a negative level gives nothing.
        if (level >= 0) stats.Add(Stat.plusNormalAttackDamage, level * .001f + 1.5f);
        var (top, leading, amount) = GiftsOf(Leader.characterClass);
        if (level >= WorldGrowth.HighestLevel) stats.Add(top, .2f);
        if (level >= 1) stats.Add(leading, amount * stats.GetFightLeader());
        for (int slot = 0; slot < Player.fightSlotStats.Length; slot++)
            if (Player.fightSlotLocks[slot].Value != 0) stats.Add(Stat.plusCriticalPercent, Player.fightSlotStats[slot].Value / 100);
    }

    /// <summary>
    /// The last case gives 2 instead of .2, since attack range is a plain number and not a share.
    /// </summary>
    static (Stat Top, Stat Leading, float Amount) GiftsOf(CharacterClass leader) => leader switch
    {
        CharacterClass.Warrior => (Stat.plusCriticalDamage, Stat.plusBossMonsterDamage, .2f),
        CharacterClass.Commander => (Stat.multiplyAccuracy, Stat.plusNormalMonsterDamage, .2f),
        _ => (Stat.multiplyArmorBreak, Stat.plusAttackRange, 2),
    };
}
