using System.Text.Json;

namespace Tarnwick.Game.Net;

/// <summary>Mirrors the player's state to the server. Some saves are waited for: quitting and logging out follow them.</summary>
public sealed partial class ZtServerAction
{
    /// <summary>Versions of refused saves, behind which a younger save may still arrive.</summary>
    readonly HashSet<int> _refusedSaves = [];
    int _savesUnderWay;
    bool _isRefusalTold;

    public ZtServerGameDB ztServerGameDB { get; } = new();

    public bool isCloudSavingNow => _savesUnderWay > 0;

    /// <param name="CALL_TYPE">Why; it decides what follows the answer.</param>
    /// <param name="FORCE_SAVE">
    /// Saves at once, also while another save runs or has just run. It stands last in what the player does; any other save
    /// waits until the step is over, or the server would get half of it.
    /// </param>
    public void account_cloud_save_doing(int CALL_TYPE, bool FORCE_SAVE)
    {
        if (FORCE_SAVE) SaveIfDue(CALL_TYPE, true);
        else Scene.AfterStep(() => SaveIfDue(CALL_TYPE, false));
    }

    /// <summary>Saves all that this step brings, however recent the last save is.</summary>
    /// <param name="answered">Called once, also where nothing could be saved.</param>
    public void SaveStep(int callType, Action answered) => Scene.AfterStep(() =>
    {
        if (She.bLogined) SendCloudSave(callType, answered);
        else answered();
    });

    void SaveIfDue(int callType, bool force)
    {
        if (!She.bLogined) return;
        Record(1, $"CALL_TYPE:{callType}_____FORCE_SAVE:{force}");
        if (!force && isCloudSavingNow)
        {
            Record(2, $"CALL_TYPE:{callType}_____ isCloudSavingNow:{isCloudSavingNow}");
            return;
        }
        if (!force && fDelayCloudSave < Setting.f_delay_cloud_save_block_min)
        {
            Record(3, $"CALL_TYPE:{callType}_____ fDelayCloudSave:{fDelayCloudSave}");
            return;
        }
        Record(4, $"CALL_TYPE:{callType}");
        SendCloudSave(callType);
    }

    void SendCloudSave(int callType, Action? answered = null)
    {
        Record(5, $"CALL_TYPE:{callType}<-Doing-1-START>");
        _savesUnderWay++;
        fDelayCloudSave = 0;
        var json = MakeSendingJsonClass("account_cloud_save", "account");
        int version = DB_Pref.AddPrefInt("saveVer", 1);
        json.Set("saveVer", version);
        var values = ztServerGameDB.MakeJsonToSaveDB(json);
        Record(6, $"CALL_TYPE:{callType}<-Doing-2-AfterMakeJson>");
        // where the device itself can't save, she has heard why
        bool isKeptHere = DB_Pref.Store.Flush();
        bool tellsRefusal = isKeptHere && !_isRefusalTold || callType == ZtGameSetting.CLOUD_SAVE_AT_SETTING_POPUP;
        Send_Http_Post(json, reply =>
        {
            account_cloud_save(reply, callType, values, version, tellsRefusal);
            answered?.Invoke();
        });
    }

    void account_cloud_save(HttpReply reply, int callType, IReadOnlyDictionary<string, string> values, int version, bool tellsRefusal)
    {
        _savesUnderWay--;
        var result = TakeReply(reply, json =>
        {
            TakeSaveAnswer(json.Last());
            ztServerGameDB.Accept(values, version);
        }, tellsRefusal);
        _isRefusalTold = result == Refined.Refused;
        if (_isRefusalTold) GiveBackVersion(version);
        if (reply.Succeeded) Record(8, $"CALL_TYPE:{callType}<-Doing-3-iAccessFlag : {(int)result}");
        if (result == Refined.Accepted) FollowSave(callType);
        else OfferAfterFailedSave(callType);
    }

    /// <summary>
    /// Another device may save meanwhile, and the higher number counts as the newer state. A save without an answer keeps
    /// its number, since the server may hold it.
    /// </summary>
    void GiveBackVersion(int version)
    {
        _refusedSaves.Add(version);
        while (_refusedSaves.Remove(DB_Pref.GetPrefInt("saveVer", 0))) DB_Pref.AddPrefInt("saveVer", -1);
    }

    void TakeSaveAnswer(JsonElement data)
    {
        int rank = data.Int("msr"), server = data.Int("nsn");
        if (rank > 0) She.iRankingOrderMy_Stage = rank;
        if (server <= 0) return;
        She.iServerNo = server;
        DB_Pref.SetPrefInt("serverNo", server);
    }

    void FollowSave(int callType)
    {
        switch (callType)
        {
            case ZtGameSetting.CLOUD_SAVE_AND_QUIT_LOGOUT:
                ZtAuth.Ins.Logout_Auth();
                break;
            case ZtGameSetting.CLOUD_SAVE_AND_QUIT:
                FinishGame();
                break;
            case ZtGameSetting.CLOUD_SAVE_AT_SETTING_POPUP:
                UI_Controller.Ins.ShowToast(TD.Text("New/Popup_Cloudsave"));
                break;
        }
    }

    /// <summary>Quitting loses nothing where the device holds it all; logging out would.</summary>
    void OfferAfterFailedSave(int callType)
    {
        if (callType is not (ZtGameSetting.CLOUD_SAVE_AND_QUIT_LOGOUT or ZtGameSetting.CLOUD_SAVE_AND_QUIT) || !She.bLogined) return;
        bool quits = callType == ZtGameSetting.CLOUD_SAVE_AND_QUIT;
        UI_PopUp.MakePopUp_OK_CANCEL_Uppest(
            TD.SERVER, TD.Text(DB_Pref.Store.Flush() ? "Server/SaveFailed" : "Server/NothingSaved"),
            TD.RETRY, () => account_cloud_save_doing(callType, true),
            quits ? TD.GAME_EXIT : TD.Text("Server/StayLoggedIn"), quits ? FinishGame : static () => { });
    }

    void Record(int order, string message) =>
        log_error_record_doing(order, "account_cloud_save_doing", $"{message}_____SAVE_VERSION:{DB_Pref.GetPrefInt("saveVer", -1)}");
}
