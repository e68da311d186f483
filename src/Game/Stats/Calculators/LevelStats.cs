namespace Tarnwick.Game.Stats;

/// <summary>The points that a player spends after levelling up. In the world raid all players have the same few.</summary>
public sealed class LevelStats : PStatCalculator
{
    const int RaidAccuracy = 10;

    public override void SumStat(PlayerStatData stats)
    {
        if (IsWorldRaid)
        {
            stats.Add(Stat.originalPlusAccuracy, RaidAccuracy);
            return;
        }
        stats.Add(Stat.originalPlusAccuracy, 2 * Player.statAccuracyLevel.Value);
        stats.Add(Stat.originalPlusArmorBreak, 2 * Player.statArmorBreakLevel.Value);
        stats.Add(Stat.plusEarnExp, Player.statEarnExpLevel.Value * .1f * .01f);
        stats.Add(Stat.plusEarnGold, Player.statEarnGoldLevel.Value * .1f * .01f);
    }

    public override void MultiplierStat(PlayerStatData stats)
    {
        if (IsWorldRaid) return;
        stats.Add(Stat.multiplyDamage, Player.statDamageLevel.Value * .1f * .01f);
        stats.Add(Stat.multiplyMoveSpeed, Player.statMoveSpeedLevel.Value * .2f * .01f);
    }
}
