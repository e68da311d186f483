using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

public class HeroineSkillTests : SkillTest
{
    [Fact]
    public void A_full_gauge_fires_weakens_strengthens_and_strikes()
    {
        Lead(102, gauges: [1000, 1000, 1000]);
        var shouts = new ShowReader<ShownShout>(BattleShow.Ins.Shouts);
        Fire();

        Assert.Equal(5, Struck());
        Assert.Equal((70, 70), (Enemies.currentWave[4].armor, Enemies.currentWave[4].evasion));
        Assert.Equal(100, Enemies.currentWave[5].armor);
        Assert.Equal(2, Buffs.GetBuffValue_Plus(BuffTypes.AttackRange));
        Assert.Equal(.3f, Buffs.GetBuffValue(BuffTypes.MoveSpeed));
        Assert.Equal([0, 0, 0, 0], Heroine.atkCurrentCount);
        Assert.Equal([10, 7, 8], Heroine.skillCoolTimer);
        for (int skill = 1; skill <= 3; skill++)
            Assert.Equal($"New/Chr102Skill{skill}", shouts.TryRead(out var shout) ? shout.Term : null);

        Run(5.1);
        Assert.Equal(0, Buffs.GetBuffValue_Plus(BuffTypes.AttackRange));
    }

    [Fact]
    public void Her_own_buffs_count_for_her_strike()
    {
        Lead(58, gauges: [0, 0, 1000]);
        double without = Sheet.GetDamage() * 20 * Sheet.GetSkillDamage();
        Enemies.currentWave[0].armor = 0;
        Fire();
        Assert.True((double)(Sturdy - Enemies.currentWave[0].hp) > without * 3);
    }

    [Fact]
    public void A_gauge_that_is_short_or_has_no_skill_does_nothing()
    {
        Lead(6, gauges: [22, 0, 1000]);
        Fire();
        Assert.Equal([23, 1, 1000, 0], Heroine.atkCurrentCount);
        Assert.Equal([0, 0, 0], Heroine.skillCoolTimer);
        Assert.Equal(0, Struck());
    }

    [Fact]
    public void Every_heroine_has_a_skill_for_each_of_her_gauges()
    {
        foreach (var heroine in CharacterInfoManager.instance.characters)
            for (int slot = 0; slot < 3; slot++)
                Assert.Equal(heroine.needAtkCountArr[slot] > 0, HeroineSkills.OfLeader(heroine.index, slot) != null);
    }

    [Fact]
    public void Timed_buffs_end_by_time_by_their_successor_and_with_the_party()
    {
        Timed.SubSkillDataSet(0, 5, BuffTypes.Damage, .5f, true);
        Timed.SubSkillDataSet(3, 5, BuffTypes.Damage, 1, true);
        Run(3);
        Timed.SubSkillDataSet(0, 5, BuffTypes.AttackRange, 2, false);
        Assert.Equal((1, 2), (Buffs.GetBuffValue(BuffTypes.Damage), Buffs.GetBuffValue_Plus(BuffTypes.AttackRange)));
        Run(2.1);
        Assert.Equal((0, 2), (Buffs.GetBuffValue(BuffTypes.Damage), Buffs.GetBuffValue_Plus(BuffTypes.AttackRange)));
        Timed.RemoveBuff(false);
        Assert.Equal(2, Buffs.GetBuffValue_Plus(BuffTypes.AttackRange));
        Timed.RemoveBuff(true);
        Assert.Equal(0, Buffs.GetBuffValue_Plus(BuffTypes.AttackRange));
    }

    void Lead(int heroine, float[] gauges)
    {
        Data.equippedCharacter.Value = heroine;
        gauges.CopyTo(Heroine.atkCurrentCount, 0);
    }
}
