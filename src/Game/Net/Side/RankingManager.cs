using System.Text.Json;

namespace Tarnwick.Game.Net;

/// <summary>The stage board of the side service.</summary>
public sealed partial class RankingManager
{
    public static RankingManager instance => RunningGame.Current.Get<RankingManager>();

    static string Uid => SignedIn.Ins.UID_GS;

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
