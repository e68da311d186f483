namespace Tarnwick.Game.Stats;

/// <summary>The fish book, whose levels the fishing feature has summed up line by line.</summary>
public sealed class FishingStat : PStatCalculator
{
    const float Percent = 100;

    public override void SumStat(PlayerStatData stats)
    {
        foreach (var line in FishStatLine.All) stats.Add(line.Stat, line.IsPercent ? line.Sum / Percent : line.Sum);
    }
}
