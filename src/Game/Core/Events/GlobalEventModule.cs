using Listener = System.Action<object?>;

namespace Tarnwick.Game.Core;

/// <summary>
/// Through this the parts of the game tell each other that something changed. What a node listens with is dropped
/// once that node has been destroyed.
/// </summary>
public static class GlobalEventModule
{
    /// <summary>Returns an id that no other listener ever gets.</summary>
    /// <param name="owner">The node that it ends with; found without saying where the listener is code of that node.</param>
    public static int AddEvent<T>(T eventName, Listener action, Node? owner = null) where T : struct, Enum =>
        RunningGame.Current.Get<EventLists<T>>().Of(eventName).Add(action, owner ?? ListenerOwner.Of(action));

    public static bool RemoveEvent<T>(T eventName, int eventId) where T : struct, Enum =>
        RunningGame.Current.Get<EventLists<T>>().Of(eventName).Remove(eventId);

    public static void EmitEvent<T>(T eventName, object? args = null) where T : struct, Enum =>
        RunningGame.Current.Get<EventLists<T>>().Of(eventName).Emit(args);
}
