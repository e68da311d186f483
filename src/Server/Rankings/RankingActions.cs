using System.Text.Json.Nodes;
using Tarnwick.Server.Requests;

namespace Tarnwick.Server.Rankings;

sealed class RankingActions(ScoreBook scores)
{
    const int MostRows = 100, ServerNo = 1;

    public JsonArray List(Call call)
    {
        if (!Leaderboard.All.TryGetValue((int)call.Number("rankingType"), out var board)) throw new Refusal("ranking_get_list_no_board");
        var rows = board.LeadersOf.Length > 0 ? Leaders(board, call) : scores.Best(call.Account.Region, board.SavedKey, 0, MostRows);
        int own = board.SavedKey.Length > 0 ? scores.Rank(call.Account, board.SavedKey) : 0;
        return [Rows(rows, board), Reply.Data(("MyR", own))];
    }

    public JsonArray Personal(Call call)
    {
        var data = Reply.Data();
        foreach (var board in Leaderboard.All.Values)
            if (board.PersonalKey.Length > 0) data[board.PersonalKey] = scores.Rank(call.Account, board.SavedKey);
        return [data];
    }

    /// <summary>Clients show each row in the place of its board, so none may be left out.</summary>
    List<ScoreRow> Leaders(Leaderboard board, Call call) =>
    [
        .. board.LeadersOf.Select(number =>
            scores.Best(call.Account.Region, Leaderboard.All[number].SavedKey, 0, 1).FirstOrDefault() ?? scores.Unscored(call.Account)),
    ];

    static JsonArray Rows(List<ScoreRow> rows, Leaderboard board)
    {
        var list = new JsonArray();
        foreach (var row in rows)
        {
            var line = new JsonObject { ["RO"] = list.Count + 1, ["RV"] = row.Score, ["NI"] = row.Nickname, ["HI"] = row.Hero };
            if (board.Number >= Leaderboard.FirstOfRaid) line["SN"] = ServerNo;
            list.Add(line);
        }
        return list;
    }
}
