namespace Tarnwick.Game.Core;

/// <summary>The waits that timed tasks yield. A wait is a plain value, so none needs to be kept.</summary>
public static class WaitForSecondPooler
{
    public static Wait GetWaitForSeconds(float second) => Wait.Seconds(second);

    /// <summary>Goes on through a pause, whenever it began.</summary>
    public static Wait GetWaitForRealSeconds(float second) => Wait.RealSeconds(second);
}
