using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Collaboration;

/// <summary>A heroine whom luck chooses, with her price.</summary>
sealed class LuckCard : Panel
{
    readonly Label _left = new(Style.NoteText) { Name = "left", Term = "Kit/LeftOfEver" };
    readonly PriceButton _buy;
    readonly IconView _tick = new(Icon.Taken, 48);

    public LuckCard(Action buy, string tooLittle) : base(Style.Card)
    {
        Height = 92;
        _buy = new PriceButton(buy, Style.Honey, repeats: false) { Name = "luck", Width = 168, Height = 58, TooLittle = tooLittle };
        _buy.Show(HeroineOfLuck.Price.Kind, (decimal)HeroineOfLuck.Price.Count);
        Add(new Row
        {
            Fills = true,
            Pad = new(12, 8),
            Gap = 14,
            Content =
            [
                new IconView(GoodsKind.Of(GoodsType.URCharacter).Icon, 72),
                new Column { Grow = 1, Along = Align.Center, Content = [Words.Term("Shop/HeroineOfLuck", Style.HeadingText), _left] },
                _buy,
                _tick,
            ],
        });
    }

    public void Write()
    {
        bool isSoldOut = HeroineOfLuck.Left <= 0;
        _left.Values = [HeroineOfLuck.Left, HeroineOfLuck.Most];
        (_buy.Active, _tick.Active) = (!isSoldOut, isSoldOut);
        Surface = !isSoldOut && HeroineOfLuck.Price.IsOwned ? Style.ChosenCard : Style.Card;
    }
}
