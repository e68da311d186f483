namespace Tarnwick.Game.UI;

/// <summary>What somebody says: a card whose tail leads to the speaker.</summary>
public sealed class SpeechBubble : Panel
{
    const float TailLength = 44, FullTailFrom = 120, SmallestTail = .6f;

    readonly Sides _tail;
    readonly float _at;

    /// <param name="tail">The side where the speaker is.</param>
    /// <param name="at">Where on that side the tail begins, from 0 to 1.</param>
    /// <param name="surface"><see cref="Style.ChosenCard"/> when it offers something.</param>
    public SpeechBubble(Node content, Sides tail = Sides.Bottom, float at = .25f, Surface? surface = null) : base(surface ?? Style.Bubble with { Shadow = 6 })
    {
        (_tail, _at) = (tail, at);
        Pad = new(22, 14);
        Add(content);
    }

    protected override SKRect Painted => SKRect.Inflate(base.Painted, TailLength, TailLength);

    protected override void Paint(SKCanvas canvas)
    {
        using var outline = Outline();
        if (Surface.Shadow > 0)
        {
            canvas.Save();
            canvas.Translate(0, Surface.Shadow * .4f);
            canvas.DrawPath(outline, Pens.Blur(Surface.ShadowColor, Surface.Shadow * .5f));
            canvas.Restore();
        }
        // half of the line lies outside
        if (Surface.BorderWidth > 0) canvas.DrawPath(outline, Pens.Stroke(Surface.Border, Surface.BorderWidth * 2));
        canvas.DrawPath(outline, Pens.Ramp(Surface.Top, Surface.Bottom, 0, Size.Height));
    }

    SKPath Outline()
    {
        var box = new SKPathBuilder();
        box.AddRoundRect(new SKRoundRect(SKRect.Inflate(Bounds, -Surface.BorderWidth, -Surface.BorderWidth), Surface.Radius));
        using var body = box.Detach();
        // a horn that leaves the card to the left and bends upwards
        using var horn = SKPath.ParseSvgPathData("M12,-17 C-12,-12 -30,-10 -44,-24 C-37,4 -18,18 12,17Z");
        horn.Transform(WayOut());
        return body.Op(horn, SKPathOp.Union);
    }

    SKMatrix WayOut()
    {
        float x = Size.Width * _at, y = Size.Height * _at, size = Math.Clamp(Size.Height / FullTailFrom, SmallestTail, 1);
        return _tail switch
        {
            Sides.Left => new(size, 0, 0, 0, size, y, 0, 0, 1),
            Sides.Right => new(-size, 0, Size.Width, 0, size, y, 0, 0, 1),
            Sides.Top => new(0, size, x, size, 0, 0, 0, 0, 1),
            _ => new(0, size, x, -size, 0, Size.Height, 0, 0, 1),
        };
    }
}
