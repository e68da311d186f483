namespace Tarnwick.Game.Net;

/// <summary>The player's sign-in: how she came in last time, and the way out.</summary>
public sealed partial class ZtAuth
{
    public const int Guest = 1;

    const string LoginTypeKey = "BEFORE_LOGIN_TYPE";

    public static ZtAuth Ins => RunningGame.Current.Get<ZtAuth>();

    /// <summary>0 none, 1 guest, 2 Google, 3 Apple, 4 the platform's game service.</summary>
    public static int beforeLoginType
    {
        get => DB_Pref.Store.Get(LoginTypeKey, 0);
        set => DB_Pref.Store.Set(LoginTypeKey, value);
    }

    /// <summary>A Google or Apple sign-in is under way.</summary>
    public bool isAuthLoginDoing { get; set; }

    /// <summary>Which sign-ins the server offers: Google, Apple, game service, guest.</summary>
    public bool[] OfferedLogins { get; private set; } = [false, false, false, false];

    public bool IsLoginPanelHidden { get; set; } = true;

    /// <param name="mask">One character a button; "1" shows it, anything else and anything missing hides it.</param>
    public void OfferLogins(string mask) =>
        OfferedLogins = [.. Enumerable.Range(0, OfferedLogins.Length).Select(i => i < mask.Length && mask[i] == '1')];

    /// <summary>Forgets everything about the player on this device; the game ends once she has read so.</summary>
    public void Logout_Auth()
    {
        SignedIn.Ins.bLogined = false;
        ForgetPlayer();
        GControl.TimeScale_Pause();
        UI_PopUp.MakePopUp_OK_Uppest(TD.Text("New/Popup_Guidance"), TD.Text("New/Popup_Logout"), ZtServerAction.Ins.Quit);
    }

    /// <summary>The game runs on until its window has closed; nothing that it still writes may stay.</summary>
    internal static void ForgetPlayer()
    {
        DB_Pref.Store.DeleteAll();
        DB_Pref.FORCE_BLOCK_PREF_SAVE = true;
    }
}
