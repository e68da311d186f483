namespace Tarnwick.Engine;

/// <summary>Equal cells, row by row. As many columns as fit at the least width, or a fixed number.</summary>
public sealed class Grid : Node
{
    public int Columns { get; init; }
    public float LeastCellWidth { get; init; } = 100;

    /// <summary>NaN: as high as the highest kid.</summary>
    public float CellHeight { get; init; } = float.NaN;

    /// <summary>Above 0, the cells share the room's height, as if there were at least so many rows.</summary>
    public int LeastRows { get; init; }

    public float Gap { get; init; }

    protected override SKSize MeasureContent(SKSize room)
    {
        int columns = ColumnsFor(room.Width), rows = RowsOf(columns);
        return new(room.Width, rows * HeightOfCells(room, columns) + Math.Max(0, rows - 1) * Gap);
    }

    protected override void LayOut(SKRect room)
    {
        int columns = ColumnsFor(room.Width), i = 0;
        float width = CellWidth(room.Width, columns), height = HeightOfCells(room.Size, columns);
        foreach (var kid in Kids)
        {
            if (!kid.Active) continue;
            kid.Arrange(room.Left + i % columns * (width + Gap), room.Top + i / columns * (height + Gap), width, height);
            i++;
        }
    }

    int ColumnsFor(float width) => Columns > 0 ? Columns : Math.Max(1, (int)((width + Gap) / (LeastCellWidth + Gap)));

    int RowsOf(int columns) => (Kids.Count(static kid => kid.Active) + columns - 1) / columns;

    float CellWidth(float width, int columns) => (width - Gap * (columns - 1)) / columns;

    float HeightOfCells(SKSize room, int columns)
    {
        if (!float.IsNaN(CellHeight)) return CellHeight;
        if (LeastRows > 0) return (room.Height + Gap) / Math.Max(LeastRows, RowsOf(columns)) - Gap;
        float highest = 0, width = CellWidth(room.Width, columns);
        foreach (var kid in Kids)
            if (kid.Active) highest = Math.Max(highest, kid.Measure(new(width, room.Height)).Height);
        return highest;
    }
}
