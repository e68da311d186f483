using System.Collections;

namespace Tarnwick.Game.Core;

/// <summary>One place of a <see cref="DirectionStack{T}"/>.</summary>
public sealed class StackItem<T>(T value, StackItem<T>? previous, StackItem<T>? next)
{
    StackItem<T>? _previous = previous, _next = next;

    public T GetMyValue() => value;
    public StackItem<T>? GetPrevItem() => _previous;
    public StackItem<T>? GetNextItem() => _next;
    public void SetPrevItem(StackItem<T>? item) => _previous = item;
    public void SetNextItem(StackItem<T>? item) => _next = item;
}

/// <summary>A row of values that grows and shrinks at both ends.</summary>
public sealed class DirectionStack<T> : IEnumerable
{
    StackItem<T>? _first, _last;
    int _length;

    public int Count() => _length;

    public StackItem<T>? GetFirstItem() => _first;
    public StackItem<T>? GetLastItem() => _last;
    public StackItem<T>? GetNextItem(StackItem<T> item) => item.GetNextItem();
    public StackItem<T>? GetPrevItem(StackItem<T> item) => item.GetPrevItem();

    /// <summary>The value at a place counted from 1.</summary>
    public T GetContentByIndex(int index)
    {
        var item = _first;
        for (int i = 1; i < index; i++) item = item?.GetNextItem();
        return item is null ? throw new ArgumentOutOfRangeException(nameof(index)) : item.GetMyValue();
    }

    public void PushFront(T value)
    {
        var item = new StackItem<T>(value, null, _first);
        _first?.SetPrevItem(item);
        _first = item;
        _last ??= item;
        _length++;
    }

    public void PushBack(T value)
    {
        var item = new StackItem<T>(value, _last, null);
        _last?.SetNextItem(item);
        _last = item;
        _first ??= item;
        _length++;
    }

    public T PopFront()
    {
        var item = _first ?? throw Empty();
        _first = item.GetNextItem();
        if (_first is null) _last = null;
        else _first.SetPrevItem(null);
        _length--;
        return item.GetMyValue();
    }

    public T PopBack()
    {
        var item = _last ?? throw Empty();
        _last = item.GetPrevItem();
        if (_last is null) _first = null;
        else _last.SetNextItem(null);
        _length--;
        return item.GetMyValue();
    }

    public IEnumerator GetEnumerator()
    {
        for (var item = _first; item != null; item = item.GetNextItem()) yield return item.GetMyValue();
    }

    static InvalidOperationException Empty() => new("The structure is already empty");
}
