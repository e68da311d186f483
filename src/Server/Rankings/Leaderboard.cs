using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Rankings;

/// <summary>One board: the saved value that it ranks, or the boards whose leaders it shows or whose scores it adds up.</summary>
/// <param name="ResetKey">The saved value that tells the season of a score; "" where scores last.</param>
sealed record Leaderboard(int Number, string SavedKey, string PersonalKey, int[] LeadersOf, string ResetKey, int[] SumOf)
{
    /// <summary>From this board on, rows also tell the player's server.</summary>
    public const int FirstOfRaid = 500;

    public static readonly IReadOnlyDictionary<int, Leaderboard> All = ServerTable.Rows("server-leaderboards.csv")
        .Select(static row => new Leaderboard(int.Parse(row[0]), row[1], row[2], Numbers(row[3]), row[4], Numbers(row[5])))
        .ToDictionary(static board => board.Number);

    public bool IsOfRaid => Number >= FirstOfRaid;

    public bool IsSeasonal => ResetKey.Length > 0;

    /// <summary>The boss of the raid whose board it is.</summary>
    public int Boss => Number - FirstOfRaid;

    /// <summary>The name under which a season's scores are kept.</summary>
    public string KeyIn(int season) => $"{SavedKey}@{season}";

    static int[] Numbers(string text) => [.. text.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
