namespace Tarnwick.Game.Stats;

/// <summary>What a buff can change. Those that no stat reads can be given all the same.</summary>
public enum BuffTypes
{
    Damage,
    AttackSpeed,
    CriticalPercent,
    CriticalDamage,
    StaminaRecoveryTime,
    StaminaMax,
    EarnGold,
    EarnExp,
    Accuracy,
    ArmorBreak,
    AttackRange,
    EarnOfflineGold,
    EarnOfflineExp,
    ContinuousAttack,
    SkillDamage,
    SkillDuration,
    SkillRange,
    SkillCooldown,
    ElementalDamage,
    ElementalCounter,
    EnergyMax,
    EnergyRestore,
    MoveSpeed,
    EnergyConsume,
    MagazineRecovery,
    BossPlusDamage,
    NormalPlusDamage,
}
