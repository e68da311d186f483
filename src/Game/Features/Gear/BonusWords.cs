using System.Globalization;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Writes a bonus as its text names it: most are shares and told in percent, some are plain numbers.</summary>
static class BonusWords
{
    static readonly HashSet<Stat> Plain =
        [Stat.originalPlusDamage, Stat.originalPlusAccuracy, Stat.plusContinuousAttack, Stat.plusSpPlusGet, Stat.plusAttackRange, Stat.plusCharCooldown];

    public static string Write(Bonus bonus) =>
        MathF.Abs(Plain.Contains(bonus.Stat) ? bonus.Amount : bonus.Amount * 100).ToString("#,0.##", CultureInfo.InvariantCulture);
}
