namespace Tarnwick.Game.Core;

/// <summary>All talks that were asked for. One at a time is held; the others wait with all that belongs to them.</summary>
public sealed class NpcTalks
{
    readonly List<UI_NpcPopUp> _open = [];

    /// <summary>Raised when another talk begins, or none is left.</summary>
    public event Action? Changed;

    public UI_NpcPopUp? Current => _open.Count > 0 ? _open[0] : null;

    internal void Begin(UI_NpcPopUp talk)
    {
        _open.Add(talk);
        if (_open.Count == 1) Changed?.Invoke();
    }

    internal void End(UI_NpcPopUp talk)
    {
        bool wasCurrent = talk == Current;
        if (_open.Remove(talk) && wasCurrent) Changed?.Invoke();
    }

    /// <summary>The scene ends, and with it whoever talks or waits.</summary>
    internal void Clear() => _open.Clear();
}
