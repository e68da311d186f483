using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Forge;

/// <summary>A stat that items carry: how it is called, written and rounded.</summary>
public class ForgeStat
{
    readonly string _format;
    readonly float _unit;
    readonly bool _isPercent;

    private protected ForgeStat(CsvRow row, string nameColumn, string percentColumn)
    {
        Name = row.Text(nameColumn);
        _format = $"#,{row.Text("format")}";
        _unit = row.Float("unit");
        _isPercent = row.Bool(percentColumn);
    }

    /// <summary>A term.</summary>
    public string Name { get; }

    public string Write(float value) => value.ToString(_format, Numbers.Marks) + (_isPercent ? "%" : "");

    /// <summary>Items keep no more than what is shown.</summary>
    internal float Floor(float value) => (int)MathF.Floor(value * _unit) / _unit;
}

/// <summary>One of the ten places for items; it settles the main stat.</summary>
public sealed class ForgePlace : ForgeStat
{
    static readonly ILookup<int, (float Start, float PerLevel)> Values = GameTable.Open("forge-main-stats.csv").Rows
        .ToLookup(static row => row.Int("slot"), static row => (row.Float("mainStatStart"), row.Float("mainStatMulti")));

    readonly (float Start, float PerLevel)[] _values;

    ForgePlace(CsvRow row) : base(row, "mainStatNameKey", "percentEffectMain")
    {
        Number = row.Int("slot");
        Title = row.Text("slotNameKey");
        _values = [.. Values[Number]];
    }

    public static IReadOnlyList<ForgePlace> All { get; } = GameTable.Open("forge-slots.csv").Read(static row => new ForgePlace(row));

    public int Number { get; }

    /// <summary>The term for the kind of thing that is worn there.</summary>
    public string Title { get; }

    internal float ValueAt(int grade, int level) => Floor(_values[grade].Start + _values[grade].PerLevel * level);
}

/// <summary>One of the stats that better items have besides.</summary>
public sealed class ForgeSubStat : ForgeStat
{
    /// <summary>Draws are made between whole numbers.</summary>
    const float Fine = 10000;

    static readonly ILookup<int, (int Lowest, int Highest)> Ranges = GameTable.Open("forge-sub-stat-ranges.csv").Rows
        .ToLookup(static row => row.Int("type"), static row => ((int)(row.Float("subStatMin") * Fine), (int)(row.Float("subStatMax") * Fine)));

    readonly (int Lowest, int Highest)[] _ranges;

    ForgeSubStat(CsvRow row) : base(row, "nameKey", "percentEffectSub")
    {
        Number = row.Int("type");
        WishName = row.Text("optionNameKey");
        _ranges = [.. Ranges[Number]];
    }

    public static IReadOnlyList<ForgeSubStat> All { get; } = GameTable.Open("forge-sub-stats.csv").Read(static row => new ForgeSubStat(row));

    public int Number { get; }

    /// <summary>The term where a player chooses one: it tells a share from a plain number.</summary>
    public string WishName { get; }

    /// <param name="draw">A draw between two bounds.</param>
    internal float ValueOf(int grade, Func<float, float, float> draw) => Floor(draw(_ranges[grade].Lowest, _ranges[grade].Highest) * (1 / Fine));
}
