using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

public class HeroineTests : FightTest
{
    int _shots;

    public HeroineTests()
    {
        GlobalEventModule.AddEvent(InGameEvent.OnPlayerAttack, _ => _shots++);
        (Stats[Stat.staminaMax], Stats[Stat.staminaRecoveryTime]) = (1_000_000, 3);
        Sheet.SetStamina(1_000_000);
    }

    [Fact]
    public void She_walks_to_the_wave_and_fires_from_there()
    {
        Stats[Stat.moveSpeed] = 10;
        Fight(DungeonType.NORMAL);
        Heroine.SetTargetX(3.5f);
        Run(.15);
        Assert.Equal((false, -6.5f), (Heroine.isMoving, Heroine.x));
        Run(1.5);
        Assert.Equal((false, true), (Heroine.isMoving, Heroine.canAttack));
        Assert.InRange(Heroine.x, 5.2f, 5.5f);

        Heroine.SetTargetX(float.PositiveInfinity);
        Run(60);
        Assert.Equal((true, false), (Heroine.isMoving, Heroine.canAttack));
    }

    [Theory]
    [InlineData(2, 1, 20)]
    [InlineData(120, 1, 1200)] // two a step
    [InlineData(100, 1, 600)] // what is beyond one a step is lost
    [InlineData(100, 5, 600)] // at any speed of the game
    [InlineData(100, .5f, 600)]
    [InlineData(0, 1, 0)]
    public void Shots_follow_her_attack_speed(float speed, float gameSpeed, int shots)
    {
        Stats[Stat.attackSpeed] = speed;
        Fight(DungeonType.WORLD_RAID, stage: 1);
        Face();
        Heroine.skillCoolTimer[0] = 1000; // skills announce attacks of their own
        Scene.Clock.TimeScale = gameSpeed;
        Run(10 / gameSpeed);
        Assert.InRange(_shots, shots * .99, shots * 1.01);
    }

    [Theory]
    [InlineData(2.3f, 2, 3)]
    [InlineData(.5f, 0, 1)]
    [InlineData(9, 5, 5)]
    public void A_volley_reaches_the_front_of_the_wave_once_each(float range, int least, int most)
    {
        (Stats[Stat.attackSpeed], Stats[Stat.attackRange], Stats[Stat.damage]) = (1, range, 1e9);
        var reached = new HashSet<int>();
        for (int i = 0; i < 40; i++)
        {
            Fight(DungeonType.EXPLORE);
            while (Enemies.currentWave.Count > 5) Enemies.currentWave.RemoveAt(5);
            Enemies.currentWave[0].hp = 1e12m; // the dead leave the wave while she strikes; this one stays
            Face();
            Run(.5);
            reached.Add(6 - Enemies.currentWave.Count - (Enemies.currentWave[0].hp < 1e12m ? 0 : 1));
        }
        Assert.Equal((least, most), (reached.Min(), reached.Max()));
    }

    [Theory]
    [InlineData(3, .5f, 2.0)]
    [InlineData(2, 0, 2.0)]
    [InlineData(0, 0, 1.0)] // a server rate can round her time away
    public void An_empty_magazine_reloads_in_her_time(float seconds, float bonus, double takes)
    {
        (Stats[Stat.staminaMax], Stats[Stat.staminaRecoveryTime], Stats[Stat.multiplystaminaRecoveryTime]) = (30, seconds, bonus);
        Stats[Stat.attackSpeed] = 60;
        Sheet.SetStamina(1);
        Fight(DungeonType.WORLD_RAID, stage: 1);
        Face();
        RunUntil(() => Heroine.isRecovery);
        Run(takes - .05);
        Assert.True(Heroine.isRecovery);
        Run(.15);
        Assert.Equal((false, true), (Heroine.isRecovery, Heroine.canAttack));
    }

    [Fact]
    public void She_finishes_her_reload_before_she_fires_at_the_next_wave()
    {
        (Stats[Stat.staminaMax], Stats[Stat.attackSpeed], Stats[Stat.moveSpeed]) = (30, 60, 100);
        Sheet.SetStamina(1);
        Fight(DungeonType.NORMAL);
        Face();
        RunUntil(() => Heroine.isRecovery);
        Heroine.SetTargetX(3.5f);
        Run(1);
        Assert.Equal((false, true, false), (Heroine.isMoving, Heroine.isRecovery, Heroine.canAttack));
        int before = Heroine.volleys;
        Run(2.2);
        Assert.InRange(Heroine.volleys, before + 1, before + 30);
    }

    [Fact]
    public void A_reload_that_ends_while_the_stage_changes_never_leaves_her_idle()
    {
        (Stats[Stat.staminaMax], Stats[Stat.attackSpeed]) = (30, 60);
        Sheet.SetStamina(1);
        Fight(DungeonType.WORLD_RAID, stage: 1);
        Face();
        RunUntil(() => Heroine.isRecovery);
        Hub.isStageChange = true;
        Run(4);
        Assert.False(Heroine.canAttack);
        Hub.isStageChange = false;
        Run(.2);
        Assert.Equal((false, true), (Heroine.isRecovery, Heroine.canAttack));
    }

    [Fact]
    public void A_new_player_sees_her_leap_onto_the_field_and_fire()
    {
        Stats[Stat.attackSpeed] = 2;
        Enemies.FirstInitStage(new("field", 3, 3));
        Heroine.FirstInit();
        Run(.75);
        Assert.InRange(Heroine.y, .7f, 3f);
        Run(1);
        Assert.Equal(-6.5f, Heroine.x, .001f);
        Assert.Equal(-1.65f, Heroine.y, .001f);
        Assert.True(Heroine.canAttack);
    }

    [Fact]
    public void The_fall_of_an_elite_slows_time_but_touches_no_pause()
    {
        Fight(DungeonType.NORMAL_BOSS);
        Scene.Clock.TimeScale = GameClock.Paused;
        Enemies.currentWave[0].Hit(1e27, 1, true, true, false);
        Assert.Equal((.5f, GameClock.Paused), (Scene.Clock.SlowMotion, Scene.Clock.TimeScale));
        Run(.6);
        Assert.Equal((1f, GameClock.Paused), (Scene.Clock.SlowMotion, Scene.Clock.TimeScale));
    }
}
