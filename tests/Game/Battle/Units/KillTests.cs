using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

public class KillTests : FightTest
{
    [Theory]
    [InlineData(0, 20.075)]
    [InlineData(99, 4581.5)]
    [InlineData(150, 27699.1941847149)]
    [InlineData(9100, 1)]
    public void A_kill_is_worth_more_at_later_stages(int stage, double gold)
    {
        (Stats[Stat.earnGold], Stats[Stat.earnExp]) = (1, 0);
        Assert.Equal(gold, (double)Hub.SetGoldReward(stage), 1e-9 * gold);
        Assert.Equal(stage < 9100 ? 0 : 1, Hub.SetExpReward(stage));
    }

    [Fact]
    public void An_elite_pays_three_times()
    {
        NoDrops();
        (Stats[Stat.earnGold], Stats[Stat.earnExp], Stats[Stat.earnItem]) = (1, 2, 1);
        Fight(DungeonType.NORMAL, enemies: 1);
        KillFront();
        Assert.Equal((20.075m, 40.15m, 10, 10), Earned());
        for (int wave = 1; wave < 7; wave++) KillFront();
        Assert.Equal((20.075m * 9, 40.15m * 9, 90, 90), Earned());

        static (decimal, decimal, long, long) Earned() =>
            (Data.money.Value, Data.playerExp.Value, Data.enchantStone.Value, Data.heroCoin.Value);
    }

    [Fact]
    public void Every_kill_counts_but_not_for_missions_that_are_claimed()
    {
        Data.dailyMonsterKill.Value = -1;
        Data.questGuideNumber.Value = 0; // counts kills
        Fight(DungeonType.EXPLORE);
        KillFront();
        Assert.Equal((1, -1, 1, 1L, 0), Counts());
        Assert.Equal(0, Data.money.Value);

        Fight(DungeonType.NORMAL_BOSS);
        KillFront();
        Assert.Equal((2, -1, 2, 2L, 10), Counts());

        static (int, int, int, long, int) Counts() => (Data.dailyKillCount.Value, Data.dailyMonsterKill.Value,
            Data.dailyMonsterKill2.Value, Data.killCount.Value, Data.questGuideCount.Value);
    }

    [Fact]
    public void Nobody_dies_twice_when_a_death_brings_another_strike()
    {
        GlobalEventModule.AddEvent(InGameEvent.OnEnemyKilled, _ => Enemies.currentWave[0].Hit(1e27, 1, true, true, false));
        Fight(DungeonType.NORMAL);
        KillFront();
        Assert.Equal((1, 2), (Data.dailyKillCount.Value, Enemies.currentWave.Count));
    }

    [Fact]
    public void The_pace_is_measured_after_a_hundred_kills()
    {
        Fight(DungeonType.NORMAL, enemies: 200);
        for (int i = 0; i < 100; i++) KillFront();
        Assert.Equal((false, 0), (Hub.isStageAvgCheck, Data.stageAvgCount.Value));
        for (int i = 0; i < 5; i++) KillFront();
        Assert.Equal((true, 5), (Hub.isStageAvgCheck, Data.stageAvgCount.Value));
        Hub.isStageAvgCheck = false;
        KillFront();
        Assert.Equal(5, Data.stageAvgCount.Value);
    }

    [Theory]
    [InlineData(599, 0, 0, 0)]
    [InlineData(600, 0, 0, 1)]
    [InlineData(700, 0, 0, 1)]
    [InlineData(600, 11520, 0, 0)] // today's limit
    [InlineData(600, 0, 1000, 0)] // full grown
    [InlineData(800, 0, 0, 0)] // feeds another one
    public void A_world_feeds_its_growth_system(int stage, int today, int level, int gained)
    {
        Settings.f_tree_7chap_percent = Settings.f_tree_8chap_percent = Settings.f_puri_9chap_percent = 101;
        Stats[Stat.growthItem] = 1;
        (Data.currentStageIndex.Value, Data.treeStoneLimit.Value, Data.treeGrowthLev.Value) = (stage, today, level);
        Fight(DungeonType.NORMAL);
        KillFront();
        Assert.Equal((gained, today + gained), (Data.treeStone.Value, Data.treeStoneLimit.Value));
        Assert.Equal(stage == 800 ? 1 : 0, Data.purificationSoul.Value);
    }

    [Fact]
    public void Equipment_material_gets_rare_towards_the_daily_limit()
    {
        NoDrops();
        Assert.InRange(Dropped(today: 0), 400, 600);
        Assert.InRange(Dropped(today: 13), 60, 140); // of 30
        Assert.InRange(Dropped(today: 20), 0, 20);
        Assert.Equal(0, Dropped(today: 30));

        int Dropped(int today)
        {
            int dropped = 0;
            for (int i = 0; i < 10_000; i++)
            {
                if (i % 50 == 0) Fight(DungeonType.NORMAL, enemies: 51);
                Data.dailyMaterialNum.Value = today;
                KillFront();
                dropped += Data.dailyMaterialNum.Value - today;
            }
            return dropped;
        }
    }

    [Fact]
    public void Class_gear_drops_once_it_is_open_and_late_enough()
    {
        Hub.OpenClassWeapon = true;
        Assert.Equal((0, 0, 0), Dropped(stage: 1299));
        var (weapons, accessories, stones) = Dropped(stage: 7800);
        Assert.InRange(weapons, 1, 60);
        Assert.Equal((0, 0), (accessories, stones % 10));
        Assert.True(stones > 0);

        (int, int, int) Dropped(int stage)
        {
            Data.currentStageIndex.Value = stage;
            for (int i = 0; i < 3000; i++)
            {
                if (i % 50 == 0) Fight(DungeonType.NORMAL, enemies: 51);
                KillFront();
            }
            return (Data.classWeaponList.Sum(static gear => gear.Value), Data.classAccessoryList.Sum(static gear => gear.Value), Data.classEquipReinforce.Value);
        }
    }

    [Fact]
    public void Dice_kills_pay_more_and_more_and_give_time()
    {
        var countdown = Scene.Root.Add(new BossTimeManager());
        Fight(DungeonType.DICE_DUNGEON);
        for (int i = 0; i < 6; i++) KillFront();
        Assert.Equal(10 + 10 + 11 + 12 + 14 + 16, DiceDungeonUI.earnDice);
        Assert.Equal((6, 10f), (DiceDungeonUI.killCount, countdown.time));
    }

    static void NoDrops() => Settings.f_dice_percent = Settings.f_event_goods_percent = 0;

    void KillFront() => Assert.True(Enemies.currentWave[0].Hit(1e27, 1, true, true, false));
}
