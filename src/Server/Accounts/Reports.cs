using System.Text.Json.Nodes;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Accounts;

/// <summary>What players and their clients report: rude chat lines and diagnostic records.</summary>
sealed class Reports(Database database, Action<string> log)
{
    public JsonArray Chat(Call call)
    {
        database.Do(
            "INSERT INTO reports (account, opponent, nickname, message, at) VALUES ($1, $2, $3, $4, $5)",
            call.Account.No, call.Number("userNoOpp"), call.Text("nicknameOpp"), call.Text("chatMsg"), call.Seconds);
        return Reply.Yes();
    }

    public JsonArray ClientRecord(Call call)
    {
        string record = $"{call.Text("errorName")} {call.Number("errorOrder")}: {call.Text("errorMsg")}";
        log($"player {call.Account.No}: {new string([.. record.Where(static c => !char.IsControl(c))])}");
        return Reply.Yes();
    }
}
