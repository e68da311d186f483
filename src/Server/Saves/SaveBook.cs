using System.Text.Json.Nodes;
using Tarnwick.Protocol;
using Tarnwick.Server.Accounts;
using Tarnwick.Server.Rankings;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Saves;

/// <summary>The saved state of every account, as its client sent it.</summary>
public sealed class SaveBook(Database database, ScoreBook scores)
{
    const int MostFields = 10_000, MostCharacters = 1 << 20;

    /// <summary>Stands where a section of the save begins.</summary>
    const string Marker = "_";

    public JsonArray Save(Call call)
    {
        var account = call.Account;
        long version = call.Number("saveVer");
        // two saves may overtake each other on their way; the younger one holds all that the older one did
        if (version >= account.SaveVer) Merge(account, version, Content(call.Fields), call.Seconds);
        return Reply.Yes(("msr", scores.StagePlace(account)));
    }

    public void Merge(Account account, long version, IEnumerable<JsonFields.Field> news, long now)
    {
        var fields = Stored(account);
        foreach (var field in news) fields.Set(field);
        string json = fields.ToJson();
        if (fields.All.Count > MostFields || json.Length > MostCharacters) throw new Refusal(Refusal.WrongData);

        database.Do("INSERT OR REPLACE INTO saves VALUES ($1, $2)", account.No, json);
        database.Do(
            "UPDATE accounts SET saveVer = $2, heard = $3, hero = $4, level = $5 WHERE no = $1",
            account.No, version, now, Number(fields, "eHeroIdx", -1), Number(fields, "pLv", 1));
        scores.Note(account, fields, now);
    }

    public JsonObject Everything(Account account) => (JsonObject)JsonNode.Parse(Stored(account).ToJson())!;

    JsonFields Stored(Account account)
    {
        string? json = database.First("SELECT fields FROM saves WHERE account = $1", static row => row.GetString(0), account.No);
        return json != null && JsonFields.TryParse(json, out var fields) ? fields : new();
    }

    /// <summary>What stands between the save's version and the check value.</summary>
    static IEnumerable<JsonFields.Field> Content(JsonFields request) => request.All
        .SkipWhile(static field => field.Name != "saveVer").Skip(1)
        .Where(static field => field.Text != Marker && field.Name != CheckValue.Name);

    static long Number(JsonFields fields, string name, long otherwise) =>
        long.TryParse(fields[name], out long number) ? number : otherwise;
}
