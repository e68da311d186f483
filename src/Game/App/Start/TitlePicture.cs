using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The first thing that anybody sees: three friends on their way through a land that passes by.</summary>
public sealed class TitlePicture : Node
{
    const float Room = 1200, Feet = 30;

    // who, how far from the left of their room, how large, and how high she stands: the nearest comes last. Nobody aims at a friend
    static readonly (int Who, float X, float Size, float Above, bool Mirrored)[] Friends = [(3, 290, .86f, 30, true), (2, 960, .86f, 30, false), (1, 630, 1, 0, false)];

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
            Content = Friends.Select(static friend =>
                new LivingFigure($"{friend.Who}_Illust", friend.Size) { Mirrored = friend.Mirrored }.Pinned(0, 1, friend.X, -Feet - friend.Above)),
        });
    }
}
