namespace Tarnwick.Game.Net;

// Kept without a caller: older notes know these names.
public sealed partial class ZtServerAction
{
    const int Google = 1, Apple = 2;

    /// <summary>Trades the identity token of a Google (1) or Apple (2) sign-in for the player's id.</summary>
    public void firebase_auth_login_google_doing(int LOGIN_TYPE, string token)
    {
        if (LOGIN_TYPE is not (Google or Apple))
        {
            UI_PopUp.MakePopUp_OK("Account", "Wrong account login type - TYPE ERROR -", false);
            return;
        }
        ZtAuth.beforeLoginType = LOGIN_TYPE + 1;
        DB_Pref.Store.Flush();
        var json = MakeSendingJsonClass("firebase_auth_login_google", "firebase");
        json.Set("token", token);
        json.Set("loginType", ZtAuth.beforeLoginType.ToString());
        Send_Http_Post(json, firebase_auth_login_google);
    }

    void firebase_auth_login_google(HttpReply reply)
    {
        TakeReply(reply, json => TakeIdentity(json.Last().Text("uidGS")));
        ZtAuth.Ins.isAuthLoginDoing = false;
        UI_Controller.Ins.DismissProgressBar_GameService();
    }

    void TakeIdentity(string uid)
    {
        She.UID_GS = uid;
        if (She.GAME_SERVICE_LOGINED) return;
        She.GAME_SERVICE_LOGINED = true;
        ZtAuth.Ins.IsLoginPanelHidden = true;
        if (She.isFirstTryToLogin) game_start_check_doing_only_first();
        else UI_Controller.Ins.ShowTouchToStart_Login();
    }

    /// <summary>Phones pause what the player leaves.</summary>
    public void OnApplicationPause(bool paused)
    {
        if (!She.bLogined) return;
        if (paused) SaveOnLeaving(ZtGameSetting.CLOUD_SAVE_PAUSE_TRUE);
        else _enableSaveFocusPause = true;
    }

    public void Goto_CAFE_Page_QnA_GoogleGameService()
    {
        OpenFor("URL_QNA_SITE");
        Quit();
    }
}
