namespace Tarnwick.Engine;

/// <summary>A box with a surface, and what stands in it.</summary>
public class Panel(Surface surface) : Control
{
    public Surface Surface { get; set => Show(ref field, value); } = surface;

    protected override SKRect Painted => Surface.Reach(Bounds);

    protected override void Paint(SKCanvas canvas) => Surface.Paint(canvas, Bounds);
}
