using static Tarnwick.Game.Core.GlobalEventModule_EventNames;
using Listener = System.Action<object?>;

namespace Tarnwick.Game.Core;

/// <summary>What can be followed: an event of any kind, or a value that tells its changes. Both turn into this by themselves.</summary>
public sealed class Watched
{
    readonly Func<Listener, Node?, Action> _listen;

    internal Watched(Func<Listener, Node?, Action> listen) => _listen = listen;

    public static implicit operator Watched(DataChanged name) => To(name);
    public static implicit operator Watched(Purchases name) => To(name);
    public static implicit operator Watched(PlayerStat name) => To(name);
    public static implicit operator Watched(InGameEvent name) => To(name);
    public static implicit operator Watched(InGameStatus name) => To(name);

    /// <summary>Returns what ends it.</summary>
    /// <param name="owner">Ends it too, once it has been destroyed.</param>
    internal Action Listen(Listener listener, Node? owner = null) => _listen(listener, owner);

    static Watched To<T>(T name) where T : struct, Enum => new((listener, owner) =>
    {
        int id = GlobalEventModule.AddEvent(name, listener, owner);
        return () => GlobalEventModule.RemoveEvent(name, id);
    });
}
