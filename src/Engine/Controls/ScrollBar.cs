namespace Tarnwick.Engine;

/// <summary>The thumb at the edge of a scroller. It is easier to grab than it looks.</summary>
sealed class ScrollBar : Node
{
    const float Thickness = 8, Grip = 18, Shortest = 48, Gap = 3;

    readonly bool _across;
    readonly Surface _surface;

    public ScrollBar(Surface surface, bool across)
    {
        _surface = surface;
        _across = across;
        Solid = true;
    }

    Scroller Scroller => (Scroller)Parent!;

    public void Stand(SKSize size)
    {
        if (_across) Arrange(0, size.Height - Grip, size.Width, Grip);
        else Arrange(size.Width - Grip, 0, Grip, size.Height);
    }

    protected internal override bool Drags(SKPoint way) => true;

    protected internal override void OnDragged(SKPoint at, SKPoint way)
    {
        float room = Length - ThumbLength;
        if (room > 0) Scroller.ScrollTo(Scroller.Position + (_across ? way.X : way.Y) / room * Scroller.Most);
    }

    protected override bool Covers(SKPoint point) => Scroller.Most > 0 && base.Covers(point);

    protected override void Draw(SKCanvas canvas)
    {
        if (Scroller.Most <= 0) return;
        float at = (Length - ThumbLength) * Math.Clamp(Scroller.Position / Scroller.Most, 0, 1);
        var thumb = _across
            ? SKRect.Create(at, Grip - Thickness - Gap, ThumbLength, Thickness)
            : SKRect.Create(Grip - Thickness - Gap, at, Thickness, ThumbLength);
        canvas.DrawRoundRect(thumb, Thickness / 2, Thickness / 2, Pens.Fill(_surface.Top));
    }

    float Length => _across ? Size.Width : Size.Height;
    float ThumbLength => Math.Max(Shortest, Length * Scroller.ViewLength / (Scroller.Most + Scroller.ViewLength));
}
