using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>The upper part of a product's card: its picture on its colour, and beside it how many are left or what opens it.</summary>
sealed class ProductPicture : Panel
{
    public const float UsualHeight = 122;

    const float PictureSize = 146, IconSize = 98, LargeBy = 2.2f, Hop = 6, HopSeconds = .12f, Edge = 14, WordsWidth = 150;

    static readonly TextStyle Small = Style.NoteText with { Color = Style.Text };

    readonly bool _isLarge;
    Sprite? _picture;

    /// <param name="isLarge">As high as there is room, with the picture in a beam of light and the words above it.</param>
    public ProductPicture(bool isLarge) : base(Surface.None)
    {
        _isLarge = isLarge;
        if (isLarge) Grow = 1;
        else Height = UsualHeight;
    }

    public void Show(Product product, Stock? stock, Cover? cover)
    {
        bool isSoldOut = stock is { Left: 0 };
        Surface = Style.Patch(isSoldOut || cover != null ? Style.Idle.Lit(.3f) : product.Color);
        _picture = PictureOf(product);
        if (cover != null) _picture.Color = Style.Plum;
        if (isSoldOut) _picture.Alpha = .55f;
        Refill(
            _isLarge ? Light() : null,
            _picture,
            isSoldOut ? SoldOut() : null,
            new Column { Width = WordsWidth, Items = Align.End, Pin = _isLarge ? new(1, 0, -Edge, Edge) : new(1, .5f, -Edge, 0), Content = WordsOf(product, stock, cover) });
    }

    public void HopOnce()
    {
        if (_picture is { } picture) picture.ShiftTo(0, -Hop, HopSeconds).Then(() => picture.ShiftTo(0, 0, HopSeconds));
    }

    Sprite PictureOf(Product product)
    {
        bool isIcon = IconPictures.Has(product.Picture);
        float size = (isIcon ? IconSize : PictureSize) * (_isLarge ? LargeBy : 1);
        return new()
        {
            Picture = product.Picture,
            Width = size,
            Height = size,
            Pin = _isLarge ? new(.5f, .55f) : new(0, .5f, Edge + (PictureSize - size) / 2, isIcon ? 0 : -5),
        };
    }

    RoundedView Light() => new(Surface.Radius)
    {
        Fills = true,
        Content = [new Rays { Width = 620, Height = 620, Pin = new(.5f, .55f) }],
    };

    Panel SoldOut() => new(Style.Ribbon)
    {
        Rotation = -9,
        Width = 130,
        Height = 40,
        Pin = _isLarge ? new(.5f, .58f) : new(0, .5f, 22, 12),
        Pad = new(8, 0),
        Content = [Words.Term("Kit/SoldOut", Style.BodyLight, Align.Center)],
    };

    static Node[] WordsOf(Product product, Stock? stock, Cover? cover) =>
        cover != null ? WayTo(cover)
        : stock != null ? CountOf(stock)
        : product.Praise is { } praise ? [Words.Plain(praise.Large, Style.TitleText, Align.End), Words.Plain(praise.Small, Small, Align.End)]
        : [];

    static Label[] CountOf(Stock stock) => stock is { Of: 1, Period: StockPeriod.Ever }
        ? [Words.Term("Kit/OnlyOnce", Style.HeadingText, Align.End)]
        : [Words.Term("Kit/Left", Style.HeadingText, Align.End, stock.Left), Words.Term($"Kit/Of{stock.Period}", Small, Align.End, stock.Of)];

    static Node[] WayTo(Cover cover) =>
    [
        Words.Term(cover.Counted, Small, Align.End),
        Words.Plain($"{Words.Whole(cover.Now)} / {Words.Whole(cover.Goal)}", Style.HeadingText, Align.End),
        Looks.Gauge(Style.Violet, 14, (float)cover.Now / cover.Goal).Sized(128, 14),
    ];
}
