
namespace Tarnwick.Game.Core;

/// <summary>The raid's leaderboards. So far it keeps what the server sends; no window shows it.</summary>
public sealed partial class WorldRaidRanking
{
    /// <summary>The board of all raids, then one for each boss.</summary>
    public const int FirstBoard = 500;

    readonly Dictionary<int, List<RankingRow>> _boards = [];

    public static WorldRaidRanking instance => RunningGame.Current.Get<WorldRaidRanking>();

    /// <summary>The player's places on the boards from <see cref="FirstBoard"/> on; 0 without one.</summary>
    public int[] myRank { get; } = new int[7];

    /// <summary>Boards that are asked for anew when they next show: the week's, then all raids' and each boss's.</summary>
    public bool[] setRankBool { get; } = new bool[8];

    public IReadOnlyList<RankingRow> Board(int board) => _boards.GetValueOrDefault(board, []);

    public void AskAgain() => Array.Fill(setRankBool, true);

    public void ranking_get_list_Data(int board, RankingRow row, int i)
    {
        if (row.RankOrder < 1) return;
        if (i == 0 || !_boards.ContainsKey(board)) _boards[board] = [];
        _boards[board].Add(row);
    }
}
