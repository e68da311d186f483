/*
 * Reports a purchase's outcome in a one-button box under the shop title, through UI_PopUp.
 */
namespace Tarnwick.Game.Core;

/// <summary>Tells how a purchase went.</summary>
public sealed class PurchasePopup
{
    public static PurchasePopup Ins => RunningGame.Current.Get<PurchasePopup>();

    public void SetPopup(string content) => UI_PopUp.MakePopUp_OK(TD.SHOP, content, false);
}
