namespace Tarnwick.Game.Battle;

/// <summary>A cut of one enemy's armor or evasion that ends after five seconds or with the enemy.</summary>
public static class EnemyDebuff
{
    public const int Armor = 0, Evasion = 1;

    /// <summary>Multiplies the stat by <paramref name="value"/>. Several at once multiply one after the other.</summary>
    public static void SetDebuff(Enemy enemy, int type, float value) => enemy.Cut(type, value);
}
