namespace Tarnwick.Engine;

public class UnderTabTests
{
    readonly PlayedScene _player = new();

    [Fact]
    public void A_drawer_rises_from_below_and_goes_when_the_player_clicks_beside_it()
    {
        var sounds = new List<string>();
        _player.Scene.Sounded += sounds.Add;
        var inside = new Button(PlainLook.Buy) { Sound = null };
        var drawer = _player.Put(new UnderTab(PlainLook.Window, SKColors.Black, 200, inside) { Sound = "pop" });
        drawer.ShowTab();
        _player.Run(.05);
        Assert.True(inside.BoundsOnCanvas.Top > View.LeastHeight - 150);
        _player.Run(.4);
        Assert.Equal(new SKRect(0, View.LeastHeight - 200, View.LeastWidth, View.LeastHeight), inside.BoundsOnCanvas);

        _player.Click(inside);
        Assert.True(drawer.IsOpen);
        _player.Drag(new(500, 300), default);
        Assert.Equal((false, "pop"), (drawer.IsOpen, Assert.Single(sounds)));
        Assert.Null(_player.Scene.Input.HitTest(new(500, 300)));
        _player.Run(.4);
        Assert.False(drawer.Active);
    }
}
