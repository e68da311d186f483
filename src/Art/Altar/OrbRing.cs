using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Altar;

/// <summary>The way of the five orbs around a light. Measured from the light.</summary>
public static class OrbRing
{
    /// <summary>Where each orb is, and how large: the nearer, the larger.</summary>
    public static readonly (float X, float Y, float Size)[] Places = [(-236, -14, 1.7f), (-138, 74, 2.15f), (14, 92, 2.3f), (160, 68, 2.05f), (238, -18, 1.6f)];

    public static void PaintWay(Ink ink)
    {
        ink.Canvas.DrawOval(0, 14, 262, 74, Pens.Stroke(OrbAltar.Dark, 10));
        ink.Canvas.DrawOval(0, 14, 262, 74, Pens.Stroke(OrbAltar.Gold, 5));
        ink.Glow(0, -6, 130, Colors.Hex(0xFFF6C8, 200));
        ink.Mark(Marks.Spark, 0, -8, 3.6f, Colors.Hex(0xFFF3DA));
    }
}
