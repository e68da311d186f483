using System.Globalization;

namespace Tarnwick.Engine;

/// <summary>Conversions that never overflow, and numbers as the player reads them.</summary>
public static class Numbers
{
    /// <summary>The largest whole double below the largest decimal.</summary>
    const double DecimalLimit = 7.9228162514264328e28;

    /// <summary>Groups of three digits, and all decimals that there are.</summary>
    const string WithGroups = "#,0.##########";

    /// <summary>What stands between groups of digits and before decimals in the language that shows.</summary>
    public static NumberFormatInfo Marks => RunningGame.Bound?.Find<Scene>()?.Terms.Marks ?? NumberFormatInfo.InvariantInfo;

    public static decimal ToDecimal(double value)
    {
        if (double.IsNaN(value)) return 0;
        if (value >= DecimalLimit) return decimal.MaxValue;
        return value <= -DecimalLimit ? decimal.MinValue : (decimal)value;
    }

    /// <summary>With seven digits, as a float holds no more: 60, not 60.000004.</summary>
    public static string Text(float value) => Math.Abs(value) < DecimalLimit
        ? ((decimal)value).ToString(WithGroups, Marks)
        : value.ToString("G7", Marks);

    /// <summary>A share in hundredths, with up to two decimals: 10%, not 9.999999%.</summary>
    public static string Percent(float share) => Text(MathF.Round(share * 100, 2)) + "%";

    /// <summary>With groups of three digits; a tie is rounded away from zero.</summary>
    public static string Grouped(double value, int decimals = 0) =>
        Math.Round(value, decimals, MidpointRounding.AwayFromZero).ToString("N" + decimals, Marks);

    public static string Grouped(decimal value, int decimals = 0) =>
        Math.Round(value, decimals, MidpointRounding.AwayFromZero).ToString("N" + decimals, Marks);
}
