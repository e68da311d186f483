namespace Tarnwick.Game.Battle;

/// <summary>One floor after another, each tougher than the last.</summary>
abstract class FloorRun(CsvRow row) : BattleMode(row)
{
    const float Armor = 30, Gap = 15, WayToBoss = 18;

    /// <summary>How many are won.</summary>
    protected abstract int Floor { get; }

    internal override EnemyStrength Strength => EnemyStrength.Weakened(HpAt(Floor + 1), Armor);

    internal override float Ahead(float gap) => Gap;

    internal override float WayToWave(float gap, bool isBoss) => isBoss ? WayToBoss : gap;

    static decimal HpAt(int floor) => Saturating.Of(MathF.Pow((float)(floor * (2.0 * floor + 1)), (float)(floor / 10.0 + 1)));
}
