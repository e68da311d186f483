using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>Each boss of the world raid favours one class.</summary>
public sealed class WorldRaidStats : PStatCalculator
{
    static readonly RaidBonus[] Bonuses = GameTable.Open("stats-world-raid-classes.csv").Read(static row =>
        new RaidBonus(row.Int("raidType"), row.Enum<CharacterClass>("characterClass"), new Bonus(row)));

    /// <summary>What a leader of the favoured class gains against this boss.</summary>
    public static IEnumerable<Bonus> For(RaidBoss boss) => Bonuses.Where(bonus => bonus.RaidType == boss.Number).Select(static bonus => bonus.Bonus);

    public override void SumStat(PlayerStatData stats)
    {
        if (!IsWorldRaid) return;
        int raid = CurrentFight.Ins.currentRaidType;
        var leader = Leader.characterClass;
        foreach (var bonus in Bonuses)
            if (bonus.RaidType == raid && bonus.Class == leader) stats.Add(bonus.Bonus);
    }

    readonly record struct RaidBonus(int RaidType, CharacterClass Class, Bonus Bonus);
}
