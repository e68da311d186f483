using System.Text.Json.Nodes;
using Tarnwick.Server.Accounts;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Mail;

/// <summary>
/// All mail. A claimed mail stays on file until the client confirms that its goods arrived, so that a lost reply
/// loses nothing.
/// </summary>
sealed class Mailbox(Database database)
{
    const int Open = 0, Claimed = 1, Confirmed = 2;
    const int RememberedByClient = 20;

    public void Send(int account, int type, long amount, string message = "") => database.Do(
        "INSERT INTO mails (account, type, amount, message) VALUES ($1, $2, $3, $4)",
        account, type, Math.Max(1, amount), message);

    public JsonArray List(Account account) =>
    [
        .. database.All<JsonNode>(
            "SELECT no, type, amount, message FROM mails WHERE account = $1 AND state = $2 ORDER BY no",
            static row => new JsonObject
            {
                ["n"] = row.GetInt64(0), ["t"] = row.GetInt32(1), ["v"] = row.GetInt64(2), ["m"] = row.GetString(3), ["e"] = "",
            },
            account.No, Open),
    ];

    /// <summary>Claiming again before the goods are confirmed gives the same answer.</summary>
    public JsonArray Claim(Call call)
    {
        var (type, amount) = database.First(
            "SELECT type, amount FROM mails WHERE no = $1 AND account = $2 AND state <> $3",
            static row => (row.GetInt32(0), row.GetInt64(1)), call.Number("mn"), call.Account.No, Confirmed);
        if (type == 0) throw new Refusal("mail_get_reward_gone");
        Move(call.Number("mn"), call.Account, Claimed);
        return Reply.Yes(("rt", type), ("rv", amount));
    }

    public JsonArray Confirm(Call call)
    {
        database.Do(
            "UPDATE mails SET state = $3 WHERE no = $1 AND account = $2 AND state = $4",
            call.Number("mn"), call.Account.No, Confirmed, Claimed);
        return Reply.Yes();
    }

    /// <summary>Reopens what was claimed but never reached the client, which sends the last mails that did.</summary>
    public JsonArray Recover(Call call)
    {
        var arrived = Enumerable.Range(1, RememberedByClient).Select(i => call.Number($"gotMailNo{i}")).ToHashSet();
        var claimed = database.All(
            "SELECT no FROM mails WHERE account = $1 AND state = $2", static row => row.GetInt64(0), call.Account.No, Claimed);
        foreach (long no in claimed) Move(no, call.Account, arrived.Contains(no) ? Confirmed : Open);
        return Reply.Yes(("rc", claimed.Count(no => !arrived.Contains(no))));
    }

    void Move(long no, Account account, int state) =>
        database.Do("UPDATE mails SET state = $3 WHERE no = $1 AND account = $2", no, account.No, state);
}
