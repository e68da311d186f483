using System.Text.Json;

namespace Tarnwick.Game.Net;

/// <summary>Leaderboards, which the server makes from what players save.</summary>
public sealed partial class ZtServerAction
{
    /// <summary>Stands for a leader whom this game doesn't know.</summary>
    const int Shadow = 44;

    static readonly string[] PersonalKeys =
    [
        "stgClear", "stFloor", "annStgClear", "bgTreasure", "beMine", "bhMine", "totalClaLv", "warClaLv", "comClaLv", "wizClaLv",
        "foreLv", "eastLv", "souLv", "merLv", "empLv", "otherLv",
        "dTotalFloor", "dForeFloor", "dEastFloor", "dSouFloor", "dMerFloor", "dEmpFloor", "dOthFloor",
    ];

    /// <summary>For <see cref="Standings.Open"/>, which knows when it may be asked.</summary>
    public void ranking_get_list_doing(int rankingType)
    {
        if (!She.bLogined) return;
        var json = MakeSendingJsonClass("ranking_get_list", "stage");
        json.Set("rankingType", rankingType);
        int turn = Today.Ins.minirotationEvtWeek;
        Send_Http_Post(json, reply => ranking_get_list(reply, RankingBoards.Ins[rankingType], turn));
    }

    /// <param name="turn">The two weeks in which it was asked for: a season may have ended since.</param>
    void ranking_get_list(HttpReply reply, RankingBoard board, int turn)
    {
        if (TakeReply(reply, json => TakeBoard(json, board)) != Refined.Accepted) board.Fail();
        if (turn != Today.Ins.minirotationEvtWeek) board.AskAgain();
    }

    void TakeBoard(JsonElement json, RankingBoard board)
    {
        int own = json.Last().Int("MyR");
        board.Take(json[0].Rows().Select(ReadRow), own);
        if (board.Number == RankingBoards.Stage && own > 0) She.iRankingOrderMy_Stage = own;
    }

    static RankingRow ReadRow(JsonElement row)
    {
        int heroine = row.Int("HI");
        bool isKnown = heroine is >= 0 and < DB_PlayerGameData.characterAllCount;
        return new(row.Int("RO"), row.Decimal("RV"), row.Text("NI"), isKnown ? heroine : Shadow, row.Int("SN"));
    }

    public void ranking_get_personal_doing()
    {
        if (She.bLogined) Send_Http_Post(MakeSendingJsonClass("ranking_get_personal", "stage"), ranking_get_personal);
    }

    void ranking_get_personal(HttpReply reply)
    {
        var places = RankingBoards.Ins.Personal;
        if (TakeReply(reply, json => places.Take(PersonalKeys.ToDictionary(static key => key, key => json.Last().Int(key)))) != Refined.Accepted) places.Fail();
    }
}
