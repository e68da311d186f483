using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

public class StagePanelTests
{
    [Fact]
    public void A_second_click_on_the_boss_opens_no_map()
    {
        using var game = new HeadlessGame();
        PlayerValues.Set("questGuideNumber=253 stageClearIndex=350 currentStageIndex=350");
        game.EnterQuietly();
        game.Run(1);
        var boss = game.Find<StagePanel>().BossButton;
        for (int i = 0; i < 3; i++) game.Press(boss);
        Assert.Equal((DungeonType.NORMAL_BOSS, 0), (EnemySpawnManager.instance!.dungeonType, PopupManager.instance.PopupActiveCount()));
    }

    [Fact]
    public void What_told_her_to_wait_goes_when_the_boss_comes()
    {
        using var game = new HeadlessGame();
        PlayerValues.Set("questGuideNumber=253 stageClearIndex=350 currentStageIndex=350");
        game.EnterQuietly();
        StageInitializer.InitStage(350, true);
        game.Click(game.Find<StagePanel>().BossButton);
        Assert.Contains(game.Scene.Root.Everything(), static node => node.Name == "toast");
        game.RunUntil(static () => EnemySpawnManager.instance!.dungeonType == DungeonType.NORMAL_BOSS);
        Assert.DoesNotContain(game.Scene.Root.Everything(), static node => node.Name == "toast");
    }

    [Fact]
    public void The_automatic_boss_calls_until_it_was_used_and_a_new_stage_has_its_name_at_once()
    {
        using var game = new HeadlessGame();
        PlayerValues.Set("questGuideNumber=30 stageClearIndex=4 currentStageIndex=4");
        game.EnterQuietly();
        var glow = game.Find<Toggle>("automatic boss").Parent!.Find<Painting>();
        Assert.True(glow.IsLive);
        for (int i = 0; i < 2; i++) game.Press(Key.A);
        Assert.False(glow.IsLive);
        BossVictory.Take(4);
        game.Step();
        Assert.Equal(StageNames.Of(5), game.Find<Label>("stage").Text);
    }
}
