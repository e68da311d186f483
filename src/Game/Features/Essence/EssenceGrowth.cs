using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Essence;

/// <summary>What the worlds' essence costs, level by level.</summary>
public static class EssenceGrowth
{
    const int FullLevel = 10, FirstSteepChapter = 15;

    static readonly int[] FirstCosts = GameTable.Open("essence-chapters.csv").Read(static row => row.Int("essenceExpCount"));

    public static int Chapters => FirstCosts.Length;

    /// <param name="chapter">Counted from 0; the saved values count from 1.</param>
    public static bool CanRise(int chapter)
    {
        var player = DB_PlayerGameData.Ins;
        int level = player.essenceLevel[chapter + 1].Value;
        return level < FullLevel && player.vardolinItemCount[chapter + 1].Value >= Cost(chapter, level);
    }

    public static long Cost(int chapter, long level)
    {
        long growth = level * (chapter < FirstSteepChapter ? level - 1 : level + 1), first = FirstCosts[chapter];
        return first * growth * (chapter + 1) + first;
    }
}
