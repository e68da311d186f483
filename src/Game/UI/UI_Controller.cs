using Tarnwick.Game.Core;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.UI;

/// <summary>
/// Toasts, the overlays that block touches while something runs, and the start scene's doors. Until these are drawn
/// it keeps what should show and raises its events.
/// </summary>
public sealed partial class UI_Controller
{
    public static UI_Controller Ins => RunningGame.Current.Get<UI_Controller>();

    public event Action<string>? ToastShown;

    /// <summary>The player has signed in and her values are ready: the game scene may start.</summary>
    public event Action? GameStarts;

    public event Action? TouchToStartShown;

    /// <summary>There is no account yet: the terms come first.</summary>
    public event Action? TermsAsked;

    public string LastToast { get; private set; } = "";
    public bool IsWaitingForServer { get; private set; }
    public bool IsPaying { get; private set; }
    public bool IsSigningIn { get; private set; }

    public void ShowToast(string text)
    {
        LastToast = text;
        ToastShown?.Invoke(text);
    }

    public void ShowProgressBar_Server() => IsWaitingForServer = true;
    public void DismissProgressBar_Server() => IsWaitingForServer = false;

    public void ShowProgressBar_Payload() => IsPaying = true;
    public void DismissProgressBar_Payload() => IsPaying = false;

    public void ShowProgressBar_GameService() => IsSigningIn = true;
    public void DismissProgressBar_GameService() => IsSigningIn = false;

    public void ShowTouchToStart_Login()
    {
        DismissProgressBar_GameService();
        TouchToStartShown?.Invoke();
    }

    public void ShowTerms() => TermsAsked?.Invoke();

    public void StartGame_AfterDBInitiated() => GameStarts?.Invoke();

    public void CloudSaveAndQuitJust()
    {
        ShowProgressBar_Server();
        ZtServerAction.Ins.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_AND_QUIT, true);
    }
}
