using System.Globalization;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Summon;

/// <summary>What a draw brings, in fixed shares: the first result whose bound it keeps to, else the last.</summary>
sealed class SummonRoll
{
    /// <summary>Draws go a little beyond a hundred percent.</summary>
    public const float Whole = 100.01f;

    static readonly Dictionary<string, SummonRoll> Named = GameTable.Open("summon-rolls.csv").Rows.GroupBy(static row => row.Text("roll"))
        .ToDictionary(static roll => roll.Key, static roll => new SummonRoll([.. roll.Select(Read)]));

    readonly Step[] _steps;

    SummonRoll(Step[] steps) => _steps = steps;

    /// <summary>Results from 0 on, each with its bound in a column. The first one without a bound is the last.</summary>
    public SummonRoll(CsvRow row, params string[] bounds)
    {
        int last = Array.FindIndex(bounds, bound => !row.Has(bound));
        if (last < 0) last = bounds.Length;
        _steps = [.. bounds.Take(last).Select((bound, i) => new Step(i, Number(row, bound), false)), new Step(last, null, false)];
    }

    readonly record struct Step(int Result, decimal? Bound, bool IsIncluded)
    {
        readonly double _bound = (double)(Bound ?? decimal.MaxValue);

        public bool Holds(double drawn) => drawn < _bound || IsIncluded && drawn == _bound;
    }

    /// <summary>The share of each result.</summary>
    public decimal[] Percents => [.. _steps.Select((step, i) => (step.Bound ?? 100) - (i == 0 ? 0 : _steps[i - 1].Bound!.Value))];

    public static SummonRoll Of(string name) => Named[name];

    public int Next(DrawRow draws) => ResultOf(draws.Next(Whole));

    public int ResultOf(float drawn)
    {
        foreach (var step in _steps)
            if (step.Holds(drawn)) return step.Result;
        return _steps[^1].Result;
    }

    static Step Read(CsvRow row) => new(row.Int("result"), row.Has("bound") ? Number(row, "bound") : null, row.Text("boundIncluded") == "true");

    static decimal Number(CsvRow row, string column) => decimal.Parse(row.Text(column), CultureInfo.InvariantCulture);
}
