/*
 * Draws one offer of the market as a button that passes its clicks to the action given to it. The
 * pictures and labels are built once in the constructor, and Show overwrites each changing part
 * from the values handed in. The card remembers no good, so it has to be shown again after a deal,
 * a choice or a new day.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A good in the stall: its price, what it usually costs, and how many of it she has.</summary>
sealed class TradingCard : Button
{
    /// <summary>
    /// HighFrom and LowTo are the same shares that bound an ordinary day in TradingNews.PricesOf.
    /// </summary>
    const float GrowSeconds = .4f, HighFrom = 1.3f, LowTo = .8f;

    static readonly Surface Tag = Style.Card with { Shadow = 5 }, Chosen = Style.ChosenCard with { Shadow = 5, BorderWidth = 5 };

    readonly IconView _picture = new("", 92), _trend = new("", 44);
    readonly Label _name = new(Style.BodyText, Align.Center), _usual = new(Style.NoteText, Align.Center);
    readonly Label _price = new(Style.TitleText) { Name = "price", Plain = true }, _held = new(Style.TitleLight) { Plain = true };

    public TradingCard(Action clicked) : base(Tag, clicked)
    {
        Grow = 1;
        Content =
        [
            _picture.Pinned(.5f, 0, 0, 12),
            _name.Pinned(.5f, 0, 0, 106),
            _usual.Pinned(.5f, 0, 0, 134),
            new Row { Pin = new(.5f, 1, 0, -10), Gap = Style.Tight, Content = [new IconView(Icon.Gold, 32), _price] },
            _trend.Pinned(1, 0, -8, 8),
            _held.Pinned(.5f, 0, 46, 70),
        ];
    }

    public IconView Picture => _picture;

    public void Show(TradingGood good, int price, int held, bool isChosen)
    {
        Surface = isChosen ? Chosen : Tag;
        _picture.Picture = good.Picture;
        _name.Term = good.Name;
        _usual.Term = "MiniGame/Trading/Usually";
        _usual.Values = [Words.Whole(good.Price)];
        _price.Text = Words.Whole(price);
        _held.Active = held > 0;
        _held.Text = $"×{held}";
        // With a usual price of 100, 130 and more is high, 80 and less is low, and between them no
        // arrow is shown.
        bool isHigh = price >= HighFrom * good.Price, isLow = price <= LowTo * good.Price;
        _trend.Active = isHigh || isLow;
        _trend.Picture = IconPictures.Name(isHigh ? Icon.Better : Icon.Worse);
    }

    /// <summary>It has just been put there.</summary>
    public void GrowIn()
    {
        // A growth that is still running would write ScaleY as well.
        this.KillTweens();
        this.Change(GrowSeconds, Ease.OutQuad, () => t => ScaleY = Math.Max(.01f, t));
    }
}
