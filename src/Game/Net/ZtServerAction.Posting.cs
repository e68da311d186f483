using System.Security.Cryptography;
using System.Text.Json;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>How requests leave, and what every reply goes through before its action sees it.</summary>
public sealed partial class ZtServerAction
{
    /// <summary>What <see cref="RefineData_Do"/> makes of a reply.</summary>
    internal enum Refined { Refused, Accepted, Handled, ServerError }

    /// <summary>Error words of the server and its surroundings, the more telling ones first.</summary>
    static readonly (string Word, Func<string> Message, bool LeadsToCommunity)[] ErrorWords =
    [
        ("Cannot resolve destination host", () => TD.MESSAGE_INTERNET_CONNECTION_ERROR, false),
        ("Connect failed : Too many connections", () => TD.MESSAGE_SERVER_TOO_MANY_CONNECTION, false),
        ("Can't connect to MySQL server", () => TD.MESSAGE_SERVER_DB_CONNECTION_FAIL, true),
        ("Connect failed", () => TD.MESSAGE_SERVER_CONNECTION_FAIL, false),
        ("Could not resolve host", () => TD.MESSAGE_INTERNET_CONNECTION_ERROR, false),
        ("504 Gateway Time-out", () => TD.MESSAGE_NETWORK_501_GATEWAY_TIMEOUT, true),
        ("couldn't connect to host", () => TD.MESSAGE_HOST_ERROR, true),
        ("SERVER_ERROR500", () => TD.MESSAGE_INTERNAL_SERVER_ERROR, false),
    ];

    bool _hasEnded;

    /// <summary>Adds the check value, enciphers and sends. Without a server the request fails like any other.</summary>
    void Send_Http_Post(JsonFields json, Action<HttpReply> done)
    {
        if (_connection is null || _line is null)
        {
            Scene.Post(() => done(new(HttpState.Error, Detail: "There is no server.")));
            return;
        }
        string salt = _connection.Keys.SaltBase + OS_Support.GetGameVersion();
        var crypto = _crypto;
        _line.Post(new(_connection.BaseAddress + _connection.ActionPath, () => Seal(json, crypto, salt)), done);
    }

    static Dictionary<string, string> Seal(JsonFields json, CS_Crypto crypto, string salt)
    {
        json.Set(CheckValue.Name, CheckValue.Of(json, salt));
        return new() { ["d"] = PayloadWrap.Wrap(crypto.encrypt(json.ToJson())!) };
    }

    /// <summary>For the plain paths beside the game's own, which know the player by her login key.</summary>
    internal void PostPlain(string path, IReadOnlyDictionary<string, string> form, double seconds, Action<HttpReply> done)
    {
        if (_connection is null || _line is null) Scene.Post(() => done(new(HttpState.Error)));
        else _line.Post(new(_connection.BaseAddress + path, () => form, She.LK, seconds), done);
    }

    /// <summary>
    /// The steps that every reply takes. Only a success reaches <paramref name="accepted"/>; callers clear their guards
    /// whatever comes back.
    /// </summary>
    Refined TakeReply(HttpReply reply, Action<JsonElement>? accepted = null, bool tellsRefusal = true, Action<string>? refused = null)
    {
        JsonElement json = default;
        var result = IsErrorOccur_HttpErrorHandling(reply) ? Refined.Handled : RefineData_Do(reply.Text, out json);
        if (result == Refined.Accepted) accepted?.Invoke(json);
        if (result == Refined.Refused)
        {
            refused?.Invoke(json.Last().Text("MESSAGE"));
            ShowErrorLog(json, isTold: tellsRefusal);
        }
        EndServerConnection();
        return result;
    }

    void ShowErrorLog(JsonElement json, string? direct = null, string extra = "", bool isTold = true)
    {
        var (title, message, action) = ZtServerAction_Error.Instance.GetErrorText(json, direct, extra);
        if (action == ZtServerAction_Error.ACTION_GAME_EXIT) EndFor(title, message);
        else if (!isTold || action == ZtServerAction_Error.NON_POPUP) return;
        else if (title == TD.TITLE_ACCOUNT) UI_PopUp.MakePopUp_OK(title, message, true);
        else UI_PopUp.MakePopUp_ERROR(title, message);
    }

    /// <summary>Nothing more is sent for this player. What was on its way is refused too, but she is told once.</summary>
    void EndFor(string title, string message)
    {
        She.bLogined = false;
        if (!_hasEnded) UI_PopUp.MakePopUp_OK(title, message, FinishGame);
        _hasEnded = true;
    }

    /// <summary>True when no answer came; the player has then been told, and the log knows the rest.</summary>
    bool IsErrorOccur_HttpErrorHandling(HttpReply reply)
    {
        if (reply.Succeeded) return false;
        Log.Write($"No answer from the server: {reply.State} {reply.Status} {reply.Detail}");
        if (reply.State == HttpState.Error) UI_Controller.Ins.ShowToast(TD.MESSAGE_SERVER_CONNECT_FAIL_NETWORK_NOT_GOOD);
        else if (reply.State == HttpState.Finished) UI_PopUp.MakePopUp_ERROR(TD.SERVER, TD.MESSAGE_INTERNAL_SERVER_ERROR);
        else UI_PopUp.MakePopUp_ERROR(TD.SERVER, TD.MESSAGE_SERVER_CONNECT_FAIL_NETWORK_NOT_GOOD);
        return true;
    }

    /// <summary>Tells what is left to do with a reply; messages, maintenance and new versions are dealt with here.</summary>
    Refined RefineData_Do(string body, out JsonElement json)
    {
        json = default;
        if (body == "SERVER_CONNECT_FAIL") return Tell(TD.MESSAGE_SERVER_CONNECT_FAIL_NETWORK_NOT_GOOD);
        if (body.Contains("UNITY3D_ERROR") || body.Contains("SERVER_ERROR")) return TakeErrorWord(body);
        if (!TryRead(body, out json)) return Tell(TD.MESSAGE_NETWORK_UNKNOWN_ERROR + "CRY ERROR");

        EndServerConnection();
        var data = json.Last();
        switch (data.Text("RESULT"))
        {
            case "GM_SERVER_MAINTAINANCE": StopForMaintenance(data); return Refined.Handled;
            case "NEW_VERSION_GAME": StopForNewVersion(isSave: false); return Refined.Handled;
            case "NEW_SAVE_VERSION": StopForNewVersion(isSave: true); return Refined.Handled;
            case "SE": return Refined.Handled;
            case var result: return bool.TryParse(result, out bool yes) && yes ? Refined.Accepted : Refined.Refused;
        }
    }

    Refined TakeErrorWord(string body)
    {
        foreach (var (word, message, leadsToCommunity) in ErrorWords)
            if (body.Contains(word))
            {
                if (leadsToCommunity) UI_PopUp.MakePopUp_OK(TD.SERVER, message(), TD.GO_CAFE, Goto_CAFE_Page);
                else UI_PopUp.MakePopUp_ERROR(TD.SERVER, message());
                return Refined.Handled;
            }
        Log.Write($"The server failed: {body[..Math.Min(body.Length, 500)]}");
        return body.Contains("SERVER_ERROR") ? Refined.ServerError : Tell(TD.MESSAGE_NETWORK_UNKNOWN_ERROR + "NETWORK");
    }

    static Refined Tell(string message)
    {
        UI_PopUp.MakePopUp_ERROR(TD.SERVER, message);
        return Refined.Handled;
    }

    bool TryRead(string body, out JsonElement json)
    {
        try
        {
            json = JsonElement.Parse(_crypto.decrypt(PayloadWrap.Unwrap(PayloadWrap.OfReply(body))));
            return json.ValueKind == JsonValueKind.Array && json.GetArrayLength() > 0 && json.Last().ValueKind == JsonValueKind.Object;
        }
        catch (Exception error) when (error is FormatException or CryptographicException or JsonException)
        {
            Log.Write($"Unreadable reply: {error.Message}");
            json = default;
            return false;
        }
    }

    void StopForMaintenance(JsonElement data)
    {
        string notice = data.Text("ntmsg"), message = notice.Length > 0 ? notice : TD.SERVER_MAINTAINANCE;
        message += "\n";
        int left = data.Int("scd");
        if (left != -1)
        {
            if (notice.Length == 0) message += TD.SERVER_MAINTAINANCE_REST_OF_TIME;
            message += $"\n● {left / 3600:00}:{left / 60 % 60:00}:{left % 60:00}s";
        }
        GControl.TimeScale_Pause();
        if (She.bLogined)
        {
            UI_Controller.Ins.ShowProgressBar_Server();
            account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_SERVER_MAINTAINANCE, true);
            She.bLogined = false;
        }
        UI_PopUp.MakePopUp_OK(TD.SERVER, message, FinishGame);
    }
}
