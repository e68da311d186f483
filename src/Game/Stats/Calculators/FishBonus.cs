using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>What one fish of the book gives. Its stat is a line of fish-stat-lines.csv.</summary>
public sealed record FishBonus(int Water, int Index, int Line, float Start, float Plus)
{
    public static IReadOnlyList<FishBonus> All { get; } = GameTable.Open("fish.csv").Read(static row =>
        new FishBonus(row.Int("place"), row.Int("index"), row.Int("statLine"), row.Float("statStart"), row.Float("statPlus")));

    /// <param name="level">1 once the fish is registered.</param>
    public float At(int level) => level > 0 ? Start + Plus * (level - 1) : 0;
}
