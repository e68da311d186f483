/*
 * Shows the game and account pages under two tabs, and holds the static actions for saving,
 * logging out and deleting the account. Both pages are made with the window, and PopupStart
 * refills both at each opening, whichever tab is shown. Saving and logging out both end in Save,
 * each with its own reason; only CloudSaveJust makes the player wait between saves.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Settings;

/// <summary>The player's options, and what she can do with her account.</summary>
public sealed class SettingPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const int AskedByPlayer = 101;

    readonly GamePage _game = new();
    readonly AccountPage _account = new();

    public override void PopupStart()
    {
        base.PopupStart();
        _game.Show();
        _account.Show();
    }

    /// <summary>Fetches mail, time and settings now.</summary>
    public static void GameMainCheckAll() => ZtServerAction.Ins.game_main_check_all_doing(AskedByPlayer);

    /// <summary>Saves to the server, but not again and again.</summary>
    public static void CloudSaveJust()
    {
        var hub = GameManager.instance;
        float pause = ZtGameSetting.Ins.f_delay_cloud_save_cooltime;
        if (hub.settingCloudTime > pause)
        {
            hub.settingCloudTime = 0;
            Save(ZtGameSetting.CLOUD_SAVE_AT_SETTING_POPUP);
            return;
        }
        // The cast drops the fraction: with a pause of 60 and a count of 45.5 the message says 14.
        // A count equal to the pause is still refused, and says 0.
        int left = (int)(pause - hub.settingCloudTime);
        UI_PopUp.MakePopUp_OK(TD.SERVER, TextTable.Fill(TD.Text("New/Option_Button_CloudSave_Cant"), left), false);
    }

    /// <summary>Only when the server has everything is the player forgotten on this device.</summary>
    public static void LogOut() =>
        UI_PopUp.AskBeforeLoss(TD.Text("New/Warning"), TD.Text("New/Guest_LogOut_Info"), CloudSaveAndQuit);

    /// <summary>Asks twice.</summary>
    public static void ClickDeleteAccount() =>
        UI_PopUp.AskBeforeLoss(TD.DELETE_ACCOUNT1, TD.DELETE_ACCOUNT2, ClickDeleteAccount2);

    protected override Node Build()
    {
        var pages = new TabPages([new("Settings/Game", () => _game), new("Settings/Account", () => _account)]);
        pages.Tabs.Width = 460;
        // The page's language label holds a term made from the current language, so it has to be
        // set again when the language changes.
        _game.Follows([DataChanged.OnLanguageChanged], _game.ShowLanguage);
        return new WindowFrame("Menu/Settings", pages, Leave, pages.Tabs);
    }

    /// <summary>
    /// Goes to Save directly, so the pause neither holds it up nor is restarted by it.
    /// </summary>
    static void CloudSaveAndQuit() => Save(ZtGameSetting.CLOUD_SAVE_AND_QUIT_LOGOUT);

    static void ClickDeleteAccount2() =>
        UI_PopUp.AskBeforeLoss(TD.DELETE_ACCOUNT1, TD.DELETE_ACCOUNT3, ZtServerAction.Ins.account_delete_doing);

    static void Save(int reason)
    {
        UI_Controller.Ins.ShowProgressBar_Server();
        ZtServerAction.Ins.account_cloud_save_doing(reason, true);
    }
}
