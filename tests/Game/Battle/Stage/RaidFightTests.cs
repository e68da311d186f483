using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

public class RaidFightTests : StageTest
{
    static RaidFight Fight => RaidFight.Ins;

    [Fact]
    public void Damage_and_skills_count_from_the_first_second_on_and_only_her_ring_helps()
    {
        Data.equippedRing.Value = 26;
        Begin(boss: 1, seconds: .5);
        PlayerStatBuffManager.instance.AddBuff(BuffTypes.Damage, 7);
        Fight.Damage = 500;
        Assert.False(Fight.Cast(2));
        Run(.6);
        Assert.Equal((true, 0m, .05f), (Fight.HasBegun, Fight.Damage, PlayerStatBuffManager.instance.GetBuffValue(BuffTypes.Damage)));
        Assert.True(Fight.Cast(2));
    }

    [Theory]
    [InlineData(1, 1e9, 3000, 0)]
    [InlineData(2, 1e10, 3000, 0)]
    [InlineData(4, 1e9, 0, 100)]
    [InlineData(6, 5e9, 0, 100)]
    public void A_new_grade_gives_time_and_guards_the_boss(int boss, double goal, float armor, float evasion)
    {
        Begin(boss, seconds: 8);
        Fight.Damage = (decimal)goal - 1_000_000;
        Assert.Equal(("F", goal), (Fight.Grade.Letter, Fight.Goal));
        Fight.Damage = (decimal)goal;
        Run(.02);
        Assert.Equal(("E", armor, evasion), (Fight.Grade.Letter, Enemies.currentWave[0].armor, Enemies.currentWave[0].evasion));
        Assert.InRange(Countdown.time, 14.9, 15);
        Fight.Damage = decimal.MaxValue;
        Run(.5);
        Assert.Equal(("U", null), (Fight.Grade.Letter, Fight.Goal));
    }

    [Fact]
    public void Each_skill_helps_once_for_its_time()
    {
        Begin(boss: 4, seconds: 1.1);
        SkillManager.instance!.cooltimeSlots[3].cooldown = 20;
        Assert.Equal([true, true, true, false, false, false], Enumerable.Range(0, 6).Select(static i => Fight.Cast(i % 3)));
        Assert.Equal((0f, true, 1f), (SkillManager.instance.cooltimeSlots[3].cooldown, Fight.ShotsAreFree, PlayerStatBuffManager.instance.GetBuffValue(BuffTypes.Damage)));
        Run(3.1);
        Assert.Equal((false, 0f), (Fight.ShotsAreFree, PlayerStatBuffManager.instance.GetBuffValue(BuffTypes.Damage)));
        Begin(boss: 4, seconds: 1.1);
        Assert.True(Fight.Cast(RaidSkill.Quiver));
        ExitButton.ExitStage();
        Assert.False(Fight.ShotsAreFree);
    }

    [Theory]
    [InlineData(100, 550, 4, 5, true)]
    [InlineData(100, 550, 5, 5, false)]
    [InlineData(100, 550, 9, 9, false)]
    [InlineData(0, 550, 4, 4, false)]
    public void A_run_is_measured_with_the_best_before_it(int unit, int damage, long before, long after, bool isRecord)
    {
        ZtGameSetting.Ins.i_world_raid_min = unit;
        Data.worldRaidRecords[2].Value = before;
        Begin(boss: 2, seconds: 1.1);
        Hub.doneResetWorldRaid = false;
        Fight.Damage = damage;
        Run(17.5);
        var run = RaidResult.Ins.Last!;
        Assert.Equal((after, (decimal)damage, before * unit, isRecord, 1), (Data.worldRaidRecords[2].Value, run.Damage, run.Before, run.IsRecord, run.Party[0]));
    }

    void Begin(int boss, double seconds)
    {
        if (EnemySpawnManager.instance is null) Open();
        CurrentFight.Ins.currentRaidType = boss;
        Enter(DungeonType.WORLD_RAID, RaidBoss.Of(boss)!.Stage);
        Run(seconds);
    }
}
