using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Stats;

public class PowerTests : StatTest
{
    [Fact]
    public void A_new_players_power_comes_from_her_leader() =>
        Assert.Equal(11 * 1.5 * 1.016 * 1.07, Sheet().GetPower(), 1e-4);

    [Theory]
    [InlineData(0, 1.5)]
    [InlineData(6, 10.5)]
    [InlineData(8, 12)]
    public void High_critical_levels_weigh_half(double level, double factor)
    {
        var stats = Sheet();
        double without = stats.GetPower() / 1.5;
        stats.Add(Stat.plusCriticalPercent, level);
        Assert.Equal(factor, stats.GetPower() / without, 1e-5);
    }

    [Fact]
    public void Buffs_and_boosters_leave_it_alone()
    {
        double before = Sheet().GetPower();
        foreach (var kind in Enum.GetValues<BuffTypes>())
        {
            PlayerStatBuffManager.instance.AddBuff(kind, 1);
            PlayerStatBuffManager.instance.AddBuff_Plus(kind, 1);
        }
        Player.infinityBuff.Value = 2;
        Assert.Equal(before, Sheet().GetPower());
    }

    [Fact]
    public void It_is_never_negative()
    {
        Player.fightSetOnOff.Value = 1;
        for (int leader = 0; leader < DB_PlayerGameData.characterAllCount; leader++)
        {
            Player.equippedCharacter.Value = leader;
            Assert.True(Sheet().GetPower() > 0);
        }
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(9_999_999.5, 9_999_999)]
    [InlineData(12_345_678.9, 11_234_567)]
    [InlineData(1e10, 41_000_000)]
    [InlineData(double.MaxValue, int.MaxValue)]
    public void The_best_power_fits_an_int(double power, int packed) => Assert.Equal(packed, BestPower.Pack(power));

    [Fact]
    public void It_is_counted_anew_when_asked_and_its_best_is_kept()
    {
        _ = PlayerStatManager.instance;
        Change(strength: 100_000);
        double best = PlayerStatManager.instance.Power;
        Change(strength: 1);
        Assert.Equal(best, PlayerStatManager.instance.PowerBefore);
        Assert.True(PlayerStatManager.instance.Power < best);
        Assert.Equal(Math.Floor(best), BestPower.Unpack(Player.onPowerMax.Value));

        static void Change(int strength)
        {
            Player.goldDmg.Value = strength;
            GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
            GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        }
    }
}
