/*
 * Builds household objects brought to life, one factory per object, each returning a new Body made
 * from the given Coat. Often the outline is only the part that bears the face, such as a chest's
 * lid, a book's front cover or a cube's front side, and the callbacks draw the rest of the object
 * around it. Moving an outline therefore usually means moving the shapes that meet it. The
 * factories do not depend on each other and share one read-only colour. Loops that pass a lambda
 * to At need it to run at once, because the lambda reads the loop variable.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Things that woke up.</summary>
public static class Things
{
    /// <summary>
    /// Used for the chest's open mouth and for the Windup's key holes and dial hands, so it stays
    /// the same whatever the coat.
    /// </summary>
    static readonly SKColor Dark = Colors.Hex(0x4A1E40);

    /// <summary>
    /// The outline is the lid alone, from y -80 up to about -137. The box, the dark gap and the
    /// tongue come from Under, and Chin is null on this body, which draws its own mouth.
    /// </summary>
    public static Body Chest(Coat c) => new()
    {
        Hide = "M-78,-80 C-86,-156 84,-156 78,-80Z",
        Color = c.Main,
        Under = ink =>
        {
            ink.Shape("M-74,-58 L74,-58 L68,0 L-68,0Z", c.Main.Shaded(.08f));
            // Drawn after the box and before the tongue and lower teeth, so the gap darkens the
            // box's top edge while the other two stay visible on it.
            ink.Shape("M-76,-58 L76,-58 L70,-86 L-70,-86Z", Dark);
            ink.Shape("M-44,-66 Q-8,-78 24,-66 Q30,-34 4,-18 Q-24,-16 -36,-36Z", Colors.Hex(0xFF7F95));
            // Starting at -3 looks lopsided, but the 11 added to each tip centres the row: the
            // first tip is at -66 + 11 = -55 and the last at 44 + 11 = 55.
            for (int i = -3; i <= 2; i++) ink.Patch($"M{i * 22 + 3},-58 L{i * 22 + 19},-58 L{i * 22 + 11},-72Z", SKColors.White);
            ink.Stroke("M-52,-4 L-55,-54 M52,-4 L55,-54", c.Accent, 10);
        },
        Over = ink =>
        {
            // The upper teeth share the step of 22 but are 20 wide against 16 below, so they
            // nearly touch. They sit in Over, with the lid, and the lower ones in Under, with the
            // box.
            for (int i = -3; i <= 2; i++) ink.Shape($"M{i * 22 + 2},-84 L{i * 22 + 22},-84 L{i * 22 + 12},-64Z", SKColors.White);
            ink.Stroke("M-50,-84 C-54,-122 -46,-132 -40,-136 M50,-84 C54,-122 46,-132 40,-136", c.Accent, 10);
            ink.Oval(-4, -92, 11, 12, c.Accent);
        },
        Face = new(-6, -112, .66f),
        Apart = 27,
        Chin = null,
        Crown = new(0, -136, .8f),
    };

    public static Body Urn(Coat c) => new()
    {
        Hide = "M-30,-112 C-86,-88 -82,-20 -36,-2 L34,-2 C80,-20 84,-88 28,-112Z",
        Color = c.Main,
        Behind = new(0, -120, ink =>
        {
            ink.Wire("M36,-104 C74,-116 84,-78 62,-68", c.Main.Shaded(.1f), 8);
            ink.Wire("M-36,-104 C-74,-116 -84,-78 -62,-68", c.Main.Shaded(.1f), 8);
            // Starts at y -116, just inside the neck of the urn, and thins to nothing at y -190,
            // so the plume seems to come out of the opening.
            ink.Taper(c.Accent, (0, -116, 12), (-14, -146, 13), (10, -166, 9), (-2, -190, 0));
        }),
        Over = ink =>
        {
            // The rim spans y -126 to -108 and so covers the outline's straight top edge at -112,
            // which would otherwise look cut off.
            ink.Shape("M-44,-126 L42,-126 L34,-108 L-36,-108Z", c.Main.Lit(.2f));
            ink.Stroke("M-66,-76 L-54,-88 L-42,-76 L-30,-88 L-18,-76 L-6,-88 L6,-76 L18,-88 L30,-76 L42,-88 L54,-76 L66,-86", c.Accent, 5);
            ink.Stroke("M-54,-20 Q0,-8 54,-20", c.Accent, 5);
        },
        Face = new(-10, -52, .8f),
        Crown = new(0, -126, .6f),
    };

    public static Body Lantern(Coat c) => new()
    {
        Hide = "M-50,-128 C-86,-104 -86,-48 -50,-26 L48,-26 C84,-48 84,-104 48,-128Z",
        Color = c.Main,
        Behind = new(0, -30, ink =>
        {
            ink.Wire("M0,-24 L0,-8", c.Accent, 5);
            // The tassel hangs to y 26, below the y 0 that standing bodies rest on. This body's
            // Lift is 34, so check the two together before lengthening the tassel.
            ink.Taper(c.Accent, (0, -8, 8), (0, 16, 4), (4, 26, 0));
        }),
        Under = ink =>
        {
            // The glow is the first call so that the handle drawn next stays crisp on top of it.
            ink.Glow(0, -76, 116, c.Main.Lit(.4f).WithAlpha(150));
            ink.Wire("M0,-140 C-2,-164 24,-166 22,-150", c.Accent.Shaded(.2f), 5);
        },
        Over = ink =>
        {
            ink.Stroke("M-26,-126 C-46,-96 -46,-56 -26,-28 M26,-126 C46,-96 46,-56 26,-28", c.Main.Shaded(.25f).WithAlpha(150), 4);
            // The two caps hide the outline's flat ends: this one runs from y -142 to -124 over
            // the edge at -128, and the next from -30 to -14 over the edge at -26.
            ink.Shape("M-44,-142 L42,-142 L50,-124 L-52,-124Z", c.Accent);
            ink.Shape("M-50,-30 L48,-30 L40,-14 L-42,-14Z", c.Accent);
        },
        Face = new(-10, -82, .92f),
        Crown = new(0, -142, .7f),
        Lift = 34,
    };

    public static Body Totem(Coat c) => new()
    {
        Hide = "M-50,-74 L-54,-132 Q0,-146 50,-132 L46,-74Z",
        Color = c.Main,
        Behind = new(0, -104, ink => ink.Twice(() => ink.Shape("M44,-122 C76,-150 104,-146 116,-132 L100,-122 L110,-108 L92,-102 L96,-88 L46,-88Z", c.Accent))),
        Under = ink =>
        {
            ink.Shape("M-56,-70 L52,-70 L58,0 L-62,0Z", c.Accent.Shaded(.1f));
            ink.Shape("M-48,-136 L-40,-176 L-18,-160 L-2,-184 L14,-160 L36,-176 L44,-136Z", c.Accent.Lit(.1f));
            ink.Stroke("M-40,-44 L-14,-44 M8,-44 L34,-44", Colors.Ink, 9);
            ink.Shape("M-36,-26 L30,-26 L26,-8 L-32,-8Z", SKColors.White);
            // Three strokes split the white block into four teeth. The block runs from x -36 to 30
            // at the top, and cuts at -20, -4 and 12 give widths of 16, 16, 16 and 18.
            ink.Stroke("M-20,-26 L-19,-8 M-4,-26 L-4,-8 M12,-26 L11,-8", Colors.Ink, 3);
        },
        Over = ink => ink.Stroke("M-50,-82 L46,-82", c.Accent, 6),
        Face = new(-10, -112, .72f),
        Crown = new(0, -140, .7f),
    };

    public static Body Candle(Coat c) => new()
    {
        Hide = "M-44,-8 L-42,-112 Q-30,-126 0,-124 Q30,-126 40,-112 C42,-92 54,-90 52,-72 C50,-62 42,-64 42,-52 L44,-8 Q0,4 -44,-8Z",
        Color = c.Main,
        Behind = new(0, -124, ink =>
        {
            // Built from the outside in: glow, then the flame in the accent colour, then a pale
            // core. Reversed, the flame would swallow the core.
            ink.Glow(0, -152, 74, Colors.Hex(0xFFC45A, 170));
            ink.Shape("M0,-120 C-34,-136 -14,-162 -6,-194 C14,-172 30,-138 0,-120Z", c.Accent);
            ink.Patch("M0,-124 C-16,-134 -6,-150 -1,-166 C10,-152 14,-134 0,-124Z", Colors.Hex(0xFFF0B0));
        }),
        Under = ink => ink.Shape("M-78,-6 C-70,-26 70,-26 78,-6 C66,10 -66,10 -78,-6Z", Colors.Hex(0xD9A441)),
        Over = ink => ink.Patch("M-42,-110 Q-30,-124 0,-122 Q28,-124 38,-112 C28,-100 22,-112 16,-96 C10,-84 2,-104 -8,-106 C-18,-104 -16,-82 -26,-82 C-36,-82 -32,-104 -42,-110Z", c.Main.Lit(.6f)),
        Face = new(-8, -58, .84f),
        Apart = 19,
        Crown = new(0, -124, .6f),
    };

    /// <summary>
    /// The outline is just the left cover, about 68 units wide, which is why Face sits at x -38 and
    /// Apart is 17, the smallest value set in this class. The right half of the open book is drawn
    /// by Behind.
    /// </summary>
    public static Body Tome(Coat c) => new()
    {
        Hide = "M-70,-116 L-4,-126 L-2,-22 L-66,-18Z",
        Color = c.Main,
        Behind = new(0, -70, ink =>
        {
            // Back cover, then pages, then lines of writing, each laid on the one before. The
            // pages stop short of the cover's outer edge so that a border of cover remains
            // visible.
            ink.Shape("M0,-124 L72,-134 L84,-44 L4,-22Z", c.Main.Shaded(.2f));
            ink.Shape("M-2,-118 C20,-134 46,-134 66,-128 L74,-46 C52,-48 24,-40 4,-24Z", Colors.Hex(0xFFF4DA));
            ink.Stroke("M14,-108 L60,-114 M16,-90 L62,-96 M18,-72 L64,-78 M18,-54 L50,-60", Colors.Hex(0xC9A77A), 4);
        }),
        Over = ink =>
        {
            ink.Stroke("M-62,-108 L-12,-116 M-60,-28 L-10,-32", c.Accent, 6);
            ink.Shape("M-16,-30 L-8,-4 L2,-14 L10,-2 L8,-32Z", c.Accent);
        },
        Face = new(-38, -76, .7f),
        Apart = 17,
        Crown = new(-20, -122, .7f),
        Lift = 26,
    };

    public static Body Windup(Coat c) => new()
    {
        Hide = "M-56,-120 Q-56,-134 -42,-134 L36,-134 Q50,-134 50,-120 L50,-76 Q50,-66 38,-66 L-44,-66 Q-56,-66 -56,-76Z",
        Color = c.Main,
        Behind = new(56, -42, ink =>
        {
            ink.Wire("M36,-42 L74,-42", c.Accent, 7);
            ink.Oval(84, -60, 15, 15, c.Accent);
            ink.Oval(84, -26, 15, 15, c.Accent);
            // The holes in the key are dark paint on top of the ovals, not cut-outs, so the
            // background never shows through them.
            ink.Dot(84, -60, 6, 6, Dark);
            ink.Dot(84, -26, 6, 6, Dark);
        }),
        Under = ink =>
        {
            ink.Wire("M-4,-134 L-4,-156", c.Accent, 5);
            ink.Oval(-4, -162, 11, 11, Colors.Hex(0xFF6A5A));
            ink.Twice(() => ink.Shape("M10,-22 L32,-22 L40,0 L6,0Z", c.Accent.Shaded(.2f)));
            // Follows the legs on purpose: the trunk reaches y -18 and the legs begin at -22, so
            // the overlap hides where they join.
            ink.Shape("M-44,-68 L40,-68 L46,-18 L-50,-18Z", c.Main.Shaded(.1f));
            ink.Oval(-4, -42, 16, 16, c.Accent);
            ink.Stroke("M-4,-42 L-4,-52 M-4,-42 L4,-38", Dark, 4);
        },
        Before = new(-48, -54, ink =>
        {
            ink.Wire("M-44,-54 L-74,-46", c.Accent, 8);
            // The wire ends at (-74,-46), within this claw, and the claw is drawn second to cover
            // that end.
            ink.Shape("M-70,-58 L-96,-62 L-104,-50 L-86,-46 L-104,-38 L-94,-26 L-70,-34Z", c.Main);
        }),
        Face = new(-8, -106, .74f),
        Apart = 23,
        Crown = new(-4, -134, .7f),
    };

    public static Body Cube(Coat c) => new()
    {
        Hide = "M-64,-90 Q-64,-96 -58,-96 L26,-96 Q32,-96 32,-90 L32,-6 Q32,0 26,0 L-58,0 Q-64,0 -64,-6Z",
        Color = c.Main,
        Under = ink =>
        {
            // The outline is the front face, and the top and side shapes start 2 units inside its
            // edges (y -94 against -96, x 30 against 32) so that no seam opens. Lighting the top
            // and shading the side gives the flat shapes their depth.
            ink.Shape("M-62,-94 L-28,-124 L66,-124 L30,-94Z", c.Main.Lit(.4f));
            ink.Shape("M30,-94 L66,-124 L66,-30 L30,-2Z", c.Main.Shaded(.28f));
            // Pips are squashed to suit the slant of their face: 13 by 6 on the top and 5 by 9 on
            // the side, against an even 7 by 7 on the front.
            ink.Dot(2, -109, 13, 6, c.Accent);
            ink.Dot(42, -86, 5, 9, c.Accent);
            ink.Dot(54, -62, 5, 9, c.Accent);
            ink.Dot(42, -34, 5, 9, c.Accent);
        },
        Over = ink =>
        {
            // The front pips keep to the corners, leaving the middle free for Face at (-15,-56).
            ink.Dot(-50, -82, 7, 7, c.Accent);
            ink.Dot(18, -82, 7, 7, c.Accent);
            ink.Dot(-50, -14, 7, 7, c.Accent);
            ink.Dot(18, -14, 7, 7, c.Accent);
        },
        Face = new(-15, -56, .84f),
        Apart = 20,
        Crown = new(0, -112, .8f),
    };

    public static Body Mask(Coat c) => new()
    {
        Hide = "M-62,-132 Q-4,-156 54,-132 C66,-84 44,-30 -4,-12 C-50,-30 -72,-84 -62,-132Z",
        Color = c.Main,
        Behind = new(0, -116, ink =>
        {
            // Seven feathers fan from -72 to 72 degrees in steps of 24, so i = 3 stands upright at
            // 0 and is the one lengthened to 112. An odd count is what gives the crest a middle
            // feather and matching colours on both sides.
            for (int i = 0; i < 7; i++)
                ink.At(-4, -94, -72 + i * 24, 1, () => ink.Taper(i % 2 == 0 ? c.Accent : c.Main.Shaded(.2f), (0, -40, 11), (0, -78, 13), (0, i == 3 ? -112 : -98, 0)));
        }),
        Over = ink =>
        {
            ink.Stroke("M-54,-66 L-34,-60 M-50,-52 L-32,-48 M46,-66 L26,-60 M42,-52 L24,-48", c.Accent, 6);
            ink.Shape("M-12,-128 L4,-128 L0,-108 L-8,-108Z", c.Accent);
        },
        Face = new(-6, -86, .95f),
        Apart = 23,
        Crown = new(-4, -140, .7f),
        Lift = 26,
    };
}
