namespace Tarnwick.Engine;

/// <summary>A box with a surface, and what stands in it.</summary>
public class Panel : Node
{
    readonly Baked _baked;

    public Panel(Surface surface)
    {
        _baked = new(this, canvas => Surface.Paint(canvas, Bounds));
        Surface = surface;
    }

    public Surface Surface
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _baked.Drop();
            Repaint();
        }
    }

    protected override void Draw(SKCanvas canvas) => _baked.Draw(canvas, SKRect.Inflate(Bounds, Surface.Reach, Surface.Reach));

    protected override void OnResized() => _baked.Drop();
    protected override void OnHidden() => _baked.Drop();
}
