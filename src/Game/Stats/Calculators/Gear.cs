namespace Tarnwick.Game.Stats;

/// <summary>What a weapon gives: flat damage, then percents worn and owned, and shots in the magazine.</summary>
public sealed class Weapon(CsvRow row)
{
    public readonly double Damage = row.Double("weaponDamageOrigin");
    public readonly float EquipDamage = row.Float("weaponEquipMultiplyDamage");
    public readonly float OwnDamage = row.Float("weaponOwnDamageOrigin");
    public readonly float Magazine = row.Float("weaponMagazineOrigin");
    public readonly Bonus[] Awakening = Bonus.List(row, "awakeningField", "awakeningAmount");
}

/// <summary>What a ring gives, in percent: speed and critical hits worn, skill damage owned.</summary>
public sealed class Ring(CsvRow row)
{
    public readonly float AttackSpeed = row.Float("ringAttackSpeedOrigin");
    public readonly float CriticalPercent = row.Float("ringCriticalPercentOrigin");
    public readonly float OwnDamage = row.Float("ringOwnDamageOrigin");
    public readonly Bonus[] Awakening = Bonus.List(row, "awakeningField", "awakeningAmount");
}
