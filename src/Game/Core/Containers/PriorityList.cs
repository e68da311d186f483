namespace Tarnwick.Game.Core;

/// <summary>One entry of a <see cref="PriorityList{T}"/>.</summary>
public sealed partial class PriorityNode<T>(double priority, T targetValue)
{
    double _priority = priority;
    T _value = targetValue;

    public void InitNode(double priority, T targetValue) => (_priority, _value) = (priority, targetValue);

    public double GetPriority() => _priority;

    public T GetTargetValue() => _value;
}

/// <summary>Values from the lowest priority to the highest; among equal ones, the order in which they came.</summary>
public sealed partial class PriorityList<T>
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

    public void RemoveValue(T targetValue)
    {
        int at = _nodes.FindIndex(node => EqualityComparer<T>.Default.Equals(node.GetTargetValue(), targetValue));
        if (at >= 0) _nodes.RemoveAt(at);
    }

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
