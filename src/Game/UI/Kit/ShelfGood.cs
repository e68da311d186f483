using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>A good on its board; below hangs a tag with its name, what is left of it, and its price. All of the tag is the button.</summary>
sealed class ShelfGood : Node
{
    /// <summary>Where the good stands, from above.</summary>
    public const float Board = 150;

    const float Hop = 6, HopSeconds = .12f;

    readonly IconView _picture = new IconView("", 138).Pinned(.5f, 0, 0, 12);
    readonly Label _amount = new(Style.TitleLight, Align.End) { Name = "amount", Plain = true, Pin = new(.5f, 0, 34, 104) };
    readonly Label _name = new(Style.BodyText, Align.Center) { Name = "name" }, _stock = new(Style.NoteText, Align.Center) { Name = "stock" };
    readonly Panel _soldOut = new(Style.Ribbon)
    {
        Height = 42,
        Pad = new(18, 0),
        Pin = new(.5f, 0, 0, 68),
        Content = [Words.Term("Kit/SoldOut", Style.BodyLight, Align.Center)],
    };
    readonly Row _tick = new() { Height = 52, Along = Align.Center, Content = [new IconView(Icon.Taken, 44)] };
    readonly PriceButton _price;
    readonly Button _tag;

    /// <param name="tooLittle">A term that answers who can't pay.</param>
    public ShelfGood(Action buy, string tooLittle)
    {
        _price = new PriceButton(buy, Style.Mint, repeats: false) { Name = "buy", Height = 52, TooLittle = tooLittle };
        _tag = new Button(Style.Card with { Shadow = 6 }, _price.Click)
        {
            Width = 226,
            Height = 138,
            Sound = null,
            Pin = new(.5f, 0, 0, Board + 34),
            Content =
            [
                new Column
                {
                    Fills = true,
                    Pad = new(10, 12, 10, 10),
                    Gap = 1,
                    Content = [_name, _stock, new Node { Grow = 1 }, _price, _tick],
                },
            ],
        };
        Add(new Painting(Hang, 10) { Fills = true });
        Content = [_picture, _amount, _soldOut, _tag];
    }

    public void Show(Ware ware)
    {
        Name = ware.Name;
        _picture.Picture = ware.Picture;
        _picture.Alpha = ware.IsSoldOut ? .5f : 1;
        _amount.Text = ware.Amount;
        _name.Term = ware.Name;
        _stock.Term = ware.Stock is { } stock ? $"Kit/LeftOf{stock.Period}" : "Kit/NoLimit";
        _stock.Values = [ware.Stock?.Left, ware.Stock?.Of];
        _soldOut.Active = _tick.Active = ware.IsSoldOut;
        _price.Active = _tag.Interactable = !ware.IsSoldOut;
        _price.Show(ware.Price.Kind, (decimal)ware.Price.Count);
    }

    protected override void OnHovered(bool on)
    {
        if (on) _picture.ShiftTo(0, -Hop, HopSeconds).Then(() => _picture.ShiftTo(0, 0, HopSeconds));
    }

    /// <summary>Its shadow on the board, and the strings of the tag.</summary>
    static void Hang(Ink ink, SKSize size)
    {
        float x = size.Width / 2;
        ink.Dot(x, Board - 3, 62, 8, Style.PlumDeep.WithAlpha(90));
        foreach (float at in (ReadOnlySpan<float>)[x - 60, x + 60]) ink.Canvas.DrawLine(at, Board + 14, at, Board + 40, Pens.Stroke(Style.PlumDeep, 4));
    }
}
