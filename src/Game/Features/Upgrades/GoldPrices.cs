namespace Tarnwick.Game.Features.Upgrades;

/// <summary>What one level costs. Powers are taken as doubles and the rest is exact, so that prices are the same everywhere.</summary>
static class GoldPrices
{
    public static decimal Exponential(decimal first, double growth, int level) => first * Power(growth, level);

    /// <param name="levelBefore">The level before the whole purchase: it alone decides how steep the price is.</param>
    public static decimal SecondDamage(int level, int levelBefore) =>
        1000 + Steepness(levelBefore) * level * Power(level, 2) + level * (Power(level / 100, 2) * Power(level / 500, 2) * Power(level / 1000, 2));

    public static decimal ThirdDamage(int level) =>
        1_500_000_000_000 + 1_000_000m * level * Power(level, 3) + level * (Power(level / 10, 2) * Power(level / 50, 2) * Power(level / 100, 2));

    static decimal Steepness(int level) => level switch
    {
        >= 35000 => 5000,
        >= 30000 => 3000,
        >= 25000 => 1000,
        _ => 300,
    };

    static decimal Power(double number, int exponent) => Numbers.ToDecimal(Math.Pow(number, exponent));
}
