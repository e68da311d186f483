/*
 * Times CalcStat for a player who owns a great deal, so that there are many values to add up. The
 * game is bound first, then OwnEverything fills the player's data, and only then do the
 * calculations run.
 */
using System.Diagnostics;
using Tarnwick.Game.Core;
using Tarnwick.Game.Stats;

namespace Tarnwick.Bench;

/// <summary>A fight recalculates the stats at every skill and at some hits.</summary>
static class StatFigures
{
    const int Times = 50_000;

    public static readonly Figure[] All =
    [
        new("the player's stats recalculated", "µs", 5, 50, Recalculated),
    ];

    static double Recalculated()
    {
        using var game = new RunningGame();
        game.Bind();
        OwnEverything(DB_PlayerGameData.Ins);
        var stats = PlayerStatManager.instance;
        // A whole unmeasured round lets the runtime compile and optimise the code before the clock
        // starts.
        for (int i = 0; i < Times; i++) stats.CalcStat();
        var watch = Stopwatch.StartNew();
        for (int i = 0; i < Times; i++) stats.CalcStat();
        // The mean of one call: 250 ms for 50,000 calls would be 5 µs.
        return watch.Elapsed.TotalMicroseconds / Times;
    }

    static void OwnEverything(DB_PlayerGameData player)
    {
        DB_PrefInt[][] owned =
            [player.characterUnlockArr, player.characterCollectionList, player.weaponLevel, player.ringLevel, player.weaponAwakening, player.ringAwakening];
        foreach (var values in owned)
            foreach (var value in values) value.Value = 1;
        foreach (var item in player.presetForgeList[0]) item.Rare.Value = 11;
        foreach (var level in player.essenceLevel) level.Value = 10;
    }
}
