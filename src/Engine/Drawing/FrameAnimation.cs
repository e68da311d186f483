namespace Tarnwick.Engine;

/// <summary>Shows pictures one after the other, on the clock of what it stands in.</summary>
public sealed class FrameAnimation(IReadOnlyList<string> frames, float framesPerSecond, bool loops = true) : Sprite
{
    float _time;

    public event Action? Ended;

    public void Restart()
    {
        _time = 0;
        Picture = frames[0];
    }

    protected override void OnShown() => Restart();

    protected internal override void OnFrame()
    {
        float length = frames.Count / framesPerSecond, before = _time;
        _time += OnGameTime ? Scene.Clock.Delta : Scene.Clock.RealDelta;
        int frame = (int)(_time * framesPerSecond);
        Picture = frames[loops ? frame % frames.Count : Math.Min(frame, frames.Count - 1)];
        if (!loops && before < length && _time >= length) Ended?.Invoke();
    }
}
