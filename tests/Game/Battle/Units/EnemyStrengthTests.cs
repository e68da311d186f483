namespace Tarnwick.Game.Battle;

public class EnemyStrengthTests : FightTest
{
    [Theory]
    [InlineData(0, "6")]
    [InlineData(1, "16.1666270407647")]
    [InlineData(99, "54904.8388706464")]
    [InlineData(100, "20000")]
    [InlineData(101, "21414")]
    [InlineData(119, "70299")] // a hurdle
    [InlineData(1300, "4000000000")]
    [InlineData(9100, "3000000000000000000")] // beyond the last world
    public void Hit_points_follow_the_stage(int stage, string hp) => Assert.Equal(hp, Enemy.SetEnemyHp(stage).ToString("0.###############"));

    [Theory]
    [InlineData(0, "10.2")]
    [InlineData(9, "1209.597")]
    [InlineData(10, "10715.65")]
    [InlineData(299, "240000000000")]
    [InlineData(499, "5000000000000000")]
    [InlineData(500, "9999999999999999999")]
    public void Exploration_has_its_own(int cleared, string hp)
    {
        Data.exploreStageClearData.Value = cleared;
        Assert.Equal(hp, Enemy.SetExploreMaxHp().ToString("0.####"));
    }

    [Theory]
    [InlineData(99, 0, 0)]
    [InlineData(100, 42, 42)]
    [InlineData(1999, 3080, 3780)]
    [InlineData(2000, 2500, 2800)]
    [InlineData(20000, 28000, 26000)]
    public void A_world_shares_armor_and_evasion(int stage, float armor, float evasion) =>
        Assert.Equal((armor, evasion), (Enemy.SetArmor(stage), Enemy.SetEvasion(stage)));

    [Fact]
    public void The_boss_of_a_stage_is_seven_times_as_tough()
    {
        Data.currentStageIndex.Value = 100;
        Fight(DungeonType.NORMAL_BOSS);
        var boss = Assert.Single(Enemies.currentWave);
        Assert.Equal((20000 * 3.3m * 2.2m, 42 * 1.2f, 42 * 1.1f), (boss.hp, boss.armor, boss.evasion));
    }

    [Theory]
    [InlineData(DungeonType.SOUL_TOWER)]
    [InlineData(DungeonType.DAILY_DUNGEON)]
    public void Floors_that_no_number_holds_can_still_be_fought(DungeonType mode)
    {
        Data.soulTowerFloor.Value = Data.forestFloor.Value = 5000;
        Fight(mode, enemies: 1);
        for (int wave = 0; wave < 3; wave++) Enemies.currentWave[0].Hit(double.MaxValue, 2, false, true, false);

        var elite = Assert.Single(Enemies.currentWave);
        Assert.Equal((decimal.MaxValue, true), (elite.maxHp, elite.isElite));
        Assert.False(elite.Hit(1e28, 1, false, true, false));
        Assert.True(elite.Hit(double.MaxValue, 1, false, true, false));
    }

    [Fact]
    public void Each_kill_of_the_dice_dungeon_makes_the_next_one_tougher()
    {
        Fight(DungeonType.DICE_DUNGEON);
        Assert.Equal((2_000_000m, 0f), (Enemies.currentWave[0].hp, Enemies.currentWave[0].armor));
        DiceDungeonUI.killCount = 26;
        Fight(DungeonType.DICE_DUNGEON);
        Assert.Equal(2986.2f, Enemies.currentWave[0].armor, 1f);
    }
}
