using System.Globalization;
using Tarnwick.Protocol;
using Tarnwick.Server.Accounts;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Rankings;

/// <summary>The ranked values of all saves. Who reached a score first stands before those who equal it.</summary>
public sealed class ScoreBook(Database database)
{
    /// <summary>The saved value of the furthest stage, which tells a player's place wherever one is asked for.</summary>
    public const string StageKey = "stgClear";

    readonly Leaderboard[] _boards = [.. Leaderboard.All.Values.Where(static board => board.SavedKey.Length > 0).DistinctBy(static board => board.SavedKey)];

    public void Note(Account account, JsonFields saved, long now)
    {
        foreach (var board in _boards)
            if (saved[board.SavedKey] is { } text && Read(text) is var score)
                Note(account, board.IsSeasonal ? TurnTo(Season(saved, board), board, account) : board.SavedKey, score, text, now);
    }

    /// <summary>The player's place, or 0 without a score.</summary>
    public int Rank(Account account, string key) => (int)database.Number(
        """
        SELECT COUNT(*) FROM scores other JOIN scores own
        ON other.region = own.region AND other.key = own.key
        AND (-other.score, other.since, other.account) <= (-own.score, own.since, own.account)
        WHERE own.account = $1 AND own.key = $2
        """, account.No, key);

    public int StagePlace(Account account) => Rank(account, StageKey);

    public List<ScoreRow> Best(int region, string key, int from, int count) => database.All(
        """
        SELECT nickname, text, hero, level FROM scores JOIN accounts ON no = account
        WHERE scores.region = $1 AND key = $2 ORDER BY score DESC, since, account LIMIT $3, $4
        """,
        static row => new ScoreRow(row.GetString(0), row.GetString(1), row.GetInt32(2), row.GetInt32(3)),
        region, key, from, count);

    /// <summary>This player's row with nothing reached yet.</summary>
    public ScoreRow Unscored(Account account) => database.First(
        "SELECT nickname, hero, level FROM accounts WHERE no = $1",
        static row => new ScoreRow(row.GetString(0), "0", row.GetInt32(1), row.GetInt32(2)), account.No)!;

    void Note(Account account, string key, double score, string text, long now)
    {
        if (score <= 0) database.Do("DELETE FROM scores WHERE account = $1 AND key = $2", account.No, key);
        else
            database.Do(
                """
                INSERT INTO scores VALUES ($1, $2, $3, $4, $5, $6)
                ON CONFLICT DO UPDATE SET score = $4, text = $5, since = $6 WHERE text <> $5
                """, account.No, account.Region, key, score, text, now);
    }

    /// <summary>A player has one score on each board, that of the latest season in which she was there.</summary>
    string TurnTo(int season, Leaderboard board, Account account)
    {
        string key = board.KeyIn(season);
        database.Do("DELETE FROM scores WHERE account = $1 AND key GLOB $2 AND key <> $3", account.No, $"{board.SavedKey}@*", key);
        return key;
    }

    static int Season(JsonFields saved, Leaderboard board) => int.TryParse(saved[board.ResetKey], out int season) ? season : 0;

    static double Read(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double score) && double.IsFinite(score) ? score : 0;
}

public sealed record ScoreRow(string Nickname, string Score, int Hero, int Level)
{
    public static readonly ScoreRow Nobody = new("", "0", -1, 0);
}
