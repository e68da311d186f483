using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

public class CriticalHitTests : FightTest
{
    [Theory]
    [InlineData(-.5f, -1, -1)]
    [InlineData(.5f, -1, 0)]
    [InlineData(1.5f, 0, 1)]
    [InlineData(2, 1, 1)]
    [InlineData(5.5f, 4, 5)]
    [InlineData(7, 5, 6)]
    [InlineData(8, 6, 6)]
    [InlineData(11, 7, 8)]
    [InlineData(13, 8, 8)]
    public void The_rate_climbs_the_tiers(float rate, int low, int high)
    {
        int[] tiers = [.. Enumerable.Range(0, 1000).Select(_ => CriticalHit.Draw(rate, BattleRandom.Ins))];
        Assert.Equal((low, high), (tiers.Min(), tiers.Max()));
        if (low != high) Assert.InRange(tiers.Count(tier => tier == high), 440, 560);
    }

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 2)] // what is added to a tier counts there
    [InlineData(1, 2 * 3)]
    [InlineData(2, 2 * 3 + 1.5 * 2 * 4)]
    [InlineData(3, 2 * 3 + 1.5 * 2 * 1 + 1.5 * 2 * 3 * 2)] // and once in those above
    public void A_tier_multiplies_by_those_below(int tier, double times)
    {
        (Stats[Stat.criticalDamage], Stats[Stat.plusCriticalDamage]) = (1.5, .5);
        (Stats[Stat.superCriticalDamage], Stats[Stat.plusSuperCriticalDamage]) = (2, 1);
        (Stats[Stat.tureCriticalDamage], Stats[Stat.plustrueCriticalDamage]) = (3, 1);
        Stats[Stat.extremeCriticalDamage] = 2;
        Assert.Equal((float)times, CriticalHit.Multiplier(tier, Sheet), 1e-4f);
    }
}
