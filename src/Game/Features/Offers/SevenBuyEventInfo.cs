using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>How the purchase days go.</summary>
public sealed class SevenBuyEventInfo() : PopupObjectParent(WindowKind.SmallDialog)
{
    static readonly (Icon Picture, string Rule)[] Rules =
        [(Icon.PurchaseDays, "PurchaseDays/OnceADay"), (Icon.Gift, "PurchaseDays/Seven"), (Icon.Hourglass, "PurchaseDays/InTime")];

    protected override Node Build() => new WindowFrame("PurchaseDays/About", new Column { Gap = 8, Content = Rules.Select(Line) }, Leave);

    static Panel Line((Icon Picture, string Rule) line) => new(Style.Card)
    {
        Grow = 1,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(18, 4),
                Gap = Style.Margin,
                Content = [new IconView(line.Picture, 58), new Label(Style.BodyText) { Term = line.Rule, Wraps = true, Grow = 1 }],
            },
        ],
    };
}
