using System.Globalization;
using Tarnwick.Protocol;
using Tarnwick.Server.Accounts;

namespace Tarnwick.Server.Requests;

/// <summary>One checked request: its fields, the moment, and for signed-in actions the account behind it.</summary>
public sealed class Call(JsonFields fields, DateTimeOffset now)
{
    const int LongestText = 500;

    Account? _account;

    public JsonFields Fields => fields;
    public DateTimeOffset Now => now;
    public long Seconds => now.ToUnixTimeSeconds();

    public Account Account
    {
        get => _account ?? throw new Refusal(Refusal.NotSignedIn);
        set => _account = value;
    }

    public string Text(string name)
    {
        string text = fields[name] ?? "";
        return text.Length <= LongestText ? text : text[..LongestText];
    }

    /// <summary>A missing or unreadable number counts as 0.</summary>
    public long Number(string name) =>
        long.TryParse(fields[name], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : 0;
}
