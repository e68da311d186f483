namespace Tarnwick.Game.Features.Platform;

/// <summary>An ad that goes on until the test ends it.</summary>
sealed class HeldAd : AdSource
{
    public Action<bool>? Closed { get; private set; }

    public override void Show(Action<bool> closed) => Closed = closed;
}
