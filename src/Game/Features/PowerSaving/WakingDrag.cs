namespace Tarnwick.Game.Features.PowerSaving;

/// <summary>Takes all touches; only a drag that is long enough wakes the game, so that no sleeve does.</summary>
sealed class WakingDrag : Node
{
    const float dragThreshold = 100;

    readonly Action _wake;
    SKPoint? _start;

    public WakingDrag(Action wake)
    {
        _wake = wake;
        Fills = Solid = true;
    }

    protected override bool Drags(SKPoint way) => true;

    protected override void OnDragged(SKPoint at, SKPoint way) => _start ??= at;

    protected override void OnDropped(SKPoint at)
    {
        var start = _start ?? at;
        _start = null;
        if (SKPoint.Distance(start, at) >= dragThreshold) _wake();
    }
}
