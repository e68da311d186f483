using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Passes;

namespace Tarnwick.Bench;

/// <summary>What a late purchase of everything asks of the rules.</summary>
static class PassFigures
{
    const int Enough = 2_000_000;

    public static readonly Figure[] All =
    [
        new("all rewards of all passes claimed, both sides", "ms", 50, 50, Claimed),
    ];

    static double Claimed()
    {
        // the first one reads the tables
        Claim();
        return Claim();
    }

    static double Claim()
    {
        using var game = new TarnwickGame(new GameOptions());
        var player = DB_PlayerGameData.Ins;
        DB_PrefInt[] counts =
        [
            player.playerLevel, player.attendanceCount, player.dailyKillCount, player.stageClearIndex, player.anvilLevel, player.sumCharacterTicketSummonCount,
            player.sumSkillTicketSummonCount, player.weaponSummonLevel, player.ringSummonLevel, player.characterAwakeningArr[0], .. player.essenceLevel,
        ];
        foreach (var count in counts) count.Value = Enough;
        player.killCount.Value = Enough;
        foreach (var pass in PassBook.All) pass.Product.Limit.Count(isFlag: true);
        var watch = Stopwatch.StartNew();
        foreach (var pass in PassBook.All) pass.ClaimAll();
        double passed = watch.Elapsed.TotalMilliseconds;
        return PassBook.All.All(static pass => pass.IsOver) ? passed : double.PositiveInfinity;
    }
}
