namespace Tarnwick.Engine;

/// <summary>Nodes that take part in a step, in the order they came. Joining and leaving is safe while it runs.</summary>
sealed class StepList
{
    readonly List<Node?> _nodes = [];
    readonly Dictionary<Node, int> _places = [];
    int _gaps;

    public void Add(Node node)
    {
        if (_places.TryAdd(node, _nodes.Count)) _nodes.Add(node);
    }

    public void Remove(Node node)
    {
        if (!_places.Remove(node, out int place)) return;
        _nodes[place] = null;
        _gaps++;
    }

    /// <summary>Those who join during the run wait for the next one. What fails doesn't stop the others.</summary>
    public void Run(Action<Node> step, Scene scene)
    {
        int count = _nodes.Count;
        for (int i = 0; i < count; i++)
            if (_nodes[i] is { } node) scene.Guard(step, node);
        if (_gaps > 16 && _gaps > _nodes.Count / 2) Close();
    }

    void Close()
    {
        _nodes.RemoveAll(static node => node is null);
        _gaps = 0;
        for (int i = 0; i < _nodes.Count; i++) _places[_nodes[i]!] = i;
    }
}
