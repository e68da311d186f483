/*
 * Describes what a task waits for: TimedTask switches on Kind, counts Time down for the two kinds
 * of seconds, and for Until calls Subject, which must be a Func<bool>.
 */
namespace Tarnwick.Engine;

/// <summary>
/// Frame stands first, so a default Wait is over at the next step.
/// </summary>
public enum WaitKind { Frame, FixedStep, FrameDrawn, GameSeconds, RealSeconds, Until }

/// <summary>What a timed task yields until it goes on.</summary>
public readonly record struct Wait(WaitKind Kind, double Time = 0, object? Subject = null)
{
    public static readonly Wait Frame = new(WaitKind.Frame);
    public static readonly Wait FixedStep = new(WaitKind.FixedStep);
    public static readonly Wait FrameDrawn = new(WaitKind.FrameDrawn);

    public static Wait Seconds(double seconds) => new(WaitKind.GameSeconds, seconds);
    public static Wait RealSeconds(double seconds) => new(WaitKind.RealSeconds, seconds);
    public static Wait Until(Func<bool> condition) => new(WaitKind.Until, 0, condition);
}
