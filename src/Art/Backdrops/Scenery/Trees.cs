/*
 * Draws plants around a local origin at the foot: y grows negative upwards and the ground lies
 * near 0, so a caller places a plant by moving the canvas first. The public methods take only an
 * Ink and a colour, the form in which Sky.Scatter calls its props. They paint from back to front,
 * so wood comes before the crown that hides its ends, and tufts or fruit come last. Nothing is
 * kept between calls.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops.Scenery;

/// <summary>Trees and bushes.</summary>
public static class Trees
{
    public static void Round(Ink ink, SKColor color)
    {
        Trunk(ink, Bark(color), (0, 6, 14), (2, -50, 9), (-4, -96, 7));
        ink.Taper(Bark(color), (0, -54, 6), (28, -92, 4));
        ink.Shape("M-62,-54 C-100,-62 -92,-114 -60,-116 C-64,-164 -8,-180 12,-152 C42,-174 86,-148 70,-112 C102,-100 90,-56 58,-54 Q0,-38 -62,-54Z", color);
        Leaves(ink, color, (-36, -120, 30), (18, -138, 26), (46, -104, 24), (-48, -84, 20));
    }

    public static void Tall(Ink ink, SKColor color)
    {
        Trunk(ink, Bark(color), (0, 6, 11), (0, -60, 7));
        ink.Shape("M-38,-44 C-64,-110 -34,-220 0,-236 C34,-220 64,-110 38,-44 Q0,-30 -38,-44Z", color);
        Leaves(ink, color, (-10, -170, 20), (12, -128, 22), (-18, -92, 20));
    }

    public static void Pine(Ink ink, SKColor color)
    {
        Trunk(ink, Bark(color), (0, 6, 11), (0, -40, 9));
        // The tiers go up from the ground and each overlaps the one below: this one ends at y -82
        // while the next hangs down to about -54. In another order the lower tier would cover the
        // hem of the upper one.
        ink.Shape("M-70,-24 Q-32,-16 0,-8 Q32,-16 70,-24 Q46,-46 32,-82 L-32,-82 Q-46,-46 -70,-24Z", color.Shaded(.12f));
        ink.Shape("M-58,-70 Q-26,-62 0,-54 Q26,-62 58,-70 Q36,-92 26,-126 L-26,-126 Q-36,-92 -58,-70Z", color);
        ink.Shape("M-44,-114 Q-20,-106 0,-100 Q20,-106 44,-114 Q18,-146 0,-204 Q-18,-146 -44,-114Z", color.Lit(.08f));
    }

    public static void SnowPine(Ink ink, SKColor color)
    {
        Pine(ink, color);
        // The snow repeats numbers from Pine: the tip at -204 and the tier tops at -126 and -82. A
        // change to the tiers there needs the same change here.
        ink.Patch("M0,-204 Q12,-164 26,-138 L10,-146 L-4,-132 L-16,-146 L-26,-138 Q-12,-164 0,-204Z M-26,-126 L26,-126 Q32,-106 42,-90 L20,-98 L4,-84 L-14,-98 L-42,-90 Q-32,-106 -26,-126Z M-32,-82 L32,-82 Q40,-62 54,-44 L26,-54 L6,-38 L-20,-54 L-54,-44 Q-40,-62 -32,-82Z", Colors.Hex(0xF6FBFF, 232));
    }

    public static void Palm(Ink ink, SKColor color)
    {
        Trunk(ink, Colors.Mix(color, Colors.Hex(0xA86A46), .62f), (0, 6, 12), (10, -80, 8), (32, -164, 7));
        ink.Stroke("M-6,-24 L12,-28 M-2,-56 L16,-60 M4,-88 L20,-94 M12,-118 L28,-124", Bark(color).Shaded(.2f), 4);
        var leaf = Colors.Mix(color, Colors.Hex(0x56A672), .74f);
        // Angles of the leaves about the top of the trunk; at 0 a leaf points right and its tip
        // drops by 22.
        float[] angles = [-172, -140, -104, -72, -36, -6, 24];
        for (int i = 0; i < angles.Length; i++)
            ink.At(32, -166, angles[i], 1, () => ink.Taper(i % 2 == 0 ? leaf : leaf.Shaded(.14f), (0, 0, 5), (40, -12, 13), (78, -4, 9), (104, 22, 0)));
        ink.Dot(26, -158, 8, 8, Bark(color));
        ink.Dot(42, -156, 8, 8, Bark(color).Shaded(.2f));
    }

    public static void Bare(Ink ink, SKColor color)
    {
        Trunk(ink, color, (0, 6, 17), (-8, -70, 11), (10, -132, 7), (-4, -196, 0));
        // A branch has to start on wood already drawn: this one on the trunk, the next at (-36,
        // -96) on this one. The last width of 0 ends it in a point.
        ink.Taper(color, (-6, -64, 9), (-46, -104, 6), (-52, -158, 0));
        ink.Taper(color, (-36, -96, 5), (-72, -106, 4), (-88, -134, 0));
        ink.Taper(color, (6, -96, 8), (46, -124, 5), (66, -172, 0));
        ink.Taper(color, (40, -120, 5), (74, -120, 3), (94, -136, 0));
    }

    /// <summary>A tree that lets its branches hang into the water.</summary>
    public static void Willow(Ink ink, SKColor color)
    {
        Trunk(ink, Bark(color), (0, 8, 20), (-10, -70, 13), (8, -130, 10));
        Trunk(ink, Bark(color), (-18, 8, 8), (-44, 6, 0));
        ink.Shape("M-96,-110 C-104,-176 -30,-206 10,-194 C70,-200 108,-158 98,-110 Q0,-84 -96,-110Z", color);
        for (int i = 0; i < 9; i++)
        {
            // The product is taken before the remainder, so the strand lengths jump about but are
            // the same on each call: i = 1 gives 37 and a tip at y 3, i = 2 gives 74 % 46 = 28 and
            // a tip at -6.
            float x = -92 + i * 23, deep = -34 + i * 37 % 46;
            ink.Taper(i % 2 == 0 ? color : color.Lit(.1f), (x, -124, 13), (x - 4, -80, 11), (x + 4, deep, 0));
        }
    }

    /// <summary>A crooked pine as it grows on cliffs.</summary>
    public static void CliffPine(Ink ink, SKColor color)
    {
        Trunk(ink, Bark(color), (0, 6, 13), (-16, -54, 10), (14, -106, 8), (-6, -160, 5));
        ink.Taper(Bark(color), (8, -96, 6), (56, -116, 4));
        ink.Taper(Bark(color), (-12, -60, 6), (-58, -80, 4));
        (float X, float Y, float Size)[] pads = [(-66, -84, .8f), (64, -118, .95f), (-8, -166, 1.1f)];
        // The pads sit on the ends of the wood, such as (-66, -84) by the branch that ends at
        // (-58, -80). If a branch moves, its pad has to move with it.
        foreach (var (x, y, size) in pads)
            ink.At(x, y, 0, size, () => ink.Shape("M-62,8 C-70,-14 -40,-30 -20,-24 C-6,-40 30,-38 36,-22 C60,-22 72,-4 60,8 Q0,18 -62,8Z", color));
    }

    public static void Blossom(Ink ink, SKColor color)
    {
        Trunk(ink, Bark(color), (0, 6, 13), (-8, -50, 9), (6, -110, 6));
        ink.Taper(Bark(color), (-6, -56, 6), (44, -104, 4));
        var pink = Colors.Mix(color, Colors.Hex(0xFFA9C6), .8f);
        ink.Shape("M-78,-80 C-110,-96 -92,-140 -62,-136 C-56,-180 2,-190 20,-162 C56,-180 96,-150 82,-118 C108,-100 88,-70 54,-76 Q-10,-58 -78,-80Z", pink);
        Leaves(ink, pink, (-44, -128, 28), (18, -146, 28), (52, -108, 24), (-54, -94, 18));
    }

    /// <summary>A trunk too thick for six to reach around, lit windows between its roots.</summary>
    public static void Elder(Ink ink, SKColor color)
    {
        var bark = Bark(color);
        Trunk(ink, bark, (-70, 6, 16), (-30, -40, 34), (-10, -190, 30), (-50, -300, 12));
        Trunk(ink, bark, (80, 6, 16), (34, -40, 34), (16, -190, 28), (70, -300, 12));
        // The middle trunk goes last to close the gap between the two outer ones.
        Trunk(ink, bark, (0, 6, 30), (4, -120, 36), (6, -280, 18));
        ink.Shape("M-190,-240 C-250,-290 -190,-350 -140,-336 C-130,-420 -20,-440 10,-390 C60,-440 170,-410 160,-340 C230,-340 240,-260 180,-240 Q0,-200 -190,-240Z", color);
        Leaves(ink, color, (-110, -320, 54), (10, -370, 60), (110, -320, 52), (-30, -270, 50));
        (float X, float Y)[] windows = [(-12, -60), (26, -108), (-8, -160)];
        foreach (var (x, y) in windows)
        {
            // The glow goes under the pane, so that the pane keeps its sharp edge.
            ink.Glow(x, y, 46, Colors.Hex(0xFFE08A, 150));
            ink.Dot(x, y, 10, 14, Colors.Hex(0xFFF0B4));
        }
    }

    public static void Bush(Ink ink, SKColor color)
    {
        ink.Shape("M-82,8 C-98,-24 -70,-48 -48,-42 C-42,-76 6,-80 18,-54 C42,-72 84,-48 76,-22 C92,-14 90,2 84,8Z", color);
        Leaves(ink, color, (-40, -34, 18), (8, -50, 20), (50, -32, 18));
    }

    public static void BerryBush(Ink ink, SKColor color)
    {
        Bush(ink, color);
        (float X, float Y)[] berries = [(-56, -18), (-28, -36), (4, -24), (32, -44), (58, -16), (-8, -58)];
        foreach (var (x, y) in berries) ink.Dot(x, y, 6, 6, Colors.Hex(0xF2708A));
    }

    static SKColor Bark(SKColor color) => Colors.Mix(color, Colors.Hex(0x8A5A48), .62f);

    /// <summary>A trunk ends flat where it enters the ground.</summary>
    static void Trunk(Ink ink, SKColor color, params Knot[] knots)
    {
        // The first knots lie at y 6 or 8, below the clip at 4, so the start of the taper is cut
        // off level. Without Save and Restore the clip would also cut whatever is drawn next. Wood
        // further than 400 to a side or 600 up is lost too.
        ink.Canvas.Save();
        ink.Canvas.ClipRect(new SKRect(-400, -600, 400, 4));
        ink.Taper(color, knots);
        ink.Canvas.Restore();
    }

    /// <summary>Lit tufts on the side of the sun.</summary>
    static void Leaves(Ink ink, SKColor color, params (float X, float Y, float Size)[] tufts)
    {
        // The tuft outline is about 60 wide, so Size is roughly half the width wanted: 54 gives a
        // scale of 1.8 and a tuft some 108 wide.
        foreach (var (x, y, size) in tufts)
            ink.At(x, y, 0, size / 30, () => ink.Patch("M-30,4 C-32,-22 -8,-30 4,-22 C16,-30 32,-14 28,2 C16,-10 8,-8 2,0 C-8,-10 -20,-8 -30,4Z", color.Lit(.42f).WithAlpha(125)));
    }
}
