namespace Tarnwick.Game.Core;

/// <summary>Late stages reach numbers that no decimal holds. They stay at its end instead of failing.</summary>
public static class Saturating
{
    /// <summary>Safely below the largest decimal, whatever the rounding.</summary>
    const double Limit = 7.92e28;

    public static decimal Product(decimal a, decimal b)
    {
        double about = (double)a * (double)b;
        return Math.Abs(about) < Limit ? a * b : about > 0 ? decimal.MaxValue : decimal.MinValue;
    }

    public static decimal Sum(decimal a, decimal b)
    {
        double about = (double)a + (double)b;
        return Math.Abs(about) < Limit ? a + b : about > 0 ? decimal.MaxValue : decimal.MinValue;
    }

    /// <summary>Keeps the seven digits that a float holds.</summary>
    public static decimal Of(float value) => Math.Abs(value) < Limit ? (decimal)value : Numbers.ToDecimal(value);
}
