/*
 * Sells bait, packs and the monthly offer on tab pages. Choosing a bait in the stall opens the
 * shared _amounts card over the pages, and leaving the page, changing the tab or starting the
 * window closes it. Two server settings decide which offers exist, and the tabs and the list of
 * packs both follow them.
 */
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>Bait for diamonds, packs, and the month's energy with what halves the time of a cast.</summary>
public sealed class FishingShopPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const int Columns = 3;
    const float CardHeight = 354, DayHeight = 72, OddsHeight = 150;
    const string Boost = "vardolin_fishing_boost";

    /// <summary>
    /// Shown in this order, with the boost after them when the month is sold: six cards, which fill
    /// two rows of three.
    /// </summary>
    static readonly string[] Packs = ["free_fishing", "vardolin_fishing_pack3", "vardolin_fishing_pack2", "vardolin_fishing_pack1", "vardolin_fishing_bite"];

    readonly BaitAmounts _amounts = new();

    /// <summary>
    /// A lock of 0 means that the offer is open. This one governs both the monthly tab and the
    /// boost card among the packs.
    /// </summary>
    static bool HasMonth => ZtGameSetting.Ins.i_fishing_premium_lock == 0;

    static bool HasPacks => ZtGameSetting.Ins.i_fishing_package_lock == 0;

    public override void PopupStart()
    {
        base.PopupStart();
        _amounts.Active = false;
    }

    public override bool LeavePage()
    {
        // Returns true only if the card of amounts was open and has now been closed.
        bool wasShown = _amounts.Active;
        _amounts.Active = false;
        return wasShown;
    }

    protected override Node Build()
    {
        // The tab of packs goes only when both offers are locked, since the boost card still
        // stands there when the month alone is open.
        var pages = new TabPages(
        [
            new("Fishing/Bait", MakeStall),
            new("Shop/Packs", MakePacks, Badge: "Menu/Fishing/Shop", IsHidden: static () => !HasPacks && !HasMonth),
            new("Fishing/Monthly", MakeMonth, Badge: "Menu/Fishing/Month", IsHidden: static () => !HasMonth),
        ], inTitle: true);
        // The amounts belong to a bait of the stall, so the card must not stay over another tab.
        pages.Changed += _ => _amounts.Active = false;
        var beside = new Row { Gap = Style.Gap, Content = [pages.Tabs.Sized(480, 46), new GoodsPill(GoodsType.Diamond) { Width = 170 }] };
        return new WindowFrame("Fishing/ShopTitle", new Node { Fills = true, Content = [new Column { Fills = true, Content = [pages.Growing()] }, _amounts] }, Leave, beside);
    }

    static Row MakeMonth() => new() { Fills = true, Items = Align.Stretch, Content = [new SubscriptionCard(StoreProduct.Of("vardolin_fishing_daily"), Style.Sky, DayHeight)] };

    /// <summary>The help that lasts goes with the month, where the server closes one of them.</summary>
    static Grid MakePacks() => new()
    {
        Fills = true,
        Columns = Columns,
        CellHeight = CardHeight,
        Gap = Style.Gap,
        Content = (HasPacks ? Packs : []).Concat(HasMonth ? [Boost] : []).Select(static id => StoreProduct.Of(id).MakeCard()),
    };

    Column MakeStall()
    {
        // The stall reports a position in this list, so the wares shown below must keep the same
        // order and length, or a click would open the wrong bait. Endless bait is not for sale.
        Bait[] sold = [.. Bait.All.Where(static bait => !bait.IsEndless)];
        var stall = new ExchangeStall(Style.Sky, number => _amounts.Show(sold[number]), "Fishing/TooDear", columns: Columns) { Grow = 1 };
        // Written anew when goods change or when one of the daily purchase counts does, because
        // both the price that can be paid and the stock left depend on them. Prices are for a
        // single piece.
        stall.Follows([DataChanged.OnGoodsChanged, .. DB_PlayerGameData.Ins.fishShopLimit.Select(static bought => (Watched)bought)], () =>
            stall.Show([.. sold.Select(static bait => Ware.Of(new(bait.Goods, 1), bait.PriceOf(1), new(bait.Left, bait.DailyLimit, StockPeriod.Day)))]));
        // One panel of odds for each bait sold, in the stall's order and with equal shares of the
        // width.
        var odds = sold.Select(static bait => new Panel(Style.Card)
        {
            Grow = 1,
            Height = OddsHeight,
            Content =
            [
                new Column
                {
                    Fills = true,
                    Gap = Style.Gap,
                    Along = Align.Center,
                    Items = Align.Center,
                    Content = [Words.Term("Fishing/Bites", Style.BodyText, Align.Center), new BaitOdds(bait)],
                },
            ],
        });
        return new Column { Fills = true, Gap = Style.Gap, Items = Align.Stretch, Content = [stall, new Row { Gap = Style.Gap, Content = odds }] };
    }
}
