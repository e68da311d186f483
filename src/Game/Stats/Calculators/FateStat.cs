/*
 * Adds the effects whose starting level the fate level has reached, each multiplied by how often
 * it has grown.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

public sealed class FateStat : PStatCalculator
{
    const int LevelsPerStar = 10;

    static readonly Effect[] Effects = GameTable.Open("fate-effects.csv").Read(static row => new Effect(
        row.Int("fateLevel"),
        new Bonus(row),
        row.Text("times") switch { "star" => LevelsPerStar, "level" => 1, _ => 0 }));

    public override void SumStat(PlayerStatData stats)
    {
        int level = Player.fateLevel.Value;
        foreach (var effect in Effects)
            if (level >= effect.FromLevel) stats.Add(effect.Bonus.Stat, effect.Bonus.Amount * effect.Times(level));
    }

    /// <summary>One that grows does so once every so many levels.</summary>
    readonly record struct Effect(int FromLevel, Bonus Bonus, int GrowsEvery)
    {
        /// <summary>
        /// Zero marks an effect that doesn't grow and keeps the division from failing. One that
        /// grows by star counts 3 times at level 37, and not at all below 10.
        /// </summary>
        public int Times(int level) => GrowsEvery == 0 ? 1 : level / GrowsEvery;
    }
}
