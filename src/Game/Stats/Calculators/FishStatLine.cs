using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>One of the stats that the fish book raises.</summary>
/// <param name="Name">A term.</param>
/// <param name="WithRodLevel">Each level of the rod adds one.</param>
public sealed record FishStatLine(int Number, string Name, bool IsPercent, Stat Stat, bool WithRodLevel)
{
    public static FishStatLine[] All { get; } = GameTable.Open("fish-stat-lines.csv").Read(static row =>
        new FishStatLine(row.Int("line"), row.Text("nameKey"), row.Bool("percent"), row.Enum<Stat>("field"), row.Has("addedField")));

    /// <summary>All fish together, and the rod.</summary>
    public float Sum => FishBookStats.Ins.fishStat[Number] + (WithRodLevel ? DB_PlayerGameData.Ins.fishingLev.Value : 0);
}
