namespace Tarnwick.Game.Stats;

// Kept without a caller: older notes know these names.
public sealed partial class PlayerStatData
{
    public double DamageOriginal() => this[Stat.damage];
    public float AttackSpeedOriginal() => Of(Stat.attackSpeed);
    public float AttackRangeOriginal() => Of(Stat.attackRange);
}
