namespace Tarnwick.Game.Features.Upgrades;

/// <summary>What gold can raise. The numbers are those of the rows and of the quests that ask for them.</summary>
public enum BasicUpgradeTypes
{
    DamageLevel, CriticalPercentLevel, CriticalDamageLevel, AttackSpeedLevel, MultishotLevel, ReloadingLevel,
    penetrationLevel, moveSpeedLevel, DamageLevel2, DamageLevel3,
}
