namespace Tarnwick.Game.Net;

/// <summary>One leaderboard, by the number that the server knows it by.</summary>
public sealed class RankingBoard(int number) : Standings
{
    public int Number => number;

    /// <summary>The best players, the first one first.</summary>
    public IReadOnlyList<RankingRow> Rows { get; private set; } = [];

    /// <summary>The player's own place; 0 without one.</summary>
    public int OwnPlace { get; private set; }

    /// <summary>An answer replaces all that was known.</summary>
    internal void Take(IEnumerable<RankingRow> rows, int ownPlace)
    {
        Rows = [.. rows.Where(static row => row.RankOrder > 0)];
        OwnPlace = ownPlace;
        Arrive();
    }

    protected override void Ask() => RankingBoards.Ins.Ask(this);
}
