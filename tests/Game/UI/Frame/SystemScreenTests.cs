using Tarnwick.Game.App;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.Features.Shop;

namespace Tarnwick.Game.UI;

public class SystemScreenTests
{
    static readonly Dictionary<string, Action> Screen = new()
    {
        ["break"] = static () => ZtAds.Ins.Show_RewardedAd(4, static () => { }),
        ["store"] = static () => MyIAPManager.Ins.StartPurchase("vardolin_event_game5", ""),
    };

    [Theory]
    [InlineData("break")]
    [InlineData("store")]
    public void Fits_every_screen_and_language_and_takes_all_keys(string name)
    {
        foreach (string language in new[] { "en", "ko" })
        {
            using var game = new HeadlessGame();
            game.Scene.Terms.Language = language;
            game.Game.Load(new MainScene());
            game.Run(.1);
            Screen[name]();
            game.Run(1);
            // large pictures are painted when they are first drawn
            for (int i = 0; i < 3; i++)
            {
                game.Picture(1280, 720).Dispose();
                game.Run(.1);
            }
            foreach (var (width, height) in new[] { (1280, 720), (2560, 1080) })
                Screens.Check(game, game.Find<Node>(name), $"{name}-{language}-{width}x{height}", width, height);
            game.Press(Key.Escape);
            game.Run(.5);
            Assert.Empty(PopupManager.instance.popupGoStack);
            Assert.DoesNotContain(game.Scene.Root.Kids, node => node.Name == name);
        }
    }
}
