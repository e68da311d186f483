/*
 * Computes stats from starting values and bonuses alone, and holds the formulas that the final
 * getters share. Where a buff enters a formula, the private method takes it as a parameter: the
 * base getter passes 0, the final one the running buff. A change to such a formula therefore moves
 * both, and combat power with them where it reads the base getter.
 */
namespace Tarnwick.Game.Stats;

/// <summary>
/// The lasting part of the stats, without buffs and boosters: what combat power counts and the stat screen compares.
/// A stat that no buff touches has none of its own.
/// </summary>
public sealed partial class PlayerStatData
{
    public float GetBaseAccuracy() => Accuracy(0);
    public float GetBaseArmorBreak() => ArmorBreak(0);
    public float GetBaseAttackSpeed() => AttackSpeed(0);
    public float GetBaseMoveSpeed() => MoveSpeed(0);
    public float GetBaseAttackRange() => Of(Stat.attackRange) * (1 + Of(Stat.multiplyAttackRange)) + Of(Stat.plusAttackRange);
    public float GetBaseContinuousAttack() => ContinuousAttack(0);
    public float GetBaseCriticalPercent() => Sum(Stat.criticalPercent, Stat.plusCriticalPercent);
    public float GetBaseCriticalDamage() => Sum(Stat.criticalDamage, Stat.plusCriticalDamage);
    public int GetBaseStaminaMax() => StaminaMax(0);
    /// <summary>
    /// Only the bonus, so it is 0 without one; the seconds are kept in another stat.
    /// </summary>
    public float GetBasestaminaRecoveryTime() => Of(Stat.multiplystaminaRecoveryTime);
    public float GetBaseSkillDamage() => Sum(Stat.skillDamage, Stat.plusSkillDamage);
    public float GetBaseSkillCooldown() => Of(Stat.multiplySkillCooldown);
    /// <summary>
    /// The hot time settings count as lasting here, and the final getters inherit them from this
    /// sum.
    /// </summary>
    public float GetBaseEarnExp() => Sum(Stat.earnExp, Stat.plusEarnExp) + _settings.f_hottime_exp;
    public float GetBaseEarnGold() => Sum(Stat.earnGold, Stat.plusEarnGold) + _settings.f_hottime_gold;
    public float GetBaseEarnItem() => Sum(Stat.earnItem, Stat.plusEarnItem) + _settings.f_hottime_item;
    public float GetBaseNormalMonsterDamage() => Sum(Stat.normalMonsterDamage, Stat.plusNormalMonsterDamage);
    public float GetBaseBossMonsterDamage() => Sum(Stat.bossMonsterDamage, Stat.plusBossMonsterDamage);

    /// <summary>
    /// A buff joins the multiplier instead of multiplying it again: 100 accuracy with .2 and a buff
    /// of .1 gives 130, and plusAccuracy comes on top unscaled.
    /// </summary>
    float Accuracy(float buff) =>
        (1 + Of(Stat.multiplyAccuracy) + buff) * Sum(Stat.accuracy, Stat.originalPlusAccuracy) + Of(Stat.plusAccuracy);

    float ArmorBreak(float buff) =>
        Sum(Stat.armorBreak, Stat.originalPlusArmorBreak) * (1 + Of(Stat.multiplyArmorBreak) + buff) + Of(Stat.plusArmorBreak);

    /// <summary>
    /// The fight factor comes last and so slows the flat bonus too.
    /// </summary>
    float AttackSpeed(float buff) =>
        (Of(Stat.attackSpeed) * (1 + Of(Stat.multiplyAttackSpeed) + buff) + Of(Stat.plusAttackSpeed)) * FightFactor();

    float MoveSpeed(float buff) =>
        Of(Stat.moveSpeed) * (1 + Of(Stat.multiplyMoveSpeed) + buff) + Of(Stat.plusMoveSpeed);

    float ContinuousAttack(float buff) =>
        Of(Stat.continuousAttack) * (1 + Of(Stat.multiplyContinuousAttack) + buff) + Of(Stat.plusContinuousAttack);

    /// <summary>
    /// The cast drops the fraction: 30 shots with a bonus of .05 make 31, not 31.5.
    /// </summary>
    int StaminaMax(float buff) =>
        (int)((1 + Of(Stat.multiplyStaminaSize) + buff) * Of(Stat.staminaMax) + Of(Stat.plusStaminaSize));

    /// <summary>The fighting soul strikes harder but slower.</summary>
    float FightFactor() => _player.fightSetOnOff.Value == 0 ? 1 : 1 - _settings.f_fight_base;
}
