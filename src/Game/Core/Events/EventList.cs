using System.Runtime.CompilerServices;
using Listener = System.Action<object?>;

namespace Tarnwick.Game.Core;

/// <summary>The listeners of one event, in the order in which they came.</summary>
sealed class EventList(EventIds ids)
{
    readonly List<(int Id, Listener Action, Node? Owner)> _listeners = [];

    public int Add(Listener action, Node? owner)
    {
        int id = ids.Next();
        _listeners.Add((id, action, owner));
        return id;
    }

    public bool Remove(int id)
    {
        int at = _listeners.FindIndex(listener => listener.Id == id);
        if (at >= 0) _listeners.RemoveAt(at);
        return at >= 0;
    }

    /// <summary>Reads the length anew before each call: who joins during it is still called.</summary>
    public void Emit(object? args)
    {
        _listeners.RemoveAll(static listener => listener.Owner is { IsDestroyed: true });
        for (int i = 0; i < _listeners.Count; i++) _listeners[i].Action(args);
    }
}

/// <summary>The lists of all events of one kind.</summary>
sealed class EventLists<T> where T : struct, Enum
{
    readonly EventList[] _lists = [.. Enum.GetValues<T>().Select(_ => new EventList(RunningGame.Current.Get<EventIds>()))];

    public EventList Of(T eventName) => _lists[Unsafe.As<T, int>(ref eventName)];
}

sealed class EventIds
{
    int _next;

    public int Next() => _next++;
}
