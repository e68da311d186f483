using Tarnwick.Art.Effects;
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Altar;

/// <summary>The orb that is being made: glass that fills with light. Its colour and its sign are those of the orb that it would be.</summary>
public static class OrbGlass
{
    const float Radius = OrbAltar.Glass;
    const int Bubbles = 22, Waves = 24;

    /// <param name="fill">From 0 to 1.</param>
    /// <param name="kind">From 0 to 5, the poorest to the best.</param>
    /// <param name="sway">Where the waves are, in radians.</param>
    /// <param name="swell">How high they go; 1 at rest.</param>
    public static void Paint(Ink ink, float fill, int kind, float sway, float swell)
    {
        var canvas = ink.Canvas;
        var (light, heart) = Orbs.Look(kind);
        ink.Glow(0, 0, Radius + 78, light.Lit(.5f).WithAlpha(170));
        ink.Dot(0, 0, Radius + 4, Radius + 4, OrbAltar.Dark);
        canvas.Save();
        using (var round = new SKRoundRect(SKRect.Create(-Radius, -Radius, 2 * Radius, 2 * Radius), Radius)) canvas.ClipRoundRect(round, antialias: true);
        canvas.DrawPaint(Pens.Ramp(Colors.Hex(0x6D5AA8), Colors.Hex(0x3E2E78), -Radius, Radius));
        if (fill > 0) PaintWater(ink, Radius - 2 * Radius * fill, light, sway, swell);
        ink.FlatMark(heart, 0, 48, 3.2f, SKColors.White.WithAlpha(225));
        // the glass is thicker at its edge
        canvas.DrawCircle(0, 0, Radius - 6, Pens.Stroke(SKColors.White.WithAlpha(46), 13));
        canvas.Restore();
        ink.At(0, 0, -28, 1, () => canvas.DrawArc(SKRect.Create(-105, -105, 210, 210), 200, 62, false, Pens.Stroke(SKColors.White.WithAlpha(215), 14)));
        ink.Dot(-24, -104, 9, 6.5f, SKColors.White.WithAlpha(215));
    }

    static void PaintWater(Ink ink, float level, SKColor light, float sway, float swell)
    {
        PaintWave(ink.Canvas, level - 7, -sway * .8f + 1.9f, swell, Pens.Fill(light.Lit(.1f).Shaded(.2f)));
        PaintWave(ink.Canvas, level, sway, swell, Pens.Ramp(light.Lit(.45f), light.Shaded(.3f), level - 8, Radius));
        ink.Glow(0, 50, 100, light.Lit(.85f).WithAlpha(110));
        for (int i = 0; i < Bubbles; i++)
        {
            float rise = (Strokes.Noise(i, 6) + sway * .03f * (1 + Strokes.Noise(i, 9))) % 1, size = 1.8f + Strokes.Noise(i, 7) * 5;
            float x = (Strokes.Noise(i, 5) - .5f) * 210, y = Radius - rise * (Radius - level - 12);
            ink.Dot(x, y, size, size, SKColors.White.WithAlpha((byte)(90 + Strokes.Noise(i, 8) * 120)));
        }
    }

    static void PaintWave(SKCanvas canvas, float y, float turn, float swell, SKPaint paint)
    {
        using var edge = new SKPathBuilder();
        edge.MoveTo(-Radius, Radius);
        for (int i = 0; i <= Waves; i++) edge.LineTo(-Radius + i * 2 * Radius / Waves, y + 7 * swell * MathF.Sin(i * .52f + turn));
        edge.LineTo(Radius, Radius);
        edge.Close();
        using var wave = edge.Detach();
        canvas.DrawPath(wave, paint);
    }
}
