namespace Tarnwick.Engine;

/// <summary>The date and time of day. It is handed in, so that a test can set it.</summary>
public class WallClock
{
    public virtual DateTimeOffset UtcNow => DateTimeOffset.UtcNow;
}

public sealed class SetClock(DateTimeOffset start) : WallClock
{
    DateTimeOffset _now = start;

    public override DateTimeOffset UtcNow => _now;

    public void Set(DateTimeOffset now) => _now = now;

    public void Pass(TimeSpan time) => _now += time;
}
