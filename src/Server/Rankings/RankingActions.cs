using System.Text.Json.Nodes;
using Tarnwick.Server.Accounts;
using Tarnwick.Server.Periods;
using Tarnwick.Server.Requests;

namespace Tarnwick.Server.Rankings;

sealed class RankingActions(ScoreBook scores, TotalScores totals, PeriodClock clock)
{
    const int MostRows = 100;

    public JsonArray List(Call call)
    {
        if (!Leaderboard.All.TryGetValue((int)call.Number("rankingType"), out var board)) throw new Refusal("ranking_get_list_no_board");
        var now = clock.At(call.Now);
        if (board.LeadersOf.Length > 0) return [Rows(Leaders(board, call, now), board), Reply.Data(("MyR", 0))];
        return [Rows(Best(board, call, now, MostRows), board), Reply.Data(("MyR", Rank(board, call, now)))];
    }

    public JsonArray Personal(Call call)
    {
        var data = Reply.Data();
        foreach (var board in Leaderboard.All.Values)
            if (board.PersonalKey.Length > 0) data[board.PersonalKey] = scores.Rank(call.Account, board.SavedKey);
        return [data];
    }

    /// <summary>Clients show each row in the place of its board, so none may be left out.</summary>
    List<ScoreRow> Leaders(Leaderboard board, Call call, PeriodCounts now) =>
    [
        .. board.LeadersOf.Select(number => Best(Leaderboard.All[number], call, now, 1).FirstOrDefault()
            ?? (board.IsOfRaid ? ScoreRow.Nobody : scores.Unscored(call.Account))),
    ];

    List<ScoreRow> Best(Leaderboard board, Call call, PeriodCounts now, int count) => board.SumOf.Length > 0
        ? totals.Best(call.Account.Region, KeysOf(board, now), count)
        : scores.Best(call.Account.Region, KeyOf(board, now), 0, count);

    int Rank(Leaderboard board, Call call, PeriodCounts now) =>
        board.SumOf.Length > 0 ? totals.Rank(call.Account, KeysOf(board, now)) : scores.Rank(call.Account, KeyOf(board, now));

    static IEnumerable<string> KeysOf(Leaderboard board, PeriodCounts now) => board.SumOf.Select(number => KeyOf(Leaderboard.All[number], now));

    /// <summary>What was reached before a season began counts no more; after it, all stays until its boss comes again.</summary>
    static string KeyOf(Leaderboard board, PeriodCounts now) => board.IsSeasonal ? board.KeyIn(RaidTurns.LastOf(board.Boss, now)) : board.SavedKey;

    static JsonArray Rows(List<ScoreRow> rows, Leaderboard board)
    {
        var list = new JsonArray();
        foreach (var row in rows)
        {
            var line = new JsonObject { ["RO"] = list.Count + 1, ["RV"] = row.Score, ["NI"] = row.Nickname, ["HI"] = row.Hero };
            if (board.IsOfRaid) line["SN"] = AccountActions.ServerNo;
            list.Add(line);
        }
        return list;
    }
}
