using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>
/// A product on its shelf: its picture and how many are left, what it holds, and its price or why it can't be bought. All of
/// it is the button; a covered one answers with what opens it.
/// </summary>
public sealed class ProductCard : Button
{
    public const float CardHeight = 312, LeastWidth = 326;

    const float LargeGoodsHeight = 170, FootHeight = 50, Spill = 20, Rim = 7, ClockEdge = 14, LargeClockHeight = 72, EarlierByPlace = .25f;

    /// <summary>More kinds of goods than this are written smaller.</summary>
    const int Few = 2;

    readonly bool _isLarge;
    readonly ProductPicture _picture;
    readonly Node _goods = new() { Grow = 1 }, _foot = new() { Height = FootHeight };

    /// <summary>It changes each second, and so isn't kept with the rest.</summary>
    readonly Node _clock;

    readonly Label _name = new(Style.HeadingText) { Name = "name" };
    readonly Action _buy;
    Cover? _cover;

    /// <param name="isLarge">For a few that have a page to themselves.</param>
    public ProductCard(Action buy, bool isLarge = false) : base(Style.Card)
    {
        (_buy, _isLarge) = (buy, isLarge);
        _picture = new(isLarge);
        _clock = new() { Height = isLarge ? LargeClockHeight : ProductPicture.UsualHeight, Width = 150, Pin = new(1, 0, -Rim - ClockEdge, Rim) };
        Clicked += Press;
        Add(new Column
        {
            Fills = true,
            Keeps = true,
            Pad = new(Rim, Rim, Rim, 9),
            Gap = Style.Tight,
            Content =
            [
                _picture,
                new Column { Grow = isLarge ? 0 : 1, Height = isLarge ? LargeGoodsHeight : float.NaN, Pad = new(5, 0), Gap = 4, Content = [_name, _goods] },
                new Column { Pad = new(5, 0), Content = [_foot] },
            ],
        });
        Add(_clock);
    }

    /// <summary>Cards far out of sight aren't even begun. Those of a row begin one after another, so that no frame has to paint them all.</summary>
    protected override SKRect Reach => SKRect.Inflate(Bounds, Spill, Spill + X * EarlierByPlace);

    /// <param name="stock">Nothing: as many as one likes.</param>
    /// <param name="cover">What keeps it closed as yet.</param>
    public void Show(Product product, Stock? stock = null, Cover? cover = null)
    {
        bool isSoldOut = stock is { Left: 0 };
        _cover = cover;
        _name.Term = product.Name;
        _picture.Show(product, stock, cover);
        _clock.Refill(product.SecondsLeft is { } secondsLeft ? new TimeLeft(secondsLeft).Pinned(1, .5f) : null);
        _goods.Refill(product.About == "" ? ListOf(product.Contents) : new Column
        {
            Fills = true,
            Gap = 2,
            Content = [new Label(Style.SoftText) { Term = product.About, Wraps = true }, ListOf(product.Contents)],
        });
        _foot.Refill(cover != null ? Resting(Icon.Lock, cover.OpenedBy) : isSoldOut ? Restocked(stock!) : PriceOf(product));
    }

    protected override void OnHovered(bool on)
    {
        base.OnHovered(on);
        if (on) _picture.HopOnce();
    }

    void Press()
    {
        if (_cover is { } cover) UI_Controller.Ins.ShowToast(Scene.Terms[cover.OpenedBy]);
        else _buy();
    }

    Grid ListOf(IReadOnlyList<ItemEarnDataContainer> contents)
    {
        bool isShort = contents.Count <= (_isLarge ? 2 * Few : Few);
        float size = isShort ? 46 : 34;
        return new Grid
        {
            Columns = contents.Count > 2 * Few ? 3 : 2,
            CellHeight = size,
            Gap = Style.Tight,
            Content = contents.Select(reward => new RewardLabel(reward, size)),
        };
    }

    DeedButton PriceOf(Product product) =>
        new(product.Price, Style.Mint, _buy, icon: product.PriceIcon, style: Style.HeadingLight) { Name = "buy", Fills = true, Goods = product.Cost };

    static Node Restocked(Stock stock) => stock.Back is { } back
        ? new Panel(Style.Well) { Fills = true, Content = [new TimeLeft(back, "Kit/BackIn") { AtZero = $"Kit/Back{stock.Period}" }.Pinned(.5f, .5f)] }
        : Resting(Icon.Taken, "Kit/SoldOut");

    static Panel Resting(Icon icon, string sentence) => new(Style.Well)
    {
        Fills = true,
        Pad = new(8, 0),
        Content = [new Row { Pin = new(.5f, .5f), Gap = Style.Tight, Content = [new IconView(icon, 30), Words.Term(sentence, Style.SoftText)] }],
    };
}
