/*
 * Paints the bar and, as a picture of its own, the mark that moves over it. Paint works from 0,0
 * to the size it is given, while Mark is drawn around its own middle. The zones are shares of the
 * width, so the caller can judge a hit by the same shares at any size.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Smithy;

/// <summary>A long bar with two zones around its middle, and the mark that runs along it.</summary>
public static class SmithyBar
{
    static readonly SKColor Edge = Colors.Hex(0x2A1834);

    /// <summary>The middle of the bar is at 0, 0.</summary>
    public static Picture Mark { get; } = Picture.Around(90, 170, static canvas =>
    {
        var ink = new Ink(canvas) { Line = 4, Relief = 4 };
        ink.Glow(0, 0, 44, Colors.Hex(0xFFFFFF, 170));
        ink.Shape("M-8,-36 L8,-36 L8,36 L-8,36Z", SKColors.White);
        ink.Shape("M-26,-64 L26,-64 L0,-26Z", Colors.Hex(0xF4697A));
    });

    /// <param name="best">Half of the inner zone, as a share of the bar.</param>
    /// <param name="good">Half of both together.</param>
    public static void Paint(Ink ink, SKSize size, float best, float good)
    {
        var canvas = ink.Canvas;
        var box = SKRect.Create(size);
        // Three boxes over one another leave a white ring of 4 and a dark one of 7 around the bar.
        canvas.DrawRoundRect(SKRect.Inflate(box, 11, 11), 32, 32, Pens.Fill(SKColors.White));
        canvas.DrawRoundRect(SKRect.Inflate(box, 7, 7), 28, 28, Pens.Fill(Edge));
        canvas.Save();
        using var round = new SKRoundRect(box, 22);
        canvas.ClipRoundRect(round, antialias: true);
        canvas.DrawRect(box, Pens.Ramp(Colors.Hex(0x6A4A78), Colors.Hex(0x4E3460), 0, size.Height));
        // Starts left of the bar because each stripe leans 60 to the right; the clip cuts off what
        // sticks out.
        for (float x = -30; x < size.Width; x += 36) canvas.DrawLine(x, size.Height, x + 60, 0, Pens.Stroke(Edge.WithAlpha(70), 9));
        // The wider zone goes first, or it would cover the inner one. At a width of 600, a good of
        // .15 spans 210 to 390 and a best of .05 spans 270 to 330.
        PaintZone(canvas, size, good, Colors.Hex(0xFFD27A), Colors.Hex(0xFFB13A));
        PaintZone(canvas, size, best, Colors.Hex(0x8AE8B4), Colors.Hex(0x3DBA80));
        canvas.Restore();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1]) ink.Mark(Marks.Star, size.Width * (.5f + side * best * .57f), size.Height / 2, 1.1f, SKColors.White);
    }

    static void PaintZone(SKCanvas canvas, SKSize size, float half, SKColor top, SKColor bottom)
    {
        float from = size.Width * (.5f - half), to = size.Width * (.5f + half);
        canvas.DrawRect(from, 0, to - from, size.Height, Pens.Ramp(top, bottom, 0, size.Height));
        foreach (float edge in (ReadOnlySpan<float>)[from, to]) canvas.DrawRect(edge - 2, 0, 4, size.Height, Pens.Fill(Edge));
    }
}
