using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>The fish book, whose levels the fishing feature has summed up line by line.</summary>
public sealed class FishingStat : PStatCalculator
{
    static readonly Line[] Lines = GameTable.Open("fish-stat-lines.csv").Read(static row =>
        new Line(row.Enum<Stat>("field"), row.Bool("percent") ? 100 : 1, row.Has("addedField")));

    public override void SumStat(PlayerStatData stats)
    {
        float[] book = FishBookStats.Ins.fishStat;
        for (int i = 0; i < Lines.Length; i++)
        {
            float value = Lines[i].WithRodLevel ? book[i] + Player.fishingLev.Value : book[i];
            stats.Add(Lines[i].Stat, value / Lines[i].Divisor);
        }
    }

    readonly record struct Line(Stat Stat, float Divisor, bool WithRodLevel);
}
