namespace Tarnwick.Engine;

/// <summary>How full something is, from 0 to 1: a groove with a filled part inside.</summary>
public sealed class Gauge : Panel, IFilled
{
    readonly Part _part;

    public Gauge(Surface groove, Surface filled, float rim = 3) : base(groove)
    {
        Pad = new(rim);
        _part = Add(new Part(filled) { Fills = true });
    }

    public Filling Filling { get; init; }

    public Surface Filled { get => _part.Surface; set => _part.Surface = value; }

    public float Fill
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Repaint();
        }
    }

    /// <summary>Painted once as if it were full, then drawn as far as it is.</summary>
    sealed class Part(Surface surface) : Panel(surface)
    {
        protected override void Draw(SKCanvas canvas)
        {
            var gauge = (Gauge)Parent!;
            if (gauge.Fill <= 0) return;
            canvas.Save();
            gauge.Filling.Clip(canvas, Bounds, gauge.Fill);
            base.Draw(canvas);
            canvas.Restore();
        }
    }
}
