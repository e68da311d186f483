using Tarnwick.Game.App;

namespace Tarnwick.Game.UI;

/// <summary>Opens message boxes.</summary>
public static partial class UI_PopUp
{
    public static int iPopUpCnt => Boxes.Open.Count;

    public static bool isServerPopup => Boxes.IsServerPopup;

    static MessageBoxes Boxes => RunningGame.Current.Get<MessageBoxes>();

    public static void MakePopUp_ERROR(string title, string message) => MakePopUp_OK(title, message, false);

    public static void MakePopUp_OK(string title, string message, bool isServer)
    {
        Boxes.IsServerPopup = isServer;
        Boxes.Show(new(title, message, false, new MessageButton(TD.OK)));
    }

    public static void MakePopUp_OK(string title, string message, Action ok) =>
        Boxes.Show(new(title, message, false, new MessageButton(TD.POPUP_OK, ok)));

    public static void MakePopUp_OK_Uppest(string title, string message, Action ok) =>
        Boxes.Show(new(title, message, true, new MessageButton(TD.POPUP_OK, ok)));

    public static void MakePopUp_OK_CANCEL(string title, string message, Action ok) =>
        Boxes.Show(new(title, message, false, new MessageButton(TD.POPUP_OK, ok), new MessageButton(TD.POPUP_CANCEL)));

    public static void MakePopUp_OK_CANCEL_Uppest(
        string title, string message, string okCaption, Action ok, string cancelCaption, Action cancel) =>
        Boxes.Show(new(title, message, true, new MessageButton(okCaption, ok), new MessageButton(cancelCaption, cancel)));
}
