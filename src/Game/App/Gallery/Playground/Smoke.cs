/*
 * Keeps fading discs in a queue: Puff appends one with the clock's time, OnFrame drops the expired
 * ones from the front, and Draw shrinks the rest by age.
 */
namespace Tarnwick.Game.App;

/// <summary>The trails of all rockets; they grow thin as they grow old.</summary>
sealed class Smoke : Node
{
    const float Seconds = .7f, Radius = 17;

    readonly Queue<(SKPoint At, SKColor Color, double Since)> _puffs = [];

    public void Puff(SKPoint at, SKColor color) => _puffs.Enqueue((at, color.Lit(.5f), Scene.Clock.Time));

    protected override void OnFrame()
    {
        while (_puffs.TryPeek(out var oldest) && Scene.Clock.Time - oldest.Since > Seconds) _puffs.Dequeue();
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var (at, color, since) in _puffs)
        {
            // Falls from 1 to 0 over the lifetime: at .35 seconds it is .5, so the radius is 8.5.
            float left = 1 - (float)(Scene.Clock.Time - since) / Seconds;
            canvas.DrawCircle(at, Radius * left, Pens.Fill(color));
        }
    }
}
