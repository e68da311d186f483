namespace Tarnwick.Server.Periods;

/// <summary>The bosses of the world raid take turns every two weeks. Clients keep the same order.</summary>
static class RaidTurns
{
    public const int Bosses = 6;

    static readonly int[] Round = [1, 6, 4, 2];

    /// <summary>The two weeks in which this boss last came; 0 for those who never do.</summary>
    public static int LastOf(int boss, PeriodCounts now) =>
        Array.IndexOf(Round, boss) is >= 0 and var turn ? now.TwoWeeks - (now.TwoWeeks + Round.Length - turn) % Round.Length : 0;
}
