namespace Tarnwick.Engine;

public class LayoutTests
{
    readonly Scene _scene = new();

    static Node Box(float width, float height) => new() { Width = width, Height = height };

    [Fact]
    public void A_row_shares_what_is_left_and_follows_its_content()
    {
        var first = Box(100, 40);
        var middle = new Node { Grow = 1, Height = 20 };
        var last = Box(60, 40);
        var row = _scene.Root.Add(new Row { Width = 400, Height = 60, Gap = 10, Pad = new(5), Content = [first, middle, null, last] });
        _scene.Settle();
        Assert.Equal(new SKRect(5, 10, 105, 50), first.BoundsOnCanvas);
        Assert.Equal(new SKRect(115, 20, 325, 40), middle.BoundsOnCanvas);

        last.Width = 160;
        _scene.Settle();
        Assert.Equal(110, middle.Size.Width);

        first.Active = false;
        _scene.Settle();
        Assert.Equal(220, middle.Size.Width);
        Assert.Equal(400, row.Size.Width);
    }

    [Fact]
    public void A_change_deep_inside_reaches_everything_that_wraps_it()
    {
        var word = Box(50, 20);
        var panel = new Node { Pad = new(10), Content = [new Column { Gap = 4, Content = [word, Box(30, 20)] }] };
        var below = Box(10, 10);
        _scene.Root.Add(new Column { Width = 300, Height = 500, Items = Align.Start, Content = [panel, below] });
        _scene.Settle();
        Assert.Equal((70, 64), (panel.Size.Width, panel.Size.Height));

        word.Height = 60;
        _scene.Settle();
        Assert.Equal(104, below.Y);
    }

    [Fact]
    public void What_is_pinned_keeps_its_distance_to_the_edge_of_any_window()
    {
        var goods = _scene.Root.Add(new Node { Width = 590, Height = 52, Pin = new(1, 0, -24, 20) });
        _scene.Settle();
        Assert.Equal(1306, goods.X);

        _scene.View.Fit(2560, 1080);
        _scene.Settle();
        Assert.Equal(2560 - 24 - 590, goods.X);

        _scene.View.Fit(1280, 800);
        _scene.Settle();
        Assert.Equal((1920, 1200), (_scene.View.Width, _scene.View.Height));
        Assert.Equal(1306, goods.X);
    }

    [Fact]
    public void A_grid_takes_as_many_columns_as_fit()
    {
        var tiles = Enumerable.Range(0, 5).Select(_ => Box(100, 50)).ToArray();
        _scene.Root.Add(new Grid { Width = 330, Height = 300, LeastCellWidth = 100, Gap = 10, Content = tiles });
        _scene.Settle();
        Assert.Equal((0, 60), (tiles[3].X, tiles[3].Y));
    }

    [Fact]
    public void What_changes_inside_a_cell_leaves_the_cell_as_the_grid_made_it()
    {
        var word = Box(10, 10);
        var tile = new Node { Width = 92, Height = 92, Content = [word] };
        _scene.Root.Add(new Grid { Width = 300, Height = 300, Columns = 2, CellHeight = 140, Content = [tile] });
        _scene.Settle();
        word.Width = 20;
        _scene.Settle();
        Assert.Equal((150, 140), (tile.Size.Width, tile.Size.Height));
    }

    [Fact]
    public void A_list_follows_the_order_of_its_rows()
    {
        var (first, second) = (Box(10, 20), Box(10, 30));
        _scene.Root.Add(new Column { Width = 100, Height = 100, Content = [first, second] });
        _scene.Settle();
        first.Order = 1;
        _scene.Settle();
        Assert.Equal((30, 0), (first.Y, second.Y));
        second.Order = 1;
        second.BringToFront();
        _scene.Settle();
        Assert.Equal((0, 20), (first.Y, second.Y));
    }

    [Fact]
    public void Words_give_way_where_a_row_is_too_narrow()
    {
        var words = new Label("Words that are far too long for this", new TextStyle(20, SKColors.White));
        var picture = Box(40, 40);
        _scene.Root.Add(new Node { Width = 200, Height = 60, Content = [new Row { Pin = Pin.Middle, Gap = 10, Content = [words, picture] }] });
        _scene.Settle();
        Assert.Equal((150, 160), (words.Size.Width, picture.X));
    }

    [Fact]
    public void What_is_placed_stands_there_also_in_boxes_that_put_things_into_their_middle()
    {
        foreach (var parent in new[] { new Node(), new Panel(Surface.None), new Button(Surface.None) })
        {
            var placed = Box(10, 10).Placed(30, 40);
            _scene.Root.Add(parent.Sized(200, 100)).Add(placed);
            _scene.Settle();
            Assert.Equal((30, 40), (placed.X, placed.Y));
        }
    }

    /// <summary>Else what answers to its width would change for ever.</summary>
    [Fact]
    public void What_takes_the_room_of_its_box_has_no_other_size_before()
    {
        var chameleon = new Chameleon();
        _scene.Root.Add(new Panel(Surface.None) { Width = 200, Height = 60, Content = [new Column { Content = [chameleon] }] });
        _scene.Settle();
        Assert.Equal([200], chameleon.Widths);
    }

    sealed class Chameleon : Node
    {
        public List<float> Widths { get; } = [];

        protected override void OnResized() => Widths.Add(Size.Width);
    }
}
