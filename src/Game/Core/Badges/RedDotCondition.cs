namespace Tarnwick.Game.Core;

/// <summary>A badge with a rule, which is judged anew whenever one of its events is raised.</summary>
public sealed class RedDotCondition(string name, Func<BadgeState> rule, params Watched[] targetWatch) : RedDotParent(name)
{
    readonly List<Action> _watches = [];

    public void InitTargetWatch()
    {
        foreach (var watched in targetWatch) _watches.Add(watched.Listen(OnDataChanged));
        OnDataChanged(null);
    }

    public void OnDataChanged(object? args)
    {
        var state = rule();
        if (state != BadgeState.Unchanged) SetStatus(state != BadgeState.Out, state == BadgeState.Forced);
    }

    internal void StopWatching()
    {
        foreach (var stop in _watches) stop();
        _watches.Clear();
    }
}
