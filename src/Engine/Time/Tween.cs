namespace Tarnwick.Engine;

/// <summary>A change over time that reads as a sentence: <c>box.ScaleTo(1, .3f, Ease.OutBack).Then(Done)</c>.</summary>
public sealed class Tween
{
    readonly Func<Action<float>> _begin;
    readonly Func<float, float> _ease;
    readonly float _seconds;
    Action<float>? _apply;
    Action? _started, _completed;
    float _delay, _time;

    /// <param name="begin">Called once when the change starts; gives what sets a state between 0 and 1.</param>
    internal Tween(object target, float seconds, Func<float, float> ease, Func<Action<float>> begin, bool onGameTime)
    {
        Target = target;
        OnGameTime = onGameTime;
        _seconds = seconds;
        _ease = ease;
        _begin = begin;
    }

    public object Target { get; }
    public bool OnGameTime { get; }
    public bool Ended { get; private set; }

    public Tween After(float seconds)
    {
        _delay = seconds;
        return this;
    }

    public Tween WhenStarted(Action act)
    {
        _started += act;
        return this;
    }

    public Tween Then(Action act)
    {
        _completed += act;
        return this;
    }

    /// <summary>Stops where it is. What was to follow doesn't.</summary>
    public void Kill() => Ended = true;

    internal void Step(float passed)
    {
        _delay -= passed;
        if (_delay > 0) return;
        if (_apply is null) Begin();
        if (Ended) return;

        _time += passed;
        if (_time < _seconds - 1e-5f) _apply!(_ease(_time / _seconds));
        else Complete();
    }

    void Begin()
    {
        _apply = _begin();
        _started?.Invoke();
    }

    void Complete()
    {
        _apply!(_ease(1));
        if (Ended) return;
        Ended = true;
        _completed?.Invoke();
    }
}
