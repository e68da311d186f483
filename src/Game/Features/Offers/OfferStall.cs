using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Offers;

/// <summary>The keeper of the shop holds up the offer that ends first.</summary>
sealed class OfferStall : KeeperStall
{
    readonly Label _name = new(Style.HeadingText, Align.Center) { Name = "next to end", Wraps = true };
    readonly CountdownLabel _left = new(static () => Next?.SecondsLeft ?? 0, Style.TitleLight);

    public OfferStall()
    {
        Says.Term = "Offers/BeQuick";
        Lay(
            Words.Term("Offers/NextToEnd", Style.TitleText, Align.Center),
            new Node { Grow = 1, Content = [_name.Pinned(.5f, .5f)] },
            new Panel(Style.Header) { Height = 90, Content = [new Row { Pin = new(.5f, .5f), Gap = Style.Gap, Content = [new IconView(Icon.Clock, 44), _left] }] });
        this.Follows([LimitedOffers.Ins, DataChanged.OnLanguageChanged], Write);
    }

    static LimitedOffer? Next => LimitedOffers.Ins.Next;

    void Write()
    {
        if (Next is not { } next) return;
        var product = StoreProduct.Of(next.Product);
        (Pack.Picture, _name.Text) = (product.Picture, product.Name);
    }
}
