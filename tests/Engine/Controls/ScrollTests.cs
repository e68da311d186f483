namespace Tarnwick.Engine;

public class ScrollTests
{
    sealed class Line : Node
    {
        public int Item { get; set; }
    }

    readonly PlayedScene _player = new();
    int _clicks, _made;

    [Fact]
    public void A_long_list_has_only_the_rows_in_view_and_shows_the_right_items()
    {
        var list = PutList(500);
        _player.Run(.1);
        Assert.InRange(_made, 6, 8);

        list.ScrollToItem(300);
        _player.Run(.1);
        Assert.Equal(300, list.RowOf(300)!.Item);
        Assert.Null(list.RowOf(0));

        _player.Scene.Input.Wheel(new(10, 10), -100000);
        _player.Run(2);
        Assert.Equal(list.Most, list.Position);
        Assert.Equal(500, list.RowOf(499)!.BoundsOnCanvas.Bottom);

        list.Items = [7, 8];
        _player.Run(.1);
        Assert.Equal((0, 7), (list.Position, list.RowOf(0)!.Item));
        Assert.Equal(2, list.Kids.Count(row => row.Active));
    }

    [Fact]
    public void Tiles_fill_the_width()
    {
        var list = PutList(50, leastTileWidth: 100);
        _player.Run(.1);
        Assert.Equal((3, 220, 100), (list.Columns, list.RowOf(2)!.X, list.RowOf(3)!.Y));
    }

    [Fact]
    public void A_drag_that_begins_on_a_button_moves_the_list_and_swings_on()
    {
        var column = new Column { Content = [.. Enumerable.Range(0, 30).Select(_ => new Button(PlainLook.Buy, () => _clicks++) { Height = 100 })] };
        var view = _player.Put(new ScrollView(column) { Width = 300, Height = 500 });
        _player.Scene.Settle();
        _player.Drag(new(50, 400), new(0, -200));
        float dropped = view.Position;
        Assert.InRange(dropped, 190, 230);
        _player.Run(3);
        Assert.InRange(view.Position, dropped + 100, view.Most);
        Assert.Equal(0, _clicks);

        _player.Drag(new(50, 100), new(0, 390));
        view.ScrollTo(0);
        _player.Drag(new(50, 100), new(0, 300));
        Assert.True(view.Position < 0);
        _player.Run(1);
        Assert.Equal(0, view.Position);

        view.Reveal(column.Kids[20]);
        Assert.Equal(500, column.Kids[20].BoundsOnCanvas.Bottom);
    }

    [Theory]
    [InlineData(-180, 30, 1)]
    [InlineData(-60, 30, 0)]
    [InlineData(-60, 2, 1)]
    [InlineData(60, 2, 0)]
    [InlineData(-290, 40, 1)]
    public void A_pager_rests_on_whole_pages(float way, int frames, int page)
    {
        var pager = _player.Put(new Pager { Width = 300, Height = 200, Content = [new Node(), new Node(), new Node()] });
        _player.Scene.Settle();
        _player.Drag(new(295, 100), new(way, 0), frames);
        _player.Run(1);
        Assert.Equal((page, page * 300), (pager.Page, pager.Position));
    }

    RecycledList<int, Line> PutList(int count, float leastTileWidth = 0) => _player.Put(new RecycledList<int, Line>(Make, static (row, item) => row.Item = item)
    {
        Width = 320, Height = 500, RowHeight = 90, Gap = 10, LeastTileWidth = leastTileWidth, Items = [.. Enumerable.Range(0, count)],
    });

    Line Make()
    {
        _made++;
        return new();
    }
}
