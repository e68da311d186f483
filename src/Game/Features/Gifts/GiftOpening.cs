/*
 * Looks up what a gift box holds and opens the present one when the player presses. Press does
 * nothing without a box and shows a toast with the time left if it isn't ready; otherwise Open
 * takes the box, grants its gifts, shows them and asks for a cloud save.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gifts;

/// <summary>What the gift boxes hold, and how one is opened.</summary>
static class GiftOpening
{
    /// <summary>
    /// Indexed by the box's Number, so the rows of the table have to stand in that order.
    /// </summary>
    static readonly MailGift[][] Contents = GameTable.Open("gift-boxes.csv").Read(static row => row.Read("gifts", MailGift.ParseAll));

    public static IEnumerable<ItemEarnDataContainer> Of(GiftBox box) => Contents[box.Number].Select(static gift => gift.Promised);

    /// <summary>One that isn't ready yet tells how long it takes.</summary>
    public static void Press()
    {
        var boxes = GameManager.instance.GiftBoxes;
        if (boxes.Present is not { } box) return;
        // Rounded up, so .4 seconds left reads as 1 and not as 0.
        if (boxes.IsReady) Open(boxes, box);
        else UI_Controller.Ins.ShowToast(TextTable.Fill(TD.Text("Gifts/OpensIn"), CountdownLabel.Write((long)Math.Ceiling(boxes.SecondsLeft))));
    }

    static void Open(GiftBoxes boxes, GiftBox box)
    {
        MailGrant? grant = null;
        // Taking the box and granting its gifts go into one save, so that neither is stored
        // without the other. The action has to run before SaveTogether returns, as grant is used
        // right after it.
        DB_Pref.SaveTogether(() =>
        {
            boxes.Take();
            grant = new(Contents[box.Number]);
        });
        grant!.Tell();
        ItemEarnPopup.ShowPopup(grant.Rewards);
        // a second click would close them unseen
        UI_Controller.Ins.SetTouchBlockFront(1);
        if (box.Number == 0) ZtAppServices.Ins.LogEvent("REWARD_CASH_COMPLETE_1");
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.FriendsBoxOpened, true);
    }
}
