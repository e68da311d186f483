using System.Text.Json;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Net;

/// <summary>Turns the server's error codes into what the player reads, and into what follows.</summary>
public sealed class ZtServerAction_Error
{
    public const string ACTION_GAME_EXIT = "GAME_EXIT", NON_POPUP = "NON_POPUP";

    readonly Dictionary<string, CsvRow> _errors = GameTable.Open("server-errors.csv").Rows.ToDictionary(static row => row.Text("code"));

    public static ZtServerAction_Error Instance => RunningGame.Current.Get<ZtServerAction_Error>();

    /// <param name="json">The reply, whose last element holds the message.</param>
    /// <param name="direct">Stands in for the reply's message.</param>
    public (string Title, string Message, string Action) GetErrorText(JsonElement json, string? direct = null, string extra = "")
    {
        string text = direct ?? json.Last().Text("MESSAGE");
        int colon = text.IndexOf(':');
        var (code, detail) = colon < 0 ? (text, "") : (text[..colon], text[(colon + 1)..]);
        if (code.Length == 0) return (NON_POPUP, NON_POPUP, NON_POPUP);
        if (!_errors.TryGetValue(code, out var row)) return (TD.TITLE_ERROR, $"ERROR CODE : {code}", "");

        string action = row.Text("action");
        if (action == ACTION_GAME_EXIT) GControl.TimeScale_Pause();
        return (TD.Text(row.Text("title")), Message(row, detail, extra), action);
    }

    static string Message(CsvRow row, string detail, string extra) => row.Text("append") switch
    {
        "ban" => Suspended(detail),
        "detail" => Begin(row) + detail + extra,
        "extra" => Begin(row) + extra,
        "i_nickname_max" => TextTable.Fill(Begin(row), ZtGameSetting.Ins.i_nickname_max),
        "i_nickname_min" => TextTable.Fill(Begin(row), ZtGameSetting.Ins.i_nickname_min),
        _ => Begin(row),
    };

    static string Begin(CsvRow row) => TD.Text(row.Text("message")) + row.Text("text").Replace("\\n", "\n");

    static string Suspended(string until)
    {
        string message = $"( UIDGS : {SignedIn.Ins.PlayerCode} )\n{TD.SUSPENDED_ACCOUNT}";
        return until is "" or "null" ? message : $"{message}\n●{TD.SUSPENSION_ENDS_ON}{until}";
    }
}
