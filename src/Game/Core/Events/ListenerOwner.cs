using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tarnwick.Game.Core;

/// <summary>
/// Finds the node that a listener belongs to. Where a lambda captures variables, its target is not the node but the
/// compiler's holder of these variables, which leads to it.
/// </summary>
static class ListenerOwner
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> Ways = [];

    public static Node? Of(Delegate listener) => Find(listener.Target);

    static Node? Find(object? target)
    {
        if (target is null or Node) return target as Node;
        foreach (var way in Ways.GetOrAdd(target.GetType(), WaysOut))
            if (Find(way.GetValue(target)) is { } node) return node;
        return null;
    }

    /// <summary>The fields for "this" and for the holder around this one.</summary>
    static FieldInfo[] WaysOut(Type type) => !type.IsDefined(typeof(CompilerGeneratedAttribute)) ? [] :
    [
        .. type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(static field => field.Name.EndsWith("__this", StringComparison.Ordinal) || field.FieldType.IsDefined(typeof(CompilerGeneratedAttribute))),
    ];
}
