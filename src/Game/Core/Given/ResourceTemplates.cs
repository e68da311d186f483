namespace Tarnwick.Game.Core;

/// <summary>What short-lived scene objects are made from, by path. Each feature adds its own.</summary>
public sealed class ResourceTemplates
{
    readonly Dictionary<string, Func<Node>> _templates = [];

    public void Add(string path, Func<Node> make) => _templates.Add(path, make);

    public Node? Make(string path) => _templates.GetValueOrDefault(path)?.Invoke();
}
