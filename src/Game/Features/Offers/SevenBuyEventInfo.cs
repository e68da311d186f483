using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>How the purchase days go.</summary>
public sealed class SevenBuyEventInfo() : PopupObjectParent(WindowKind.SmallDialog)
{
    protected override Node Build() => new WindowFrame(
        "PurchaseDays/About",
        new Panel(Style.Card) { Pad = new(24, 12), Content = [new Label(Style.BodyText, Align.Center) { Term = "PurchaseDays/Rules", Wraps = true, Fills = true }] },
        Leave);
}
