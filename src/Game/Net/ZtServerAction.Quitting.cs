namespace Tarnwick.Game.Net;

/// <summary>The ways out of the game, and the pages that it opens outside.</summary>
public sealed partial class ZtServerAction
{
    const string Line = "________________________________";

    bool _closing;

    public ServerLinks Links => ServerLinks.Ins;

    static bool IsKorean => TD.GetLanguageType().PackageName == "Korean";

    /// <summary>The one way in which the game ends, also when its window is closed.</summary>
    public void Quit()
    {
        DB_Pref.Store.Flush();
        OS_Support.Ins.Quit();
    }

    /// <summary>The player closes the window: her progress goes to the server first, unless she can't wait and closes it again.</summary>
    public void Close()
    {
        if (She.bLogined && !_closing) UI_Controller.Ins.CloudSaveAndQuitJust();
        else Quit();
        _closing = true;
    }

    public void FinishGame()
    {
        GControl.TimeScale_Pause();
        Quit();
    }

    public void GoTo_Market_And_Quit()
    {
        OPEN_STORE();
        Quit();
    }

    public void OPEN_STORE() => OpenURL.UpdateURL();

    public void Goto_CAFE_Page() => OpenFor("URL_COMMUNITY");

    public void Goto_CAFE_Page_And_Quit()
    {
        OpenFor("URL_COMMUNITY_FORCE");
        Quit();
    }

    public void Goto_CAFE_TermsAndConditions() => OpenFor("URL_TERMS_AND_CONDITIONS");

    public void Goto_CAFE_PersonalInformationProcessingPolicy() => OpenFor("URL_PERSONAL_INFORMATION_PROCESSING_POLICY");

    /// <summary>A new mail to the support, with what it needs to find the player.</summary>
    public void GoTo_SendMail()
    {
        string subject = $"[ Tarnwick ] 의견이 있어요. (닉네임 : {She.NICKNAME_IN_GAME})";
        string body = $"게임에 대한 솔직한 의견 부탁드려요.{new string('\n', 15)}{Line}UID-Base : {She.UID}\nUID-Service : {She.PlayerCode}"
            + $"\nNickname : {She.NICKNAME_IN_GAME}\nDevice Model : {OS_Support.DeviceModel}\nDevice OS : {OS_Support.DeviceSystem}\n{Line}";
        // not every machine has a program for mail
        UI_Controller.Ins.ShowToastForScene("Settings/WriteTo", TD.SupportMail);
        OS_Support.Ins.OpenAddress($"mailto:{TD.SupportMail}?subject={EscapeURL(subject)}&body={EscapeURL(body)}");
    }

    /// <summary>A blank becomes "%20", never a plus.</summary>
    public static string EscapeURL(string text) => Uri.EscapeDataString(text);

    static void OpenFor(string family) => OpenURL.Open(ServerLinks.Ins[$"{family}_{(IsKorean ? "KOR" : "ENG")}"]);

    /// <summary>The server asks for a newer game, or for a new start with newer data.</summary>
    void StopForNewVersion(bool isSave)
    {
        GControl.TimeScale_Pause();
        Scene.Tasks.Run(ShowPopupForGameStop(isSave));
    }

    /// <summary>Waits out two frames, so that the notice lands above whatever opens in this one.</summary>
    IEnumerator<Wait> ShowPopupForGameStop(bool isSave)
    {
        yield return Wait.Frame;
        yield return Wait.FrameDrawn;
        if (isSave) UI_PopUp.MakePopUp_OK_Uppest(TD.SERVER, TD.NEED_RESTART_FOR_NEW_DB_DATA, FinishGame);
        else
            UI_PopUp.MakePopUp_OK_CANCEL_Uppest(
                TD.UPDATE_NEEDED, TD.UPDATE_GOTO_MARKET, TD.GO_UPDATE, GoTo_Market_And_Quit, TD.GO_CAFE, Goto_CAFE_Page_And_Quit);
    }
}
