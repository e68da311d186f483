/*
 * Buys every product sold for money, one after another in the same game, and compares what arrives
 * with what its card listed beforehand. QuickStore takes the place of the real store and passes
 * each order straight on to verification. Goods that come by mail are claimed from the mailbox,
 * and Written turns both promise and delivery into text of the same form so that they can be
 * compared.
 */
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

public sealed class EveryPurchaseTests : IDisposable
{
    readonly HeadlessGame _game = new();
    readonly ServerInMemory _server = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The doubled diamonds come first, since they are what the plain ones sell until then.</summary>
    static IEnumerable<StoreProduct> OfTheStore =>
        StoreProduct.All.Where(static product => product.Price.IsMoney).OrderByDescending(static product => product.Id.EndsWith("x2", StringComparison.Ordinal));

    [Fact]
    public void Each_brings_what_its_card_promised_and_counts_once()
    {
        // The store is in place before the server and the first purchase, so no order can reach a
        // real one.
        ZtServerAction.Ins.MoneyStore = RunningGame.Current.Put<MyIAPManager>(new QuickStore());
        _server.Serve(_game, "guest");
        _game.Heartbeat();
        Player.stageClearIndex.Value = 300;
        Player.anvilLevel.Value = 20;
        Player.sumCharacterTicketSummonCount.Value = 1_000_000;
        // Letters up to this number were there before the first purchase and are never taken for a
        // parcel.
        long last = Mailbox.Ins.Letters.Max(static letter => letter.Number);
        foreach (var product in OfTheStore)
        {
            // Contents, points and limit are read before buying, since the purchase itself can
            // change them: plain diamonds bring less once their doubled offer is used.
            string promised = Written(product.Contents);
            int points = Player.vip.Value, bought = product.Limit.Bought;
            product.Buy();
            for (int i = 0; i < 4; i++) _game.Step();
            // The id stands on both sides so that a failure names the product.
            Assert.Equal((product.Id, points + product.Price.Points), (product.Id, Player.vip.Value));
            // A Most of 0 means that there is no limit whose count could be checked.
            if (product.Limit.Most > 0) Assert.Equal((product.Id, bought + 1), (product.Id, product.Limit.Bought));
            MyIAPManager.Ins.TellWhatCame();
            if (Mailbox.Ins.Letters.LastOrDefault(letter => letter.Number > last) is { } parcel) Claim(parcel);
            // Products without contents, such as those that just unlock something, have nothing to
            // compare here.
            if (promised != "") Assert.Equal($"{product.Id}: {promised}", $"{product.Id}: {Written(ItemEarnPopup.itemEarnDataList)}");
            PopupManager.instance.HidePopupAll();
            _game.Step();
        }
        // After all purchases every subscription must have been started and have something to
        // claim.
        Assert.All(StoreProduct.All.Where(static product => product.Subscription != null), static product => Assert.True(product.Subscription!.CanClaim));
    }

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    void Claim(Letter letter)
    {
        // Claiming may open message boxes, so the newest is answered with its first button until
        // none is left.
        Mailbox.Ins.Claim(letter);
        var boxes = RunningGame.Current.Get<MessageBoxes>();
        while (boxes.Open is [.., var box]) boxes.Press(box, box.Buttons[0]);
        for (int i = 0; i < 3; i++) _game.Step();
    }

    /// <summary>What luck has chosen counts as what the card calls it.</summary>
    static string Written(IEnumerable<ItemEarnDataContainer> lines) => string.Join(", ", lines
        .GroupBy(static line => line.item switch
        {
            "characterUR" => "urSummonTicket",
            "warriorStone" or "commanderStone" or "wizardStone" => "classStone",
            _ => line.item,
        })
        .Select(static same => $"{same.Key} {same.Sum(static line => line.itemCount)}"));

    /// <summary>Sells without asking.</summary>
    sealed class QuickStore : MyIAPManager
    {
        /// <summary>
        /// Skips the payment and goes on with the step that verifies the order, so contents and
        /// counters are booked by the game's own code.
        /// </summary>
        public override void StartPurchase(string sku, string order) => ZtServerAction.Ins.payload_verify_doing(sku, order);
    }
}
