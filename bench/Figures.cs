using Tarnwick.Bench.Server;

namespace Tarnwick.Bench;

/// <summary>All figures, one line an area.</summary>
static class Figures
{
    public static IEnumerable<Figure> All =>
    [
        .. StartFigures.All,
        .. StatFigures.All,
        .. ForgeFigures.All,
        .. FishingFigures.All,
        .. SummonFigures.All,
        .. ShopFigures.All,
        .. OfferFigures.All,
        .. FateFigures.All,
        .. PassFigures.All,
        .. FightFigures.All,
        .. PictureFigures.All,
        .. WindowFigures.All,
        .. SoundFigures.All,
        .. ServerFigures.All,
        .. BackgroundFigures.All,
    ];
}
