/*
 * Puts the trades of OrbTrade and the packs side by side. A click on a ware goes to Ask, which
 * wants a confirmation before Buy makes the trade and shows what it brought.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>Everything for orbs: a stall that takes other goods for it, and packs.</summary>
public sealed class OrbShopPopup() : PopupObjectParent(WindowKind.Full)
{
    const float StallWidth = 560;

    protected override Node Build()
    {
        var stall = new ExchangeStall(Style.Violet, Ask, "Orbs/CantPay", columns: 2) { Width = StallWidth };
        stall.Show([.. OrbTrade.All.Select(static trade => Ware.Of(trade.Brings, trade.Price))]);
        return new WindowFrame("Orbs/ShopTitle", new Row { Gap = Style.Margin, Items = Align.Stretch, Content = [stall, new OrbPacks { Grow = 1 }] }, Leave, new Row
        {
            Gap = 8,
            Content = [.. new[] { GoodsType.Diamond, GoodsType.OrbStone, GoodsType.OrbDust }.Select(static goods => new GoodsPill(goods) { Width = 190 })],
        });
    }

    /// <summary>
    /// The number is the ware's position in the stall. The wares are made from OrbTrade.All in its
    /// order, so the same index finds the trade; sorting or filtering them would break this.
    /// </summary>
    void Ask(int number)
    {
        var trade = OrbTrade.All[number];
        string goods = Scene.Terms[GoodsKind.Of(trade.Brings.Kind).Name];
        UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["Orbs/ShopTitle"], Scene.Terms.Format("Orbs/BuyAsk", goods, Words.Amount(trade.Brings.Count)), () => Buy(trade));
    }

    static void Buy(OrbTrade trade)
    {
        // The price is checked again at the purchase; null means it couldn't be paid, and nothing
        // is shown.
        if (trade.Buy() is { } bought) ItemEarnPopup.ShowPopup([bought]);
    }
}
