using Listener = System.Action<object?>;

namespace Tarnwick.Game.Core;

/// <summary>
/// Through this the parts of the game tell each other that something changed. A listener is a method of the node
/// that listens, and is dropped once that node has been destroyed.
/// </summary>
public static class GlobalEventModule
{
    /// <summary>Returns an id that no other listener ever gets.</summary>
    public static int AddEvent<T>(T eventName, Listener action) where T : struct, Enum =>
        RunningGame.Current.Get<EventLists<T>>().Of(eventName).Add(action);

    public static bool RemoveEvent<T>(T eventName, int eventId) where T : struct, Enum =>
        RunningGame.Current.Get<EventLists<T>>().Of(eventName).Remove(eventId);

    public static void EmitEvent<T>(T eventName, object? args = null) where T : struct, Enum =>
        RunningGame.Current.Get<EventLists<T>>().Of(eventName).Emit(args);
}
