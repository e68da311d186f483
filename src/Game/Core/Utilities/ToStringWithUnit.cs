namespace Tarnwick.Game.Core;

/// <summary>Writes large numbers in steps of ten thousand, each with a unit word of the game's language.</summary>
public static partial class ToStringWithUnit
{
    const int LastUnit = 17;

    /// <summary>Decimals tell nothing any more.</summary>
    const int LargeMantissa = 100;

    static readonly string[] Terms = [.. Enumerable.Range(0, LastUnit).Select(unit => $"New/Count_{unit}")];

    public static string GetValueWithUnit(double val, int count) =>
        val <= 0 ? "0" : Number(val, val > 10000 ? count : 0) + Unit(val);

    /// <summary>For what the player has: cut behind one decimal less, so that a counter never shows more than there is.</summary>
    public static string GetValueWithUnit_Truncate(double val, int count)
    {
        if (val <= 10000) return GetValueWithUnit(val, 0);
        double steps = Math.Pow(10, count - 1);
        return Numbers.Grouped(Math.Floor(Mantissa(val, UnitOf(val)) * steps) / steps, count - 1) + Unit(val);
    }

    /// <summary>Small numbers keep their decimals too.</summary>
    public static string GetValueWithUnitStat(double val, int count) => val <= 0 ? "0" : Number(val, count) + Unit(val);

    /// <summary>With a decimal only where it tells something: fifteen million are 1,500 units.</summary>
    public static string Short(double val) => GetValueWithUnit(val, IsWhole(val) ? 0 : 1);

    /// <summary>The same for what the player has.</summary>
    public static string ShortCut(double val) => IsWhole(val) ? GetValueWithUnit(val, 0) : GetValueWithUnit_Truncate(val, 2);

    /// <summary>The same for what the player hasn't got.</summary>
    public static string ShortUp(double val) =>
        Numbers.Grouped(decimal.Ceiling(Numbers.ToDecimal(Mantissa(val, UnitOf(val))) * 10) / 10, IsWhole(val) ? 0 : 1) + Unit(val);

    /// <summary>For amounts that stand side by side: all in the unit of the least.</summary>
    public static string InUnitOf(double least, double val) =>
        Numbers.Grouped(Mantissa(val, UnitOf(least)), Mantissa(least, UnitOf(least)) < LargeMantissa ? 1 : 0) + Unit(least);

    /// <summary>Whole units with a letter, for values from 1 on.</summary>
    public static string GetDamageText(double val)
    {
        int unit = UnitOf(val);
        if (Mantissa(val, unit) < 1 && unit > 0) unit--;
        return Math.Floor(Mantissa(val, unit)) + (unit == 0 ? "" : ((char)('A' + unit - 1)).ToString());
    }

    static bool IsWhole(double val) => val > 0 && Mantissa(val, UnitOf(val)) % 1 == 0;

    static string Number(double val, int decimals) => Numbers.Grouped(Mantissa(val, UnitOf(val)), decimals);

    static string Unit(double val) => UnitOf(val) is > 0 and var unit ? RunningGame.Current.Get<Scene>().Terms[Terms[unit - 1]] : "";

    static double Mantissa(double val, int unit) => val / Math.Pow(10000, unit);

    /// <summary>In single precision: a number just below a unit already takes it, so that it never shows as 10,000 of the smaller one.</summary>
    static int UnitOf(double val) => Math.Clamp((int)MathF.Floor((float)Math.Log10(val) * .25f), 0, LastUnit);
}
