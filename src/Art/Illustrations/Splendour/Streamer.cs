/*
 * Turns a row of knots into a ribbon: Taper gives the band, Notch a triangle to cut from its end,
 * and a pale line from the same knots follows its bends. If the cut yields no path, the whole band
 * is painted instead.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>A ribbon with a notch in its end.</summary>
static class Streamer
{
    public static void Draw(Ink ink, SKColor color, params Knot[] knots)
    {
        using var band = Taper.Path(knots);
        using var notch = Notch(knots[^2], knots[^1]);
        using var cut = band.Op(notch, SKPathOp.Difference);
        ink.Shape(cut ?? band, color);
        using var fold = Taper.Strand(.35f, knots);
        ink.Canvas.DrawPath(fold, Pens.Stroke(color.Lit(.6f).WithAlpha(120), 2.6f));
    }

    /// <summary>
    /// Needs two different last knots, as their distance is a divisor. From (0,0) to (30,40) with
    /// radius 10, the triangle's point lies 15 back at (21,28) and its base 15 beyond the end.
    /// </summary>
    static SKPath Notch(Knot before, Knot end)
    {
        float x = end.X - before.X, y = end.Y - before.Y, length = MathF.Sqrt(x * x + y * y), wide = end.Radius * 1.5f;
        (x, y) = (x / length * wide, y / length * wide);
        var builder = new SKPathBuilder();
        builder.AddPoly([new(end.X - x, end.Y - y), new(end.X + x - y, end.Y + y + x), new(end.X + x + y, end.Y + y - x)], true);
        return builder.Detach();
    }
}
