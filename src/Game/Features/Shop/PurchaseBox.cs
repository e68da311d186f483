using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

/// <summary>The store's own question: what is bought, for how much, and that no money is taken.</summary>
sealed class PurchaseBox : SystemScreen
{
    readonly Action<bool> _answered;

    public PurchaseBox(StoreProduct product, string price, Action<bool> answered)
    {
        _answered = answered;
        Name = "store";
        Add(new Node { Pin = new(.5f, .5f), Width = 860, Height = 440, Content = [new WindowFrame("Store/Title", Offer(product, price), Leave)] });
    }

    protected override void Leave() => Answer(buys: false);

    void Answer(bool buys)
    {
        if (IsClosing) return;
        Close();
        _answered(buys);
    }

    Column Offer(StoreProduct product, string price) => new()
    {
        Gap = Style.Margin,
        Content =
        [
            new Panel(Style.Card) { Grow = 1, Pad = new(24, 12), Content = [Ware(product, price)] },
            new Panel(Style.Well)
            {
                Pad = new(20, 12),
                Content = [new Label(Style.HeadingText, Align.Center) { Term = "Store/NoMoney", Wraps = true, Name = "no money" }],
            },
            new Row
            {
                Gap = Style.Gap,
                Along = Align.Center,
                Content =
                [
                    Buttons.Make("Store/Buy", Style.Honey, () => Answer(buys: true)).Named("buy").Sized(240, Buttons.Height),
                    QuestionFrame.Answer("Store/Cancel", Leave),
                ],
            },
        ],
    };

    static Row Ware(StoreProduct product, string price) => new()
    {
        Fills = true,
        Gap = Style.Margin,
        Items = Align.Center,
        Content =
        [
            new Sprite { Picture = product.Picture, Width = 150, Height = 150 },
            new Column
            {
                Grow = 1,
                Gap = Style.Tight,
                Content =
                [
                    new Label(Style.HeadingText) { Term = product.Name, Wraps = true },
                    product.Does == "" ? null : new Label(Style.NoteText) { Term = product.Does, Wraps = true },
                    new Grid { Columns = 3, CellHeight = 34, Gap = Style.Tight, Content = product.Contents.Select(static reward => new RewardLabel(reward, 34)) },
                ],
            },
            Words.Plain(price, Style.TitleText).Named("price"),
        ],
    };
}
