using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>One of the ten grades that a raid's damage reaches.</summary>
/// <param name="Damage">From which it begins, against a boss with one body.</param>
/// <param name="Armor">What a boss guards itself with once it is reached, or <paramref name="Evasion"/>.</param>
public sealed record RaidGrade(int Number, string Letter, double Damage, int Armor, int Evasion)
{
    public static readonly RaidGrade[] All = GameTable.Open("raid-grades.csv").Read(static row => new RaidGrade(
        row.Int("number"), row.Text("letter"), row.Double("damage"), row.Int("armor"), row.Int("evasion")));

    /// <summary>Nothing comes after the last one.</summary>
    public RaidGrade? Next => Number < All.Length ? All[Number] : null;
}
