using Tarnwick.Art.Maps;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>A flag lands on the place that she has won, and she goes on to the next one. Nothing waits for that.</summary>
static class MapWalk
{
    const float FlagSeconds = .3f, WalkSeconds = 1.2f, PartSeconds = .8f, FlagFalls = 70;

    /// <param name="to">Where she stands already, as far as the rules know.</param>
    /// <param name="clouds">Those that still hid it.</param>
    /// <param name="atItsEnd">What waits for her there.</param>
    public static void Play(MapShape shape, int to, LivingFigure heroine, PlaceFlag flag, MapLayer clouds, params Node[] atItsEnd)
    {
        clouds.Order = 1;
        clouds.FadeTo(0, PartSeconds).After(FlagSeconds).Then(clouds.Destroy);
        flag.Flag.ShiftY = -FlagFalls;
        flag.Flag.ShiftTo(0, 0, FlagSeconds, Ease.OutBack);
        foreach (var node in atItsEnd)
        {
            (node.Order, node.Scale) = (2, 0);
            node.ScaleTo(1, FlagSeconds, Ease.OutBack).After(FlagSeconds + WalkSeconds);
        }
        heroine.Order = 3;
        Walk(shape.Route(to - 1, to), heroine);
    }

    static void Walk(SKPath way, LivingFigure heroine)
    {
        var measure = new SKPathMeasure(way);
        var end = new SKPoint(heroine.X, heroine.Y);
        heroine.Deed = "walk";
        Put(0);
        heroine.Change(WalkSeconds, Ease.InOutQuad, () => Put).After(FlagSeconds).Then(() =>
        {
            (heroine.X, heroine.Y, heroine.Deed) = (end.X, end.Y, "idle");
            measure.Dispose();
            way.Dispose();
        });

        // her feet stand a little below the road's middle, there as on the way
        void Put(float share)
        {
            var at = measure.GetPosition(share * measure.Length);
            (heroine.X, heroine.Y) = (at.X, at.Y + MapView.FeetBelow);
        }
    }
}
