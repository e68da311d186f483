using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Thin rims and clear glass, so that the eyes stay the first thing that is seen.</summary>
static class Spectacles
{
    public static void Pair(Ink ink, SKColor metal)
    {
        ink.Twice(() => Lens(ink, metal));
        ink.Stroke("M-7,18 Q0,13 7,18 M66,14 L80,8 M-66,14 L-80,8", Ink.Outline(metal), 4);
        ink.Stroke("M-7,18 Q0,13 7,18 M66,14 L80,8 M-66,14 L-80,8", metal, 1.8f);
    }

    public static void Monocle(Ink ink, SKColor metal)
    {
        Lens(ink, metal);
        ink.Stroke("M60,42 C72,62 74,80 66,96", metal, 2.4f);
    }

    static void Lens(Ink ink, SKColor metal)
    {
        ink.Canvas.DrawOval(37, 21, 31, 30, Pens.Stroke(Ink.Outline(metal), 4.4f));
        ink.Canvas.DrawOval(37, 21, 31, 30, Pens.Stroke(metal, 2.2f));
        ink.Stroke("M14,10 Q18,-2 28,-5", SKColors.White.WithAlpha(170), 3);
    }
}
