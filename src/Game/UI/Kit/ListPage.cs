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

    public T? Chosen { get; private set; }

    public void Choose(T item)
    {
        Chosen = item;
        _look(item);
    }
}
