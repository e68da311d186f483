namespace Tarnwick.Engine;

/// <summary>How a box looks. The lip is the darker edge below, which makes a box something to press.</summary>
public sealed record Surface(
    SKColor Top, SKColor Bottom, float Radius,
    SKColor Border = default, float BorderWidth = 0, float Shadow = 0, float Lip = 0)
{
    public static readonly Surface None = new(default, default, 0);

    public SKColor ShadowColor { get; init; } = Colors.Ink.WithAlpha(120);

    /// <summary>The box with its shadow.</summary>
    public SKRect Reach(SKRect box) => SKRect.Inflate(box, Shadow * 2, Shadow * 2);

    /// <param name="sunk">1 is pressed down until the lip is gone.</param>
    public void Paint(SKCanvas canvas, SKRect box, float sunk = 0)
    {
        if (this == None) return;
        float radius = Math.Min(Radius, Math.Min(box.Width, box.Height) / 2);
        if (Shadow > 0)
        {
            var below = box;
            below.Offset(0, Shadow * .4f);
            canvas.DrawRoundRect(below, radius, radius, Pens.Blur(ShadowColor, Shadow * .5f));
        }
        if (Lip > 0) box = PaintLip(canvas, box, radius, sunk);
        Ramp.Fill(canvas, box, radius, Top, Bottom);
        if (BorderWidth > 0)
        {
            float half = BorderWidth / 2;
            box.Inflate(-half, -half);
            canvas.DrawRoundRect(box, radius - half, radius - half, Pens.Stroke(Border, BorderWidth));
        }
    }

    SKRect PaintLip(SKCanvas canvas, SKRect box, float radius, float sunk)
    {
        box.Top += Lip * sunk;
        if (sunk < 1) canvas.DrawRoundRect(box, radius, radius, Pens.Fill(Bottom.Shaded(.42f)));
        box.Bottom -= Lip * (1 - sunk);
        return box;
    }
}
