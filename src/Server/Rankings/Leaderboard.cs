using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Rankings;

/// <summary>One board: the saved value that it ranks, or the boards whose leaders it shows.</summary>
sealed record Leaderboard(int Number, string SavedKey, string PersonalKey, int[] LeadersOf)
{
    /// <summary>From this board on, rows also tell the player's server.</summary>
    public const int FirstOfRaid = 500;

    public static readonly IReadOnlyDictionary<int, Leaderboard> All = ServerTable.Rows("server-leaderboards.csv")
        .Select(static row => new Leaderboard(int.Parse(row[0]), row[1], row[2], Numbers(row[3])))
        .ToDictionary(static board => board.Number);

    static int[] Numbers(string text) => [.. text.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
