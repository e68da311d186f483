using System.Text.Json;

namespace Tarnwick.Game.Net;

/// <summary>The first request of every run. It brings what the start scene needs before it can offer a sign-in.</summary>
public sealed partial class ZtServerAction
{
    const int MostFirstSettingRetries = 30;
    const double SecondsToFirstSettingRetry = 2;

    int _firstSettingRetries;
    string _baseNickSet = "";

    /// <summary>Raised when regions and languages may have become selectable.</summary>
    public event Action? FirstSettingTaken;

    public bool isCompleteFirstSetting { get; private set; }

    public void game_first_setting_version()
    {
        var json = MakeSendingJsonClass_WithoutAccountData("game_first_setting_version");
        // her region was lost with her saves, and her account can be found in no other
        if (TD.SavedRegion < 0 && GuestIdentity.Ins.IsKnown) json.Set("uidGS", GuestIdentity.Ins.Id);
        Send_Http_Post(json, game_first_setting_version);
    }

    void game_first_setting_version(HttpReply reply)
    {
        var result = TakeReply(reply, json => TakeFirstSetting(json.Last()));
        if (result == Refined.Accepted) return;
        if (!reply.Succeeded && _firstSettingRetries < MostFirstSettingRetries) Scene.Tasks.Run(RetryFirstSetting());
        else OfferFirstSettingRetry();
    }

    void OfferFirstSettingRetry() => UI_PopUp.MakePopUp_OK_CANCEL_Uppest(
        TD.SERVER, TD.MESSAGE_SERVER_FIRST_SETTING_NOT_INITIATED, TD.RETRY, game_first_setting_version, TD.GAME_EXIT, Quit);

    void TakeFirstSetting(JsonElement data)
    {
        Links.Take(data);
        _baseNickSet = data.Text("baseNickSet");
        TakeFirstSwitches(Setting, data);
        ztServerGameDB.cloudSaveAll = Setting.i_cloud_save_all == 1;
        TD.Init(data.Int("lastRegion"));
        ZtAuth.Ins.OfferLogins(data.Text("loginTypeAND"));
        ZtTime.Ins.ResetTimeFrom(data.Long("epoTime"));
        if (Setting.i_appsflyer_can == 1) Scene.Tasks.Run(InitAttribution());
        isCompleteFirstSetting = true;
        FirstSettingTaken?.Invoke();
    }

    static void TakeFirstSwitches(ZtGameSetting setting, JsonElement data)
    {
        setting.i_agree_alram = data.Int("i_agree_alram");
        setting.i_firebase_analytics_log_on = data.Int("i_firebase_analytics_log_on");
        setting.i_language_select = data.Int("i_language_select");
        setting.i_region_select = data.Int("i_region_select");
        setting.i_open_korea = data.Int("i_open_korea");
        setting.i_open_us = data.Int("i_open_us");
        setting.i_open_japan = data.Int("i_open_japan");
        setting.i_open_taiwan = data.Int("i_open_taiwan");
        setting.i_open_asia = data.Int("i_open_asia");
        setting.i_open_europe = data.Int("i_open_europe");
        setting.i_open_global = data.Int("i_open_global");
        setting.i_world_korea = OrStored(data, "i_world_korea");
        setting.i_world_us = OrStored(data, "i_world_us");
        setting.i_world_japan = OrStored(data, "i_world_japan");
        setting.i_world_taiwan = OrStored(data, "i_world_taiwan");
        setting.i_world_asia = OrStored(data, "i_world_asia");
        setting.i_world_europe = OrStored(data, "i_world_europe");
        setting.i_world_global = OrStored(data, "i_world_global");
        setting.i_first_server = data.Int("i_first_server");
        setting.i_appsflyer_can = data.Int("i_appsflyer_can");
        setting.i_appsflyer_log = data.Int("i_appsflyer_log");
        setting.i_appsflyer_eng = data.Int("i_appsflyer_eng");
        setting.i_appsflyer_kor = data.Int("i_appsflyer_kor");
        setting.i_appsflyer_jpn = data.Int("i_appsflyer_jpn");
        setting.i_appsflyer_ger = data.Int("i_appsflyer_ger");
        setting.i_appsflyer_fra = data.Int("i_appsflyer_fra");
        setting.i_appsflyer_spa = data.Int("i_appsflyer_spa");
        setting.i_appsflyer_chn = data.Int("i_appsflyer_chn");
        setting.i_appsflyer_twn = data.Int("i_appsflyer_twn");
        setting.i_appsflyer_ita = data.Int("i_appsflyer_ita");
        setting.i_cloud_save_all = data.Int("i_cloud_save_all");
    }

    /// <summary>What a server doesn't tell here, it has told in its last set.</summary>
    static int OrStored(JsonElement data, string name) => data.TryGetProperty(name, out _) ? data.Int(name) : DB_Pref.Store.Get(name, 0);

    /// <summary>Nothing is told about a player who hasn't agreed to it.</summary>
    static IEnumerator<Wait> InitAttribution()
    {
        yield return Wait.Until(static () => ZtAppServices.Ins.IsAllowed);
        ZtAppServices.Ins.StartAttribution();
    }

    IEnumerator<Wait> RetryFirstSetting()
    {
        _firstSettingRetries++;
        UI_Controller.Ins.ShowToast(TextTable.Fill(TD.Text("Server/FirstSettingFailed"), _firstSettingRetries));
        yield return Wait.RealSeconds(SecondsToFirstSettingRetry);
        game_first_setting_version();
    }
}
