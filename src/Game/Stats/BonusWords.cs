namespace Tarnwick.Game.Stats;

/// <summary>Writes a bonus as its text names it: most are shares and told in percent, some are plain numbers.</summary>
public static class BonusWords
{
    static readonly HashSet<Stat> Plain =
    [
        Stat.originalPlusDamage, Stat.lastplusDamage, Stat.originalPlusAccuracy, Stat.plusMoveSpeed, Stat.plusContinuousAttack,
        Stat.plusSpPlusGet, Stat.plusAttackRange, Stat.plusCharCooldown,
    ];

    public static string Write(Bonus bonus) =>
        MathF.Abs(Plain.Contains(bonus.Stat) ? bonus.Amount : bonus.Amount * 100).ToString("#,0.##", Numbers.Marks);
}
