using System.Diagnostics;
using Tarnwick.Bench.Server;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Fishing;

namespace Tarnwick.Bench;

/// <summary>What years at the water ask of the rules.</summary>
static class FishingFigures
{
    const int Casts = 100_000;

    public static readonly Figure[] All =
    [
        new("100,000 casts decided and saved", "s", 5, 10, Fished),
    ];

    static double Fished()
    {
        using var home = new TemporaryFolder();
        using var game = new TarnwickGame(new GameOptions { DataFolder = home.Path });
        DB_PlayerGameData.Ins.fishDay.Value = Casts;
        var watch = Stopwatch.StartNew();
        while (Cast.Throw(Water.Present, Bait.Plain) != null)
        {
        }
        DB_Pref.Store.Flush();
        return watch.Elapsed.TotalSeconds;
    }
}
