/*
 * Shows a sample window in one of five kinds, chosen with preset buttons. Open destroys the former
 * window before it adds the next, so the page has one at a time.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The kinds of windows, at the places they have in the game.</summary>
sealed class WindowsPage : Node
{
    static readonly WindowKind[] Kinds = [WindowKind.Side, WindowKind.Full, WindowKind.SmallDialog, WindowKind.Dialog, WindowKind.LargeDialog];

    /// <summary>
    /// Hangs under the scene's root and not under this page, so the page has to destroy it when it
    /// is hidden.
    /// </summary>
    Node? _open;

    public WindowsPage()
    {
        Fills = true;
        Add(new PresetButtons([.. Kinds.Select(static kind => $"{kind}")], i => Open(Kinds[i]), each: 150) { Pin = new(0, 1) });
    }

    protected override void OnShown() => Open(WindowKind.Side);

    protected override void OnHidden() => _open?.Destroy();

    void Open(WindowKind kind)
    {
        _open?.Destroy();
        var content = new Column { Gap = Style.Gap, Content = [Words.Term("Gallery/Window", Style.BodyText)] };
        var frame = new WindowFrame("Gallery/Title", content, () => _open?.Destroy(), help: static () => { });
        _open = Scene.Root.Add(new WindowSpot(kind) { Fills = true, Content = [frame] });
    }
}
