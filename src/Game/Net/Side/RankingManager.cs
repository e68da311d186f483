using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tarnwick.Game.Net;

/// <summary>The stage board of the side service.</summary>
public sealed class RankingManager
{
    const string StageBoard = "stage_ranking";

    public static RankingManager instance => RunningGame.Current.Get<RankingManager>();

    static string Uid => SignedIn.Ins.UID_GS;

    /// <param name="callback">Gets whether the service took the score.</param>
    public void PostRanking(string rankingBoardId, int score, JsonObject playerData, Action<bool> callback) =>
        RequestBuilderStarter.New("ranking/postRanking")
            .SetData(new() { ["uid"] = Uid, ["score"] = score, ["playerData"] = playerData, ["rankingBoardId"] = rankingBoardId })
            .ResponseCallback(reply => callback(Succeeded(reply)))
            .Send();

    public void PostStageRanking(Action<bool> callback)
    {
        var player = DB_PlayerGameData.Ins;
        var data = new JsonObject { ["costumeIndex"] = player.equippedCharacter.Value, ["level"] = player.playerLevel.Value };
        PostRanking(StageBoard, player.stageClearIndex.Value, data, callback);
    }

    /// <param name="callback">Gets the rows, or null when there are none to have.</param>
    public void LoadRanking(string rankingBoardId, int page, int count, Action<IReadOnlyList<JsonElement>?> callback) =>
        RequestBuilderStarter.New("ranking/loadRanking")
            .SetData(new() { ["rankingBoardId"] = rankingBoardId, ["page"] = page, ["count"] = count })
            .ResponseCallback(reply => callback(Succeeded(reply) && reply.TryGetProperty("data", out var rows) ? rows.Rows() : null))
            .Send();

    /// <param name="callback">Gets the player's place, counted from 0; not called without one.</param>
    public void LoadMyRanking(string rankingBoardId, Action<int> callback) =>
        RequestBuilderStarter.New("ranking/loadMyRanking")
            .SetData(new() { ["rankingBoardId"] = rankingBoardId, ["uid"] = Uid })
            .ResponseCallback(reply =>
            {
                if (Succeeded(reply) && reply.Has("data")) callback(reply.Int("data"));
            })
            .Send();

    static bool Succeeded(JsonElement reply) => reply.TryGetProperty("status", out var status) && status.ValueKind == JsonValueKind.True;
}
