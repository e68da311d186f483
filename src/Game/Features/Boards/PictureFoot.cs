using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>A shade that rises from the foot of a picture, so that the words on it can be read.</summary>
sealed class PictureFoot : Column
{
    static readonly Surface Shade = new(Style.PlumDeep.WithAlpha(0), Style.PlumDeep.WithAlpha(235), 0);

    public PictureFoot(float height, float radius)
    {
        Fills = true;
        Along = Align.End;
        TakesClicks = false;
        Content = [new RoundedView(radius) { Height = height, Content = [new Panel(Shade) { Fills = true }] }];
    }
}
