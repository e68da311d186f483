using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tarnwick.Server.Accounts;
using Tarnwick.Server.Rankings;
using Tarnwick.Server.Requests;

namespace Tarnwick.Server.Side;

/// <summary>The plain service beside the game's own: the stage board, and names. It speaks forms of JSON values.</summary>
sealed class SideService(AccountBook accounts, ScoreBook scores)
{
    public const string SetNickname = "account/setNickname";

    const string StageBoard = "stage_ranking";
    const int MostRows = 100, UsualRegion = 7;

    static readonly Dictionary<string, string> NicknameAnswers = new()
    {
        [NicknameRules.TooShort] = "invalid length",
        [NicknameRules.TooLong] = "invalid length",
        [NicknameRules.Wrong] = "invalid nickname",
        [NicknameRules.Taken] = "duplicated nickname",
    };

    /// <summary>The reply, or null when there is no such path.</summary>
    public JsonObject? Answer(string path, IReadOnlyDictionary<string, string> form, string loginKey)
    {
        var owner = accounts.WithKey(loginKey);
        string uid = Text(form, "uid");
        return path switch
        {
            "ranking/postRanking" => Status(IsStageBoard(form) && owner?.Uid == uid),
            "ranking/loadRanking" => IsStageBoard(form) ? Page(owner?.Region ?? UsualRegion, form) : Status(false),
            "ranking/loadMyRanking" => IsStageBoard(form) ? Place(owner?.Uid == uid ? owner : accounts.Latest(uid)) : Status(false),
            SetNickname => owner?.Uid == uid ? Rename(owner, Text(form, "nickname")) : Status(false),
            _ => null,
        };
    }

    /// <summary>Rows never name a player's id: whoever knows it can sign in with it.</summary>
    JsonObject Page(int region, IReadOnlyDictionary<string, string> form)
    {
        int count = Math.Clamp(Number(form, "count"), 0, MostRows), page = Math.Max(0, Number(form, "page"));
        var rows = scores.Best(region, ScoreBook.StageKey, (int)Math.Min((long)page * count, int.MaxValue), count);
        return Status(true, new JsonArray([.. rows.Select(static row => new JsonObject
        {
            ["nickname"] = row.Nickname,
            ["score"] = (long)double.Parse(row.Score, CultureInfo.InvariantCulture),
            ["playerData"] = new JsonObject { ["costumeIndex"] = row.Hero, ["level"] = row.Level },
        })]));
    }

    /// <summary>Places count from 0 here.</summary>
    JsonObject Place(Account? account)
    {
        int rank = account is null ? 0 : scores.StagePlace(account);
        return rank > 0 ? Status(true, rank - 1) : Status(false);
    }

    JsonObject Rename(Account account, string name)
    {
        try
        {
            NicknameRules.Check(name);
            accounts.Rename(account, name);
            return Status(true);
        }
        catch (Refusal refusal)
        {
            var answer = Status(false);
            answer["msg"] = NicknameAnswers[refusal.Code];
            return answer;
        }
    }

    static JsonObject Status(bool status, JsonNode? data = null)
    {
        var answer = new JsonObject { ["status"] = status };
        if (data != null) answer["data"] = data;
        return answer;
    }

    static bool IsStageBoard(IReadOnlyDictionary<string, string> form) => Text(form, "rankingBoardId") == StageBoard;

    static int Number(IReadOnlyDictionary<string, string> form, string name) =>
        int.TryParse(form.GetValueOrDefault(name), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : 0;

    /// <summary>Texts travel in quotes.</summary>
    static string Text(IReadOnlyDictionary<string, string> form, string name)
    {
        try
        {
            return JsonSerializer.Deserialize<string>(form.GetValueOrDefault(name, "\"\"")) ?? "";
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            return "";
        }
    }
}
