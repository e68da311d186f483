/*
 * Paints magical things around a hand near the origin, with y negative upwards. Baton and MoonWand
 * start with Stick, set a head on its upper end and finish with Ribbon, while Orb, Book and Fan
 * are built from their own shapes. Glows come first so that they stay behind the object, and small
 * lights and ornaments come last. Sparkle draws at its own origin and relies on ink.At for place
 * and size.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Things that magic flows through.</summary>
static class Charms
{
    public static void Baton(Ink ink, Sitter she)
    {
        Stick(ink, she, 52, -110);
        ink.Glow(0, -150, 90, she.Metal.WithAlpha(120));
        ink.Twice(() => ink.Lock(SKColors.White, (6, -112, 6), (36, -124, 11), (62, -156, 0)));
        // The star is centred 40 above the stick's end at -110 and is painted after the wings, so
        // that it covers their roots.
        ink.At(0, -150, 0, 1.15f, () => Motifs.Star(ink, she.Metal));
        ink.Oval(0, -150, 9, 9, she.Dyes.Gem);
        Ribbon(ink, she);
    }

    public static void MoonWand(Ink ink, Sitter she)
    {
        Stick(ink, she, 60, -104);
        ink.Glow(0, -160, 110, she.Metal.WithAlpha(130));
        ink.Shape("M24,-232 C-58,-242 -82,-154 -30,-112 C6,-88 54,-100 66,-132 C14,-122 -22,-178 24,-232Z", she.Metal);
        ink.Stroke("M-8,-218 C-52,-200 -54,-146 -18,-122", she.Metal.Lit(.8f), 4);
        ink.At(34, -180, 12, .66f, () => Motifs.Star(ink, she.Dyes.Gem));
        ink.Taper(she.Metal, (10, -106, 2), (12, -84, 2));
        // The gem's upper edge, at -85, overlaps the end of the thread at -84, so the two look
        // joined.
        ink.Oval(12, -78, 6, 7, she.Dyes.Gem);
        Ribbon(ink, she);
    }

    /// <summary>It floats above the palm.</summary>
    public static void Orb(Ink ink, Sitter she)
    {
        ink.Glow(0, -62, 128, she.Dyes.Gem.WithAlpha(190));
        // The ring is split to pass around the ball. Angles run clockwise from the right, so 180
        // to 360 is the upper half, painted before the ball and partly hidden by it.
        ink.Canvas.DrawArc(new(-66, -84, 66, -40), 180, 180, false, Pens.Stroke(Ink.Outline(she.Metal), 10));
        ink.Canvas.DrawArc(new(-66, -84, 66, -40), 180, 180, false, Pens.Stroke(she.Metal.Shaded(.2f), 5));
        ink.Oval(0, -62, 42, 42, she.Dyes.Gem);
        ink.Canvas.DrawCircle(0, -62, 41, Pens.Glow(she.Dyes.Gem.Lit(.8f).WithAlpha(190), 10, -44, 38));
        ink.Stroke("M-26,-50 C-10,-72 8,-40 26,-66 M-18,-38 C-4,-52 10,-30 20,-44", SKColors.White.WithAlpha(140), 3);
        ink.Dot(-15, -80, 12, 8, SKColors.White.WithAlpha(230));
        // The lower half, 0 to 180, comes after the ball and passes in front. Under a stroke of 5,
        // the outline of 10 shows 2.5 on both sides.
        ink.Canvas.DrawArc(new(-66, -84, 66, -40), 0, 180, false, Pens.Stroke(Ink.Outline(she.Metal), 10));
        ink.Canvas.DrawArc(new(-66, -84, 66, -40), 0, 180, false, Pens.Stroke(she.Metal, 5));
        foreach (var (x, y, size) in ((float, float, float)[])[(-60, -112, .3f), (58, -122, .38f), (66, -14, .26f)])
            ink.At(x, y, 10, size, () => Sparkle(ink, she));
    }

    /// <summary>It lies open on the palm; the pages are turned to her and us.</summary>
    public static void Book(Ink ink, Sitter she)
    {
        ink.Glow(0, -50, 112, she.Dyes.Gem.WithAlpha(150));
        ink.Shape("M0,0 L-76,-22 L-84,-84 L0,-62 L84,-84 L76,-22Z", she.Dyes.Main);
        ink.Stroke("M-70,-24 L0,-4 L70,-24", she.Metal, 4);
        // The pages are smaller than the cover painted before them, so its colour remains as a
        // border.
        ink.Shape("M0,-12 Q-30,-36 -70,-30 L-78,-90 Q-34,-96 0,-66 Q34,-96 78,-90 L70,-30 Q30,-36 0,-12Z", WeaponBook.Paper);
        ink.Stroke("M0,-64 L0,-14", WeaponBook.Paper.Shaded(.6f), 3);
        // The left page has three lines of writing and the right page two; the star below fills
        // the place of the missing one.
        ink.Stroke("M-62,-78 Q-36,-80 -14,-62 M-60,-64 Q-36,-66 -14,-48 M-58,-50 Q-36,-52 -14,-34 M62,-78 Q36,-80 14,-62 M58,-50 Q36,-52 14,-34", Colors.Hex(0xC49A78), 2.4f);
        ink.At(38, -62, 8, .4f, () => Motifs.Star(ink, she.Dyes.Gem));
        foreach (var (x, y, size) in ((float, float, float)[])[(-44, -128, .44f), (4, -150, .6f), (50, -122, .36f)])
            ink.At(x, y, 0, size, () => Sparkle(ink, she));
    }

    public static void Fan(Ink ink, Sitter she)
    {
        ink.Shape("M0,10 L-112,-74 C-84,-168 84,-168 112,-74Z", she.Dyes.Main);
        // The inner leaf covers the lower part of the outer one, and the ribs then run across
        // both.
        ink.Shape("M0,10 L-60,-35 C-44,-84 44,-84 60,-35Z", she.Dyes.Second);
        ink.Stroke("M0,4 L-84,-108 M0,4 L-46,-132 M0,4 L0,-142 M0,4 L46,-132 M0,4 L84,-108", she.Metal, 3.4f);
        ink.Stroke("M-110,-76 C-84,-164 84,-164 110,-76", she.Metal, 5);
        ink.At(-30, -104, -10, .8f, () => Motifs.Flower(ink, she.Dyes.Trim.Lit(.2f)));
        ink.At(26, -100, 24, .62f, () => Motifs.Flower(ink, SKColors.White));
        ink.Taper(she.Dyes.Trim, (0, 10, 4), (-10, 40, 4), (-4, 66, 5), (-12, 88, 0));
    }

    static void Sparkle(Ink ink, Sitter she)
    {
        ink.Glow(0, 0, 60, she.Dyes.Gem.Lit(.4f).WithAlpha(190));
        ink.Patch("M0,-32 Q4,-4 32,0 Q4,4 0,32 Q-4,4 -32,0 Q-4,-4 0,-32Z", SKColors.White);
    }

    /// <summary>
    /// Both ends are y values, the lower one first and the upper one negative. The stripes keep
    /// fixed distances from the ends: 52 and -110 put them at 46, -70 and -86.
    /// </summary>
    static void Stick(Ink ink, Sitter she, float below, float above)
    {
        ink.Taper(she.Dyes.Second, (0, below, 6.4f), (0, above, 6.4f));
        ink.Stroke($"M-5,{below - 6} L5,{below - 16} M-5,{above + 40} L5,{above + 30} M-5,{above + 24} L5,{above + 14}", she.Dyes.Trim, 4);
        ink.Oval(0, below + 4, 8, 8, she.Metal);
    }

    /// <summary>
    /// Both ends are tied at y -98, so the stick has to reach at least that high; -110 and -104 do.
    /// </summary>
    static void Ribbon(Ink ink, Sitter she)
    {
        ink.Taper(she.Dyes.Trim, (0, -98, 4), (30, -70, 8), (26, -26, 7), (50, 14, 0));
        ink.Taper(she.Dyes.Trim.Shaded(.1f), (0, -98, 4), (-26, -74, 7), (-34, -34, 0));
    }
}
