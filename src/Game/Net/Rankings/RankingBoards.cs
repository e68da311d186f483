namespace Tarnwick.Game.Net;

/// <summary>All leaderboards that the server keeps. What it has told stays as long as the game runs.</summary>
public sealed class RankingBoards
{
    /// <summary>The boards of the world raid begin here.</summary>
    public const int FirstOfRaid = 500;

    /// <summary>The board of the furthest stage.</summary>
    public const int Stage = 1;

    /// <summary>Longer than this nobody waits for a save.</summary>
    const double Patience = 5;

    readonly Dictionary<int, RankingBoard> _boards = [];
    readonly List<RankingBoard> _waiting = [];
    bool _raidIsBeingSaved;

    public static RankingBoards Ins => RunningGame.Current.Get<RankingBoards>();

    public PersonalPlaces Personal { get; } = new();

    public RankingBoard this[int number] => _boards.TryGetValue(number, out var board) ? board : _boards[number] = new(number);

    /// <summary>A raid or a season has changed them.</summary>
    public void AskRaidAgain()
    {
        foreach (var board in _boards.Values)
            if (IsOfRaid(board)) board.AskAgain();
    }

    /// <summary>
    /// A raid has just changed its boards, but the server learns that from a save: whoever asks before its answer waits for
    /// it, or the player would read her old place.
    /// </summary>
    public void SaveRaid(int saveCode)
    {
        AskRaidAgain();
        _raidIsBeingSaved = true;
        ZtServerAction.Ins.SaveStep(saveCode, AskForRaid);
        RunningGame.Current.Get<Scene>().Tasks.Run(AskForRaidLater());
    }

    internal void Ask(RankingBoard board)
    {
        if (_raidIsBeingSaved && IsOfRaid(board)) _waiting.Add(board);
        else ZtServerAction.Ins.ranking_get_list_doing(board.Number);
    }

    static bool IsOfRaid(RankingBoard board) => board.Number >= FirstOfRaid;

    void AskForRaid()
    {
        _raidIsBeingSaved = false;
        _waiting.ForEach(Ask);
        _waiting.Clear();
    }

    IEnumerator<Wait> AskForRaidLater()
    {
        yield return Wait.RealSeconds(Patience);
        AskForRaid();
    }
}
