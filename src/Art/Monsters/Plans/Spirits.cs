/*
 * Describes ghostly, undead and conjured figures, many of them carrying something. Usually the
 * outline is the head or robe, `Under` holds trunk and legs, and the far and near arms go into
 * `Behind` and `Before`. Each method returns its own description, and painting waits until a
 * callback receives an ink. `Shadow` and `Wood` are the only shared values. Held objects are built
 * in order, with whatever grips or caps them drawn afterwards.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Folk of smoke, bone, cloth and flame.</summary>
public static class Spirits
{
    /// <summary>
    /// Kept apart from the coat so that dark openings (Hood, Skull, Mummy) and sticks (Hood,
    /// Scarecrow, Snowman) stay the same in every colouring.
    /// </summary>
    static readonly SKColor Shadow = Colors.Hex(0x2E1A3A), Wood = Colors.Hex(0x9A6238);

    /// <summary>
    /// Three layers of fire: a translucent glow beneath, centred at y -80, then the outline, then a
    /// smaller accent flame inside it. The side tongue is lit by .12 to stand out from the body it
    /// touches.
    /// </summary>
    public static Body Flame(Coat c) => new()
    {
        Hide = "M-58,-36 C-84,-86 -44,-98 -48,-142 C-24,-132 -16,-118 -12,-104 C-8,-136 8,-164 30,-180 C26,-146 44,-128 48,-106 C54,-116 56,-126 54,-138 C86,-104 78,-56 56,-30 C34,-4 -36,-4 -58,-36Z",
        Color = c.Main,
        Under = ink => ink.Glow(0, -80, 120, c.Main.WithAlpha(130)),
        Over = ink => ink.Patch("M-40,-32 C-58,-66 -32,-72 -30,-94 C-10,-86 -8,-76 -2,-70 C2,-86 10,-98 22,-106 C22,-84 46,-66 38,-34 C24,-12 -24,-12 -40,-32Z", c.Accent),
        Before = new(-52, -54, ink => ink.Shape("M-48,-40 C-72,-36 -96,-56 -92,-92 C-82,-80 -74,-80 -70,-90 C-58,-74 -46,-62 -48,-40Z", c.Main.Lit(.12f))),
        Face = new(-6, -50, .86f),
        Apart = 20,
        Crown = new(10, -150, .7f),
        Lift = 16,
    };

    public static Body Gazer(Coat c) => new()
    {
        Hide = "M-62,-82 C-62,-148 62,-148 62,-82 C62,-20 -62,-20 -62,-82Z",
        Color = c.Main,
        Behind = new(0, -112, ink =>
        {
            // One entry per eyestalk, giving its turn about the body's centre. The gaps of 30, 34
            // and 32 are deliberately uneven in effect, and the loop follows the array's length,
            // so adding an entry adds an eye.
            float[] lean = [-52, -22, 12, 44];
            for (int i = 0; i < lean.Length; i++)
                ink.At(0, -82, lean[i], 1, () =>
                {
                    // Drawn upright and turned as a whole: the root, 50 above the pivot, meets the
                    // body's edge, which is about 49.5 away at the top. Stalk, eyeball and pupil
                    // must keep this order. The pupil sits 3 left of the eyeball's centre, so the
                    // eye looks that way.
                    ink.Taper(c.Main.Shaded(.1f), (0, -50, 9), (6, -78, 7), (-2, -92, 7));
                    ink.Oval(-2, -98, 13, 13, SKColors.White);
                    ink.Dot(-5, -98, 6, 7, Colors.Ink);
                });
        }),
        Under = ink => ink.Twice(() => ink.Taper(c.Accent, (22, -36, 9), (34, -10, 7), (20, 8, 0))),
        Face = new(-10, -86, 1),
        Crown = new(0, -130, .6f),
        Lift = 26,
    };

    public static Body Hood(Coat c) => new()
    {
        Hide = "M-50,-92 C-62,-144 -30,-172 22,-190 C12,-172 46,-150 46,-96 C52,-64 62,-26 72,-2 L48,-8 L30,4 L8,-8 L-12,4 L-34,-8 L-62,2 C-62,-30 -52,-60 -50,-92Z",
        Color = c.Main,
        Over = ink =>
        {
            // The dark opening has to surround the face at (-10, -100), so the two move together.
            // The clasp follows the band because it sits on it.
            ink.Patch("M-44,-94 C-50,-132 26,-136 26,-96 C26,-70 -36,-66 -44,-94Z", Shadow);
            ink.Stroke("M-48,-66 Q-4,-52 44,-68", c.Accent, 8);
            ink.Oval(-8, -58, 9, 9, c.Accent);
        },
        Before = new(-46, -52, ink =>
        {
            // The staff's top at y -138 disappears in the orb, which reaches down to -129. The
            // sleeve is last: its end at (-78, -50) lies on the staff and reads as a grip.
            ink.Wire("M-82,2 L-78,-138", Wood, 6);
            ink.Oval(-78, -146, 17, 17, c.Accent);
            ink.Dot(-83, -151, 5, 5, SKColors.White.WithAlpha(200));
            ink.Taper(c.Main.Lit(.08f), (-40, -60, 9), (-62, -46, 12), (-78, -50, 11));
        }),
        Face = new(-10, -100, .66f),
        Apart = 18,
        Crown = new(0, -160, .7f),
    };

    /// <summary>
    /// The outline is the skull alone. Everything below it is open linework, so what lies behind
    /// shows between the bones.
    /// </summary>
    public static Body Skull(Coat c) => new()
    {
        Hide = "M-68,-112 C-72,-172 52,-176 54,-112 C54,-92 42,-88 40,-76 L38,-62 L-46,-62 L-50,-78 C-60,-86 -68,-94 -68,-112Z",
        Color = c.Main,
        Behind = new(30, -44, ink => ink.Wire("M24,-48 L58,-40 L72,-62", c.Main, 8)),
        Under = ink =>
        {
            // The spine ends at y -24 and the legs branch off 2 lower; the width of the strokes
            // closes that gap. Moving the spine means moving ribs and legs too.
            ink.Wire("M-4,-60 L-4,-24", c.Main.Shaded(.1f), 9);
            ink.Wire("M-30,-50 Q-4,-40 24,-50 M-26,-36 Q-4,-26 20,-36", c.Main, 6);
            ink.Wire("M-10,-22 L-20,-2 L-32,-2 M4,-22 L14,-2 L2,-2", c.Main, 7);
        },
        Over = ink => ink.Patch("M-14,-92 L-8,-104 L-2,-92Z", Shadow),
        Before = new(-24, -50, ink =>
        {
            ink.Wire("M-22,-50 L-56,-44 L-74,-64", c.Main, 8);
            // The club thickens outwards from 8 to 16, the reverse of a limb, and a knob rounds
            // off its wide end. It passes near the hand at (-74, -64) and is painted over it.
            ink.Taper(c.Accent, (-72, -50, 8), (-84, -84, 11), (-90, -118, 16));
            ink.Oval(-91, -122, 17, 15, c.Accent);
        }),
        Face = new(-10, -112, .84f),
        Apart = 23,
        Crown = new(-6, -156, .85f),
    };

    public static Body Imp(Coat c) => new()
    {
        Hide = "M-62,-106 C-64,-164 54,-166 54,-106 C54,-68 30,-58 -6,-58 C-40,-58 -62,-68 -62,-106Z",
        Color = c.Main,
        Behind = new(28, -24, ink =>
        {
            ink.Wire("M26,-22 C80,-8 98,-40 86,-74", c.Main, 6);
            // The notch in the tail's spade, (85, -73), meets the tail's end at (86, -74), so the
            // two must be moved as one.
            ink.Shape("M84,-100 L104,-66 L85,-73 L66,-64Z", c.Accent);
        }),
        Under = ink =>
        {
            // Ears and horns start inside the head's outline, which hides their roots. The belly
            // is last in this layer because it covers the leg tops, and its own top, y -73,
            // reaches up behind the head's lower edge at about -58.
            ink.Shape("M-52,-122 L-96,-138 L-58,-92Z", c.Main);
            ink.Shape("M44,-122 L90,-138 L50,-92Z", c.Main);
            ink.Taper(c.Accent, (-34, -146, 11), (-50, -170, 8), (-40, -194, 0));
            ink.Taper(c.Accent, (20, -148, 11), (38, -172, 8), (32, -196, 0));
            ink.Taper(c.Main, (-16, -24, 12), (-22, -4, 12));
            ink.Taper(c.Main, (18, -24, 12), (24, -4, 12));
            ink.Oval(0, -42, 34, 31, c.Main);
        },
        Before = new(-26, -52, ink =>
        {
            // Shaft, prongs, arm: the prongs cover the shaft's upper end, and the hand at (-77,
            // -54) closes over the shaft, which passes x -79 at that height.
            ink.Wire("M-84,-4 L-74,-112", c.Accent, 5);
            ink.Shape("M-92,-108 L-94,-142 L-82,-122 L-72,-148 L-66,-120 L-50,-138 L-58,-104Z", c.Accent.Lit(.15f));
            ink.Taper(c.Main, (-26, -52, 10), (-54, -42, 9), (-77, -54, 10));
        }),
        Face = new(-12, -108, .92f),
        Crown = new(-6, -148, .6f),
    };

    public static Body Mummy(Coat c) => new()
    {
        Hide = "M-56,-112 C-58,-160 48,-162 50,-112 C52,-80 58,-40 48,-6 L16,-4 L2,-18 L-14,-4 L-46,-6 C-58,-40 -54,-80 -56,-112Z",
        Color = c.Main,
        Behind = new(44, -80, ink =>
        {
            ink.Taper(c.Main, (40, -80, 13), (74, -88, 12), (96, -84, 11));
            // A loose strip hanging from the arm. It starts on the forearm and narrows to 0, so it
            // has to follow the arm.
            ink.Taper(c.Main.Shaded(.1f), (82, -82, 6), (92, -56, 5), (84, -36, 0));
        }),
        Over = ink =>
        {
            // The opening spans roughly y -124 to -84 and frames the face at -107. The four
            // wrapping lines stay above or below it, so a new line should avoid that range as
            // well.
            ink.Patch("M-50,-124 Q-4,-110 46,-122 L48,-92 Q-4,-84 -54,-94Z", Shadow);
            ink.Stroke("M-54,-76 Q0,-62 52,-80 M-52,-50 Q-6,-42 54,-54 M-50,-30 Q0,-14 50,-32 M-46,-142 Q0,-128 40,-146", c.Main.Shaded(.35f), 4);
            ink.Oval(10, -64, 10, 10, c.Accent);
        },
        Before = new(-46, -78, ink =>
        {
            ink.Taper(c.Main, (-42, -78, 13), (-78, -88, 12), (-102, -82, 12));
            ink.Taper(c.Main.Shaded(.1f), (-88, -82, 6), (-84, -54, 5), (-94, -40, 0));
        }),
        Face = new(-8, -107, .66f),
        Apart = 21,
        Crown = new(-4, -150, .8f),
    };

    /// <summary>
    /// The head has a fixed straw colour; the coat colours only the clothes and the hat.
    /// </summary>
    public static Body Scarecrow(Coat c) => new()
    {
        Hide = "M-44,-116 C-48,-154 34,-156 34,-116 C34,-92 22,-80 -4,-80 C-30,-80 -44,-92 -44,-116Z",
        Color = Colors.Hex(0xF2D9A0),
        Behind = new(0, -66, ink =>
        {
            // The pole runs from the ground to y -70 and is covered first by the sleeve and then
            // by the jacket. The straw begins just past the cuff, at x 92 against 88, and tapers
            // off.
            ink.Wire("M-2,0 L0,-70", Wood, 8);
            ink.Taper(c.Main.Shaded(.1f), (22, -64, 12), (64, -70, 15), (88, -66, 14));
            ink.Taper(Colors.Hex(0xF0C050), (92, -66, 9), (112, -62, 6), (118, -48, 0));
        }),
        Under = ink =>
        {
            // The zigzag between y -14 and -30 makes the ragged hem. The patch goes on afterwards,
            // within the jacket.
            ink.Shape("M-34,-82 L28,-82 L44,-22 L24,-30 L14,-16 L0,-30 L-14,-16 L-26,-30 L-46,-20Z", c.Main);
            ink.Shape("M12,-56 L30,-58 L32,-40 L14,-38Z", c.Accent);
        },
        Over = ink =>
        {
            // Brim, crown, band: the crown's base overlaps the brim, and the band runs along that
            // base to hide the seam.
            ink.Shape("M-84,-130 Q-6,-154 72,-134 Q34,-116 -6,-122 Q-52,-116 -84,-130Z", c.Accent.Shaded(.1f));
            ink.Shape("M-42,-136 C-34,-170 6,-200 42,-190 C30,-180 32,-160 32,-138 Q-4,-150 -42,-136Z", c.Accent);
            ink.Stroke("M-41,-141 Q-4,-154 32,-143", c.Main, 8);
        },
        Before = new(-30, -66, ink =>
        {
            ink.Taper(c.Main, (-28, -66, 12), (-66, -74, 15), (-88, -66, 14));
            ink.Taper(Colors.Hex(0xF0C050), (-92, -66, 9), (-112, -60, 6), (-118, -44, 0));
        }),
        Face = new(-8, -110, .6f),
        Apart = 20,
        Crown = new(0, -196, .5f),
    };

    /// <summary>
    /// The outline is the upper ball. The lower one in `Under` reaches up to y -80, past the head's
    /// bottom at about -73, so the two overlap. In each arm path the two short twigs start on the
    /// main branch.
    /// </summary>
    public static Body Snowman(Coat c) => new()
    {
        Hide = "M-50,-106 C-50,-158 42,-158 42,-106 C42,-62 -50,-62 -50,-106Z",
        Color = c.Main,
        Behind = new(42, -50, ink => ink.Wire("M40,-50 L86,-82 M70,-70 L90,-64 M74,-74 L76,-92", Wood, 5)),
        Under = ink =>
        {
            ink.Oval(0, -38, 62, 42, c.Main);
            ink.Dot(-8, -46, 5, 5, Colors.Ink);
            ink.Dot(-8, -26, 5, 5, Colors.Ink);
        },
        Over = ink =>
        {
            // The scarf's hanging end starts within the band at (36, -72) and is drawn first, so
            // the band covers its top. The nose narrows to 0 and points left.
            ink.Taper(c.Accent, (36, -72, 9), (62, -54, 10), (66, -26, 8));
            ink.Shape("M-48,-82 Q-4,-62 42,-82 L44,-66 Q-4,-46 -50,-66Z", c.Accent);
            ink.Taper(Colors.Hex(0xFF9A3C), (-16, -110, 8), (-56, -104, 0));
        },
        Before = new(-46, -48, ink => ink.Wire("M-48,-48 L-92,-78 M-76,-68 L-98,-62 M-80,-70 L-82,-92", Wood, 5)),
        Face = new(-8, -116, .7f),
        Apart = 23,
        Chin = 13,
        Crown = new(-4, -144, .8f),
    };

    public static Body Whirl(Coat c) => new()
    {
        Hide = "M-82,-106 C-86,-148 82,-152 82,-108 C82,-74 40,-70 0,-70 C-40,-70 -80,-76 -82,-106Z",
        Color = c.Main,
        Behind = new(0, -60, ink =>
        {
            ink.Taper(c.Accent, (30, -40, 4), (80, -42, 7), (104, -62, 0));
            ink.Taper(c.Accent, (-36, -60, 4), (-78, -52, 7), (-106, -66, 0));
            ink.Taper(c.Accent, (0, -14, 3), (44, -12, 6), (64, -24, 0));
        }),
        Under = ink =>
        {
            // Rings from the ground up, half-widths 13, 26, 42 and 60, each covering part of the
            // one below. The shading drops from .16 to 0 on the way, so the funnel brightens
            // upwards, and the shifting centres (4, -4, 8, -4) make it sway.
            ink.Oval(4, -4, 13, 9, c.Main.Shaded(.16f));
            ink.Oval(-4, -20, 26, 13, c.Main.Shaded(.1f));
            ink.Oval(8, -42, 42, 18, c.Main.Shaded(.05f));
            ink.Oval(-4, -68, 60, 22, c.Main);
        },
        Over = ink =>
        {
            // The dark oval near the outline's top makes the funnel look hollow. The pale streaks
            // cross the rings from `Over`, so they stay visible.
            ink.Dot(2, -134, 48, 9, c.Main.Shaded(.35f));
            ink.Stroke("M-44,-62 Q-4,-50 42,-62 M-24,-36 Q8,-28 38,-38", c.Main.Lit(.6f).WithAlpha(200), 5);
        },
        Face = new(-10, -104, .82f),
        Crown = new(0, -138, .8f),
    };
}
