namespace Tarnwick.Game.UI;

/// <summary>
/// Something that grows by levels: what it is, what it gives now and next, and what buys it. Whatever isn't paid with goods
/// brings buttons of its own.
/// </summary>
public sealed class UpgradeRow : Panel
{
    public const float PictureSize = 52;

    readonly Label _level = new(Style.NoteText) { Name = "level", Plain = true };
    readonly Label _closed = new(Style.NoteText) { Name = "closed", Active = false };
    readonly Column _gains = new();
    readonly GoodsLabel _owned = new(null, 22, Style.NoteText);
    readonly PriceButton? _price;

    public UpgradeRow(Node picture, string term, params ReadOnlySpan<Button> buttons) : base(Style.Card)
    {
        Height = 62;
        Picture = picture;
        Title = Words.Term(term, Style.BodyText);
        var deeds = new Row { Gap = Style.Gap };
        foreach (var button in buttons)
        {
            deeds.Add(button);
            if (button is PriceButton price) _price = price.Sized(168, 50);
        }
        Add(new Row
        {
            Fills = true,
            Pad = new(8, 5),
            Gap = Style.Gap,
            Content =
            [
                picture,
                new Column { Grow = 1, Along = Align.Center, Content = [new Row { Gap = 10, Content = [Title, _level] }, _gains, _closed] },
                new Column { Along = Align.Center, Items = Align.Center, Gap = 2, Content = [_owned, deeds] },
            ],
        });
    }

    public Node Picture { get; }
    public Label Title { get; }

    /// <summary>Goods whose amount stands above the price, where the window doesn't tell it.</summary>
    public GoodsType? Owned { get; init; }

    /// <param name="price">Nothing when it is as high as it gets, or isn't paid with goods.</param>
    public void Show(string level, (GoodsType Goods, decimal Count)? price, params ReadOnlySpan<Gain> gains)
    {
        Tell(level, "");
        while (_gains.Kids.Count < gains.Length) _gains.Add(new GainLine());
        for (int i = 0; i < _gains.Kids.Count; i++)
        {
            _gains.Kids[i].Active = i < gains.Length;
            if (i < gains.Length) ((GainLine)_gains.Kids[i]).Show(gains[i]);
        }
        if (price is var (goods, count)) _price?.Show(goods, count);
        else _price?.ShowFull();
    }

    /// <summary>Tells what opens it.</summary>
    public void ShowClosed(string level, string why)
    {
        Tell(level, why);
        _price?.ShowLocked();
    }

    void Tell(string level, string why)
    {
        _level.Text = level;
        if (Owned is { } goods) _owned.Amount = new(goods, (double)GoodsKind.Of(goods).Amount);
        _closed.Text = why;
        _closed.Active = why != "";
        _gains.Active = why == "";
    }
}
