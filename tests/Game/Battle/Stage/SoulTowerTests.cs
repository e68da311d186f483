using Tarnwick.Game.Features.Characters;

namespace Tarnwick.Game.Battle;

public class SoulTowerTests : StageTest
{
    const double LongestFloor = 120;

    static int Stones => Data.warriorStone.Value + Data.commanderStone.Value + Data.wizardStone.Value;

    public static TheoryData<int> FirstHeroines => [.. Starter.All.Select(static starter => starter.Character)];

    [Theory]
    [MemberData(nameof(FirstHeroines))]
    public void A_first_heroine_with_fifty_upgrades_wins_five_floors(int heroine)
    {
        (Data.equippedCharacter.Value, Data.goldDmg.Value, Data.soulTowerKey.Value) = (heroine, 50, 9);
        Open();
        for (int floor = 0; floor < 5; floor++)
        {
            Climb();
            Assert.Equal(floor + 1, Data.soulTowerFloor.Value);
        }
        Climb();
        Assert.Equal((5, 4, false), (Data.soulTowerFloor.Value, Data.soulTowerKey.Value, Ending.isVictory));
    }

    [Fact]
    public void Each_kill_leaves_one_less_until_the_boss_is_dead()
    {
        Open();
        Enter(DungeonType.SOUL_TOWER);
        var left = new List<int> { Enemies.EnemiesLeft };
        while (Enemies.dungeonType == DungeonType.SOUL_TOWER)
        {
            Enemies.currentWave[0].Hit(1e20, 1, true, true, false);
            left.Add(Enemies.EnemiesLeft);
        }
        Assert.Equal(Enumerable.Range(0, 23).Reverse(), left);
    }

    [Theory]
    [InlineData(0, 5)]
    [InlineData(4, 7)]
    [InlineData(5, 10)]
    public void The_fog_arrives_unless_hits_drive_it_back_and_nobody_strikes_after_it(int floor, float seconds)
    {
        Data.soulTowerFloor.Value = floor;
        Open();
        Enter(DungeonType.SOUL_TOWER, floor);
        Toughen();
        Assert.Equal(seconds, Countdown.time);
        Run(1);
        var enemy = Enemies.currentWave[0];
        float before = Countdown.time;
        enemy.hp = enemy.maxHp;
        enemy.Hit((double)enemy.maxHp * .15, 1, true, true, false);
        Assert.Equal(.2f, Countdown.time - before, .001f);
        Run(seconds);
        Assert.False(enemy.Hit(1e28, 1, true, true, false));
        Assert.Equal((DungeonType.NORMAL, floor, 3), (Enemies.dungeonType, Data.soulTowerFloor.Value, Data.soulTowerKey.Value));
    }

    [Fact]
    public void A_sweep_pays_the_last_floor_again_and_leaves_a_run_its_key()
    {
        (Data.soulTowerFloor.Value, Data.soulTowerKey.Value, Data.sevenSoulCnt.Value, Data.dailyClearSoulTower.Value) = (10, 4, 8, -1);
        Open();
        Enter(DungeonType.SOUL_TOWER, 10);
        Assert.Null(SoulTowerSweep.Settle(4));
        Assert.Null(SoulTowerSweep.Settle(0));
        Assert.Equal(3, SoulTowerSweep.Settle(3)!.Count);
        Assert.Equal((60, 1, 10, 3), (Stones, Data.soulTowerKey.Value, Data.soulTowerFloor.Value, Data.repeatBoxSoulTowerCnt.Value));
        Assert.Equal((11, -1, 3), (Data.sevenSoulCnt.Value, Data.dailyClearSoulTower.Value, Data.weeklyClearSoulTower.Value));
        Enemies.CompleteStage();
        Assert.Equal((0, 82), (Data.soulTowerKey.Value, Stones));
    }

    [Fact]
    public void Without_a_floor_there_is_nothing_to_sweep() => Assert.Null(SoulTowerSweep.Settle(1));

    void Climb()
    {
        Enter(DungeonType.SOUL_TOWER, Data.soulTowerFloor.Value);
        for (double passed = 0; Enemies.dungeonType == DungeonType.SOUL_TOWER && passed < LongestFloor; passed++) Run(1);
        Run(3);
    }
}
