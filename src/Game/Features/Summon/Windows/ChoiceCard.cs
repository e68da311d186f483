using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>A heroine of the player's choice: how far her points reach, and when they do, the button that leads to all who could come.</summary>
public sealed class ChoiceCard : Panel
{
    readonly HeroineForPoints _heroine;
    readonly Gauge _progress = Looks.Gauge(Style.Violet, 18, groove: Style.Groove);
    readonly Label _missing = new(Style.NoteText) { Name = "missing", Term = "Shop/MoreMileage" };
    readonly DeedButton _choose;
    readonly Node _tick = new IconView(Icon.Taken, 48);

    public ChoiceCard(HeroineForPoints heroine, Action choose) : base(Style.Card)
    {
        _heroine = heroine;
        Height = 112;
        _choose = new DeedButton("Kit/Choose", Style.Honey, choose, style: Style.HeadingLight) { Name = "choose", Width = 168, Height = 58 };
        var words = new Column
        {
            Grow = 1,
            Gap = 6,
            Along = Align.Center,
            Content = [Words.Term("Shop/HeroineOfChoice", Style.HeadingText), _progress, new Row { Gap = Style.Gap, Content = [new GoodsLabel(heroine.Price, 30), _missing] }],
        };
        Add(new Row { Fills = true, Pad = new(18, 8, 12, 10), Gap = Style.Gap, Content = [words, _choose, _tick] });
    }

    public void Write()
    {
        double has = (double)GoodsKind.Of(_heroine.Price.Kind).Amount, price = _heroine.Price.Count;
        bool isReached = has >= price && !_heroine.IsSoldOut;
        _progress.Fill = (float)Math.Min(1, has / price);
        _progress.Active = _missing.Active = has < price && !_heroine.IsSoldOut;
        _missing.Values = [Words.Amount(price - has)];
        _choose.Active = isReached;
        _tick.Active = _heroine.IsSoldOut;
        Surface = isReached ? Style.ChosenCard : Style.Card;
    }
}
