namespace Tarnwick.Engine;

/// <summary>Work spread over time. Each wait keeps its own remaining time, so that nothing that happens meanwhile shortens it.</summary>
public sealed class TimedTask(IEnumerator<Wait> steps, Node? owner)
{
    /// <summary>Sixty steps of a sixtieth must count as a whole second.</summary>
    const double Tolerance = 1e-6;

    Wait _wait;
    double _left;
    long _since;

    public bool Ended { get; private set; }

    public void Stop() => Ended = true;

    internal Node? Owner => owner;
    internal WaitKind WaitsFor => _wait.Kind;

    internal void Continue(GameClock clock)
    {
        if (Ended) return;
        if (!steps.MoveNext())
        {
            Ended = true;
            return;
        }
        _wait = steps.Current;
        _left = _wait.Time;
        _since = clock.Frame;
    }

    /// <summary>Called once a step; the step in which a wait began doesn't count.</summary>
    internal void Step(GameClock clock)
    {
        if (Ended || _since == clock.Frame) return;
        if (IsOver(clock)) Continue(clock);
    }

    bool IsOver(GameClock clock) => _wait.Kind switch
    {
        WaitKind.Frame => true,
        WaitKind.GameSeconds => (_left -= clock.Delta) <= Tolerance,
        WaitKind.RealSeconds => (_left -= GameClock.StepSeconds) <= Tolerance,
        WaitKind.Until => ((Func<bool>)_wait.Subject!)(),
        _ => false,
    };
}
