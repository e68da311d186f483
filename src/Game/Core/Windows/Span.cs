namespace Tarnwick.Game.Core;

/// <summary>Something that lasts for a while of real time, also while the game pauses, unless it is ended before.</summary>
public class Span
{
    readonly GameClock _clock = RunningGame.Current.Get<Scene>().Clock;
    double _from, _until;

    public bool Runs => _clock.RealTime < _until;

    /// <summary>Seconds since it began.</summary>
    public double Age => _clock.RealTime - _from;

    /// <summary>Begins anew; what was left of it doesn't count.</summary>
    public void Show(double seconds) => (_from, _until) = (_clock.RealTime, _clock.RealTime + seconds);

    public void Dismiss() => _until = 0;
}
