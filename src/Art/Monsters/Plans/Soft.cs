/*
 * Describes boneless bodies in a coat's two colours, from plain drops to creatures made of
 * overlapping ovals. For the simple ones the outline is nearly the whole body; for Worm and Snake
 * it is only the head, and for Snail only the shell, with the rest painted by callbacks. The
 * methods are independent, and their callbacks run later on the ink passed in. Chains of segments
 * are painted from the far end towards the head, so that nearer pieces overlap farther ones.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Bodies without bones.</summary>
public static class Soft
{
    public static Body Blob(Coat c) => new()
    {
        Hide = "M-78,-6 C-100,-66 -50,-112 0,-114 C50,-112 100,-66 78,-6 Q40,6 0,4 Q-40,6 -78,-6Z",
        Color = c.Main,
        Over = ink =>
        {
            // White at alpha 150 of 255 is about 59% opaque, so the coat colour still tints the
            // shine. The smaller spot is fainter still, at about 51%.
            ink.Dot(36, -84, 17, 9, SKColors.White.WithAlpha(150));
            ink.Dot(58, -64, 6, 6, SKColors.White.WithAlpha(130));
        },
        Face = new(-10, -52),
        Crown = new(0, -112),
    };

    /// <summary>
    /// The puddle in `Under` spans x -82 to 88, wider than the body's foot at -54 to 58, so a rim
    /// shows on both sides. Widening the body calls for a wider puddle.
    /// </summary>
    public static Body Drop(Coat c) => new()
    {
        Hide = "M-54,-8 C-92,-62 -32,-96 -22,-158 C-20,-178 -4,-184 4,-170 C20,-120 92,-70 58,-8 Q28,6 0,4 Q-30,6 -54,-8Z",
        Color = c.Main,
        Under = ink => ink.Shape("M-82,0 C-84,-16 -50,-20 0,-18 C60,-20 92,-14 88,0 Q40,12 0,8 Q-50,12 -82,0Z", c.Main.Shaded(.15f)),
        Over = ink => ink.Dot(28, -66, 9, 22, SKColors.White.WithAlpha(140)),
        Face = new(-8, -52, .95f),
        Apart = 22,
        Crown = new(-6, -170, .8f),
    };

    /// <summary>
    /// The outline is one closed path of bumps, not separate circles, so no inner seams appear. The
    /// strokes in `Over` only suggest folds. The leg callback draws the right side alone.
    /// </summary>
    public static Body Puff(Coat c) => new()
    {
        Hide = "M-70,-40 C-98,-50 -92,-92 -66,-92 C-66,-126 -26,-136 -10,-118 C6,-142 50,-134 52,-104 C84,-106 96,-66 70,-52 C76,-22 40,-8 22,-22 C6,-4 -32,-6 -38,-22 C-58,-14 -76,-26 -70,-40Z",
        Color = c.Main,
        Under = ink => ink.Twice(() => ink.Taper(c.Accent, (26, -24, 8), (27, -4, 8))),
        Over = ink => ink.Stroke("M36,-90 C52,-92 56,-74 44,-68 M40,-44 C52,-44 56,-34 50,-28", c.Main.Shaded(.3f).WithAlpha(150), 4),
        Face = new(-16, -66, .95f),
        Crown = new(-6, -122),
    };

    /// <summary>
    /// There are no legs: the wavy hem is part of the outline and hangs close to y 0, and `Lift` is
    /// set for this body. The rear arm is shaded and the front one is not, which separates them in
    /// depth.
    /// </summary>
    public static Body Ghost(Coat c) => new()
    {
        Hide = "M-62,-60 C-66,-160 66,-160 62,-60 C66,-34 76,-14 92,-2 C70,6 48,0 38,-12 C30,-2 16,-2 8,-14 C-2,0 -20,0 -26,-14 C-34,-4 -48,-4 -54,-16 C-64,-30 -62,-46 -62,-60Z",
        Color = c.Main,
        Before = new(-58, -56, ink => ink.Taper(c.Main, (-56, -52, 11), (-80, -58, 12), (-94, -82, 6))),
        Behind = new(46, -64, ink => ink.Taper(c.Main.Shaded(.1f), (40, -62, 12), (74, -72, 12), (92, -98, 6))),
        Face = new(-8, -86),
        Crown = new(0, -132),
        Lift = 22,
    };

    public static Body Jelly(Coat c) => new()
    {
        Hide = "M-82,-60 C-92,-156 92,-156 82,-60 Q62,-44 42,-58 Q22,-42 0,-56 Q-22,-42 -42,-58 Q-62,-44 -82,-60Z",
        Color = c.Main,
        Behind = new(0, -66, ink =>
        {
            // Five tentacles at x -54, -27, 0, 27 and 54. Comparing the remainder with 0 also
            // works for negative `i`, where -1 % 2 gives -1, so the outer two and the middle one
            // take the accent colour. Roots at y -66 lie above the scalloped hem and are hidden by
            // it; the tips reach y 8.
            for (int i = -2; i <= 2; i++)
            {
                float x = i * 27;
                ink.Taper(i % 2 == 0 ? c.Accent : c.Main.Lit(.3f), (x, -66, 10), (x + 12, -38, 8), (x - 8, -14, 7), (x + 10, 8, 0));
            }
        }),
        Over = ink => ink.Dot(34, -112, 20, 9, SKColors.White.WithAlpha(160)),
        Face = new(-10, -88, .92f),
        Crown = new(0, -128),
        Lift = 26,
    };

    public static Body Worm(Coat c) => new()
    {
        Hide = "M-92,-56 C-94,-112 -8,-114 -6,-58 C-6,-10 -90,-8 -92,-56Z",
        Color = c.Main,
        Behind = new(24, -20, ink =>
        {
            // Tail first: the segments grow from 18 to 30 wide towards the head, and each covers
            // part of the one before. Accent and main colour alternate to keep them apart.
            ink.Oval(88, -18, 18, 17, c.Accent);
            ink.Oval(62, -26, 25, 24, c.Main);
            ink.Oval(28, -28, 30, 28, c.Accent);
        }),
        Under = ink =>
        {
            ink.Oval(-8, -26, 30, 27, c.Main.Shaded(.08f));
            // The feelers use the ink colour instead of the coat's. Their ends, (-90, -124) and
            // (-12, -128), lie within the knobs, so moving a feeler means moving its knob.
            ink.Stroke("M-62,-98 C-68,-120 -82,-126 -90,-124 M-34,-98 C-32,-122 -22,-130 -12,-128", Colors.Ink, 7);
            ink.Oval(-92, -124, 8, 8, c.Accent);
            ink.Oval(-10, -128, 8, 8, c.Accent);
        },
        Face = new(-54, -62, .84f),
        Apart = 21,
        Crown = new(-48, -98, .7f),
    };

    /// <summary>
    /// One tapered stroke forms the whole soft body, from a tail 4 thick at x 92 to a head 26 thick
    /// at (-66, -58). The face sits on that last point, outside the shell.
    /// </summary>
    public static Body Snail(Coat c) => new()
    {
        Hide = "M26,-134 C70,-134 90,-104 88,-72 C84,-36 56,-16 24,-18 C-12,-18 -38,-42 -36,-78 C-34,-112 -10,-134 26,-134Z",
        Color = c.Main,
        Under = ink => ink.Taper(c.Accent, (92, -5, 4), (30, -12, 15), (-48, -18, 21), (-66, -58, 26)),
        Over = ink =>
        {
            ink.Stroke("M30,-30 C-12,-30 -20,-92 22,-106 C64,-112 78,-58 42,-50 C14,-46 6,-78 28,-82", c.Main.Shaded(.5f), 7);
            // The stalks start on the head and end inside the eyeballs, which are drawn afterwards
            // to cap them. They belong to `Over`, while the head they grow from is in `Under`.
            ink.Taper(c.Accent, (-78, -78, 6), (-88, -112, 5));
            ink.Taper(c.Accent, (-54, -80, 6), (-52, -116, 5));
            ink.Oval(-89, -118, 11, 11, c.Accent);
            ink.Oval(-52, -122, 11, 11, c.Accent);
        },
        Face = new(-69, -58, .56f),
        Apart = 19,
        Crown = new(26, -130, .85f),
    };

    public static Body Snake(Coat c) => new()
    {
        Hide = "M-76,-122 C-78,-158 -36,-168 -4,-160 C30,-150 36,-112 10,-98 C-20,-86 -74,-92 -76,-122Z",
        Color = c.Main,
        Behind = new(50, -30, ink => ink.Taper(c.Accent, (44, -26, 13), (88, -36, 10), (100, -70, 8), (84, -92, 0))),
        Under = ink =>
        {
            // The wide lower coil comes first and the narrower, lighter one rests on it. The neck
            // then rises from (16, -54) in the upper coil to (-6, -118), inside the head's
            // outline, so both of its ends are concealed.
            ink.Oval(6, -20, 72, 22, c.Main);
            ink.Oval(10, -46, 52, 20, c.Main.Lit(.08f));
            ink.Taper(c.Main, (16, -54, 20), (24, -86, 18), (-6, -118, 20));
            // These bands cross neck and coils and would disappear if drawn before them.
            ink.Stroke("M22,-60 L6,-62 M28,-78 L10,-78 M-40,-14 L-34,-4 M-14,-10 L-10,2 M14,-10 L16,2 M40,-12 L44,-2", c.Accent, 6);
        },
        Over = ink => ink.Stroke("M-72,-108 L-92,-104 L-100,-110 M-92,-104 L-98,-96", Colors.Hex(0xE8486A), 4),
        Face = new(-30, -134, .72f),
        Apart = 23,
        Crown = new(-14, -158, .75f),
    };

    public static Body Leech(Coat c) => new()
    {
        Hide = "M-64,-96 C-66,-140 -6,-150 16,-112 C34,-80 30,-50 62,-40 C92,-32 104,-14 92,-2 Q30,8 -36,2 C-62,-6 -50,-44 -54,-60 C-62,-70 -64,-84 -64,-96Z",
        Color = c.Main,
        Under = ink =>
        {
            // The feelers begin just inside the head's upper edge, which leaves no gap, and the
            // knobs then cover their loose ends.
            ink.Wire("M-44,-128 Q-54,-152 -70,-154 M-12,-132 Q-6,-156 8,-160", c.Main, 6);
            ink.Oval(-73, -155, 8, 8, c.Accent);
            ink.Oval(11, -161, 8, 8, c.Accent);
        },
        Over = ink => ink.Stroke("M-34,-6 C-26,-40 -40,-50 -38,-66 M4,-4 C10,-30 -6,-50 4,-70 M42,-4 C46,-20 30,-34 34,-48", c.Accent.WithAlpha(190), 9),
        Face = new(-26, -104, .8f),
        Apart = 21,
        Crown = new(-20, -140, .8f),
    };
}
