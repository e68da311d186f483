using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>
/// The game's side of the store: prices, purchases on their way to the server, and those that the store still holds
/// from an earlier run.
/// </summary>
public partial class MyIAPManager
{
    const int ProductUnavailable = 2, UserCancelled = 4;

    public static MyIAPManager Ins => RunningGame.Current.Find<MyIAPManager>() ?? RunningGame.Current.Put(new MyIAPManager());

    public bool isInitiated { get; private set; }

    /// <summary>The player has signed in: what she bought and never got is on its way again.</summary>
    public void Init()
    {
        isInitiated = true;
        foreach (var (sku, token) in TestStore.Ins.Unconfirmed()) ProcessPurchase(sku, token);
    }

    /// <summary>The currency of the product's local price, or null for one that isn't sold here.</summary>
    public virtual string? GetPriceCurrencyCode(string sku) => Price(sku)?.Currency;

    public virtual decimal GetPriceNumber(string sku) => Price(sku)?.Amount ?? 0;

    /// <summary>The price as the player reads it, the same in every language.</summary>
    public string GetPriceCashItem(string sku) => StoreProduct.Find(sku)?.Price.Text ?? "ERROR";

    /// <summary>Opens the store's own purchase window.</summary>
    public virtual void StartPurchase(string sku)
    {
        // the store's window takes over from the wait for the server
        UI_Controller.Ins.DismissProgressBar_Payload();
        if (StoreProduct.Find(sku) is not { } product)
        {
            HandlePurchaseFailed(ProductUnavailable);
            return;
        }
        ZtAppServices.Ins.LogEvent("SHOP", "IAP_START", sku);
        TestStore.Ins.Sell(product, GetPriceCashItem(sku), token =>
        {
            if (token is null) HandlePurchaseFailed(UserCancelled);
            else ProcessPurchase(sku, token);
        });
    }

    /// <summary>The server has verified this purchase; the store need not report it again.</summary>
    public virtual void ConfirmPendingPurchase(string sku, string token)
    {
        ItemGranted(sku);
        TestStore.Ins.Confirm(token);
    }

    static void ProcessPurchase(string sku, string token) => ZtServerAction.Ins.payload_verify_doing(sku, token);

    static void HandlePurchaseFailed(int reason) => ZtServerAction.Ins.IAP_Failed_Do(reason);

    /// <summary>The goods come by mail; here the purchase counts for what it is worth.</summary>
    static void ItemGranted(string sku)
    {
        if (StoreProduct.Find(sku) is not { } product) return;
        SoundManager.instance.Play("Sounds/SFX/BuySound1");
        // a pet makes her stronger as soon as it joins
        GrowthShop.Ins.Grow(product.Effect.Apply);
        SendAttribution(sku, product.TellsProgress);
        ZtAppServices.Ins.LogEvent("SHOP", "IAP_SUCCESS", sku);
        GlobalEventModule.EmitEvent(Purchases.OnPurchaseItemUIUpdate);
        ZtServerAction.Ins.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_PURCHASE_SUCCESS, true);
    }

    static (string Currency, decimal Amount)? Price(string sku) => StoreProduct.Find(sku)?.Price.In(SignedIn.Ins.iServerRegion);
}
