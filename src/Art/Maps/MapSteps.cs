/*
 * Draws a dash pattern along a path: Dash, Dot and Plank choose lengths and caps, and Mark does
 * the drawing.
 */
namespace Tarnwick.Art.Maps;

/// <summary>Marks along a way.</summary>
public static class MapSteps
{
    public static void Dash(SKCanvas canvas, SKPath way, SKColor color, float width) => Mark(canvas, way, color, width, 15, 17, SKStrokeCap.Round);

    /// <summary>
    /// A dash of .1 with round caps comes out as a dot as wide as the pen.
    /// </summary>
    public static void Dot(SKCanvas canvas, SKPath way, SKColor color, float width) => Mark(canvas, way, color, width, .1f, 22, SKStrokeCap.Round);

    internal static void Plank(SKCanvas canvas, SKPath way, SKColor color, float width) => Mark(canvas, way, color, width, 9, 3, SKStrokeCap.Butt);

    static void Mark(SKCanvas canvas, SKPath way, SKColor color, float width, float on, float off, SKStrokeCap cap)
    {
        using var dash = SKPathEffect.CreateDash([on, off], 0);
        // The pen must let go of the effect before that is disposed.
        var pen = Pens.Stroke(color, width);
        (pen.PathEffect, pen.StrokeCap) = (dash, cap);
        canvas.DrawPath(way, pen);
        (pen.PathEffect, pen.StrokeCap) = (null, SKStrokeCap.Round);
    }
}
