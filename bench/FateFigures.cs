using System.Diagnostics;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Fate;

namespace Tarnwick.Bench;

/// <summary>What a collector's spare heroines ask of the rules.</summary>
static class FateFigures
{
    const int Copies = 100_000, FullAwakening = 10;

    public static readonly Figure[] All =
    [
        new("100,000 spare copies of UR heroines broken up", "ms", 50, 200, BrokenUp),
    ];

    static double BrokenUp()
    {
        using var game = new RunningGame();
        game.Bind();
        // the first one reads the tables
        Spare(CharacterInfoManager.instance.characters.Length);
        Disassembly.BreakUp();
        Spare(Copies);
        var watch = Stopwatch.StartNew();
        Disassembly.BreakUp();
        return watch.Elapsed.TotalMilliseconds;
    }

    static void Spare(int copies)
    {
        var player = DB_PlayerGameData.Ins;
        var heroines = CharacterInfoManager.instance.characters.Where(static heroine => heroine.characterRank == CharacterRank.UR).ToArray();
        foreach (var heroine in heroines) (player.characterAwakeningArr[heroine.index].Value, player.characterCount[heroine.index].Value) = (FullAwakening, copies / heroines.Length);
        player.characterCount[heroines[0].index].Value += copies % heroines.Length;
    }
}
