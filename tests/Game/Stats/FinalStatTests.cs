using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Stats;

public class FinalStatTests : StatTest
{
    static PlayerStatBuffManager Buffs => PlayerStatBuffManager.instance;

    [Fact]
    public void A_new_player_has_what_her_leader_brings()
    {
        var stats = Sheet();
        Assert.Equal(
            (11.0, 2.4f, 1.5f, 16, 1f, 7f, 1f, 1.5f, 1f, 0f),
            (stats.GetDamage(), stats.GetAttackSpeed(), stats.GetAttackRange(), stats.GetStaminaMax(), stats.StaminaRecoveryTimeOriginal(),
                stats.GetMoveSpeed(), stats.GetContinuousAttack(), stats.GetRuinCriticalDamage(), stats.GetEarnGold(), stats.GetAccuracy()));
        Assert.Equal(0, new PlayerStatData().GetDamage());
    }

    [Fact]
    public void Damage_multiplies_in_steps_and_counts_the_leaders_class_only()
    {
        var stats = Sheet();
        stats.Add(Stat.originalPlusDamage, 9);
        stats.Add(Stat.multiplyDamage, .5);
        stats.Add(Stat.lastMultiplyDamage, 1);
        stats.Add(Stat.lastplusDamage, 100);
        stats.Add(Stat.plusCommanderDamage, .5);
        stats.Add(Stat.plusWizardDamage, 99);
        Assert.Equal(20 * 1.5 * 2.5 + 100, stats.GetDamage(), 1e-5);

        Buffs.AddBuff(BuffTypes.Damage, .35f);
        Player.getDamageBuffTime.Value = 1;
        Assert.Equal(20 * 1.5 * 3 + 100, stats.GetDamage(), 1e-5);
        Assert.Equal(20 * 1.5 * 2.5 + 100, stats.GetBaseDamage(), 1e-5);
    }

    [Theory]
    [InlineData(BuffTypes.Accuracy, false, 75)]
    [InlineData(BuffTypes.AttackSpeed, false, 1.2)]
    [InlineData(BuffTypes.StaminaMax, false, 8)]
    [InlineData(BuffTypes.MoveSpeed, false, 3.5)]
    [InlineData(BuffTypes.SkillCooldown, false, .5)]
    [InlineData(BuffTypes.AttackRange, true, .5)]
    [InlineData(BuffTypes.AttackRange, false, 0)]
    [InlineData(BuffTypes.CriticalPercent, true, .5)]
    [InlineData(BuffTypes.ContinuousAttack, false, .5)]
    [InlineData(BuffTypes.ContinuousAttack, true, .5)]
    [InlineData(BuffTypes.BossPlusDamage, true, .5)]
    [InlineData(BuffTypes.EarnGold, false, 0)]
    public void A_buff_counts_in_its_own_stat_at_once(BuffTypes kind, bool adding, double more)
    {
        var stats = Sheet();
        stats.Add(Stat.originalPlusAccuracy, 150);
        double before = Sum();
        if (adding) Buffs.AddBuff_Plus(kind, .5f);
        else Buffs.AddBuff(kind, .5f);
        Assert.Equal(more, Sum() - before, 1e-4);

        double Sum() => stats.GetAccuracy() + stats.GetAttackSpeed() + stats.GetStaminaMax() + stats.GetMoveSpeed() + stats.GetSkillCooldown()
            + stats.GetAttackRange() + stats.GetCriticalPercent() + stats.GetContinuousAttack() + stats.GetBossMonsterDamage() + stats.GetEarnGold();
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(1, 0, 1.3)]
    [InlineData(0, 1, 1)]
    [InlineData(0, 2, 1.3)]
    public void A_booster_counts_while_it_runs_or_once_it_is_bought_for_good(int seconds, int bought, double gold)
    {
        Player.getGoldBuffTime.Value = seconds;
        Player.infinityBuff.Value = bought;
        ZtGameSetting.Ins.f_hottime_gold = .5f;
        var stats = Sheet();
        Assert.Equal((gold + .5, 1.5), (stats.GetEarnGold(), stats.GetBaseEarnGold()), static (a, b) => Math.Abs(a.Item1 - b.Item1) < 1e-6 && a.Item2 == b.Item2);
    }

    [Fact]
    public void The_fighting_soul_halves_the_attack_speed()
    {
        Player.fightSetOnOff.Value = 1;
        Assert.Equal((1.2f, 1.2f), (Sheet().GetAttackSpeed(), Sheet().GetBaseAttackSpeed()));
    }

    [Fact]
    public void A_magazine_holds_whole_shots_and_never_overflows()
    {
        var stats = new PlayerStatData();
        stats[Stat.staminaMax] = 10;
        stats.Add(Stat.multiplyStaminaSize, .25);
        stats.Add(Stat.plusStaminaSize, .9);
        Assert.Equal(13, stats.GetStaminaMax());

        stats.Add(Stat.plusStaminaSize, 1e30);
        Assert.Equal(int.MaxValue, stats.GetStaminaMax());
    }

    [Fact]
    public void Every_change_of_the_shots_left_is_told()
    {
        int told = 0;
        GlobalEventModule.AddEvent(PlayerStat.OnMagazineChanged, _ => told++);
        var stats = new PlayerStatData();
        stats.SetStamina(3);
        stats.SetStamina(3);
        stats.AddStamina(-5);
        Assert.Equal((0, 3), (stats.GetStamina(), told));
    }
}
