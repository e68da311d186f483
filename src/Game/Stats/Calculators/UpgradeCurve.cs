/*
 * Computes attack for an upgrade level from the slopes of one named curve, whose rows must stand
 * in ascending order of fromLevel.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>Attack by upgrade level; it grows faster from certain levels on.</summary>
sealed class UpgradeCurve(string name)
{
    const int Start = 9;

    readonly Slope[] _slopes = [.. GameTable.Open("stats-damage-upgrade-slopes.csv").Rows
        .Where(row => row.Text("curve") == name)
        .Select(static row => new Slope(row.Int("fromLevel"), row.Double("slope")))];

    public double At(int level)
    {
        // The highest fromLevel reached wins, and its slope counts for the whole level: slope 2 at
        // level 10 gives 29.
        for (int i = _slopes.Length - 1; i >= 0; i--)
            if (level >= _slopes[i].FromLevel) return _slopes[i].PerLevel * level + Start;
        return 0;
    }

    readonly record struct Slope(int FromLevel, double PerLevel);
}
