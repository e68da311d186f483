namespace Tarnwick.Game.App;

/// <summary>Opens every window of the title screen, at each size and in both languages that all texts have.</summary>
public class StartWindowWalkTests
{
    [Fact]
    public void Every_window_fits_every_screen_and_language()
    {
        using var server = new ServerInMemory();
        using var game = new HeadlessGame();
        game.Game.Load(new StartScene());
        server.Serve(game);
        game.Run(.3);
        foreach (string language in new[] { "en", "ko" })
        {
            game.Scene.Terms.Language = language;
            foreach (var index in Enum.GetValues<StartScenePopupIndex>()) Look(game, index, language);
        }
    }

    static void Look(HeadlessGame game, StartScenePopupIndex index, string language)
    {
        var windows = game.Find<PopupManagerStartScene>();
        windows.Popup(index, language == "ko" ? "안녕하세요!" : "Hello!");
        game.Run(.4);
        foreach (var (width, height) in new[] { (1920, 1080), (1280, 720), (1920, 1200) })
            Screens.Check(game, game.Game.Showing!, $"start-{index}-{language}-{width}x{height}", width, height);
        windows.HidePopup(index);
        game.Run(.4);
    }
}
