using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>The one way to buy a product, whatever it asks for.</summary>
public static class ProductSale
{
    /// <summary>From so many diamonds on the player is asked first.</summary>
    const double MuchToSpend = 30_000;

    const int MostOfSevenDays = 3;

    public static void Buy(this StoreProduct product)
    {
        var now = product.ForNow;
        if (now.State == ProductState.SoldOut && now.Price.IsMoney) UI_Controller.Ins.ShowToast(TD.Text("New/Shop_Popup_BuyAlready"));
        if (now.State != ProductState.ForSale) return;
        if (now.Price.IsMoney) Order(now);
        else if (now.Price.Ad is { } ad) ZtAds.Ins.Show_RewardedAd(ad, () => Take(now));
        else if (now.Price.Goods is { Count: >= MuchToSpend, IsOwned: true })
            UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("New/Menu_Shop"), TD.Text("New/Shop_Dice_Buy_Check"), () => Take(now));
        else Take(now);
    }

    static void Order(StoreProduct product)
    {
        if (SignedIn.Ins.bLogined) ZtServerAction.Ins.payload_generate_doing(product.Id);
        else UI_PopUp.MakePopUp_OK(TD.Text("New/Popup_Guidance"), TD.Text("Product/NoServer"), false);
    }

    /// <summary>Tested again, since an ad or a question lies between the press and this.</summary>
    static void Take(StoreProduct product)
    {
        if (product.State != ProductState.ForSale || product.Price.Goods is { IsOwned: false }) return;
        DB_Pref.SaveTogether(() =>
        {
            if (product.Price.Goods is { } price) Pay(price);
            product.Effect.Apply();
        });
        ItemEarnPopup.ShowPopup([.. product.Contents]);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnDiamondChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
    }

    static void Pay(GoodsAmount price)
    {
        price.Take();
        var bought = DB_PlayerGameData.Ins.sevenBuyItemCnt;
        if (bought.Value < MostOfSevenDays) bought.Value++;
    }
}
