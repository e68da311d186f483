namespace Tarnwick.Game.Features.Settings;

// Kept without a caller: older notes know these names.
public sealed partial class AlramOptionPopup
{
    public static AlramOptionPopup instance => PopupManager.instance.Find<AlramOptionPopup>(GameScenePopupIndex.AlramOptionPopup);
}
