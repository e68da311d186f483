namespace Tarnwick.Game.Stats;

/// <summary>An amount that is added to one stat, as the tables give it.</summary>
public readonly record struct Bonus(Stat Stat, float Amount)
{
    public Bonus(CsvRow row) : this(row.Enum<Stat>("field"), row.Float("amount"))
    {
    }

    /// <summary>Several in a cell, with their amounts in the same order in another.</summary>
    public static Bonus[] List(CsvRow row, string stats, string amounts) =>
        [.. row.List(stats).Zip(row.List(amounts), static (stat, amount) =>
            new Bonus(Enum.Parse<Stat>(stat), float.Parse(amount, System.Globalization.CultureInfo.InvariantCulture)))];
}
