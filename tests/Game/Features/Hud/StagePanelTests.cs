using Tarnwick.Game.Battle;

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
}
