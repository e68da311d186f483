using static Tarnwick.Game.Core.GlobalEventModule_EventNames;
using Listener = System.Action<object?>;

namespace Tarnwick.Game.UI;

/// <summary>An event of any kind that a badge follows.</summary>
public sealed class Watched
{
    readonly Func<Listener, Action> _listen;

    Watched(Func<Listener, Action> listen) => _listen = listen;

    public static implicit operator Watched(DataChanged name) => To(name);
    public static implicit operator Watched(Purchases name) => To(name);

    /// <summary>Returns what ends it.</summary>
    internal Action Listen(Listener listener) => _listen(listener);

    static Watched To<T>(T name) where T : struct, Enum => new(listener =>
    {
        int id = GlobalEventModule.AddEvent(name, listener);
        return () => GlobalEventModule.RemoveEvent(name, id);
    });
}
