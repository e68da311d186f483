using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tarnwick.Game.Net;

// Kept without a caller: older notes know these names.
public sealed partial class RankingManager
{
    const string StageBoard = "stage_ranking";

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
}
