namespace Tarnwick.Game.App;

public sealed class MemoryTests : IDisposable
{
    readonly HeadlessGame _game = new();

    PictureShelf Pictures => _game.Scene.Pictures;

    [Fact]
    public void Pictures_are_measured_after_three_seconds_and_then_every_five()
    {
        Hold("meadow", 100);
        Hold("meadow/tree", 50);
        Hold("d_ruler", 200);
        var memory = _game.Scene.Root.Add(new ZtManagerMemory { isMemoryCheckerDoing = true });
        var times = new List<double>();
        double start = _game.Scene.Clock.RealTime;
        memory.Measured += () => times.Add(Math.Round(_game.Scene.Clock.RealTime - start, 1));
        _game.Run(14);
        Assert.Equal([3, 8, 13], times);
        Assert.Equal(40 + 10, memory.totalMemory);
        Assert.Equal(["d_ruler", "meadow", "meadow/tree"], memory.Textures.Select(static picture => picture.Name));
    }

    [Fact]
    public void One_goes_again_and_again_and_all_go_once_after_three_seconds()
    {
        var memory = _game.Scene.Root.Add(new ZtManagerMemory { isMemoryReleaseOne = true, ReleaseTextureName = "meadow" });
        Hold("meadow", 100);
        Hold("meadow/tree", 50);
        _game.Run(5.1);
        Assert.Equal("meadow/tree", Assert.Single(Pictures.Held).Name);

        memory.isMemoryReleaseOne = false;
        memory.isMemoryAllRelease = true;
        _game.Run(2.9);
        Assert.Single(Pictures.Held);
        _game.Run(.2);
        Assert.Empty(Pictures.Held);
        Hold("meadow", 100);
        _game.Run(6);
        Assert.Single(Pictures.Held);
    }

    [Fact]
    public void The_page_gives_back_what_is_clicked_and_logs_what_the_process_takes()
    {
        var gallery = _game.Game.Load(new GalleryScene());
        Hold("meadow", 1000);
        gallery.Show(GalleryScene.PageOf("Memory"));
        _game.Run(.2);
        _game.Scene.Settle();
        _game.Click(_game.Find<HeldRow>().Find<Button>("give back"));
        Assert.DoesNotContain(Pictures.Held, static picture => picture.Name == "meadow");
        Assert.Contains(GameLog.Current.Latest, static line => line.Contains("Used Heap Memory: "));
    }

    public void Dispose() => _game.Dispose();

    void Hold(string name, float side) => Pictures.Get(name, Picture.Around(side, side, static canvas => canvas.Clear(SKColors.Red)), 1);
}
