using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>
/// A booth in the evening where goods are had for other goods. They stand on boards, which scroll where there are many;
/// somebody special may wait on a stage beside them.
/// </summary>
public sealed class ExchangeStall : RoundedView
{
    const float Roof = 70, Hem = 14, PostWidth = 18, BoardHeight = 374, Above = 112, PlankStep = 62, Thickness = 18, LightOfGoods = 138;

    readonly SKColor _color;
    readonly Action<int> _buy;
    readonly string _tooLittle;
    readonly List<ShelfGood> _goods = [];
    readonly Grid _boards;

    /// <param name="color">That of the event or whoever sells; roof, wall and curtain take it.</param>
    /// <param name="buy">Gets the number of the good.</param>
    /// <param name="tooLittle">A term that answers who can't pay.</param>
    /// <param name="stage">Who waits at the left, if somebody does.</param>
    /// <param name="columns">Goods on one board.</param>
    public ExchangeStall(SKColor color, Action<int> buy, string tooLittle, CurtainStage? stage = null, int columns = 5)
    {
        (_color, _buy, _tooLittle) = (color, buy, tooLittle);
        _boards = new Grid { Columns = columns, CellHeight = BoardHeight };
        Add(new Painting(PaintWall) { Fills = true });
        var post = stage is null ? null : new Painting(PaintPost) { Width = PostWidth };
        Add(new Row { Fills = true, Items = Align.Stretch, Content = [stage, post, Shelves()] });
        Add(new Column { Fills = true, Content = [new Awning(color, Roof)] });
    }

    /// <summary>Anew after each purchase; prices and the player's means follow by themselves.</summary>
    public void Show(IReadOnlyList<Ware> wares)
    {
        while (_goods.Count < wares.Count)
        {
            int number = _goods.Count;
            _goods.Add(_boards.Add(new ShelfGood(() => _buy(number), _tooLittle)));
        }
        for (int i = 0; i < _goods.Count; i++)
        {
            _goods[i].Active = i < wares.Count;
            if (i < wares.Count) _goods[i].Show(wares[i]);
        }
    }

    Node Shelves()
    {
        var boards = new Node { Content = [new Painting(PaintBoards, Above) { Fills = true }, _boards] };
        return new Node
        {
            Grow = 1,
            Content =
            [
                new ScrollView(new Column { Content = [new Node { Height = Above }, boards] }) { Fills = true, Bar = Style.PictureGroove },
                new Column { Fills = true, Content = [new Node { Height = Roof - Hem }, new StringOfLights()] },
            ],
        };
    }

    void PaintWall(Ink ink, SKSize size)
    {
        var (above, below) = (Colors.Mix(Style.PlumDeep, _color, .3f), Colors.Mix(Style.Plum, _color, .55f));
        Ramp.Fill(ink.Canvas, SKRect.Create(size), 0, above, below);
        for (float x = PlankStep; x < size.Width; x += PlankStep) ink.Canvas.DrawLine(x, 0, x, size.Height, Pens.Stroke(Style.PlumDeep.WithAlpha(80), 3));
    }

    /// <summary>Light behind each good, and the board that it stands on.</summary>
    void PaintBoards(Ink ink, SKSize size)
    {
        for (float y = ShelfGood.Board; y < size.Height; y += BoardHeight)
        {
            float foot = y + Thickness;
            for (int i = 0; i < _boards.Columns; i++) Radiance.Glow(ink.Canvas, new(size.Width * (i + .5f) / _boards.Columns, y - 66), LightOfGoods, Style.Ray.WithAlpha(120));
            Ramp.Fill(ink.Canvas, SKRect.Create(0, foot, size.Width, 24), 0, Style.PlumDeep.WithAlpha(130), Style.PlumDeep.WithAlpha(0));
            Ramp.Fill(ink.Canvas, SKRect.Create(0, y, size.Width, Thickness), 0, Style.Bronze.Lit(.2f), Style.Bronze.Shaded(.25f));
            foreach (float edge in (ReadOnlySpan<float>)[y, foot]) ink.Canvas.DrawLine(0, edge, size.Width, edge, Pens.Stroke(Ink.Outline(Style.Bronze), 3));
        }
    }

    static void PaintPost(Ink ink, SKSize size)
    {
        using var outline = new SKPathBuilder();
        outline.AddRect(new(1, -10, size.Width - 1, size.Height + 10));
        using var post = outline.Detach();
        ink.Shape(post, Style.Bronze.Shaded(.2f));
    }
}
