/*
 * Tests the shop window as a player sees it: its layout on every tab, cards that vanish once sold
 * out, and the return of goods when a day or week turns. Open builds a game with the window
 * showing, for a new player or for one who has paid; Show switches tabs and lets the page settle.
 * Free and Cards then search the whole scene for live nodes, so the tests judge what is on display
 * and not the counters behind it. The player's data is changed in place, and the window has to
 * follow while it is open.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

public class ShopWindowTests
{
    /// <summary>
    /// FirstBuy is the index of the tab that disappears once its bonus is used up; Tabs bounds the
    /// loop over all pages.
    /// </summary>
    const int Tabs = 10, FirstBuy = 7;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_tab_fits_in_both_languages(bool hasPaid)
    {
        using var game = Open(hasPaid);
        var window = PopupManager.instance.Find(GameScenePopupIndex.ShopPopup);
        var pages = window.Find<TabPages>();
        foreach (string language in new[] { "en", "ko" })
        {
            game.Scene.Terms.Language = language;
            GlobalEventModule.EmitEvent(GlobalEventModule_EventNames.DataChanged.OnLanguageChanged);
            for (int tab = 0; tab < Tabs; tab++)
            {
                // Which tabs are active depends on the player, so a hidden one is passed over and
                // not shown by force.
                if (!pages.Tabs[tab].Active) continue;
                pages.Show(tab);
                game.Run(.3);
                Screens.Check(game, window, $"shop{tab}-{language}{(hasPaid ? "-paid" : "")}", 1920, 1080);
            }
        }
    }

    [Fact]
    public void The_free_pack_is_taken_once_and_is_back_when_the_day_turns()
    {
        using var game = Open(hasPaid: false);
        Player.adFree.Value = 2;
        Show(game, ShopTab.Packs);
        game.Click(Free(game)!);
        Assert.Equal((300, 3, 1), (Player.diamond.Value, Player.characterSummonTicket.Value, Player.buyCntFreePack[0].Value));
        // The earnings popup is closed first, then the search must find no free button any more.
        game.Close(GameScenePopupIndex.ItemEarnPopup);
        Assert.Null(Free(game));
        // Clearing the counter stands for the new day; the open window has to notice it without an
        // event.
        Player.buyCntFreePack[0].Value = 0;
        game.Run(.1);
        Assert.NotNull(Free(game));
    }

    /// <summary>The server turns day and week; nobody has touched the shop meanwhile.</summary>
    [Fact]
    public void The_day_and_the_week_turn_while_the_shop_is_open()
    {
        const string Weekly = "vardolin_weekly_s1";
        using var server = new ServerInMemory();
        using var game = new HeadlessGame();
        server.Serve(game, "guest");
        Player.fSelCha.Value = Player.equippedCharacter.Value = 1;
        game.Game.Load(new MainScene());
        game.Run(.5);
        (Player.buyCntFreePack[0].Value, Player.weeklySummonPackBuyCnt[0].Value) = (1, 5);
        game.Open(GameScenePopupIndex.ShopPopup, ShopTab.Packs);
        Assert.Null(Free(game));
        Turn(ResetPeriod.Day);
        Assert.NotNull(Free(game));
        // The weekly card was sold out at 5 and must remain so after the day has turned; its buy
        // button comes back with the week.
        Assert.DoesNotContain(game.Find<ProductCard>(Weekly).Everything(), static node => node.Name == "buy");
        Turn(ResetPeriod.Week);
        Assert.Contains(game.Find<ProductCard>(Weekly).Everything(), static node => node.Name == "buy");

        void Turn(ResetPeriod period)
        {
            // Jumps to one second before the turn and then runs two, so the change happens while
            // the game is running and not during the jump.
            game.Clock.Pass(TimeSpan.FromSeconds(Today.Ins.SecondsLeft(period) - 1));
            game.Run(2);
        }
    }

    [Fact]
    public void What_is_sold_once_in_a_life_goes_and_a_tab_that_is_done_leaves_the_others_their_numbers()
    {
        using var game = Open(hasPaid: true);
        var pages = Show(game, ShopTab.Packs);
        Assert.Contains(Cards(game), static card => card.Name == "vardolin_newbie");
        Player.buyCntBeginSupPack.Value = 1;
        // Tells the window about the purchase, since the counter was written directly.
        GlobalEventModule.EmitEvent(GlobalEventModule_EventNames.Purchases.OnPurchaseItemUIUpdate);
        game.Run(.1);
        Assert.DoesNotContain(Cards(game), static card => card.Name == "vardolin_newbie");

        // The tab is open at the moment its last bonus is taken, so the window must move to
        // Diamonds and hide it. The tabs behind it keep their indexes, which is why Mileage can
        // still be opened by its number.
        pages.Show(FirstBuy);
        Player.bonusGetCnt.Value = 3;
        game.Run(.1);
        Assert.Equal((ShopTab.Diamonds, false), (pages.Chosen, pages.Tabs[FirstBuy].Active));
        pages.Show(ShopTab.Mileage);
        game.Run(.1);
        game.Click(game.Find<Node>("New/Item_SoulKey"));
        Assert.Equal(1, UI_PopUp.iPopUpCnt);
    }

    /// <summary>She begins it herself; then it stands among those that run, with its time left.</summary>
    [Fact]
    public void The_offer_of_a_life_without_ads_waits_on_its_shelf_until_she_opens_it()
    {
        using var game = Open(hasPaid: false);
        Show(game, ShopTab.Packs);
        // Clicking the offer starts it and opens its popup; the card leaves this shelf at once.
        game.Click(game.Find<ProductCard>("offer 5"));
        game.Run(.2);
        Assert.True(PopupManager.instance.IsOpen(GameScenePopupIndex.HotDealPopup));
        Assert.DoesNotContain(Cards(game), static card => card.Name == "offer 5");
        // The popup is closed without buying, and the offer must still be found among the running
        // ones.
        PopupManager.instance.HidePopup(GameScenePopupIndex.HotDealPopup);
        Show(game, ShopTab.Offers);
        Assert.Contains(game.Find<ProductCard>("vardolin_hot_adbuff").Everything().OfType<Label>(), static label => label.Text == "1d 5h");
    }

    /// <summary>
    /// Returns null when no live node has that name, which the tests take to mean that the pack is
    /// gone.
    /// </summary>
    static Node? Free(HeadlessGame game) => game.Scene.Root.Everything().FirstOrDefault(static node => node is { IsLive: true, Name: "free" });

    static IEnumerable<ProductCard> Cards(HeadlessGame game) => game.Scene.Root.Everything().OfType<ProductCard>().Where(static card => card.IsLive);

    /// <summary>
    /// Needs the shop popup to be open, and runs the game briefly so that the new page is laid out
    /// before anyone searches it.
    /// </summary>
    static TabPages Show(HeadlessGame game, int tab)
    {
        var pages = PopupManager.instance.Find(GameScenePopupIndex.ShopPopup).Find<TabPages>();
        pages.Show(tab);
        game.Run(.2);
        return pages;
    }

    /// <summary>
    /// The caller has to dispose the game. The player's data is filled in before the popup opens,
    /// so the first page is already built from it.
    /// </summary>
    static HeadlessGame Open(bool hasPaid)
    {
        var game = new HeadlessGame();
        game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        ZtGameSetting.Ins.i_mileage_on_off = 1;
        if (hasPaid)
        {
            (Player.vipAcc.Value, Player.vip.Value, Player.diamond.Value) = (16_000, 16_000, 250_000);
            (Player.stageClearIndex.Value, Player.sumCharacterTicketSummonCount.Value) = (320, 100_000);
            (Player.bonusAttDate.Value, Player.bonusGetCnt.Value) = (2, 1);
            (Player.buyCntFreePack[0].Value, Player.buyCntFreePack[1].Value, Player.weeklySummonPackBuyCnt[0].Value, Player.buyCntDiaOp150000.Value) = (1, 1, 5, 1);
            // Fixed remaining times keep the countdowns on the cards the same from run to run.
            Today.Ins.EndsIn(ResetPeriod.Day, 20_000);
            Today.Ins.EndsIn(ResetPeriod.Week, 280_000);
            Today.Ins.EndsIn(ResetPeriod.Month, 900_000);
            StoreProduct.Of("vardolin_month_supply").Subscription!.Begin();
            StoreProduct.Of("vardolin_month_summon").Subscription!.Begin();
            // Set after Begin, so that this value stands whatever the subscription has written:
            // one pack has nothing to claim.
            Player.availMonthSummonPack.Value = 0;
        }
        game.Open(GameScenePopupIndex.ShopPopup);
        return game;
    }
}
