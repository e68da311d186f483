namespace Tarnwick.Game.Core;

/// <summary>Tells how a purchase went, in a message box as long as it has no window of its own.</summary>
public sealed class PurchasePopup
{
    public static PurchasePopup Ins => RunningGame.Current.Get<PurchasePopup>();

    public void SetPopup(string content) => UI_PopUp.MakePopUp_OK(TD.SHOP, content, false);
}
