namespace Tarnwick.Game.Net;

/// <summary>All leaderboards that the server keeps. What it has told stays as long as the game runs.</summary>
public sealed class RankingBoards
{
    /// <summary>The boards of the world raid begin here.</summary>
    public const int FirstOfRaid = 500;

    /// <summary>The board of the furthest stage.</summary>
    public const int Stage = 1;

    readonly Dictionary<int, RankingBoard> _boards = [];

    public static RankingBoards Ins => RunningGame.Current.Get<RankingBoards>();

    public PersonalPlaces Personal { get; } = new();

    public RankingBoard this[int number] => _boards.TryGetValue(number, out var board) ? board : _boards[number] = new(number);

    /// <summary>A raid has just changed them.</summary>
    public void AskRaidAgain()
    {
        foreach (var board in _boards.Values)
            if (board.Number >= FirstOfRaid) board.AskAgain();
    }
}
