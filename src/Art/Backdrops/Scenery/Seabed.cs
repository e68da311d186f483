/*
 * Draws sea plants, corals, ships, shells and fish, standing near y = 0 and growing towards
 * negative y. Corals and wood blend a fixed hue with the caller's color so that they sink into the
 * tint of the scene. Depth comes from painting order alone: what is drawn later lies in front.
 * Small loops vary position, height or size by index or from a table, so a drawing comes out the
 * same each time.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops.Scenery;

/// <summary>The coast, and what grows and lies below the water.</summary>
public static class Seabed
{
    public static void Kelp(Ink ink, SKColor color)
    {
        for (int i = -1; i <= 1; i++)
        {
            float x = i * 26, tall = i == 0 ? -250 : -176;
            // The points at one and two thirds of the height swing right and then left, which
            // gives the wave, and the last thickness of 0 ends the frond in a point. The
            // lightening rises from .04 on the left to .16 on the right, so the fronds stay
            // distinct.
            ink.Taper(color.Lit(.1f + i * .06f), (x, 8, 7), (x + 18, tall * .33f, 12), (x - 14, tall * .66f, 11), (x + 12, tall, 0));
        }
    }

    public static void Coral(Ink ink, SKColor color)
    {
        var pink = Colors.Mix(color, Colors.Hex(0xFF7F9C), .66f);
        ink.Taper(pink, (0, 8, 17), (0, -50, 14), (-26, -98, 12), (-22, -142, 10));
        // Side branches begin inside the limb that carries them, here at (0,-46) close to the
        // trunk's bend at (0,-50). As they share one color, the joints vanish.
        ink.Taper(pink, (0, -46, 12), (32, -82, 11), (34, -134, 10));
        ink.Taper(pink, (-20, -82, 9), (-54, -98, 9), (-60, -128, 8));
        ink.Taper(pink, (32, -86, 9), (62, -96, 9), (66, -118, 8));
    }

    public static void FanCoral(Ink ink, SKColor color)
    {
        var violet = Colors.Mix(color, Colors.Hex(0xB07AF0), .66f);
        ink.Shape("M-10,8 C-30,-30 -96,-40 -92,-96 C-86,-150 -30,-150 0,-146 C40,-152 92,-140 90,-92 C88,-40 28,-34 12,8Z", violet);
        ink.Stroke("M0,0 L0,-134 M0,-20 C-30,-50 -56,-70 -74,-108 M0,-20 C30,-50 56,-70 72,-106 M0,-40 C-16,-70 -28,-100 -36,-134 M0,-40 C16,-70 28,-100 36,-134", violet.Lit(.4f), 4);
    }

    public static void TubeCoral(Ink ink, SKColor color)
    {
        var orange = Colors.Mix(color, Colors.Hex(0xFFB04E), .68f);
        (float X, float Top)[] tubes = [(-40, -60), (-14, -104), (16, -82), (42, -50)];
        foreach (var (x, top) in tubes)
        {
            ink.Shape($"M{x - 14},8 L{x - 17},{top} L{x + 17},{top} L{x + 14},8Z", orange);
            // The mouth's radius of 17 equals half the tube's width at the top, so the ellipse
            // fits the rim exactly. Change both together.
            ink.Dot(x, top, 17, 7, orange.Shaded(.5f));
        }
    }

    public static void Wreck(Ink ink, SKColor color)
    {
        var wood = Colors.Mix(color, Colors.Hex(0x8A6A62), .45f);
        // Masts, sail and hull are drawn in one frame tilted by -9 degrees, so the ship lists as a
        // whole.
        ink.At(0, 0, -9, 1, () =>
        {
            ink.Stroke("M-40,-80 L-52,-270 M70,-80 L80,-210 M-112,-200 L12,-214", wood, 11);
            ink.Patch("M-106,-196 L4,-208 C-4,-170 -10,-150 4,-120 L-30,-126 L-44,-110 L-64,-124 L-92,-114 C-82,-150 -92,-170 -106,-196Z", color.Lit(.35f));
            ink.Patch("M-230,-110 L-190,-76 L150,-76 L190,-124 L214,-118 C200,-40 170,20 120,40 L-130,40 C-190,10 -214,-50 -230,-110Z", wood);
            ink.Patch("M30,-30 L60,-40 L84,-16 L66,10 L36,4Z M-90,0 L-66,-14 L-50,6 L-72,20Z", wood.Shaded(.6f));
            ink.Stroke("M-206,-52 L184,-52 M-186,-16 L166,-16", wood.Shaded(.25f), 5);
        });
    }

    public static void Ship(Ink ink, SKColor color)
    {
        var wood = Colors.Mix(color, Colors.Hex(0xA86C48), .7f);
        ink.Stroke("M-30,-60 L-30,-250 M56,-60 L56,-200", wood, 9);
        ink.Patch("M-96,-226 C-60,-236 0,-236 40,-226 C56,-180 56,-150 40,-104 C0,-116 -60,-116 -96,-104 C-78,-150 -78,-180 -96,-226Z", Colors.Hex(0xFFF6E4));
        ink.Patch("M14,-186 C40,-192 76,-192 100,-186 C110,-156 110,-130 100,-96 C76,-104 40,-104 14,-96 C26,-130 26,-156 14,-186Z", Colors.Hex(0xF6E2CC));
        // The flag's straight side runs down x = -30, the line of the taller mast, from its top at
        // -250.
        ink.Patch("M-30,-250 L34,-238 L-30,-224Z", Colors.Hex(0xE8485A));
        ink.Patch("M-170,-86 L-120,-58 L110,-58 L150,-96 C146,-40 120,0 90,10 L-100,10 C-140,-10 -160,-50 -170,-86Z", wood);
        ink.Stroke("M-136,-40 L128,-40", Colors.Hex(0xFFD05A), 5);
    }

    public static void GreatShell(Ink ink, SKColor color)
    {
        var pearl = Colors.Mix(color, Colors.Hex(0xFFC8D8), .62f);
        ink.Glow(0, -70, 240, Colors.Hex(0xFFF6E8, 120));
        ink.Patch("M0,-10 L-180,-110 C-176,-230 -90,-290 0,-292 C90,-290 176,-230 180,-110Z", pearl);
        ink.Stroke("M0,-20 L-130,-170 M0,-20 L-74,-234 M0,-20 L0,-262 M0,-20 L74,-234 M0,-20 L130,-170", pearl.Shaded(.18f), 7);
        // This lower lip rises to about y = -50 in the middle and hides the point at y = -20 where
        // the ribs meet. The pearl has to follow it, or the lip would cut off its lower part.
        ink.Patch("M-186,-20 C-120,-60 120,-60 186,-20 C150,40 -150,40 -186,-20Z", pearl.Shaded(.12f));
        ink.Dot(0, -60, 44, 44, Colors.Hex(0xFFFDF6));
        ink.Dot(-14, -76, 13, 11, SKColors.White);
    }

    public static void Bubbles(Ink ink, SKColor color)
    {
        (float X, float Y, float Size)[] bubbles = [(0, 0, 15), (20, -34, 9), (-12, -56, 6), (10, -80, 4)];
        foreach (var (x, y, size) in bubbles)
        {
            ink.Dot(x, y, size, size, SKColors.White.WithAlpha(46));
            ink.Canvas.DrawCircle(x, y, size, Pens.Stroke(SKColors.White.WithAlpha(130), 2.2f));
            // The glint's offset and radius scale with the bubble: size 15 puts it 5.25 left and 6
            // up with a radius of 3.
            ink.Dot(x - size * .35f, y - size * .4f, size * .2f, size * .2f, SKColors.White.WithAlpha(220));
        }
    }

    public static void Shoal(Ink ink, SKColor color)
    {
        // Index i gives column i % 3 and row i / 3 in whole numbers. Each row shifts 18 to the
        // left, and i * 17 % 14 breaks up the heights. For i = 4 that means x = 46 - 18 = 28, y =
        // 26 + 12 = 38 and scale .95.
        for (int i = 0; i < 9; i++)
            ink.At(i % 3 * 46 - i / 3 * 18, i / 3 * 26 + i * 17 % 14, 0, .8f + i % 3 * .15f, () =>
                ink.Patch("M-22,0 C-12,-12 6,-10 14,-2 L28,-10 L24,0 L28,10 L14,3 C6,10 -12,11 -22,0Z", color));
    }
}
