namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public static partial class ToStringWithUnit
{
    public static string GetValueWithUnit_Rank(double val, int count) => GetValueWithUnit(val, count).Replace(Numbers.Marks.NumberGroupSeparator, "");
}
