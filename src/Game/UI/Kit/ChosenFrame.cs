namespace Tarnwick.Game.UI;

/// <summary>A honey frame around one of several cards; it points at what the card has chosen, at its right.</summary>
public sealed class ChosenFrame : Control
{
    const float Point = 17, Half = 20;

    static readonly Surface Line = Surface.None with { Border = Style.Honey, BorderWidth = 7, Radius = 20 };

    protected override SKRect Painted => SKRect.Inflate(Bounds, Point + 4, 4);

    protected override void Paint(SKCanvas canvas)
    {
        float x = Size.Width - 4, y = Size.Height / 2;
        using var outline = new SKPathBuilder();
        outline.MoveTo(x, y - Half);
        outline.LineTo(x + Point, y);
        outline.LineTo(x, y + Half);
        outline.Close();
        using var tip = outline.Detach();
        canvas.DrawPath(tip, Pens.Fill(Style.Honey));
        Line.Paint(canvas, Bounds);
    }
}
