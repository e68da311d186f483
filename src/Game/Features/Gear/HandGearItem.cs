using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Gear;

/// <summary>What the tables tell of one weapon or ring.</summary>
sealed class HandGearItem(CsvRow row, Bonus[] awakening)
{
    public string Picture { get; } = row.Text("sprite");
    public string Name { get; } = row.Text("nameKey");
    public string AwakeningTerm { get; } = row.Text("awakeningKey");
    public string SkillTerm { get; } = row.Text("skillInfoKey");
    public Bonus[] Awakening => awakening;

    /// <summary>Tickets for class gear that each copy of the next rank brings.</summary>
    public int MergeTickets { get; } = row.Int("mergeTickets", 0);
}
