/*
 * Builds a window with samples of the engine's controls, for tests to look at and play with. The
 * constructor sets three columns side by side, made by Buttons, Words and Lists; Pages fills the
 * foot of the first. Labels with a Term take their words from the scene's terms, so those have to
 * be loaded for real text to appear. ItemRow is the row that both lists create and fill again.
 */
using static Tarnwick.Engine.PlainLook;

namespace Tarnwick.Engine;

/// <summary>All controls on one page.</summary>
sealed class ControlPage : Panel
{
    /// <summary>
    /// The columns are built once, here; later changes come from the controls themselves.
    /// </summary>
    public ControlPage() : base(Window)
    {
        Pin = Engine.Pin.Middle;
        Width = 1500;
        Height = 940;
        Pad = new(24);
        // Each column has Grow = 1, so the three share the width inside the padding.
        Add(new Row { Fills = true, Gap = 24, Items = Align.Stretch, Content = [Buttons(), Words(), Lists()] });
    }

    /// <summary>
    /// Tests find these controls by name or by type, so names, order and starting values matter. A
    /// click on the toggle is expected to switch it on, and one on the middle of the slider to move
    /// it from .4 to .5. The tabs must number at least three, with the third not chosen at first.
    /// </summary>
    Node Buttons() => new Column
    {
        Grow = 1,
        Gap = 14,
        Content =
        [
            new Label(Title) { Term = "Test/Title" },
            new Button("Test/Buy", Light, Buy) { Name = "buy", Height = 56, Tip = () => new Panel(Card) { Pad = new(14, 8), Content = [new Label(Note) { Term = "Test/Tip" }] } },
            new Button("Test/Buy", Light, Buy) { Name = "idle", Height = 56, IdleSurface = Idle, Interactable = false },
            new HoldableButton(Buy) { Name = "hold", Height = 56, Content = [new Label("5,198.7C", Light)] },
            new Tabs(Choice, "Test/Gold", "Test/Level", "x10", "x100"),
            new Row { Gap = 16, Content = [new Toggle(Switch), new Toggle(Switch, isOn: true), new Slider(Slide, .4f) { Grow = 1 }] },
            new InputField(Input, 24) { Hint = "Name", Name = "name" },
            new Gauge(Groove, Full(Colors.Hex(0xFFB93A))) { Height = 22, Fill = .64f },
            new Row
            {
                Gap = 20,
                Content =
                [
                    new Gauge(new(Colors.Ink, Colors.Ink, 40), new(Colors.Hex(0x54AEEA), Colors.Hex(0x54AEEA), 40), 6) { Width = 80, Height = 80, Filling = Filling.Clockwise, Fill = .3f },
                    new Gauge(Groove, Full(Colors.Hex(0x4DC08A))) { Width = 26, Height = 80, Filling = Filling.FromBottom, Fill = .5f },
                    new NumberLabel(Title, Align.End) { Name = "number", Grow = 1 },
                ],
            },
            Pages(),
        ],
    };

    /// <summary>
    /// Makes one panel for each of the three texts; Grow lets the pager take the height that the
    /// controls above it leave.
    /// </summary>
    static Node Pages() => new Pager
    {
        Grow = 1,
        Content = [.. new[] { "1", "2", "3" }.Select(page => new Panel(Well) { Content = [new Label(page, Title, Align.Center)] })],
    };

    /// <summary>
    /// The same story stands once at its natural height and once centred in a fixed height of 70,
    /// so both ways of wrapping can be compared. The label marked Plain holds tags and braces on
    /// purpose, beside one whose term goes without that mark.
    /// </summary>
    static Node Words() => new Column
    {
        Grow = 1,
        Gap = 14,
        Content =
        [
            new Panel(Card) { Pad = new(14), Content = [new Label(Text) { Term = "Test/Story", Wraps = true }] },
            new Panel(Card) { Pad = new(14), Content = [new Label(Text, Align.Center) { Term = "Test/Story", Wraps = true, Height = 70 }] },
            new Panel(Card) { Pad = new(14), Content = [new Label(Text) { Term = "Test/Marked" }] },
            new Panel(Card) { Pad = new(14), Content = [new Label("<b>Plain</b> {words} of a player", Text) { Plain = true }] },
            new ScrollView(new Label(Text) { Term = "Test/Long", Wraps = true }) { Grow = 1, Pad = new(0, 0, 20, 0), Bar = Bar, Name = "story" },
        ],
    };

    /// <summary>
    /// Both lists get one function that makes a row and one that fills it. The first has items 0 to
    /// 115; the second lays out 0 to 49 as tiles of a least width and a fixed height.
    /// </summary>
    static Node Lists() => new Column
    {
        Grow = 1,
        Gap = 14,
        Content =
        [
            new RecycledList<int, ItemRow>(static () => new ItemRow(), static (row, item) => row.Show(item))
            {
                // A test turns the wheel over this list and expects no movement behind a modal
                // window. That proves something only while the items are too many to fit.
                Name = "rows",
                Items = [.. Enumerable.Range(0, 116)],
                Grow = 1,
                Pad = new(0, 0, 20, 0),
                Bar = Bar,
            },
            new RecycledList<int, ItemRow>(static () => new ItemRow(), static (row, item) => row.Show(item))
            {
                Name = "tiles",
                Items = [.. Enumerable.Range(0, 50)],
                Grow = 1,
                Pad = new(0, 0, 20, 0),
                Bar = Bar,
                LeastTileWidth = 100,
                RowHeight = 80,
            },
        ],
    };
}

sealed class ItemRow : Panel
{
    /// <summary>
    /// Kept as a field so that a row shown again only changes its text and needs no new label.
    /// </summary>
    readonly Label _name = new("", Text, Align.Center);

    public ItemRow() : base(Card)
    {
        Keeps = true;
        Add(_name);
    }

    /// <summary>
    /// Must set everything that depends on the item, since a row can have shown another one before.
    /// Item 7 reads "No. 7".
    /// </summary>
    public void Show(int item) => _name.Text = $"No. {item}";
}
