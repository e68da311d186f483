using Tarnwick.Art.Icons;

namespace Tarnwick.Game.Features.Hud;

public class GaugedRowTests
{
    /// <summary>Leaders differ in the number of their skills.</summary>
    [Fact]
    public void What_leaves_the_row_can_come_back()
    {
        using var game = new HeadlessGame();
        var row = game.Scene.Root.Add(new GaugedRow(Icon.Arrows, SKColors.Gold, 320, 806));
        Node[] gauges = [new(), new(), new()];
        row.Hold(gauges);
        row.Hold(gauges[..1]);
        row.Hold(gauges);
        Assert.All(gauges, static gauge => Assert.True(gauge.IsLive));
    }
}
