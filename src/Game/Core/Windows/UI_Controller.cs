namespace Tarnwick.Game.Core;

/// <summary>
/// What any part of the game may show over the screen: toasts, waits, and moments without clicks. Screens draw it; it
/// works without one. It also holds the doors from the start scene into the game.
/// </summary>
public sealed partial class UI_Controller
{
    const double ForEver = 2_592_000;

    public static UI_Controller Ins => RunningGame.Current.Get<UI_Controller>();

    public event Action<string>? ToastShown;
    public event Action? ToastEnded;

    /// <summary>The player has signed in and her values are ready: the game scene may start.</summary>
    public event Action? GameStarts;

    public event Action? TouchToStartShown;

    /// <summary>There is no account yet: the terms come first.</summary>
    public event Action? TermsAsked;

    /// <summary>The game is to end once its progress is with the server.</summary>
    public event Action? SavesAndQuits;

    public string LastToast { get; private set; } = "";

    public UI_Progressbar uiProgressbar_Normal { get; } = new(10, "Frame/Wait");
    public UI_Progressbar uiProgressbar_Server { get; } = new(10, "Frame/WaitForServer");

    /// <summary>A store may never answer. When it does later, what was bought still arrives.</summary>
    public UI_Progressbar uiProgressbar_Payload { get; } = new(60, "Frame/WaitForStore", canBeCancelled: true);
    public UI_Progressbar uiProgressbar_GameService { get; } = new(ForEver, "Frame/WaitForSignIn");

    public UI_TouchBlock uiTouchBlock { get; } = new();
    public UI_TouchBlock uiTouchBlockFront { get; } = new();

    public bool IsWaitingForServer => uiProgressbar_Server.Runs;
    public bool IsPaying => uiProgressbar_Payload.Runs;
    public bool IsSigningIn => uiProgressbar_GameService.Runs;

    /// <summary>A screen of the system stands before the game: the store's, or a break.</summary>
    public bool IsAway { get; set; }

    /// <summary>Something is awaited, and nothing else can be done meanwhile.</summary>
    public bool IsWaiting => IsAway || uiProgressbar_Normal.Runs || IsWaitingForServer || IsPaying || IsSigningIn;

    public void ShowToast(string text)
    {
        LastToast = text;
        ToastShown?.Invoke(text);
    }

    /// <summary>Shows the text of a term, with numbers in its places.</summary>
    public void ShowToastForScene(string text, params ReadOnlySpan<object?> args) =>
        ShowToast(RunningGame.Current.Get<Scene>().Terms.Format(text, args));

    /// <summary>What it told is over.</summary>
    public void EndToast() => ToastEnded?.Invoke();

    /// <summary>0 ends it.</summary>
    public void SetTouchBlockFront(double DELAY) => uiTouchBlockFront.Show(DELAY);

    public void ShowProgressBar_Server() => uiProgressbar_Server.Show();
    public void DismissProgressBar_Server() => uiProgressbar_Server.Dismiss();

    public void ShowProgressBar_Payload() => uiProgressbar_Payload.Show();
    public void DismissProgressBar_Payload() => uiProgressbar_Payload.Dismiss();

    public void ShowProgressBar_GameService(double DELAY_SEC) => uiProgressbar_GameService.Show(DELAY_SEC);
    public void DismissProgressBar_GameService() => uiProgressbar_GameService.Dismiss();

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
        SavesAndQuits?.Invoke();
    }
}
