/*
 * Answers what each stat is worth right now, by adding running buffs and boosters to the lasting
 * values. Nothing is cached: each call reads the sheet, and the buffs and remaining booster time
 * where they matter, so a result can change between two recalculations. Stats that no buff touches
 * are summed directly from start and bonus.
 */
namespace Tarnwick.Game.Stats;

/// <summary>The stats as the fight, the rewards and the screens read them, with all that counts at this moment.</summary>
public sealed partial class PlayerStatData
{
    /// <summary>
    /// Shared by experience, gold and items, each with its own timer.
    /// </summary>
    public const float GainBooster = .3f;

    /// <summary>
    /// In this and the next three, the buff is a share that joins the multiplier inside the
    /// formula.
    /// </summary>
    public float GetAccuracy() => Accuracy(_buffs.GetBuffValue(BuffTypes.Accuracy));
    public float GetArmorBreak() => ArmorBreak(_buffs.GetBuffValue(BuffTypes.ArmorBreak));
    public float GetAttackSpeed() => AttackSpeed(_buffs.GetBuffValue(BuffTypes.AttackSpeed));
    public float GetMoveSpeed() => MoveSpeed(_buffs.GetBuffValue(BuffTypes.MoveSpeed));
    /// <summary>
    /// This buff is a flat amount, added after the range has been multiplied.
    /// </summary>
    public float GetAttackRange() => GetBaseAttackRange() + _buffs.GetBuffValue_Plus(BuffTypes.AttackRange);

    /// <summary>
    /// Takes both kinds of buff: the share scales the starting value, the plus amount is added
    /// afterwards.
    /// </summary>
    public float GetContinuousAttack() =>
        ContinuousAttack(_buffs.GetBuffValue(BuffTypes.ContinuousAttack)) + _buffs.GetBuffValue_Plus(BuffTypes.ContinuousAttack);

    /// <summary>Above 1 for each tier of critical hits that is certain.</summary>
    public float GetCriticalPercent() => GetBaseCriticalPercent() + _buffs.GetBuffValue_Plus(BuffTypes.CriticalPercent);

    /// <summary>
    /// A buff raises only this lowest tier; the higher tiers below have just their start and their
    /// own bonus.
    /// </summary>
    public float GetCriticalDamage() => GetBaseCriticalDamage() + _buffs.GetBuffValue_Plus(BuffTypes.CriticalDamage);
    public float GetSuperCriticalDamage() => Sum(Stat.superCriticalDamage, Stat.plusSuperCriticalDamage);
    /// <summary>
    /// The start and the bonus of this tier are spelled differently in the enum, so a search for
    /// one misses the other.
    /// </summary>
    public float GetTrueCriticalDamage() => Sum(Stat.tureCriticalDamage, Stat.plustrueCriticalDamage);
    public float GetExtremeCriticalDamage() => Sum(Stat.extremeCriticalDamage, Stat.plusExtremeCriticalDamage);
    public float GetTranscendenceCriticalDamage() => Sum(Stat.transcendenceCriticalDamage, Stat.plusTranscendenceCriticalDamage);
    public float GetTrueTranscendenceCriticalDamage() => Sum(Stat.trueTranscendenceCriticalDamage, Stat.plusTrueTranscendenceCriticalDamage);
    public float GetExtremeTranscendenceCriticalDamage() => Sum(Stat.extremeTranscendenceCriticalDamage, Stat.plusExtremeTranscendenceCriticalDamage);
    public float GetHolyCriticalDamage() => Sum(Stat.holyCriticalDamage, Stat.plusHolyCriticalDamage);
    public float GetRuinCriticalDamage() => Sum(Stat.ruinCriticalDamage, Stat.plusRuinCriticalDamage);

    /// <summary>Shots that a full magazine holds.</summary>
    public int GetStaminaMax() => StaminaMax(_buffs.GetBuffValue(BuffTypes.StaminaMax));

    /// <summary>How much faster a reload is.</summary>
    public float GetstaminaRecoveryTime() => GetBasestaminaRecoveryTime() + _buffs.GetBuffValue(BuffTypes.StaminaRecoveryTime);

    /// <summary>
    /// Leaves out the starting 1 of spPlusGet, so it is 0 without a bonus, and GetPower adds the 1
    /// itself.
    /// </summary>
    public float GetSpPlusGet() => Of(Stat.multiplySpPlusGet);
    /// <summary>
    /// The flat counterpart of GetSpPlusGet, kept apart because the two are not summed here.
    /// </summary>
    public float GetLastPlusSpPlusGet() => Of(Stat.plusSpPlusGet);
    public float GetSkillDamage() => GetBaseSkillDamage() + _buffs.GetBuffValue(BuffTypes.SkillDamage);
    /// <summary>
    /// The start is 1, so a bonus of .2 gives 1.2.
    /// </summary>
    public float GetSkillDuration() => Of(Stat.skillDuration) * (1 + Of(Stat.multiplySkillDuration));
    public float GetSkillCooldown() => GetBaseSkillCooldown() + _buffs.GetBuffValue(BuffTypes.SkillCooldown);
    public float GetCharCooldown() => Sum(Stat.charCooldown, Stat.plusCharCooldown);

    /// <summary>
    /// The booster is added to the sum, not multiplied: 1 with a bonus of .5 and the booster gives
    /// 1.8.
    /// </summary>
    public float GetEarnExp() => GetBaseEarnExp() + Boost(_player.getExpBuffTime, GainBooster);
    public float GetEarnGold() => GetBaseEarnGold() + Boost(_player.getGoldBuffTime, GainBooster);
    public float GetEarnItem() => GetBaseEarnItem() + Boost(_player.getItemBuffTime, GainBooster);
    public float GetGoldReduce() => Sum(Stat.goldReduce, Stat.plusGoldReduce);

    /// <summary>
    /// The class getters feed the third damage factor, where ClassDamage picks the one that fits
    /// the leader.
    /// </summary>
    public float GetWarriorDamage() => Sum(Stat.warriorDamage, Stat.plusWarriorDamage);
    public float GetCommanderDamage() => Sum(Stat.commanderDamage, Stat.plusCommanderDamage);
    public float GetWizardDamage() => Sum(Stat.wizardDamage, Stat.plusWizardDamage);
    public float GetNormalMonsterDamage() => GetBaseNormalMonsterDamage() + _buffs.GetBuffValue_Plus(BuffTypes.NormalPlusDamage);
    public float GetBossMonsterDamage() => GetBaseBossMonsterDamage() + _buffs.GetBuffValue_Plus(BuffTypes.BossPlusDamage);
    /// <summary>
    /// No starting value is set by the definer, so GetPower adds 1 before using it as a factor.
    /// </summary>
    public float GetNormalAttackDamage() => Sum(Stat.normalAttackDamage, Stat.plusNormalAttackDamage);

    /// <summary>The part of their hit points that enemies lack.</summary>
    public float GetDecMonsterHpEffect() => Sum(Stat.decMonsterHp, Stat.plusDecMonsterHp);

    /// <summary>
    /// From here down the definer starts each stat at 1, so the results serve as factors: a bonus
    /// of .1 gives 1.1.
    /// </summary>
    public float GetCharacterOwn() => Sum(Stat.characterOwn, Stat.plusCharacterOwn);
    public float GetVardolinItem() => Sum(Stat.vardolinItem, Stat.plusVardolinItem);
    public float GetGrowthItem() => Sum(Stat.growthItem, Stat.plusGrowthItem);
    public float GetCharacterAwaken() => Sum(Stat.characterAwaken, Stat.plusCharacterAwaken);
    public float GetCorpsAwaken() => Sum(Stat.corpsAwaken, Stat.plusCorpsAwaken);
    /// <summary>
    /// SealStats calls this during the first pass and gets only what has been added by then.
    /// </summary>
    public float GetSealEffect() => Sum(Stat.sealEffect, Stat.plusSealEffect);
    public float GetFightLeader() => Sum(Stat.fightLeader, Stat.plusFightLeader);
    public float GetCollectionEffect() => Sum(Stat.collectionEffect, Stat.plusCollectionEffect);
    /// <summary>
    /// PetStat feeds this in tenths of a percent: a pet weapon level of 25 gives 1.025 if nothing
    /// else adds to it.
    /// </summary>
    public float GetWeaponOwn() => Sum(Stat.weaponOwn, Stat.plusWeaponOwn);
    public float GetRingOwn() => Sum(Stat.ringOwn, Stat.plusRingOwn);
    public float GetAbilityEffect() => Sum(Stat.abilityEffect, Stat.plusAbilityEffect);
}
