namespace Tarnwick.Engine;

/// <summary>A picture of which only a part shows: a cooldown, a gauge with a shape of its own.</summary>
public sealed class FilledSprite : Sprite, IFilled
{
    public Filling Filling { get; init; }

    public float Fill
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Repaint();
        }
    } = 1;

    protected override void Draw(SKCanvas canvas)
    {
        if (Fill <= 0) return;
        canvas.Save();
        Filling.Clip(canvas, Bounds, Fill);
        base.Draw(canvas);
        canvas.Restore();
    }
}
