using Tarnwick.Art.Maps;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>Where her bubble has room on the map.</summary>
/// <param name="Tail">The side where she is, and where on it the tail begins.</param>
readonly record struct BubbleSpot(SKRect Box, Sides Tail, float At)
{
    const float Width = 396, Height = 184, Aside = 124, Below = 64, Above = 190, Mouth = 44, Edge = 12, Higher = 96;

    /// <summary>It stands beside her, or else below or above her, but over no flag.</summary>
    public static BubbleSpot Beside(SKPoint she, IReadOnlyList<SKPoint> flags)
    {
        float level = she.Y - Height / 2 - Mouth, middle = she.X - Width / 2;
        BubbleSpot[] spots =
        [
            Put(she, she.X + Aside, level, Sides.Left), Put(she, she.X - Aside - Width, level, Sides.Right),
            Put(she, she.X + Aside, level - Higher, Sides.Left), Put(she, she.X - Aside - Width, level - Higher, Sides.Right),
            Put(she, middle, she.Y + Below, Sides.Top), Put(she, middle, she.Y - Above - Height, Sides.Bottom),
        ];
        return spots.MinBy(spot => (spot.Hides(she) ? 100 : 0) + flags.Count(spot.Covers));
    }

    static BubbleSpot Put(SKPoint she, float x, float y, Sides tail)
    {
        var box = SKRect.Create(Math.Clamp(x, Edge, MapShape.Width - Width - Edge), Math.Clamp(y, Edge, MapShape.Height - Height - Edge), Width, Height);
        float at = tail is Sides.Left or Sides.Right ? (she.Y - Mouth - box.Top) / Height : (she.X - box.Left) / Width;
        return new(box, tail, Math.Clamp(at, .2f, .8f));
    }

    bool Hides(SKPoint she) => Box.IntersectsWith(new(she.X - 90, she.Y - 180, she.X + 90, she.Y + 46));

    /// <summary>The flag that stands there, or the name below.</summary>
    bool Covers(SKPoint place) => Box.IntersectsWith(new(place.X - 76, place.Y - 60, place.X + 76, place.Y + 46));
}
