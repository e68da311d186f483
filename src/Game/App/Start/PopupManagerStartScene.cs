/*
 * Keeps one object for each title window and shows them over one another. The constructor puts
 * each window into a spot, inside a node with a TouchBlocker that starts switched off. Popup
 * switches that node on, and HidePopup switches it off once the window has shrunk. popupGoStack
 * holds the order of the open windows, and GoBack and TakeKey act on its last entry.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Opens and closes the windows of the title screen, each over a darkened picture.</summary>
public sealed class PopupManagerStartScene : Node
{
    const float Seconds = .3f;

    readonly Dictionary<StartScenePopupIndex, PopupObjectParentStartScene> _windows = new()
    {
        [StartScenePopupIndex.AlertPanel] = new AlertPopup(),
        [StartScenePopupIndex.NicknamePopup] = new NicknamePopup(),
        [StartScenePopupIndex.ExitPopup] = new StartExitPopup(),
        [StartScenePopupIndex.Terms_of_Use] = new TermsPopup(),
        [StartScenePopupIndex.Language_Popup] = new LanguagePopup(),
        [StartScenePopupIndex.Local_Popup] = new RegionPopup(),
    };

    public PopupManagerStartScene()
    {
        Name = "start windows";
        Fills = true;
        foreach (var (index, window) in _windows)
        {
            window.Index = index;
            window.Scale = 0;
            var spot = new WindowSpot(window.Kind) { Fills = true, Content = [window] };
            Add(new Node { Fills = true, Active = false, Content = [new TouchBlocker(Style.Dusk), spot] });
        }
    }

    /// <summary>
    /// Works only while a StartScene is showing: another scene fails the cast, and none at all ends
    /// in a null reference.
    /// </summary>
    public static PopupManagerStartScene instance => ((StartScene)TarnwickGame.Current.Showing!).Windows;

    /// <summary>The open windows, the topmost last.</summary>
    public List<StartScenePopupIndex> popupGoStack { get; } = [];

    PopupObjectParentStartScene? Top => popupGoStack is [.., var top] ? _windows[top] : null;

    public void Popup(StartScenePopupIndex index, object? arguments = null, Action? confirm = null, Action? decline = null)
    {
        // A window that is already open moves to the top and isn't listed twice: [A, B] becomes
        // [B, A] when A is opened again.
        popupGoStack.Remove(index);
        popupGoStack.Add(index);
        Scene.Input.SkipSecondClick();
        var window = _windows[index];
        var spot = SpotOf(window);
        spot.BringToFront();
        spot.Active = true;
        // The window may still be closing; that tween would shrink it again and then switch its
        // node off.
        window.KillTweens();
        window.ScaleTo(1, Seconds, Ease.OutBack);
        window.PopupStart(arguments, confirm, decline);
    }

    public void HidePopup(StartScenePopupIndex index)
    {
        // A window that isn't open is left alone, so a second call during the closing does
        // nothing.
        if (!popupGoStack.Remove(index)) return;
        var window = _windows[index];
        window.PopupDestoryed();
        window.KillTweens();
        // The node stays active until the window has shrunk, though the window has already left
        // the stack and lost its callbacks.
        window.ScaleTo(0, Seconds, Ease.InBack).Then(() => SpotOf(window).Active = false);
    }

    /// <summary>One step back; with no window open the player is asked whether to quit.</summary>
    public void GoBack()
    {
        // The window decides for itself what Leave means: NicknamePopup only shakes and stays.
        if (Top is { } window) window.Leave();
        else Popup(StartScenePopupIndex.ExitPopup);
    }

    /// <summary>For the topmost window. Enter presses its main button.</summary>
    public void TakeKey(Key key)
    {
        if (Top is not { } window) return;
        // Enter is never passed on to the window; without a live button named "main" it does
        // nothing.
        if (key != Key.Enter) window.TakeKey(key);
        else if (window.Everything().OfType<Button>().FirstOrDefault(static button => button is { Name: "main", IsLive: true }) is { } main) Scene.Input.PressByKey(main);
    }

    /// <summary>
    /// Goes from the window to its WindowSpot and on to the outer node, so it depends on the
    /// nesting built in the constructor.
    /// </summary>
    static Node SpotOf(Node window) => window.Parent!.Parent!;
}
