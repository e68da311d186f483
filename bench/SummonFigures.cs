/*
 * Draws heroines 300 at a time until the tickets run out, and times all but the first draw.
 */
using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Summon;

namespace Tarnwick.Bench;

/// <summary>What a veteran's summons ask of the rules.</summary>
static class SummonFigures
{
    const int Heroines = 30_000, AtOnce = 300;

    public static readonly Figure[] All =
    [
        new("30,000 heroines drawn and recorded", "s", .4, .8, Summoned),
    ];

    static double Summoned()
    {
        using var game = new TarnwickGame(new GameOptions());
        // The first draw uses up 300 tickets, which leaves 30,000 for 100 timed draws. The next
        // one is refused, and that ends the loop.
        DB_PlayerGameData.Ins.characterSummonTicket.Value = AtOnce + Heroines;
        // the first one reads the tables
        Summons.Ins.Summon(SummonKind.Heroines, AtOnce);
        var watch = Stopwatch.StartNew();
        while (Summons.Ins.Summon(SummonKind.Heroines, AtOnce))
        {
        }
        return watch.Elapsed.TotalSeconds;
    }
}
