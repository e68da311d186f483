using System.Globalization;
using System.Text.Json.Nodes;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Mail;

/// <summary>Codes that bring mail, once an account.</summary>
sealed class Coupons(Database database, Mailbox mailbox)
{
    const int Sent = 1, Used = 2, Expired = 3, Unknown = 4;

    readonly ILookup<string, Coupon> _coupons = ServerTable.Rows("coupons.csv").Select(Coupon.Read)
        .ToLookup(static coupon => coupon.Code, StringComparer.OrdinalIgnoreCase);

    public JsonArray Redeem(Call call) => Reply.Yes(("t", Try(call.Text("cc").Trim(), call)));

    int Try(string code, Call call)
    {
        var mails = _coupons[code];
        if (!mails.Any()) return Unknown;
        if (mails.First().Expires <= call.Now) return Expired;
        bool first = database.Do("INSERT OR IGNORE INTO coupons VALUES ($1, $2)", call.Account.No, mails.First().Code) > 0;
        if (!first) return Used;
        foreach (var mail in mails) mailbox.Send(call.Account.No, mail.Type, mail.Amount);
        return Sent;
    }

    /// <summary>A code with several mails has several rows.</summary>
    sealed record Coupon(string Code, DateTimeOffset Expires, int Type, long Amount)
    {
        public static Coupon Read(string[] row) => new(
            row[0], DateTimeOffset.Parse(row[1] + "T00:00+09:00", CultureInfo.InvariantCulture), int.Parse(row[2]), long.Parse(row[3]));
    }
}
