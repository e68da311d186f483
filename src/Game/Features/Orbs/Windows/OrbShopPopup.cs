using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>A stall that takes other goods for orb stones and pieces.</summary>
public sealed class OrbShopPopup() : PopupObjectParent(WindowKind.Side)
{
    protected override Node Build()
    {
        var stall = new ExchangeStall(Style.Violet, Ask, "Orbs/CantPay", columns: 2);
        stall.Show([.. OrbTrade.All.Select(static trade => Ware.Of(trade.Brings, trade.Price))]);
        return new WindowFrame("Orbs/ShopTitle", stall, Leave, new Row { Gap = 8, Content = [new GoodsPill(GoodsType.Diamond) { Width = 180 }, new GoodsPill(GoodsType.OrbDust) { Width = 140 }] });
    }

    void Ask(int number)
    {
        var trade = OrbTrade.All[number];
        string goods = Scene.Terms[GoodsKind.Of(trade.Brings.Kind).Name];
        UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["Orbs/ShopTitle"], Scene.Terms.Format("Orbs/BuyAsk", goods, Words.Amount(trade.Brings.Count)), () => Buy(trade));
    }

    static void Buy(OrbTrade trade)
    {
        if (trade.Buy() is { } bought) ItemEarnPopup.ShowPopup([bought]);
    }
}
