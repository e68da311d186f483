namespace Tarnwick.Game.App;

/// <summary>A window of the title screen. Enter presses its button with the name "main".</summary>
public abstract class PopupObjectParentStartScene(WindowKind kind) : Node
{
    public StartScenePopupIndex Index { get; internal set; }
    public WindowKind Kind => kind;

    protected object? myArgs { get; private set; }
    protected Action? confirmEvent { get; private set; }
    protected Action? declineEvent { get; private set; }

    /// <summary>The window was opened with these; overrides call this first.</summary>
    public virtual void PopupStart(object? arguments, Action? confirm, Action? decline) =>
        (myArgs, confirmEvent, declineEvent) = (arguments, confirm, decline);

    /// <summary>The window was closed; it still shows for a moment.</summary>
    public virtual void PopupDestoryed() => confirmEvent = declineEvent = null;

    /// <summary>What its close button and the back key do.</summary>
    public virtual void Leave() => PopupManagerStartScene.instance.HidePopup(Index);

    /// <summary>Neither Esc nor Enter comes here.</summary>
    public virtual void TakeKey(Key key) { }

    protected abstract Node Build();

    protected override void OnWake() => Add(Build());
}
