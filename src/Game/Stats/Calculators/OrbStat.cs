using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

public sealed class OrbStat : PStatCalculator
{
    /// <summary>Soul levels that give another 100 percent each; the one at 400 brings more orb souls instead.</summary>
    static readonly int[] Thresholds = [100, 200, 300, 500, 600, 700, 800, 900];

    static readonly SlotReward[] Rewards = GameTable.Open("stats-orb-slots.csv").Read(static row =>
        new SlotReward(row.Int("slot"), row.Int("fromGrade"), new Bonus(row)));

    public override void SumStat(PlayerStatData stats)
    {
        int level = Player.orbGrowthLev.Value;
        int percent = level;
        foreach (int threshold in Thresholds)
            if (level >= threshold) percent += 100;
        foreach (var grade in Player.orbSlot) percent += 50 * grade.Value;
        stats.Add(Stat.multiplyDamage, percent / 100f);

        foreach (var reward in Rewards)
            if (Player.orbSlot[reward.Slot].Value >= reward.FromGrade) stats.Add(reward.Bonus);
    }

    readonly record struct SlotReward(int Slot, int FromGrade, Bonus Bonus);
}
