/*
 * Times the constructor of TarnwickGame with default options. The time is read before the game is
 * disposed, so closing it isn't counted.
 */
using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;

namespace Tarnwick.Bench;

/// <summary>How long a player waits for the first picture.</summary>
static class StartFigures
{
    public static readonly Figure[] All =
    [
        new("a game's services made", "ms", 50, 200, ServicesMade),
    ];

    static double ServicesMade()
    {
        var watch = Stopwatch.StartNew();
        using var game = new TarnwickGame(new GameOptions());
        return watch.Elapsed.TotalMilliseconds;
    }
}
