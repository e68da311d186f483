namespace Tarnwick.Game.UI;

/// <summary>Rewards that are claimed at once get their ticks one after another.</summary>
public sealed class ClaimRun
{
    const float Apart = .06f, Longest = .6f;

    /// <summary>From the last tick on, until its goods have reached their counter.</summary>
    const float Enjoyed = .8f;

    long _frame = -2;
    int _ticks;

    static ClaimRun Ins => RunningGame.Current.Get<ClaimRun>();

    static long Frame => RunningGame.Current.Get<Scene>().Clock.Frame;

    /// <summary>Something is paid, and will be shown as claimed in this frame or, after a click, in the next.</summary>
    public static void Begin() => (Ins._frame, Ins._ticks) = (Frame, 0);

    /// <summary>How long the next tick waits, and the reward window behind it; null where a place is only looked at anew.</summary>
    public static float? Next()
    {
        if (Frame - Ins._frame > 1) return null;
        float wait = Math.Min(Ins._ticks++ * Apart, Longest);
        WindowLayer.HoldBack(PopupManager.instance.Find(GameScenePopupIndex.ItemEarnPopup), wait + Enjoyed);
        return wait;
    }
}
