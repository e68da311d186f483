using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The first thing that anybody sees: three friends on their way through a land that passes by.</summary>
public sealed class TitlePicture : Node
{
    const float Room = 1200, Feet = 30;

    // who, how far from the left of their room, how large, and how high she stands: the nearest comes last
    static readonly (int Who, float X, float Size, float Above)[] Friends = [(3, 250, .86f, 30), (2, 960, .86f, 30), (1, 610, 1, 0)];

    public TitlePicture()
    {
        Fills = true;
        // the sky is there at once, the land a moment later
        Add(new Panel(Style.DaySky) { Fills = true });
        Add(new LandView { Index = 0, UnitsASecond = 46 });
        Add(new Node
        {
            Width = Room,
            Height = 1080,
            Pin = new(1, 1),
            Content = Friends.Select(static friend => new LivingFigure($"{friend.Who}_Illust", friend.Size).Pinned(0, 1, friend.X, -Feet - friend.Above)),
        });
    }
}
