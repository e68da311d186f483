using Tarnwick.Art.Effects;
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Altar;

/// <summary>
/// Where orbs are made: a golden ring with five sockets on either side, and below it the stand for the glass. Measured from
/// the ring's middle.
/// </summary>
public static class OrbAltar
{
    public const float Glass = 130, Ring = 224;

    /// <summary>Degrees between two sockets, and where the first one lies.</summary>
    const float Step = 29, First = 132, End = 126, Way = 134;

    /// <summary>The pieces are drawn a little smaller than they stand here.</summary>
    const float Zoom = 1.1f;

    const int Stars = 60;
    const float Reach = 560;

    public static readonly SKColor Sun = Colors.Hex(0xFF8A3C), Moon = Colors.Hex(0x54AEEA);

    internal static readonly SKColor Gold = Colors.Hex(0xFFC23A), Dark = Colors.Hex(0x3B2446), Hollow = Colors.Hex(0x2D1A45);

    static readonly SKColor[] Air = [Colors.Hex(0x8C6BD8), Colors.Hex(0x5B3F96), Colors.Hex(0x33205A), Colors.Hex(0x25163F)];

    /// <summary>Where a socket of the sun's side lies; the moon's are mirrored.</summary>
    public static SKPoint Socket(bool ofSun, int step)
    {
        var (sin, cos) = MathF.SinCos((First + step * Step) * MathF.PI / 180);
        return new((ofSun ? cos : -cos) * Ring, sin * Ring);
    }

    /// <summary>All that never changes: the room, the ring, the stand.</summary>
    /// <param name="middle">The ring's.</param>
    public static void Paint(Ink ink, SKSize room, SKPoint middle)
    {
        PaintRoom(ink.Canvas, room, middle);
        ink.At(middle.X, middle.Y, 0, Zoom, () =>
        {
            PaintTable(ink);
            foreach (float side in (ReadOnlySpan<float>)[1, -1]) PaintWay(ink.Canvas, side);
            PaintStand(ink);
            PaintGate(ink);
        });
    }

    /// <summary>The light in the ring.</summary>
    /// <param name="steps">How far it has come, in sockets.</param>
    public static void PaintLight(SKCanvas canvas, SKPoint middle, bool ofSun, float steps)
    {
        if (steps <= 0) return;
        float turn = Math.Max(0, steps - 1) * Step + 6;
        canvas.DrawArc(SKRect.Create(middle.X - Ring, middle.Y - Ring, 2 * Ring, 2 * Ring), ofSun ? End : 180 - End, ofSun ? turn : -turn, false,
            Pens.Stroke((ofSun ? Sun : Moon).Lit(.25f), 15));
    }

    static void PaintRoom(SKCanvas canvas, SKSize room, SKPoint middle)
    {
        Radiance.Fill(canvas, SKRect.Create(room), middle, 620, Air, [0, .32f, .72f, 1]);
        using (var beams = Beams.Around(middle, Reach, 16, .19f, .115f, turned: .25f))
            Radiance.Glow(canvas, beams, middle, Reach, Colors.Hex(0xE8DAFF, 70));
        for (int i = 0; i < Stars; i++)
        {
            var star = SKColors.White.WithAlpha((byte)(50 + Strokes.Noise(i, 4) * 140));
            float x = Strokes.Noise(i, 1) * room.Width, y = Strokes.Noise(i, 2) * room.Height * .8f;
            canvas.DrawCircle(x, y, .9f + Strokes.Noise(i, 3) * 2, Pens.Fill(star));
        }
    }

    static void PaintTable(Ink ink)
    {
        ink.Canvas.DrawOval(0, 254, 300, 34, Pens.Blur(Colors.Hex(0x1E1030, 170), 16));
        ink.Canvas.Save();
        ink.Canvas.Translate(0, 252);
        ink.Canvas.Scale(1, .16f);
        ink.Glow(0, 0, 260, Colors.Hex(0xFFE7A0, 190));
        ink.Canvas.Restore();
    }

    static void PaintWay(SKCanvas canvas, float side)
    {
        const float radius = Ring / Zoom;
        var box = SKRect.Create(-radius, -radius, 2 * radius, 2 * radius);
        foreach (var (color, width) in new[] { (Dark, 36f), (Gold, 28), (Colors.Hex(0x4A2F66), 18) })
            canvas.DrawArc(box, side > 0 ? End : 180 - End, Way * side, false, Pens.Stroke(color, width));
    }

    static void PaintStand(Ink ink)
    {
        ink.Shape("M-30,150 L30,150 L44,188 L-44,188Z", Gold.Shaded(.12f));
        ink.Shape("M-96,246 L96,246 L110,260 L-110,260Z", Gold.Shaded(.16f));
        ink.Shape("M-98,182 Q0,168 98,182 L104,248 L-104,248Z", Gold);
        ink.Canvas.DrawRoundRect(SKRect.Create(-76, 186, 152, 52), 14, 14, Pens.Fill(Dark));
        ink.Twice(() => ink.Taper(Gold, (30, 158, 14), (84, 138, 13), (124, 92, 10), (132, 48, 5), (118, 34, 0)));
        ink.Shape("M-70,118 Q0,164 70,118 L58,156 Q0,180 -58,156Z", Gold);
    }

    /// <summary>Where both ways meet.</summary>
    static void PaintGate(Ink ink) => ink.At(0, -Ring / Zoom - 2, 0, 1, () =>
    {
        ink.Mark(Marks.Spikes(8, 15, 11), 0, 0, 2.7f, Gold);
        ink.Dot(0, 0, 23, 23, Hollow);
        ink.FlatMark(Marks.Star, 0, 0, 1.2f, Colors.Hex(0xFFE45C, 90));
    });
}
