using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>
/// The game's side of the store: prices, purchases on their way to the server, and those that the store still holds
/// from an earlier run.
/// </summary>
public partial class MyIAPManager : IMoneyStore
{
    const int AlreadyOnItsWay = 1, ProductUnavailable = 2, UserCancelled = 4;

    readonly Queue<Action> _news = [];

    public static MyIAPManager Ins => RunningGame.Current.Find<MyIAPManager>() ?? RunningGame.Current.Put(new MyIAPManager());

    public bool isInitiated { get; private set; }

    /// <summary>The player has signed in: what she bought and never got is on its way again.</summary>
    public void Init()
    {
        isInitiated = true;
        if (TestStore.Ins.IsDamaged) Tell(static () => UI_PopUp.MakePopUp_ERROR(TD.SHOP, TD.Text("Storage/PurchasesDamaged")));
        foreach (var (sku, token) in TestStore.Ins.Unconfirmed()) ProcessPurchase(sku, token);
    }

    public virtual string? GetPriceCurrencyCode(string sku) => Price(sku)?.Currency;

    public virtual decimal GetPriceNumber(string sku) => Price(sku)?.Amount ?? 0;

    /// <summary>The price as the player reads it, the same in every language.</summary>
    public string GetPriceCashItem(string sku) => StoreProduct.Find(sku)?.Price.Text ?? "ERROR";

    /// <summary>Opens the store's own purchase window.</summary>
    /// <param name="order">The server's, which becomes the receipt.</param>
    public virtual void StartPurchase(string sku, string order)
    {
        // the store's window takes over from the wait for the server
        UI_Controller.Ins.DismissProgressBar_Payload();
        if (StoreProduct.Find(sku) is not { } product)
        {
            HandlePurchaseFailed(ProductUnavailable);
            return;
        }
        if (WhyNot(product) is { } reason)
        {
            HandlePurchaseFailed(reason);
            return;
        }
        ZtAppServices.Ins.LogEvent("SHOP", "IAP_START", sku);
        // what she ordered before may have arrived while the window was open
        TestStore.Ask(product, GetPriceCashItem(sku), buys =>
        {
            if ((buys ? WhyNot(product) : UserCancelled) is { } reason) HandlePurchaseFailed(reason);
            else ProcessPurchase(sku, TestStore.Ins.Sell(product, order));
        });
    }

    /// <summary>
    /// The server has verified this purchase. Its effects and the note that it has had them are on the disk before the
    /// store forgets it: what a kill leaves pending is only confirmed after the restart.
    /// </summary>
    public virtual void ConfirmPendingPurchase(string sku, string token)
    {
        var product = StoreProduct.Find(sku);
        bool isNew = product != null && ProductGrant.Once(product, token);
        if (!DB_Pref.Store.Flush()) return;
        TestStore.Ins.End(token);
        if (isNew) ItemGranted(product!);
    }

    /// <summary>The server will never take this receipt.</summary>
    public virtual void TakeBack(string token) => TestStore.Ins.End(token);

    /// <summary>Shows something now, or when the main scene is there.</summary>
    public void Tell(Action show)
    {
        if (Player.instance is null) _news.Enqueue(show);
        else show();
    }

    /// <summary>The main scene is there.</summary>
    public void TellWhatCame()
    {
        while (_news.TryDequeue(out var show)) show();
    }

    /// <summary>The store's reason not to sell it now; null if it does.</summary>
    static int? WhyNot(StoreProduct product) =>
        TestStore.Ins.IsOnItsWay(product.Id) ? AlreadyOnItsWay : product.State != ProductState.ForSale ? ProductUnavailable : null;

    static void ProcessPurchase(string sku, string token) => ZtServerAction.Ins.payload_verify_doing(sku, token);

    static void HandlePurchaseFailed(int reason) => ZtServerAction.Ins.IAP_Failed_Do(reason);

    /// <summary>Everybody hears of what is hers already.</summary>
    void ItemGranted(StoreProduct product)
    {
        SendAttribution(product.Id, product.TellsProgress);
        ZtAppServices.Ins.LogEvent("SHOP", "IAP_SUCCESS", product.Id);
        LimitedOffers.Ins.Review();
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(Purchases.OnPurchaseItemUIUpdate);
        Tell(() =>
        {
            SoundManager.instance.Play("Sounds/SFX/BuySound1");
            if (product.AtOnce.Any()) ItemEarnPopup.ShowPopup([.. product.Contents]);
        });
        ZtServerAction.Ins.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_PURCHASE_SUCCESS, true);
    }

    static (string Currency, decimal Amount)? Price(string sku) => StoreProduct.Find(sku)?.Price.In(SignedIn.Ins.iServerRegion);
}
