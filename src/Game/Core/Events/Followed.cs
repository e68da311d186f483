namespace Tarnwick.Game.Core;

/// <summary>A value that tells those who follow it when it has changed.</summary>
public abstract class Followed
{
    EventList? _listeners;

    /// <summary>Each change, for nodes that follow it.</summary>
    public Watched Changes => new((listener, owner) =>
    {
        _listeners ??= new(RunningGame.Current.Get<EventIds>());
        int id = _listeners.Add(listener, owner);
        return () => _listeners.Remove(id);
    });

    public static implicit operator Watched(Followed followed) => followed.Changes;

    protected void TellChange() => _listeners?.Emit(null);
}
