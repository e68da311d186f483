using System.Collections;

namespace Tarnwick.Game.Core;

/// <summary>Members of a family that differ by a number, found by that number.</summary>
public sealed class Numbered<T> : IEnumerable<T> where T : class
{
    readonly T?[] _members;

    public Numbered(int first, int last, Func<int, T> member, params ReadOnlySpan<int> without)
    {
        First = first;
        _members = new T?[last - first + 1];
        for (int number = first; number <= last; number++)
            if (!without.Contains(number)) _members[number - first] = member(number);
    }

    public int First { get; }
    public int Last => First + _members.Length - 1;

    public T this[int number] => _members[number - First] ?? throw new ArgumentOutOfRangeException(nameof(number));

    public bool Has(int number) => number >= First && number <= Last && _members[number - First] != null;

    public IEnumerator<T> GetEnumerator() => _members.OfType<T>().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
