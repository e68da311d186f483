using Tarnwick.Game;
using Tarnwick.Game.UI;

namespace Tarnwick.Tests.Game;

public class MainSceneTests
{
    [Fact]
    public void The_growth_window_opens_from_the_menu_and_closes_again()
    {
        using var game = new HeadlessGame();
        game.Game.Load(new MainScene());
        Tarnwick.Game.Battle.Stage.GameManager.instance!.unlockMenuGoArr[9].Shown = true;
        game.Run(.5);
        game.Click(game.Find<MenuPlace>("menu1"));
        game.Run(.5);
        if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) game.SavePicture(Path.Combine(folder, "main.png"));
        Assert.True(PopupManager.instance.IsOpen(GameScenePopupIndex.BasicUpgradePopup));
        game.Click(game.Find<Button>("close"));
        Assert.Equal(0, PopupManager.instance.PopupActiveCount());
    }
}
