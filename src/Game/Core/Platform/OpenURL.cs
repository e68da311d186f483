namespace Tarnwick.Game.Core;

/// <summary>The game's pages on the web.</summary>
public static partial class OpenURL
{
    public static void UpdateURL() => Open(ServerLinks.Ins["URL_MARKET_GOOGLEPLAY"]);

    /// <summary>A page without an address isn't there yet, and a click that does nothing would look broken.</summary>
    public static void Open(string address)
    {
        if (address == "") UI_Controller.Ins.ShowToast(TD.FUNCTION_DEVELOPING);
        else OS_Support.Ins.OpenAddress(address);
    }
}
