namespace Tarnwick.Engine;

/// <summary>
/// The time of one running game. It advances in equal steps whatever the screen's rate, so that no result
/// depends on a machine's speed. Game time can be scaled; real time can't.
/// </summary>
public sealed class GameClock
{
    public const double StepSeconds = 1 / 60.0;
    public const double FixedStepSeconds = 1 / 50.0;

    /// <summary>A pause keeps game time creeping, so that nothing ever divides by nothing.</summary>
    public const float Paused = 1e-9f;

    public float TimeScale { get; set; } = 1;

    /// <summary>A moment's own factor. It never touches what a pause or a chosen speed has set.</summary>
    public float SlowMotion { get; set; } = 1;

    public double Time { get; private set; }
    public double RealTime { get; private set; }
    public float Delta { get; private set; }
    public float RealDelta => (float)StepSeconds;
    public long Frame { get; private set; }

    internal void Step()
    {
        Frame++;
        double passed = StepSeconds * TimeScale * SlowMotion;
        Delta = (float)passed;
        Time += passed;
        RealTime += StepSeconds;
    }
}
