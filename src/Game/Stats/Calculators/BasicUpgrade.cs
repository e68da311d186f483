/*
 * Turns the levels bought with gold into stat amounts, through a static formula or curve for each
 * upgrade. SumStat adds the damage and critical upgrades, MultiplierStat those for speed, range,
 * continuous attack and recovery. Both read the levels from Player on each call and add nothing in
 * the world raid. The formulas depend on the level alone, so they can also be asked about one that
 * isn't bought yet.
 */
namespace Tarnwick.Game.Stats;

/// <summary>The upgrades bought with gold. They don't count in the world raid.</summary>
public sealed class BasicUpgrade : PStatCalculator
{
    static readonly UpgradeCurve Damage = new("GetDamageEffect"), Damage2 = new("GetDamageEffect2");

    public static double GetDamageEffect(int level) => Damage.At(level);
    public static double GetDamageEffect2(int level) => Damage2.At(level);
    /// <summary>
    /// The division is between ints, so the extra 10 comes only with each full thousand: level 2500
    /// gives 250,000 + 20.
    /// </summary>
    public static double GetDamageEffect3(int level) => 100.0 * level + level / 1000 * 10;
    /// <summary>
    /// The first level brings a start of .05 along, so level 1 gives .051; without the check, level
    /// 0 would give .05.
    /// </summary>
    public static float GetCriticalPercentEffect(int level) => level == 0 ? 0 : Tenths(level) + .05f;
    public static float GetCriticalDamageEffect(int level) => Tenths(level);
    public static float GetAttackSpeedEffect(int level) => level * .5f * .01f;
    public static float GetCountinuousAttackEffect(int level) => Tenths(level);
    public static float GetRecoveryEffect(int level) => level * .2f * .01f;
    public static float GetAttackRangeEffect(int level) => Tenths(level);
    public static float GetMoveSpeedEffect(int level) => level * .2f * .01f;

    public override void SumStat(PlayerStatData stats)
    {
        if (IsWorldRaid) return;
        stats.Add(Stat.originalPlusDamage, GetDamageEffect(Player.goldDmg.Value));
        stats.Add(Stat.plusCriticalPercent, GetCriticalPercentEffect(Player.goldCR.Value));
        stats.Add(Stat.plusCriticalDamage, GetCriticalDamageEffect(Player.goldCD.Value));
        stats.Add(Stat.originalPlusDamage, GetDamageEffect2(Player.goldDmg2.Value));
        stats.Add(Stat.originalPlusDamage, GetDamageEffect3(Player.goldDmg3.Value));
    }

    public override void MultiplierStat(PlayerStatData stats)
    {
        if (IsWorldRaid) return;
        stats.Add(Stat.multiplyAttackSpeed, GetAttackSpeedEffect(Player.goldAS.Value));
        stats.Add(Stat.multiplyMoveSpeed, GetMoveSpeedEffect(Player.goldMS.Value));
        stats.Add(Stat.multiplyAttackRange, GetAttackRangeEffect(Player.goldAR.Value));
        stats.Add(Stat.multiplyContinuousAttack, GetCountinuousAttackEffect(Player.goldCA.Value));
        stats.Add(Stat.multiplystaminaRecoveryTime, GetRecoveryEffect(Player.goldSR.Value));
    }

    /// <summary>Tenths of a percent.</summary>
    static float Tenths(int level) => level * .1f * .01f;
}
