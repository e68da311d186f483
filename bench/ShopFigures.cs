/*
 * Buys each product that is priced in money and times the whole run. The game asks for an order,
 * QuickStore answers the purchase at once with a request to verify it, and the goods are claimed
 * from the mailbox. DirectLine hands replies to the scene, so steps between these calls carry the
 * purchase on.
 */
using System.Diagnostics;
using Tarnwick.Bench.Server;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.Net;
using Tarnwick.Server;

namespace Tarnwick.Bench;

/// <summary>The whole road of a purchase, from the server's order to the goods of its mail.</summary>
static class ShopFigures
{
    public static readonly Figure[] All =
    [
        new("All products bought, verified and claimed", "s", 10, 15, Bought),
    ];

    static double Bought()
    {
        using var server = new GameServer(new() { StoreKey = [1, 2, 3] });
        using var game = new TarnwickGame(new GameOptions());
        ZtServerAction.Ins.MoneyStore = RunningGame.Current.Put<MyIAPManager>(new QuickStore());
        DirectLine.SignIn(game, server, "guest");
        var watch = Stopwatch.StartNew();
        foreach (var product in StoreProduct.All.Where(static product => product.Price.IsMoney))
        {
            ZtServerAction.Ins.payload_generate_doing(product.Id);
            // The order and its verification both need steps to get through, and only then is
            // there mail to claim.
            Step(game, 4);
            Mailbox.Ins.ClaimAll();
            // The last open box is pressed first, until none is left, so that no message stays
            // open over the next purchase.
            var boxes = RunningGame.Current.Get<MessageBoxes>();
            while (boxes.Open is [.., var box]) boxes.Press(box, box.Buttons[0]);
            Step(game, 2);
        }
        // The sum covers all products, also those not sold for money, so the check holds only
        // while those others carry no points.
        int earned = StoreProduct.All.Sum(static product => product.Price.Points);
        if (Mailbox.Ins.Letters.Any() || DB_PlayerGameData.Ins.vip.Value != earned) throw new InvalidOperationException("Something bought hasn't arrived.");
        return watch.Elapsed.TotalSeconds;
    }

    static void Step(TarnwickGame game, int steps)
    {
        for (int i = 0; i < steps; i++) game.Scene.Step();
    }

    /// <summary>Sells without asking.</summary>
    sealed class QuickStore : MyIAPManager
    {
        public override void StartPurchase(string sku, string order) => ZtServerAction.Ins.payload_verify_doing(sku, order);
    }
}
