using System.Text.Json;

namespace Tarnwick.Game.Net;

/// <summary>Leaderboards, which the server makes from what players save.</summary>
public sealed partial class ZtServerAction
{
    /// <summary>The boards of the personal view, in its order.</summary>
    static readonly string[] PersonalKeys =
    [
        "stgClear", "stFloor", "annStgClear", "bgTreasure", "beMine", "bhMine", "totalClaLv", "warClaLv", "comClaLv", "wizClaLv",
        "foreLv", "eastLv", "souLv", "merLv", "empLv", "otherLv",
        "dTotalFloor", "dForeFloor", "dEastFloor", "dSouFloor", "dMerFloor", "dEmpFloor", "dOthFloor",
    ];

    /// <summary>The board asked for last, and the player's place on the last one that came.</summary>
    public int rankNowType { get; private set; }
    public int rankMyLast { get; set; }

    /// <summary>The board asked for last has come.</summary>
    public bool rankLoadComplete { get; private set; }

    public void ranking_get_list_doing(int rankingType)
    {
        rankLoadComplete = false;
        rankNowType = rankingType;
        if (!She.bLogined) return;
        var json = MakeSendingJsonClass("ranking_get_list", "stage");
        json.Set("rankingType", rankingType);
        Send_Http_Post(json, reply => ranking_get_list(reply, rankingType));
    }

    void ranking_get_list(HttpReply reply, int board)
    {
        TakeReply(reply, json => TakeBoard(json, board));
        if (reply.Succeeded && board == rankNowType) rankLoadComplete = true;
    }

    void TakeBoard(JsonElement json, int board)
    {
        bool isRaid = board >= WorldRaidRanking.FirstBoard;
        int i = 0;
        foreach (var row in json[0].Rows())
        {
            var line = new RankingRow(row.Int("RO"), row.Decimal("RV"), row.Text("NI"), row.Int("HI"), isRaid ? row.Int("SN") : 0);
            if (isRaid) WorldRaidRanking.instance.ranking_get_list_Data(board, line, i++);
            else RankingPopup.instance.ranking_get_list_Data(board, line, i++);
        }
        TakeOwnRank(json.Last().Int("MyR"), board);
    }

    void TakeOwnRank(int rank, int board)
    {
        int[] raidRanks = WorldRaidRanking.instance.myRank;
        int raid = board - WorldRaidRanking.FirstBoard;
        if (raid < 0) rankMyLast = rank;
        else if (raid < raidRanks.Length) raidRanks[raid] = rank;
    }

    public void ranking_get_personal_doing()
    {
        if (She.bLogined) Send_Http_Post(MakeSendingJsonClass("ranking_get_personal", "stage"), ranking_get_personal);
    }

    void ranking_get_personal(HttpReply reply) => TakeReply(reply, json =>
        RankingPopup.instance.RankingSetOn_perRew([.. PersonalKeys.Select(key => json.Last().Int(key))]));
}
