using Tarnwick.Game.App;

namespace Tarnwick.Game.UI;

public class GalleryTests
{
    [Fact]
    public void Holding_a_price_button_goes_on_buying()
    {
        using var game = new HeadlessGame();
        game.Game.Load(new GalleryScene());
        game.Run(.1);
        var row = game.Find<UpgradeRow>();
        game.Hold(row.Find<PriceButton>(), 1);
        Assert.NotEqual("Lv. 1,850/2,000", row.Find<Label>("level").Text);
        if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) game.SavePicture(Path.Combine(folder, "gallery.png"));
    }

    [Fact]
    public void Controls_answer_keys_as_they_answer_the_mouse()
    {
        using var game = new HeadlessGame();
        game.Game.Load(new GalleryScene());
        game.Run(.1);
        var (pages, drawer) = (game.Find<Pager>(), game.Find<UnderTab>());
        string[] things = Things();
        foreach (var key in new[] { Key.Right, Key.D1, Key.D3, Key.Up, Key.Enter }) game.Press(key);
        Assert.Equal((1, true, 1), (pages.Page, drawer.IsOpen, game.Scene.Root.Everything().OfType<TreeLineItem>().Count(static item => item.GetIsBought())));
        Assert.Equal([things[2], things[1], things[0]], Things().Take(3));
        game.Press(Key.Escape);
        Assert.False(drawer.IsOpen);

        string[] Things() => [.. game.Scene.Root.Everything().OfType<SwapTile>().Select(static tile => tile.Find<IconView>().Picture)];
    }

    [Fact]
    public void Every_page_shows_something()
    {
        using var game = new HeadlessGame();
        var gallery = game.Game.Load(new GalleryScene());
        for (int page = 0; page < GalleryScene.PageCount; page++)
        {
            gallery.Show(page);
            game.Run(.1);
            if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) game.SavePicture(Path.Combine(folder, $"gallery{page}.png"));
            else game.Picture(1280, 720).Dispose();
        }
    }
}
