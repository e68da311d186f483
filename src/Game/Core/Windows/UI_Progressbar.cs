namespace Tarnwick.Game.Core;

/// <summary>Covers the screen while something is awaited. It goes away by itself when nobody ends it.</summary>
/// <param name="limit">Seconds until then.</param>
/// <param name="term">What the player reads meanwhile.</param>
/// <param name="canBeCancelled">She needn't wait for the end.</param>
public sealed class UI_Progressbar(double limit, string term, bool canBeCancelled = false) : Span
{
    public string Term => term;
    public bool CanBeCancelled => canBeCancelled;

    public void Show() => Show(limit);
}
