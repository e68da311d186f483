namespace Tarnwick.Game.UI;

/// <summary>
/// A scene that plays once, step by step: a result, a reveal. The first click shows its last picture, the next one closes
/// it. All that it shows has happened before, so that nothing is lost whenever it ends.
/// </summary>
public sealed class Moment : Node
{
    const float FadeShare = .4f;

    readonly List<Step> _steps = [];
    readonly List<(float At, Action Act)> _acts = [];
    readonly TouchBlocker _cover = new() { Order = int.MaxValue };
    readonly Action _close;
    float _time, _end;

    readonly record struct Step(float At, float Seconds, Action<float> Show);

    public Moment(Action close)
    {
        _close = close;
        Fills = true;
        Solid = true;
        _cover.Clicked += Hurry;
        Add(_cover);
    }

    /// <summary>False for a run that has to be watched: a click does nothing before its end.</summary>
    public bool CanBeHurried { get; init; } = true;

    /// <summary>The first click closes it already.</summary>
    public bool ClosesAtOnce { get; init; }

    /// <summary>Seconds that the last picture stays before it closes by itself; 0 waits for a click.</summary>
    public float ClosesAfter { get; init; }

    /// <summary>Its time stands still: it waits for its first picture, or for something that has come in between.</summary>
    public bool Rests { get; set; }

    /// <summary>The last picture shows, and its buttons can be pressed.</summary>
    public bool IsOver => !_cover.Active;

    /// <summary>A step of any kind. It is told how far it has come, from 0 to 1; steps are added in their order.</summary>
    public Moment Play(float at, float seconds, Action<float> show)
    {
        _steps.Add(new(at, seconds, show));
        _end = Math.Max(_end, at + seconds);
        return this;
    }

    /// <summary>Something comes to its place.</summary>
    /// <param name="from">Its size when it comes: above 1 it falls onto the picture, below it grows out of it.</param>
    public Moment Appear(Node node, float at, float from = .6f, float seconds = .25f) => Play(at, seconds, t =>
    {
        node.Scale = from + (1 - from) * Ease.OutBack(t);
        node.Alpha = Math.Min(1, t / FadeShare);
    });

    /// <summary>Something slides to its place from so far away.</summary>
    public Moment Slide(Node node, float at, float x, float y = 0, float seconds = .3f) => Play(at, seconds, t =>
    {
        float left = 1 - Ease.OutCubic(t);
        (node.ShiftX, node.ShiftY, node.Alpha) = (x * left, y * left, Math.Min(1, t / FadeShare));
    });

    /// <summary>A sound or a burst of light. Whoever hurries misses it.</summary>
    public Moment Once(float at, Action act)
    {
        _acts.Add((at, act));
        return this;
    }

    protected override void OnShown()
    {
        _time = 0;
        _cover.Active = true;
        // of two steps with one node the first one sets how it begins
        for (int i = _steps.Count - 1; i >= 0; i--) _steps[i].Show(0);
    }

    protected override void OnFrame()
    {
        if (Rests) return;
        float before = _time;
        _time += Scene.Clock.RealDelta;
        foreach (var (at, seconds, show) in _steps)
            if (at < _time && at + seconds >= before) show(seconds > 0 ? Math.Min(1, (_time - at) / seconds) : 1);
        foreach (var (at, act) in _acts)
            if (at >= before && at < _time) act();
        if (_time >= _end) _cover.Active = false;
        float closing = _end + ClosesAfter;
        if (ClosesAfter > 0 && before < closing && _time >= closing) _close();
    }

    protected override void OnReleased(bool inside)
    {
        if (inside) _close();
    }

    /// <summary>What the first click does; for those who press a key instead.</summary>
    public void Hurry()
    {
        if (ClosesAtOnce) _close();
        else if (CanBeHurried) ShowLastPicture();
    }

    void ShowLastPicture()
    {
        foreach (var step in _steps) step.Show(1);
        _time = MathF.BitIncrement(_end);
        _cover.Active = false;
    }
}
