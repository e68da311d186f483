namespace Tarnwick.Game.Core;

/// <summary>The leaderboards. So far it keeps what the server sends; no window shows it.</summary>
public sealed partial class RankingPopup
{
    readonly Dictionary<int, List<RankingRow>> _boards = [];

    public static RankingPopup instance => RunningGame.Current.Get<RankingPopup>();

    /// <summary>The player's places on the boards, in the order of the personal view.</summary>
    public int[] PersonalRanks { get; private set; } = [];

    public IReadOnlyList<RankingRow> Board(int board) => _boards.GetValueOrDefault(board, []);

    /// <summary>A board's rows arrive one by one; the first of a reply replaces the old ones.</summary>
    public void ranking_get_list_Data(int board, RankingRow row, int i)
    {
        if (row.RankOrder < 1) return;
        if (i == 0 || !_boards.ContainsKey(board)) _boards[board] = [];
        _boards[board].Add(row);
    }

    public void RankingSetOn_perRew(params int[] ranks) => PersonalRanks = ranks;
}
