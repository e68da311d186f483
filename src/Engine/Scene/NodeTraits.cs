using System.Collections.Concurrent;
using System.Reflection;

namespace Tarnwick.Engine;

/// <summary>Which steps a kind of node takes part in, so that only those who do are called.</summary>
sealed record NodeTraits(bool Frames, bool FixedSteps, bool LateFrames)
{
    static readonly ConcurrentDictionary<Type, NodeTraits> Known = [];

    public static NodeTraits Of(Type type) => Known.GetOrAdd(type, static type => new(
        Overrides(type, nameof(Node.OnFrame)),
        Overrides(type, nameof(Node.OnFixedStep)),
        Overrides(type, nameof(Node.OnLateFrame))));

    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!.DeclaringType != typeof(Node);
}
