using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>What an offer holds, how long it still runs, and its price.</summary>
sealed class OfferSheet : Column
{
    const int InOneColumn = 3, Few = 2;
    const float Large = 88, Small = 56;

    readonly Label _name = new(Style.TitleText, Align.Center) { Name = "name", Wraps = true };
    readonly Label _reason = new(Style.SoftText, Align.Center) { Wraps = true };
    readonly Label _left = new(Style.DisplayLight, Align.Center) { Name = "left", Plain = true };
    readonly Label _until = new(Style.BodyLight, Align.Center) { Plain = true };
    readonly Node _contents = new() { Grow = 1 };
    readonly DeedButton _buy;
    LimitedOffer? _offer;

    public OfferSheet()
    {
        Gap = Style.Gap;
        _buy = new DeedButton("", Style.Honey, () => StoreProduct.Of(_offer!.Product).Buy(), ButtonForm.Large) { Name = "buy" };
        Content =
        [
            _name,
            _reason,
            _contents,
            new Panel(Style.Header)
            {
                Height = 116,
                Content =
                [
                    new Column
                    {
                        Fills = true,
                        Along = Align.Center,
                        Content = [_left, _until],
                    },
                ],
            },
            _buy,
            Words.Term("Offers/Once", Style.NoteText, Align.Center),
        ];
    }

    static DateTimeOffset Now => RunningGame.Current.Get<WallClock>().UtcNow;

    public void Show(LimitedOffer offer)
    {
        _buy.Subject = _offer = offer;
        var product = StoreProduct.Of(offer.Product);
        _name.Text = product.Name;
        _reason.Term = $"Offers/Because/{offer.Reason}";
        // in the player's own time zone
        var end = Now.AddSeconds(offer.SecondsLeft).ToLocalTime();
        _until.Text = TextTable.Fill(TD.Text("Offers/Until"), end.Day, end.Month, $"{end.Hour}:{end.Minute:00}");
        (_buy.Deed.Text, _buy.Deed.Active) = (product.Price.Text, true);
        _contents.DestroyKids();
        var goods = product.Contents;
        int columns = goods.Count <= InOneColumn ? 1 : 2;
        _contents.Add(new Grid
        {
            Fills = true,
            Columns = columns,
            LeastRows = Few,
            Gap = Style.Gap,
            Content = goods.Select(reward => Good(reward, columns == 1 ? Large : Small)),
        });
    }

    /// <summary>Hours and on to the second: here the time is what matters.</summary>
    protected override void OnFrame()
    {
        int left = _offer?.SecondsLeft ?? 0;
        _left.Text = $"{left / 3600}:{left / 60 % 60:00}:{left % 60:00}";
    }

    /// <param name="size">Of the picture; the words follow.</param>
    static Panel Good(ItemEarnDataContainer reward, float size)
    {
        var look = RewardLook.Of(reward);
        var (style, name) = size > Small ? (Style.TitleText, Style.BodyText) : (Style.HeadingText, Style.NoteText with { Color = Style.Text });
        return new Panel(Style.Patch(look.Ground))
        {
            Content =
            [
                new Column
                {
                    Fills = true,
                    Along = Align.Center,
                    Items = Align.Center,
                    Content =
                    [
                        new Row { Gap = 8, Content = [new IconView(look.Icon, size), Words.Plain(look.Count, style)] },
                        Words.Term(look.Name, name, Align.Center),
                    ],
                },
            ],
        };
    }
}
