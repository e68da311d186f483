namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    // Popup switches
    public readonly NumberedSetting<int> i_popup_idx = new(0, new int[121]);

    // Badges
    [Loads(250)] public int i_reddot_idx;
}
