namespace Tarnwick.Game.Battle;

public class CampaignTests : StageTest
{
    [Fact]
    public void A_boss_opens_the_next_stage_and_its_countdown_never_ends_another_fight()
    {
        Data.playerLevel.Value = 30;
        Open();
        BossButton.ChallengeBoss();
        Assert.Equal((DungeonType.NORMAL_BOSS, 1), (Enemies.dungeonType, Enemies.currentWave.Count));
        Countdown.time = 3;
        Enemies.currentWave[0].Hit(1e20, 1, true, true, false);
        Assert.Equal((1, 1, true, true), (Data.stageClearIndex.Value, Data.currentStageIndex.Value, Ending.resultPanel.Shown, Ending.isVictory));

        Run(5);
        Assert.Equal((DungeonType.NORMAL, 1, false), (Enemies.dungeonType, Enemies.stageIndex, Ending.resultPanel.Shown));
        Run(20);
        Assert.False(Ending.resultPanel.Shown);
    }

    [Theory]
    [InlineData(.2)]
    [InlineData(.8)]
    public void A_boss_who_is_called_during_the_opening_leap_is_fought_where_he_stands(double after)
    {
        Open();
        StageInitializer.FirstInitStage();
        Run(after);
        BossButton.ChallengeBoss();
        Toughen();
        Run(.1);
        Assert.Equal((-6.5f, -1.65f), (Heroine.x, Heroine.y));
        Run(6);
        Assert.True(Heroine.canAttack);
        Assert.InRange(Enemies.currentWave[0].X - Heroine.x, 0, 8);
    }

    [Fact]
    public void Time_that_runs_out_loses_to_the_boss_and_ends_the_chain()
    {
        Open();
        Hub.autoBossBattleToggle = true;
        BossButton.ChallengeBoss();
        Toughen();
        Run(15.1);
        Assert.Equal((true, false, false), (Ending.resultPanel.Shown, Ending.isVictory, Hub.autoBossBattleToggle));
        // a supporter who is still on the field
        decimal money = Data.money.Value;
        Enemies.currentWave[0].Hit(1e30, 1, true, true, false);
        Assert.Equal((1, money), (Enemies.currentWave.Count, Data.money.Value));
        Run(2);
        Assert.Equal((DungeonType.NORMAL, 0, 0), (Enemies.dungeonType, Enemies.stageIndex, Data.stageClearIndex.Value));
    }

    [Fact]
    public void Bosses_follow_each_other_up_to_the_last_stage()
    {
        ZtGameSetting.Ins.i_stage_max = 2;
        Open();
        Hub.autoBossBattleToggle = true;
        BossButton.ChallengeBoss();
        Enemies.currentWave[0].Hit(1e20, 1, true, true, false);
        Run(2);
        Assert.Equal((DungeonType.NORMAL_BOSS, 1), (Enemies.dungeonType, Enemies.stageIndex));
        Enemies.currentWave[0].Hit(1e20, 1, true, true, false);
        Run(3);
        Assert.Equal((DungeonType.NORMAL, 2), (Enemies.dungeonType, Enemies.stageIndex));
        BossButton.ChallengeBoss();
        Assert.Equal(DungeonType.NORMAL, Enemies.dungeonType);
    }

    [Fact]
    public void A_new_entry_replaces_the_restart_that_was_to_come()
    {
        Open();
        Enemies.CompleteStage();
        Run(1.65);
        Assert.InRange(Ending.Dimmed, .3f, .5f);
        Data.currentStageIndex.Value = 5;
        Enter(DungeonType.NORMAL, 5);
        Toughen();
        var wave = Enemies.currentWave.ToArray();
        Run(3);
        Assert.Equal(wave, Enemies.currentWave);
        Assert.Equal((0f, false), (Ending.Dimmed, Hub.isStageChange));
    }

    [Fact]
    public void A_lower_stage_that_is_won_again_opens_nothing()
    {
        Data.stageClearIndex.Value = 9;
        Open();
        Enter(DungeonType.NORMAL_BOSS, 0);
        Enemies.CompleteStage();
        Assert.Equal((9, 1), (Data.stageClearIndex.Value, Data.currentStageIndex.Value));
    }

    [Fact]
    public void A_boss_who_is_called_while_the_stage_changes_comes_next()
    {
        Data.currentStageIndex.Value = 4;
        Open();
        Enemies.CompleteStage();
        BossButton.ChallengeBoss();
        Assert.Equal(DungeonType.NORMAL, Enemies.dungeonType);
        Run(2);
        Assert.Equal(DungeonType.NORMAL_BOSS, Enemies.dungeonType);
        ExitButton.ExitStage();
        Assert.Equal(DungeonType.NORMAL_BOSS, Enemies.dungeonType);
        Run(.6);
        ExitButton.ExitStage();
        Assert.Equal((DungeonType.NORMAL, false), (Enemies.dungeonType, Countdown.IsRunning));
    }
}
