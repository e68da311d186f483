namespace Tarnwick.Engine;

/// <summary>All tweens of one running game. They go on while their target is hidden and end with it.</summary>
public sealed class Tweens
{
    readonly List<Tween> _running = [];

    public Tween Add(Tween tween)
    {
        _running.Add(tween);
        return tween;
    }

    /// <summary>Ends what moves this target, without completing it.</summary>
    public void Kill(object target)
    {
        foreach (var tween in _running)
            if (ReferenceEquals(tween.Target, target)) tween.Kill();
    }

    internal void Step(Scene scene)
    {
        int count = _running.Count;
        for (int i = 0; i < count; i++)
        {
            var tween = _running[i];
            if (tween.Target is Node { IsDestroyed: true }) tween.Kill();
            if (tween.Ended) continue;
            try
            {
                tween.Step(tween.OnGameTime ? scene.Clock.Delta : scene.Clock.RealDelta);
            }
            catch (Exception e) when (scene.Bears(e))
            {
                tween.Kill();
            }
        }
        _running.RemoveAll(static tween => tween.Ended);
    }
}
