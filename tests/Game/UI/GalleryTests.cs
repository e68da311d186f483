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
        Assert.NotEqual("Lv. 1850/2000", row.Find<Label>("level").Text);
        if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) game.SavePicture(Path.Combine(folder, "gallery.png"));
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
