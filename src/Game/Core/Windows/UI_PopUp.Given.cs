namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public static partial class UI_PopUp
{
    public static bool isServerPopup => Boxes.IsServerPopup;
}
