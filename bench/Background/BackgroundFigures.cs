namespace Tarnwick.Bench;

/// <summary>What the game asks of a desktop on which somebody works: it plays for ten minutes behind other windows.</summary>
static class BackgroundFigures
{
    static readonly Lazy<(Load Newcomer, Load Veteran)> Loads = new(BackgroundGame.Measure);

    public static readonly Figure[] All =
    [
        new("a newcomer's game in the background, memory", "MB", 250, 300, static () => Loads.Value.Newcomer.Megabytes),
        new("a newcomer's game in the background, processor", "% of a core", 3, 5, static () => Loads.Value.Newcomer.Percent),
        new("a late game in the background, memory", "MB", 380, 420, static () => Loads.Value.Veteran.Megabytes),
        new("a late game in the background, processor", "% of a core", 5, 10, static () => Loads.Value.Veteran.Percent),
    ];
}
