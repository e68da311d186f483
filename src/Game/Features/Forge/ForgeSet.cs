using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Forge;

/// <summary>One of the six sets that the best items belong to.</summary>
public sealed class ForgeSet
{
    ForgeSet(IGrouping<int, CsvRow> rows)
    {
        Number = rows.Key;
        Name = rows.First().Text("setNameKey");
        Steps = [.. rows.Select(static row => new SetStep(row.Int("pieces"), row.Text("effectNameKey"), row.Int("baseValue"), row.Int("upgradedValue")))];
    }

    public static IReadOnlyList<ForgeSet> All { get; } =
        [.. GameTable.Open("forge-sets.csv").Rows.GroupBy(static row => row.Int("set")).Select(static rows => new ForgeSet(rows))];

    public int Number { get; }

    /// <summary>A term.</summary>
    public string Name { get; }

    public string Picture => $"BX_random_box_set_icon_0{Number + 1}";

    public IReadOnlyList<SetStep> Steps { get; }

    /// <summary>How many of these items belong to the set, and how many of them are myths.</summary>
    public SetPieces CountIn(IEnumerable<ForgeItem> items)
    {
        int pieces = 0, myths = 0;
        foreach (var item in items)
        {
            if (!item.IsThere || item.Record.Set.Value != Number) continue;
            pieces++;
            if (item.Grade.Number == ForgeGrade.Myth) myths++;
        }
        return new(pieces, myths);
    }
}

/// <summary>What a set gives from so many pieces on, in percent: more once as many of them are myths.</summary>
/// <param name="Effect">A term.</param>
public sealed record SetStep(int Pieces, string Effect, int Percent, int MythPercent)
{
    public bool IsReachedBy(SetPieces worn) => worn.All >= Pieces;
    public bool IsFullBy(SetPieces worn) => worn.Myths >= Pieces;
}

public readonly record struct SetPieces(int All, int Myths);
