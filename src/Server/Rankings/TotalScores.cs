using System.Globalization;
using System.Text.Json;
using Tarnwick.Server.Accounts;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Rankings;

/// <summary>Ranks players by the sum of several scores. It is worked out anew each time, since each of them ends at its own time.</summary>
sealed class TotalScores(Database database)
{
    const string Totals =
        """
        WITH totals AS (
            SELECT account, TOTAL(score) AS score, MAX(since) AS since FROM scores
            WHERE region = $1 AND key IN (SELECT value FROM json_each($2)) GROUP BY account)
        """;

    public List<ScoreRow> Best(int region, IEnumerable<string> keys, int count) => database.All(
        Totals + " SELECT nickname, score, hero, level FROM totals JOIN accounts ON no = account ORDER BY score DESC, since, account LIMIT $3",
        static row => new ScoreRow(row.GetString(0), Write(row.GetDouble(1)), row.GetInt32(2), row.GetInt32(3)),
        region, JsonSerializer.Serialize(keys), count);

    /// <summary>The player's place, or 0 without a score.</summary>
    public int Rank(Account account, IEnumerable<string> keys) => (int)database.Number(
        Totals +
        """
         SELECT COUNT(*) FROM totals other JOIN totals own
        ON (-other.score, other.since, other.account) <= (-own.score, own.since, own.account)
        WHERE own.account = $3
        """, account.Region, JsonSerializer.Serialize(keys), account.No);

    /// <summary>Clients keep the sum in 64 bits.</summary>
    static string Write(double score) => Math.Min((decimal)Math.Min(score, long.MaxValue), long.MaxValue).ToString("F0", CultureInfo.InvariantCulture);
}
