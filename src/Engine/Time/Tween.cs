namespace Tarnwick.Engine;

/// <summary>A change over time that reads as a sentence: <c>box.ScaleTo(1, .3f, Ease.OutBack).Then(Done)</c>.</summary>
public sealed class Tween
{
    readonly Func<Action<float>> _begin;
    readonly Func<float, float> _ease;
    readonly float _seconds;
    Action<float>? _apply;
    Action? _started, _completed;
    Action<float>? _updated;
    float _delay, _time;
    bool _backAndForth;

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
    public bool OnGameTime { get; private set; }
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

    public Tween Meanwhile(Action<float> act)
    {
        _updated += act;
        return this;
    }

    public Tween Then(Action act)
    {
        _completed += act;
        return this;
    }

    /// <summary>Goes there and back until it is killed.</summary>
    public Tween Forever()
    {
        _backAndForth = true;
        return this;
    }

    public Tween InGameTime(bool on = true)
    {
        OnGameTime = on;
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
        if (_backAndForth) Apply(Swing(_time / _seconds));
        else if (_time < _seconds - 1e-5f) Apply(_time / _seconds);
        else Complete();
    }

    void Begin()
    {
        _apply = _begin();
        _started?.Invoke();
    }

    void Apply(float progress)
    {
        float state = _ease(progress);
        _apply!(state);
        _updated?.Invoke(state);
    }

    void Complete()
    {
        Apply(1);
        if (Ended) return;
        Ended = true;
        _completed?.Invoke();
    }

    static float Swing(float rounds)
    {
        float part = rounds % 2;
        return part <= 1 ? part : 2 - part;
    }
}
