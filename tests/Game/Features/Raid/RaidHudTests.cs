using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Fight;
using Tarnwick.Game.Features.Hud;

namespace Tarnwick.Game.Features.Raid;

public sealed class RaidHudTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static RaidFight Fight => RaidFight.Ins;

    [Fact]
    public void Keys_and_clicks_fire_each_skill_once_and_none_before_the_count()
    {
        Begin(boss: 1);
        _game.Run(.5);
        _game.Press(Key.D1);
        _game.Click(Place(2));
        Assert.DoesNotContain(Fight.Skills, static skill => skill.IsUsed);
        _game.Run(.6);
        _game.Press(Key.D1);
        _game.Click(Place(2));
        Assert.Equal([true, true, false], Fight.Skills.Select(static skill => skill.IsUsed));
        Assert.Equal(2, _game.Scene.Root.Everything().OfType<SkillBanner>().Count());
        _game.Run(1.9);
        Assert.Empty(_game.Scene.Root.Everything().OfType<SkillBanner>());
        _game.Run(1.2);
        _game.Press(Key.D2);
        Assert.Equal((false, "RaidFight/Used"), (Fight.ShotsAreFree, Place(2).Find<Label>("words").Term));
        Assert.Equal(0, PopupManager.instance.PopupActiveCount());
    }

    [Fact]
    public void The_panel_follows_the_grades_and_goes_with_the_raid()
    {
        Begin(boss: 1);
        _game.Run(6);
        var panel = _game.Find<RaidPanel>();
        var medal = panel.Find<GradeMedal>();
        Assert.False(_game.Find<QuestBar>().IsLive);
        Fight.Damage = 2_000_000_000;
        _game.Run(.6);
        Assert.Equal(("E", "/ 200.0B"), (medal.Grade!.Letter, panel.Find<Label>("raid goal").Text));
        Assert.InRange(BossTimeManager.instance!.time, 14, 15);
        Fight.Damage = decimal.MaxValue;
        _game.Run(1);
        Assert.Equal(("U", false), (medal.Grade!.Letter, panel.Find<Gauge>().IsLive));
        BossTimeManager.instance.time = .01f;
        _game.Run(.1);
        Assert.Equal((false, true), (panel.IsLive, _game.Find<QuestBar>().IsLive));
    }

    [Fact]
    public void Its_time_is_as_large_as_ever_after_a_fight_that_shows_it_small()
    {
        Begin(boss: 1);
        RunStart.Enter(DungeonType.MINE, null);
        _game.Run(.5);
        Begin(boss: 1);
        _game.Run(.5);
        Assert.Equal(1, _game.Find<NumberLabel>("time").ScaleX);
    }

    [Theory]
    [InlineData(1, "attack5", 4.5)]
    [InlineData(2, "attack5", 4.5)]
    [InlineData(4, "attack", 4.5)]
    [InlineData(6, "attack1", 2.8)]
    public void A_boss_strikes_twice_whatever_hits_it_and_rests_when_it_is_left(int boss, string strike, double seconds)
    {
        Begin(boss);
        double struck = 0;
        int strikes = 0;
        bool strikesNow = false;
        for (int i = 0; i < 17 * 60; i++)
        {
            _game.Step();
            bool strikesStill = Boss.Playing == strike;
            if (strikesStill && !strikesNow) strikes++;
            if (strikesStill) struck += GameClock.StepSeconds;
            strikesNow = strikesStill;
        }
        Assert.Equal(2, strikes);
        Assert.Equal(2 * seconds, struck, .1);

        Begin(boss);
        _game.Run(3.4);
        ExitButton.ExitStage();
        _game.Run(.1);
        Assert.Equal("idle", Boss.Playing);
    }

    FigureView Boss => _game.Find<RaidBossView>().Find<FigureView>();

    public void Dispose() => _game.Dispose();

    RaidSkillPlace Place(int key) => _game.Find<RaidSkillPlace>($"raid skill {key}");

    void Begin(int boss)
    {
        if (EnemySpawnManager.instance is null)
        {
            DB_PlayerGameData.Ins.questGuideNumber.Value = 253;
            _game.Game.Load(new MainScene());
            _game.Run(.5);
        }
        CurrentFight.Ins.currentRaidType = boss;
        RunStart.Enter(DungeonType.WORLD_RAID, RaidBoss.Of(boss)!.Stage);
    }
}
