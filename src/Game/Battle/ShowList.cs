namespace Tarnwick.Game.Battle;

/// <summary>The last few things of one kind that happened. Writing costs nothing, and what nobody reads is overwritten.</summary>
public sealed class ShowList<T>(int capacity) where T : struct
{
    readonly T[] _items = new T[capacity];

    /// <summary>How many there have ever been.</summary>
    public long Count { get; private set; }

    public long Oldest => Math.Max(0, Count - _items.Length);

    public ref readonly T this[long number] => ref _items[number % _items.Length];

    public void Add(in T item) => _items[Count++ % _items.Length] = item;
}

/// <summary>One reader's place in a list; it starts with what happens next.</summary>
public sealed class ShowReader<T>(ShowList<T> list) where T : struct
{
    long _next = list.Count;

    public bool HasNews => _next < list.Count;

    public bool TryRead(out T item)
    {
        _next = Math.Max(_next, list.Oldest);
        bool found = HasNews;
        item = found ? list[_next++] : default;
        return found;
    }
}
