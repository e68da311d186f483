using Tarnwick.Game.Features.Offers;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Frame;

/// <summary>All that is for sale, and what is free today. Opened with the number of a tab, it begins there.</summary>
public sealed class ShopPopup() : PopupObjectParent(WindowKind.Full)
{
    const float TabsWidth = 1380;

    readonly Node _purse = new() { Width = 178, Height = 44 };
    TabPages _pages = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        Review();
        _pages.Show(myArgs as int? ?? (ShopTab.HasOffers ? ShopTab.Offers : ShopTab.Diamonds));
    }

    protected override Node Build()
    {
        _pages = new TabPages(
        [
            new("Shop/Diamonds", static () => ShelfPage.Of("Diamonds", "free_diamonds"), Badge: "Shop/Diamonds"),
            new("Shop/Items", static () => new ItemsPage()),
            new("Shop/Packs", Packs, Badge: "Shop/Packages"),
            new("Shop/Monthly", Monthly, Badge: "Shop/Monthly"),
            new("Shop/Special", static () => ShelfPage.Of("Special", "free_special"), Badge: "Shop/Special"),
            new("Shop/Special2", static () => ShelfPage.Of("Special2", "free_special2"), Badge: "Shop/Special2"),
            new("Shop/Events", Events, Badge: "Shop/Events", IsHidden: static () => !ShopTab.HasEvents),
            new("Shop/FirstBuy", static () => new FirstBuyPage(), Badge: "Shop/FirstPurchase", IsHidden: static () => !ShopTab.HasFirstBuy),
            new("New/Item_Mileage", static () => new MileagePage(), IsHidden: static () => !ShopTab.HasMileage),
            new("Shop/Offers", static () => new OffersPage(), IsHidden: static () => !ShopTab.HasOffers),
        ], inTitle: true);
        _pages.Changed += ShowPurse;
        this.Follows([Purchases.OnPurchaseItemUIUpdate, DB_PlayerGameData.Ins.bonusGetCnt, LimitedOffers.Ins], Review);
        var beside = new Row { Gap = Style.Gap, Content = [_pages.Tabs.Sized(TabsWidth, 46), _purse] };
        return new WindowFrame("Menu/Shop", _pages, Leave, beside);
    }

    /// <summary>A tab may have come or gone, even the one that shows.</summary>
    void Review()
    {
        _pages.Review();
        if (!_pages.Tabs[_pages.Chosen].Active) _pages.ShowFirst();
    }

    /// <summary>What this page takes besides money.</summary>
    void ShowPurse(int page)
    {
        _purse.DestroyKids();
        _purse.Add(new GoodsPill(page == ShopTab.Mileage ? GoodsType.Mileage : GoodsType.Diamond) { Width = 178 });
    }

    /// <summary>What is sold once in a life goes when it is bought, and an offer when it has begun.</summary>
    static ShelfPage Packs() => new(
        FreeStall.Of("free_packs"), new PurchaseDaysPanel(),
        new ProductShelf(
            static () => Shelves.Of("Packs").Where(static pack =>
                pack is { Offer: null or { IsFresh: true } } and not { State: ProductState.SoldOut, Limit.Period: ResetPeriod.Ever }),
            LimitedOffers.Ins));

    static Row Monthly() => new()
    {
        Fills = true,
        Gap = Style.Margin,
        Items = Align.Stretch,
        Content = [new SubscriptionCard(StoreProduct.Of("vardolin_month_supply"), Style.Sky), new SubscriptionCard(StoreProduct.Of("vardolin_month_summon"), Style.Coral)],
    };

    static ShelfPage Events() => new(
        FreeStall.Of("free_gift"), null,
        new ProductShelf(static () => ShopTab.HasLaunchingPacks ? Shelves.Of("Launching") : []),
        new TimeLeft(static () => Today.Ins.SecondsLeft(ResetPeriod.Month), "Shop/MonthEnds"),
        new ProductShelf(static () => Shelves.Of("Events")));
}
