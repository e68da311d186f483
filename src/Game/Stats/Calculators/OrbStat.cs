using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

public sealed class OrbStat : PStatCalculator
{
    /// <summary>What each step of an orb's quality adds, in percent.</summary>
    public const int PercentOfQuality = 50;

    public const int PercentOfMark = 100;

    /// <summary>The levels that give another 100 percent each; those at 400 and 1000 bring more orb stones instead.</summary>
    static readonly int[] Marks = [100, 200, 300, 500, 600, 700, 800, 900];

    /// <summary>The further bonuses of each slot.</summary>
    public static SlotReward[] Rewards { get; } = GameTable.Open("stats-orb-slots.csv").Read(static row =>
        new SlotReward(row.Int("slot"), row.Int("fromGrade"), new Bonus(row)));

    public static int PercentOfLevel(int level)
    {
        int percent = level;
        foreach (int mark in Marks)
            if (level >= mark) percent += PercentOfMark;
        return percent;
    }

    public override void SumStat(PlayerStatData stats)
    {
        int percent = PercentOfLevel(Player.orbGrowthLev.Value);
        foreach (var quality in Player.orbSlot) percent += PercentOfQuality * quality.Value;
        stats.Add(Stat.multiplyDamage, percent / 100f);

        foreach (var reward in Rewards)
            if (Player.orbSlot[reward.Slot].Value >= reward.FromGrade) stats.Add(reward.Bonus);
    }

    public readonly record struct SlotReward(int Slot, int FromGrade, Bonus Bonus);
}
