using System.Runtime.CompilerServices;

namespace Tarnwick.Game.Core;

/// <summary>
/// Keeps short-lived scene objects of one scene, by the path they came from, and hands them out again. A waiting one is
/// an inactive kid of this node and ends with it.
/// </summary>
public sealed class ResourceObjectPooler : Node
{
    readonly Dictionary<string, Stack<Node>> _waiting = [];
    readonly ConditionalWeakTable<Node, string> _handedOut = [];

    public static ResourceObjectPooler instance => RunningGame.Current.Find<ResourceObjectPooler>()
        ?? throw new InvalidOperationException("The scene has no pool.");

    /// <summary>An active object without a parent, placed and set as it was when it came back; null for an unknown path.</summary>
    public Node? Instantiate(string resourcePath)
    {
        var node = Waiting(resourcePath) ?? RunningGame.Current.Get<ResourceTemplates>().Make(resourcePath);
        if (node is null)
        {
            RunningGame.Current.Find<GameLog>()?.Error($"Cannot find target object from resources path : {resourcePath}");
            return null;
        }
        _handedOut.Add(node, resourcePath);
        return node;
    }

    /// <summary>False, and nothing changes, for an object that isn't out.</summary>
    public bool ReturnThePrefab(Node? node)
    {
        if (node is null || node.IsDestroyed || !_handedOut.TryGetValue(node, out string? path)) return false;
        _handedOut.Remove(node);
        node.Active = false;
        Add(node);
        if (!_waiting.TryGetValue(path, out var stack)) _waiting[path] = stack = [];
        stack.Push(node);
        return true;
    }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);

    Node? Waiting(string path)
    {
        if (!_waiting.TryGetValue(path, out var stack) || !stack.TryPop(out var node)) return null;
        node.Detach();
        node.Active = true;
        return node;
    }
}
