namespace Tarnwick.Engine;

/// <summary>Any number of items with only as many rows, or tiles side by side, as are in view.</summary>
/// <param name="make">Makes a row that can show any item.</param>
/// <param name="show">Makes a row show an item.</param>
public sealed class RecycledList<TItem, TRow>(Func<TRow> make, Action<TRow, TItem> show) : Scroller(across: false) where TRow : Node
{
    readonly List<TRow> _rows = [];
    readonly List<int> _shown = [];

    public float RowHeight { get; init; } = 62;
    public float Gap { get; init; } = 10;

    /// <summary>Items side by side; with <see cref="LeastTileWidth"/> as many as fit.</summary>
    public int Columns { get; private set; } = 1;
    public float LeastTileWidth { get; init; }

    public IReadOnlyList<TItem> Items
    {
        get;
        set
        {
            field = value;
            Relayout();
            ShowAnew();
        }
    } = [];

    /// <summary>The items themselves have changed.</summary>
    public void ShowAnew()
    {
        for (int i = 0; i < _shown.Count; i++) _shown[i] = -1;
        if (IsInScene) Place();
    }

    /// <summary>The row that shows this item now, if it is in view.</summary>
    public TRow? RowOf(int item)
    {
        int row = _shown.IndexOf(item);
        return row >= 0 ? _rows[row] : null;
    }

    /// <summary>Brings an item into the middle of the view.</summary>
    public void ScrollToItem(int item, bool ride = false)
    {
        Scene.Settle();
        ScrollTo(item / Columns * Pitch - (ViewLength - RowHeight) / 2, ride);
    }

    float Pitch => RowHeight + Gap;

    protected override float ContentLength => (Items.Count + Columns - 1) / Columns * Pitch - Gap;

    protected override SKSize MeasureContent(SKSize room) => new(room.Width, ContentLength);

    protected override void LayOut(SKRect room)
    {
        Columns = LeastTileWidth > 0 ? Math.Max(1, (int)((room.Width + Gap) / (LeastTileWidth + Gap))) : 1;
        int needed = ((int)MathF.Ceiling(room.Height / Pitch) + 1) * Columns;
        while (_rows.Count < Math.Min(needed, Items.Count))
        {
            _rows.Add(Add(make()));
            _shown.Add(-1);
        }
        base.LayOut(room);
    }

    protected override void Place()
    {
        if (_rows.Count == 0) return;
        float width = (Size.Width - Pad.Across - Gap * (Columns - 1)) / Columns;
        int first = Math.Max(0, (int)(Position / Pitch)) * Columns;
        for (int item = first; item < first + _rows.Count; item++)
        {
            int at = item % _rows.Count;
            var row = _rows[at];
            row.Active = item < Items.Count;
            if (!row.Active)
            {
                _shown[at] = -1;
                continue;
            }
            if (_shown[at] != item)
            {
                _shown[at] = item;
                show(row, Items[item]);
            }
            float x = Pad.Left + item % Columns * (width + Gap), y = Pad.Top + item / Columns * Pitch - Position;
            // a size of its own keeps what changes in a row from laying out the whole window again
            (row.Width, row.Height) = (width, RowHeight);
            row.Arrange(x, y, width, RowHeight);
        }
    }
}
