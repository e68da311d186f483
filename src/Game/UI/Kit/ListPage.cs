namespace Tarnwick.Game.UI;

/// <summary>A list at the left, and beside it more about the one that is chosen there.</summary>
public sealed class ListPage<T> : Row
{
    readonly Action<T> _look;

    /// <param name="look">Marks it in the list and shows it beside.</param>
    public ListPage(Node list, Node sheet, Action<T> look, float sheetWidth = 846)
    {
        _look = look;
        Fills = true;
        Gap = 18;
        Items = Align.Stretch;
        Add(list.Growing());
        Add(new Node { Width = sheetWidth, Content = [sheet] });
    }

    /// <summary>What the arrow keys lead through, in the list's order.</summary>
    public required Func<IEnumerable<T>> Listed { get; init; }

    public T? Chosen { get; private set; }

    public void Choose(T item)
    {
        Chosen = item;
        _look(item);
    }

    /// <summary>Goes to the one before or after, if there is one.</summary>
    public void Step(int way)
    {
        List<T> items = [.. Listed()];
        int next = items.IndexOf(Chosen!) + way;
        if (next >= 0 && next < items.Count) Choose(items[next]);
    }
}
