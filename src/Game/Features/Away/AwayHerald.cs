using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Away;

/// <summary>Tells who comes back what her party has won, as soon as nothing else wants her attention.</summary>
public sealed class AwayHerald : Node
{
    readonly CalmMoment _calm = new();

    /// <summary>While the server has switched the window off, its goods are kept for later.</summary>
    public static bool HasNews => TimeAwayPay.IsWaiting && !PopupManager.IsSwitchedOff(GameScenePopupIndex.OfflineRewardPopup);

    protected override void OnFrame()
    {
        // where nobody is there to answer, nobody is asked
        if (HasNews && !GameOptions.Current.PlaysByItself && _calm.HasCome(Scene.Clock.RealDelta))
            PopupManager.instance.PopupByItself(GameScenePopupIndex.OfflineRewardPopup);
    }
}
