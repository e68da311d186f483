namespace Tarnwick.Desktop;

/// <summary>Notices that the machine has slept: on Linux and macOS its counter stands still meanwhile, the time of day doesn't.</summary>
sealed class SleepWatch
{
    /// <summary>Less is a clock that was put right.</summary>
    const double ShortestSleep = 60;

    DateTime _last = DateTime.UtcNow;

    /// <summary>Seconds that the counter has missed since the last look.</summary>
    public double Look(double counted)
    {
        var now = DateTime.UtcNow;
        double missed = (now - _last).TotalSeconds - counted;
        _last = now;
        return missed >= ShortestSleep ? missed : 0;
    }
}
