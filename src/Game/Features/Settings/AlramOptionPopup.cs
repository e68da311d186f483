/*
 * Lets the player turn reminders on or off, and those at night by a switch of their own. Both
 * choices are kept in DB_PlayerGameData as 0 or 1, while the permission is kept apart in
 * DB_Pref.Store. PopupStart copies the kept choices into the switches; the push switch goes
 * through SetPush, which clears notifications or sees to a missing permission. FirstSetting fills
 * the same two values without the window.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>Whether the game may send reminders, and whether at night too.</summary>
public sealed partial class AlramOptionPopup : PopupObjectParent
{
    const string PermissionKey = "PERMISSION_POST_NOTIFICATIONS_AGREED";
    const int Granted = 1, Declined = 2;

    readonly Toggle isPushToggle, isNightToggle;

    public AlramOptionPopup() : base(WindowKind.SmallDialog)
    {
        isPushToggle = SettingRow.Switch(SetPush).Named("push");
        isNightToggle = SettingRow.Switch(static on => DB_PlayerGameData.Ins.isNightPush.Value = on ? 1 : 0).Named("night");
    }

    /// <summary>
    /// A device with nothing stored reads 0, which is neither Granted nor Declined, so it counts as
    /// not allowed.
    /// </summary>
    internal static bool IsAllowed => DB_Pref.Store.Get(PermissionKey, 0) == Granted;

    /// <summary>A new account begins with what was ticked beside the terms.</summary>
    public static void FirstSetting()
    {
        // When startIsNotice is false, isPush keeps a valid 0 or 1 and anything else becomes 0;
        // isNightPush is left as it was.
        var player = DB_PlayerGameData.Ins;
        if (player.startIsNotice)
        {
            player.isPush.Value = 1;
            player.isNightPush.Value = player.startIsNight ? 1 : 0;
        }
        else if (player.isPush.Value is not (0 or 1)) player.isPush.Value = 0;
    }

    public override void PopupStart()
    {
        base.PopupStart();
        isPushToggle.IsOn = DB_PlayerGameData.Ins.isPush.Value == 1;
        isNightToggle.IsOn = DB_PlayerGameData.Ins.isNightPush.Value == 1;
    }

    protected override Node Build() => new WindowFrame("Settings/Notices", new Column
    {
        Gap = Style.RowGap,
        Content =
        [
            new SettingRow(Icon.Notice, Style.Honey, "Settings/Push", SettingRow.About("Settings/PushAbout"), isPushToggle),
            new SettingRow(Icon.Clock, Style.Violet, "Settings/Night", SettingRow.About("Settings/NightAbout"), isNightToggle),
        ],
    }, Leave);

    void SetPush(bool on)
    {
        // The choice is stored before any question is asked, so Decline has to set it back to 0.
        DB_PlayerGameData.Ins.isPush.Value = on ? 1 : 0;
        if (!on) ZtMobileNotification.Ins.ClearAllNotification();
        else if (!IsAllowed) AskPermission();
    }

    /// <summary>The system itself asks for none, so the player's word is enough.</summary>
    void AskPermission()
    {
        if (ZtGameSetting.Ins.i_agree_alram != 1) Allow();
        else UI_PopUp.MakePopUp_OK_CANCEL($"● {TD.ALARM}", TD.ALARM_DO_YOU_WANT_TO_AGREE, Allow, Decline);
    }

    internal static void Allow() => DB_Pref.Store.Set(PermissionKey, Granted);

    /// <summary>She is asked again when she turns it on again.</summary>
    void Decline()
    {
        DB_Pref.Store.Set(PermissionKey, Declined);
        DB_PlayerGameData.Ins.isPush.Value = 0;
        isPushToggle.IsOn = false;
    }
}
