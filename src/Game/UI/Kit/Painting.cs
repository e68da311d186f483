using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>What one screen paints by hand and nobody else needs. It is told its size, and kept as an image once it rests.</summary>
/// <param name="spill">How far it reaches out of its box.</param>
public sealed class Painting(Action<Ink, SKSize> paint, float spill = 0) : Control
{
    /// <summary>Width of the outlines.</summary>
    public float Line { get; init; } = 3.2f;

    /// <summary>To be called when what it shows has changed.</summary>
    public void PaintAnew() => Refresh();

    protected override SKRect Painted => SKRect.Inflate(Bounds, spill, spill);

    protected override void Paint(SKCanvas canvas) => paint(new Ink(canvas) { Line = Line, Relief = 6, Ramps = true }, Size);
}
