namespace Tarnwick.Game.Core;

/// <summary>One entry of a <see cref="PriorityList{T}"/>.</summary>
public sealed class PriorityNode<T>(double priority, T targetValue)
{
    double _priority = priority;
    T _value = targetValue;

    public void InitNode(double priority, T targetValue) => (_priority, _value) = (priority, targetValue);

    public double GetPriority() => _priority;

    /// <summary>Doesn't move the node within its list.</summary>
    public void UpdatePriority(double priority) => _priority = priority;

    public T GetTargetValue() => _value;
}

/// <summary>Values from the lowest priority to the highest; among equal ones, the order in which they came.</summary>
public sealed class PriorityList<T>
{
    readonly List<PriorityNode<T>> _nodes = [];
    readonly Queue<PriorityNode<T>> _spare = [];

    public int Count => _nodes.Count;

    public T this[int index] => _nodes[index].GetTargetValue();

    public void Enqueue(double priority, T targetValue)
    {
        if (_spare.TryDequeue(out var node)) node.InitNode(priority, targetValue);
        else node = new(priority, targetValue);
        _nodes.Insert(GetPriorityIndex(priority), node);
    }

    /// <summary>Takes out the value of lowest priority; nothing when the list is empty.</summary>
    public T? Dequeue()
    {
        if (Count == 0) return default;
        var node = _nodes[0];
        _nodes.RemoveAt(0);
        _spare.Enqueue(node);
        return node.GetTargetValue();
    }

    public PriorityNode<T> GetTargetNode(int index) => _nodes[index];

    public void Clear() => _nodes.Clear();

    public void RemoveValue(T targetValue)
    {
        int at = _nodes.FindIndex(node => EqualityComparer<T>.Default.Equals(node.GetTargetValue(), targetValue));
        if (at >= 0) _nodes.RemoveAt(at);
    }

    public T? PeekFirst() => Count == 0 ? default : this[0];

    public T? PeekLast() => Count == 0 ? default : this[Count - 1];

    /// <summary>Where a new entry of this priority goes: behind all that have the same.</summary>
    public int GetPriorityIndex(double priority)
    {
        int low = 0, high = Count;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (priority < _nodes[middle].GetPriority()) high = middle;
            else low = middle + 1;
        }
        return low;
    }
}
