namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public sealed partial class PriorityList<T>
{
    /// <summary>Takes out the value of lowest priority; nothing when the list is empty.</summary>
    public T? Dequeue()
    {
        if (Count == 0) return default;
        var node = _nodes[0];
        _nodes.RemoveAt(0);
        _spare.Enqueue(node);
        return node.GetTargetValue();
    }

    public T? PeekFirst() => Count == 0 ? default : this[0];

    public PriorityNode<T> GetTargetNode(int index) => _nodes[index];

    public void Clear() => _nodes.Clear();
}

public sealed partial class PriorityNode<T>
{
    /// <summary>Doesn't move the node within its list.</summary>
    public void UpdatePriority(double priority) => _priority = priority;
}
