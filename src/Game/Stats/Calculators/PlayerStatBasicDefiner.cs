/*
 * Prepares the stat sheet at the start of each recalculation, before any calculator adds to it. It
 * writes the starting values by way of the indexer, then lets StatInit clear the bonus range.
 */
namespace Tarnwick.Game.Stats;

/// <summary>Gives every stat what it starts from, by the leading heroine, and forgets the bonuses of before.</summary>
public sealed class PlayerStatBasicDefiner
{
    static readonly Stat[] Whole =
    [
        Stat.continuousAttack, Stat.spPlusGet, Stat.skillDamage, Stat.skillDuration,
        Stat.earnExp, Stat.earnGold, Stat.earnItem,
        Stat.characterOwn, Stat.vardolinItem, Stat.growthItem, Stat.characterAwaken, Stat.corpsAwaken, Stat.sealEffect,
        Stat.fightLeader, Stat.collectionEffect, Stat.weaponOwn, Stat.ringOwn, Stat.abilityEffect,
    ];

    public void DefineStat(PlayerStatData stats)
    {
        SetStatData(stats);
        // StatInit clears from originalPlusDamage on, so a starting value placed in that range
        // would be lost here.
        stats.StatInit();
    }

    static void SetStatData(PlayerStatData stats)
    {
        var leader = CharacterInfoManager.instance.Leader;
        stats[Stat.damage] = leader.Attack;
        stats[Stat.attackSpeed] = leader.attackSpeed;
        stats[Stat.attackRange] = leader.attackRange;
        stats[Stat.staminaMax] = leader.stamina;
        stats[Stat.staminaRecoveryTime] = leader.staminaRecoveryTime;
        stats[Stat.moveSpeed] = 7;
        // Walks the enum by number, so the order of its tiers matters.
        for (var tier = Stat.criticalDamage; tier <= Stat.ruinCriticalDamage; tier++) stats[tier] = 1.5;
        // These are read as factors: 1 plus a bonus of .2 gives 1.2.
        foreach (var stat in Whole) stats[stat] = 1;
    }
}
