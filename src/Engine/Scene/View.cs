namespace Tarnwick.Engine;

/// <summary>
/// The canvas as the window shows it: at least 1920 by 1080 units. What a window has beyond that shape becomes
/// more canvas, never bars.
/// </summary>
public sealed class View
{
    public const float LeastWidth = 1920, LeastHeight = 1080;

    public float Width { get; private set; } = LeastWidth;
    public float Height { get; private set; } = LeastHeight;

    /// <summary>Pixels a unit.</summary>
    public float Density { get; private set; } = 1;

    /// <summary>How often the window draws. It caps drawing only; the game's steps don't follow it.</summary>
    public double FramesPerSecond { get; set; } = 60;

    public event Action? Changed;

    public void Fit(int pixelsWide, int pixelsHigh)
    {
        Density = Math.Max(.05f, Math.Min(pixelsWide / LeastWidth, pixelsHigh / LeastHeight));
        Width = pixelsWide / Density;
        Height = pixelsHigh / Density;
        Changed?.Invoke();
    }
}
