using Tarnwick.Art.Effects;
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Altar;

/// <summary>The five orbs on their way around a light. Measured from the light.</summary>
public static class OrbRing
{
    public const int Closed = -1;

    const int Stars = 70;

    /// <summary>Where each orb is, and how large: the nearer, the larger.</summary>
    public static readonly (float X, float Y, float Size)[] Places = [(-236, -14, 1.7f), (-138, 74, 2.15f), (14, 92, 2.3f), (160, 68, 2.05f), (238, -18, 1.6f)];

    /// <summary>The night behind them.</summary>
    public static void PaintSky(SKCanvas canvas, SKSize room)
    {
        canvas.DrawPaint(Pens.Ramp(Colors.Hex(0x1B1F52), Colors.Hex(0x7A62B8), 0, room.Height));
        for (int i = 0; i < Stars; i++)
            canvas.DrawCircle(Strokes.Noise(i, 1) * room.Width, Strokes.Noise(i, 2) * room.Height * .8f, .9f + Strokes.Noise(i, 3) * 1.7f, Pens.Fill(SKColors.White.WithAlpha((byte)(60 + Strokes.Noise(i, 4) * 140))));
        PaintHills(canvas, room, 24, Colors.Hex(0x4C3F94), 2);
        PaintHills(canvas, room, 10, Colors.Hex(0x33296E), 6);
    }

    public static void PaintWay(Ink ink)
    {
        ink.Canvas.DrawOval(0, 14, 262, 74, Pens.Stroke(OrbAltar.Dark, 10));
        ink.Canvas.DrawOval(0, 14, 262, 74, Pens.Stroke(OrbAltar.Gold, 5));
        ink.Glow(0, -6, 130, Colors.Hex(0xFFF6C8, 200));
        ink.Mark(Marks.Spark, 0, -8, 3.6f, Colors.Hex(0xFFF3DA));
    }

    static void PaintHills(SKCanvas canvas, SKSize room, float high, SKColor color, int turn)
    {
        using var edge = new SKPathBuilder();
        edge.MoveTo(0, room.Height);
        for (float x = 0; x <= room.Width + 24; x += 24) edge.LineTo(x, room.Height - high - 10 * MathF.Sin(x * .023f + turn));
        edge.LineTo(room.Width + 24, room.Height);
        edge.Close();
        using var hills = edge.Detach();
        canvas.DrawPath(hills, Pens.Fill(color));
    }

    /// <summary>One orb, 48 wide; a closed one is only a trace.</summary>
    public static void PaintOrb(Ink ink, int kind)
    {
        if (kind != Closed)
        {
            Orbs.Draw(ink, kind);
            return;
        }
        ink.Oval(0, 0, 20, 20, Colors.Hex(0x4A4488));
        ink.At(0, 0, 0, .58f, () => IconPictures.General[Icon.Lock](ink));
    }
}
