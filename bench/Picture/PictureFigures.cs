namespace Tarnwick.Bench;

/// <summary>What a frame of the main screen costs without a graphics card, at 1280 by 720.</summary>
static class PictureFigures
{
    public static readonly Figure[] All =
    [
        new("a frame with 60 numbers and 100 coins, p99", "ms", 8, 12, static () => LivelyFight.Measure(static fight => fight.Percentile(.99))),
        new("a frame with 60 numbers and 100 coins, mean", "ms", 5, 8, static () => LivelyFight.Measure(static fight => fight.Mean)),
        new("a frame on the road, p99", "ms", 8, 12, static () => LivelyFight.Measure(static fight => fight.Percentile(.99), walks: true)),
        new("a frame late in the game, p99", "ms", 6, 12, static () => LateFight.Percentile99()),
        new("a frame in the fog of the soul tower, p99", "ms", 8, 12, static () => LateFight.Percentile99(LateFight.Place.Tower)),
        new("a frame while a raid's boss strikes, p99", "ms", 8, 12, static () => LateFight.Percentile99(LateFight.Place.Raid)),
        new("memory allocated in a steady frame", "bytes", 500, 1000, static () => LivelyFight.Measure(static fight => fight.SteadyBytes)),
        new("images of a late minute of fight at 1920 by 1080", "MB", 130, 145, FightImages.Most),
        new("painting the richest small heroine", "ms", 20, 30, static () => Painting.Of("44_idle", .6f)),
        new("painting the richest large heroine", "ms", 80, 100, static () => Painting.Of("49_Illust", 1)),
    ];
}
