/*
 * Shows how many of one good are held, what one cost on average and what selling all of them would
 * gain or lose at today's price. A row belongs to its good for good, and Show hides it while none
 * is held. TradingStorehouse sorts the rows by the Interactable that Show sets and by the Age that
 * the storehouse gives them.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A good in the storehouse, and what all of it would gain today.</summary>
sealed class TradingStoreRow : Button
{
    readonly TradingGood _good;
    readonly Label _count = new(Style.HeadingLight) { Plain = true }, _paid = new(Style.SoftText) { Term = "MiniGame/Trading/Paid" };
    readonly Label _gain = new(Style.HeadingText) { Name = "gain", Plain = true };
    readonly Label _unwanted = new(Style.NoteText, Align.End) { Term = "MiniGame/Trading/Unwanted", Wraps = true, Width = 110 };
    readonly IconView _trend = new("", 30);
    readonly Row _outcome;

    public TradingStoreRow(TradingGood good, Action<TradingGood> clicked) : base(Style.Card, () => clicked(good))
    {
        _good = good;
        Name = good.Picture;
        Height = 92;
        Picture = new IconView(good.Picture, 70) { Pin = new(.5f, .3f) };
        var picture = new Node { Width = 76, Height = 76, Content = [Picture, _count.Pinned(1, 1, 4, 4)] };
        var words = new Column { Grow = 1, Along = Align.Center, Content = [Words.Term(good.Name, Style.HeadingText), _paid] };
        _outcome = new Row { Gap = 4, Content = [_trend, _gain] };
        Add(new Row { Fills = true, Pad = new(12, 6, 16, 6), Gap = 14, Content = [picture, words, _unwanted, _outcome] });
    }

    public IconView Picture { get; }

    /// <summary>The less, the later it was bought.</summary>
    public int Age { get; set; }

    public void Show(TradingRound round, bool isChosen)
    {
        var (count, paid) = round.Store[_good];
        Active = count > 0;
        // The rest keeps its last values while the row is hidden, and is written anew once there
        // is something to show.
        if (count == 0) return;
        // MostToSell is also 0 for a good that is held but not at the market today; then the note
        // takes the place of the gain.
        bool isWanted = round.MostToSell(_good) > 0;
        // Five bought at 80 on average gain 100 at a price of 100, and lose 50 at 70.
        int gain = (round.PriceOf(_good) - paid) * count;
        Interactable = isWanted;
        Surface = isChosen ? Style.ChosenCard : Style.Card;
        _count.Text = $"×{count}";
        _paid.Values = [Words.Whole(paid)];
        _unwanted.Active = !isWanted;
        _outcome.Active = isWanted;
        // A loss brings its own minus. Zero gets a plus, but the soft colour and no arrow.
        _gain.Text = (gain < 0 ? "" : "+") + Words.Whole(gain);
        _gain.Style = Style.HeadingText with { Color = gain < 0 ? Style.TextLoss : gain > 0 ? Style.TextGain : Style.TextSoft };
        _trend.Active = gain != 0;
        _trend.Picture = IconPictures.Name(gain < 0 ? Icon.Worse : Icon.Better);
    }
}
