/*
 * Builds a message from a title, a text and one to three buttons, and hands it to the running
 * game's MessageBoxes, which holds the open ones. The plain overloads fill in captions and end in
 * the private Show. Those that go on top, carry the server flag or warn of loss call Boxes.Show
 * themselves, because Show has no way to set these.
 */
namespace Tarnwick.Game.Core;

/// <summary>Opens message boxes with one to three answers. An answer without an action only closes its box.</summary>
public static partial class UI_PopUp
{
    public static int iPopUpCnt => Boxes.Open.Count;

    /// <summary>
    /// Looked up at each use, so it follows the current RunningGame.
    /// </summary>
    static MessageBoxes Boxes => RunningGame.Current.Get<MessageBoxes>();

    public static void MakePopUp_ERROR(string title, string message) => MakePopUp_OK(title, message, false);

    /// <summary>
    /// The type of the third argument picks the overload: a bool comes here, where OK only closes
    /// the box; an Action gives OK something to do.
    /// </summary>
    public static void MakePopUp_OK(string title, string message, bool isServer) =>
        Boxes.Show(new(title, message, false, new MessageButton(TD.OK)) { IsServer = isServer });

    public static void MakePopUp_OK(string title, string message, Action ok) => MakePopUp_OK(title, message, TD.OK, ok);

    public static void MakePopUp_OK(string title, string message, string okCaption, Action? ok) => Show(title, message, new MessageButton(okCaption, ok));

    public static void MakePopUp_OK_Uppest(string title, string message, Action ok) =>
        Boxes.Show(new(title, message, true, new MessageButton(TD.OK, ok)));

    /// <summary>
    /// Without actions, both answers only close the box, so the caller can't tell which was chosen.
    /// </summary>
    public static void MakePopUp_OK_CANCEL(string title, string message, Action? ok = null, Action? cancel = null) =>
        MakePopUp_OK_CANCEL(title, message, TD.POPUP_OK, ok, TD.POPUP_CANCEL, cancel);

    public static void MakePopUp_OK_CANCEL(
        string title, string message, string okCaption, Action? ok, string cancelCaption, Action? cancel = null) =>
        Show(title, message, new MessageButton(okCaption, ok), new MessageButton(cancelCaption, cancel));

    /// <summary>For what ends an account, a run or gifts, or throws away what she has: only a click says yes.</summary>
    public static void AskBeforeLoss(string title, string message, Action yes) =>
        Boxes.Show(new(title, message, false, new MessageButton(TD.POPUP_OK, yes), new MessageButton(TD.POPUP_CANCEL)) { WarnsOfLoss = true });

    public static void MakePopUp_OK_CANCEL_Uppest(
        string title, string message, string okCaption, Action ok, string cancelCaption, Action cancel) =>
        Boxes.Show(new(title, message, true, new MessageButton(okCaption, ok), new MessageButton(cancelCaption, cancel)));

    /// <summary>
    /// Only a null cancelCaption falls back to TD.POPUP_CANCEL; an empty one is kept.
    /// </summary>
    public static void MakePopUp_OK_MID_CANCEL(
        string title, string message, string okCaption, Action? ok, string middleCaption, Action? middle, string? cancelCaption = null, Action? cancel = null) =>
        Show(title, message, new MessageButton(okCaption, ok), new MessageButton(middleCaption, middle), new MessageButton(cancelCaption ?? TD.POPUP_CANCEL, cancel));

    /// <summary>
    /// The buttons keep the order of the arguments, and the false matches the true that the _Uppest
    /// methods pass.
    /// </summary>
    static void Show(string title, string message, params MessageButton[] buttons) => Boxes.Show(new(title, message, false, buttons));
}
