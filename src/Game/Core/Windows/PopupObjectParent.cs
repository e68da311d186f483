namespace Tarnwick.Game.Core;

/// <summary>
/// A window of the game scene. Its state exists from the start; it builds its layout when it first shows. Enter presses
/// its button with the name "main".
/// </summary>
public abstract class PopupObjectParent(WindowKind kind) : Node
{
    public GameScenePopupIndex Index { get; internal set; }
    public WindowKind Kind => kind;

    /// <summary>A question must be answered: a click beside it doesn't close it.</summary>
    public virtual bool AsksQuestion => false;

    /// <summary>The click beside it that closes it also claims what it hits, or leads there.</summary>
    public virtual bool PassesClicks => false;

    /// <summary>Nothing behind it can be seen.</summary>
    public virtual bool CoversAll => false;

    /// <summary>It neither grows nor shrinks: it has ways of its own to come, or none.</summary>
    public virtual bool ComesAtOnce => CoversAll;

    /// <summary>The name of the button, or of what holds it, that takes what is the player's already: the guide leads there before it leads out.</summary>
    public virtual string? TakesBy => null;

    /// <summary>The player is in the middle of a game: the menu rests, and other windows wait for its end.</summary>
    public virtual bool IsPlayed => false;

    /// <summary>It still hides what the player has got, and nothing else may give it away.</summary>
    public virtual bool KeepsSecret => false;

    /// <summary>Something runs in it that no main window may take the place of; others may lie over it.</summary>
    public virtual bool HoldsMenu => false;

    protected object? myArgs { get; private set; }
    protected Action? confirmEvent { get; private set; }
    protected Action? declineEvent { get; private set; }

    /// <summary>The window was opened; overrides call this first and then fill the window from what it was given.</summary>
    public virtual void PopupStart()
    {
        var manager = PopupManager.instance;
        (myArgs, confirmEvent, declineEvent) = (manager.arguments, manager.confirmEvent, manager.declineEvent);
    }

    /// <summary>The window was closed; it still shows for a moment.</summary>
    public virtual void PopupDestoryed() => confirmEvent = declineEvent = null;

    /// <summary>What its close button, the back key and a click beside it do.</summary>
    public virtual void Leave() => PopupManager.instance.HidePopup(Index);

    /// <summary>The back key leaves a page within the window first; false where there is none to leave.</summary>
    public virtual bool LeavePage() => false;

    /// <summary>False leaves the key to the rest of the game. The back key never comes here.</summary>
    public virtual bool TakeKey(KeyPress key) => false;

    /// <summary>The arrow keys: the item before the chosen one, or the one after it.</summary>
    public virtual void StepItem(int way) { }

    /// <summary>The layout, most often a <c>WindowFrame</c>.</summary>
    protected abstract Node Build();

    protected override void OnWake() => Add(Build());

    protected override void LayOut(SKRect room)
    {
        foreach (var kid in Kids) kid.Arrange(room.Left, room.Top, room.Width, room.Height);
    }
}
