namespace Tarnwick.Game.Core;

// What would open while a game is played waits for its end: nobody can answer it, and it would cost her the game.
public sealed partial class PopupManager
{
    readonly List<(GameScenePopupIndex Index, Action Open)> _awaiting = [];

    /// <summary>The player is in the middle of a game.</summary>
    public bool IsPlaying => popupGoStack is [.., var top] && _windows.TryGetValue(top, out var window) && window.IsPlayed;

    /// <summary>A main window would take the player away from what she has to see to its end.</summary>
    public bool MenuRests => IsPlaying || popupGoStack.Exists(index => _windows.TryGetValue(index, out var window) && window.HoldsMenu);

    /// <summary>The window is to open as soon as nothing is played any more.</summary>
    public bool IsAwaiting(GameScenePopupIndex index) => _awaiting.Exists(window => window.Index == index);

    /// <summary>To be called in each frame.</summary>
    internal void OpenAwaited()
    {
        if (_awaiting.Count == 0 || IsPlaying) return;
        var windows = _awaiting.ToArray();
        _awaiting.Clear();
        foreach (var (_, open) in windows) open();
    }

    /// <summary>Of two openings of one window the later one counts.</summary>
    bool Awaits(GameScenePopupIndex index, Action open)
    {
        if (!IsPlaying) return false;
        _awaiting.RemoveAll(window => window.Index == index);
        _awaiting.Add((index, open));
        return true;
    }
}
