/*
 * Describes the bodies that only pets use: an egg, a cub that changes with its grade, and several
 * animals. Most methods turn a coat into a new Body, while Cub takes a grade first and returns a
 * plan that waits for the coat. The drawings run later than the methods and keep the coat, and for
 * the cub also the grade and the sizes worked out from it. Feet stand near y 0 and heads look to
 * negative x. Where tails, manes or paws are built from several shapes, the later ones cover the
 * earlier.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Bodies of pets that no enemy shares.</summary>
public static class Companions
{
    /// <summary>
    /// Stays gold whatever the coat, for the cub's collar, the pony's horn and the phoenix's beak.
    /// </summary>
    static readonly SKColor Gold = Colors.Hex(0xFFC845);

    public static Body Egg(Coat c) => new()
    {
        Hide = "M-52,-50 C-52,-104 -24,-138 0,-138 C24,-138 52,-104 52,-50 C52,-16 28,0 0,0 C-28,0 -52,-16 -52,-50Z",
        Color = c.Main,
        Over = ink =>
        {
            // The zigzag band ends at about 50 to 52 on either side, the egg's full width at that
            // height, so a wider or slimmer hide needs a new band.
            ink.Patch("M-50,-66 L-30,-80 L-12,-64 L8,-82 L28,-66 L50,-78 L52,-48 L30,-38 L12,-52 L-8,-36 L-28,-50 L-52,-40Z", c.Accent);
            ink.Dot(18, -110, 9, 8, c.Accent);
            ink.Dot(-16, -104, 6, 6, c.Accent);
            ink.Dot(24, -20, 8, 7, c.Accent);
        },
        Behind = new(0, -4, ink => ink.Shape("M-76,0 C-82,-26 -44,-34 0,-32 C44,-34 82,-26 76,0 Q0,12 -76,0Z", Colors.Hex(0xC89A5A))),
        Face = new(0, 0, 0),
        Chin = null,
        Crown = new(0, -134, .8f),
    };

    /// <summary>The pet that grows: with every grade its wings, horns and finery become more.</summary>
    public static Plan Cub(int grade) => coat => CubOf(coat, grade);

    /// <summary>
    /// Grades run from 0 to 10 in the pets' table. Nothing here limits them, and a higher one would
    /// only go on enlarging wings and horns.
    /// </summary>
    static Body CubOf(Coat c, int grade)
    {
        // Both grow evenly: the wing's scale goes from .35 to 1.2 and the horn's length from 10 to
        // 56. As the wing is drawn only from grade 2 on, the smallest one seen is .52.
        float wing = .35f + grade * .085f, horn = 10 + grade * 4.6f;
        return new()
        {
            Hide = "M-72,-102 C-74,-154 44,-158 46,-104 C46,-72 20,-60 -14,-60 C-46,-60 -70,-70 -72,-102Z",
            Color = c.Main,
            Behind = new(24, -58, ink =>
            {
                // The glow comes first so that tail and wing lie on top of it.
                if (grade >= 9) ink.Glow(0, -80, 130, c.Accent.WithAlpha(120));
                ink.Taper(c.Main, (26, -18, 17), (66, -12, 13), (92, -38, 8), (90, -62, 5));
                // Up to grade 5 the tail ends in a plain tuft, from 6 on in a pointed plume; both
                // sit at the tail's end near (90, -62).
                if (grade >= 6) ink.Shape("M78,-58 C70,-82 86,-92 90,-112 C106,-94 112,-74 100,-56 C94,-48 82,-48 78,-58Z", c.Accent);
                else ink.Oval(90, -66, 10, 12, c.Accent);
                // The wing has its own coordinates round its root, so scaling it leaves the root
                // at (20, -60) while the tips reach further out.
                if (grade >= 2) ink.At(20, -60, 0, wing, () => ink.Shape("M-8,4 C14,-92 86,-122 122,-96 C104,-82 102,-62 106,-44 C86,-52 74,-38 72,-20 C52,-28 32,-12 24,8Z", c.Accent.Lit(.1f)));
            }),
            Under = ink =>
            {
                // The middle point rises by .6 of the length and the tip by all of it. At grade 0
                // this tip is at -154, at grade 10 at -200.
                ink.Taper(c.Accent, (-40, -138, 8), (-50, -142 - horn * .6f, 6), (-42, -144 - horn, 0));
                ink.Taper(c.Accent, (14, -140, 8), (28, -144 - horn * .6f, 6), (24, -148 - horn, 0));
                ink.Shape("M-58,-126 L-108,-146 L-96,-120 L-104,-98 L-62,-92Z", c.Main.Lit(.1f));
                ink.Shape("M34,-126 L86,-148 L74,-120 L80,-98 L38,-92Z", c.Main.Lit(.1f));
                ink.Oval(-20, -7, 18, 10, c.Main);
                ink.Oval(24, -7, 20, 10, c.Main);
                // The trunk covers the inner halves of the feet, and the light belly then goes on
                // top.
                ink.Oval(2, -36, 37, 36, c.Main);
                ink.Dot(-8, -28, 22, 23, c.Main.Lit(.65f));
                // A collar from grade 4 on, in the accent with a golden pendant; from 8 on the
                // collar itself is gold, and the pendant turns blue to stand out from it.
                if (grade >= 4)
                {
                    ink.Stroke("M-28,-58 Q0,-44 34,-58", grade >= 8 ? Gold : c.Accent, 9);
                    ink.Oval(-4, -49, 8, 8, grade >= 8 ? Colors.Hex(0x6AE8F0) : Gold);
                }
            },
            Over = ink =>
            {
                // The eggshell marks the first two grades: at 0 the cub still sits in the lower
                // half, at 1 it wears the upper half as a cap. From 2 on it is gone.
                if (grade == 0) ink.Shape("M-42,-30 L-28,-20 L-14,-32 L2,-20 L18,-32 L34,-20 L48,-30 C52,-4 28,6 2,6 C-24,6 -46,-4 -42,-30Z", Colors.Hex(0xFFF4DC));
                if (grade == 1) ink.Shape("M-46,-140 L-34,-130 L-22,-140 L-10,-129 L2,-140 L14,-130 L24,-140 C20,-172 -38,-174 -46,-140Z", Colors.Hex(0xFFF4DC));
                if (grade >= 5) ink.Shape("M-14,-150 L-4,-138 L-14,-120 L-24,-138Z", Colors.Hex(0x6AE8F0));
            },
            Before = new(-18, -46, ink => ink.Taper(c.Main, (-16, -46, 9), (-34, -36, 8), (-46, -42, 7))),
            Face = new(-16, -106, .86f),
            Apart = 25,
            Crown = new(-12, -150, .72f),
        };
    }

    /// <summary>
    /// The hide is the head alone; the trunk and the mane are drawn under it.
    /// </summary>
    public static Body Lion(Coat c) => new()
    {
        Hide = "M-58,-92 C-60,-136 32,-138 32,-92 C32,-62 8,-52 -14,-52 C-38,-52 -58,-62 -58,-92Z",
        Color = c.Main,
        Behind = new(46, -20, ink =>
        {
            ink.Taper(c.Main, (36, -16, 8), (76, -20, 7), (88, -58, 6));
            ink.Shape("M80,-56 C70,-76 88,-84 92,-100 C106,-84 108,-64 98,-54 C92,-48 84,-48 80,-56Z", c.Accent);
        }),
        Under = ink =>
        {
            ink.Shape("M-30,-4 C-38,-44 -16,-60 12,-60 C50,-60 62,-30 54,-4 Q12,4 -30,-4Z", c.Main);
            ink.Taper(c.Main, (-14, -36, 11), (-18, -6, 11));
            ink.Taper(c.Main, (14, -34, 11), (14, -6, 11));
            // Twelve tufts, 30 degrees apart, ring the middle of the head. At 50 from the centre
            // they are about 26 apart but 38 wide, so no gap opens. The number must be even, or
            // two tufts of one shade would meet where the ring closes.
            for (int i = 0; i < 12; i++) ink.At(-13, -92, i * 30, 1, () => ink.Oval(0, -50, 19, 21, i % 2 == 0 ? c.Accent : c.Accent.Shaded(.12f)));
        },
        Over = ink =>
        {
            ink.Dot(-17, -72, 18, 11, c.Main.Lit(.6f));
            ink.Dot(-18, -79, 7, 5, Colors.Ink);
        },
        Face = new(-14, -94, .74f),
        Apart = 24,
        Chin = 10,
        Crown = new(-12, -152, .7f),
    };

    public static Body Pony(Coat c) => new()
    {
        Hide = "M-82,-94 C-88,-132 -50,-148 -22,-140 C6,-132 8,-96 -8,-84 C-26,-72 -78,-66 -82,-94Z",
        Color = c.Main,
        Behind = new(60, -52, ink =>
        {
            ink.Taper(c.Accent, (52, -56, 10), (86, -66, 15), (106, -34, 13), (98, -2, 0));
            ink.Taper(c.Accent.Lit(.3f), (56, -54, 7), (82, -48, 10), (88, -12, 0));
        }),
        Under = ink =>
        {
            // Drawn before the other parts, with its lower end reaching into the head, which hides
            // it.
            ink.Taper(Gold, (-48, -138, 9), (-60, -166, 6), (-72, -198, 0));
            // The far legs are darker, end at -6 instead of -4 and come before the trunk, which
            // covers their tops. The near legs follow after it.
            ink.Taper(c.Main.Shaded(.16f), (-6, -34, 11), (-4, -6, 10));
            ink.Taper(c.Main.Shaded(.16f), (34, -34, 11), (36, -6, 10));
            ink.Taper(c.Main, (-20, -98, 20), (4, -56, 26));
            ink.Oval(20, -48, 42, 28, c.Main);
            ink.Taper(c.Main, (-18, -36, 11), (-22, -4, 11));
            ink.Taper(c.Main, (50, -34, 11), (52, -4, 11));
            ink.Shape("M-22,-134 L-14,-166 L2,-132Z", c.Main);
        },
        Over = ink =>
        {
            ink.Shape("M-36,-144 C-14,-164 20,-150 18,-124 C36,-112 38,-84 26,-70 C20,-88 6,-92 2,-108 C-4,-122 -20,-122 -36,-128Z", c.Accent);
            ink.Dot(-76, -92, 3, 4, Colors.Ink);
        },
        Face = new(-38, -110, .7f),
        Apart = 20,
        Crown = new(-20, -146, .6f),
    };

    public static Body Squirrel(Coat c) => new()
    {
        Hide = "M-62,-94 C-64,-136 26,-138 28,-94 C28,-64 4,-56 -18,-56 C-42,-56 -62,-64 -62,-94Z",
        Color = c.Main,
        Behind = new(30, -16, ink =>
        {
            // The tail rises above the head and keeps its own part, so it can swing apart from the
            // body.
            ink.Shape("M22,-10 C60,10 104,-10 96,-62 C92,-92 66,-96 64,-116 C62,-136 84,-142 94,-130 C96,-158 46,-164 38,-126 C32,-92 54,-74 48,-50 C44,-36 30,-34 22,-30Z", c.Main.Shaded(.08f));
            ink.Stroke("M60,-12 C84,-24 80,-60 66,-80 C52,-98 50,-118 62,-132", c.Accent, 9);
        }),
        Under = ink =>
        {
            ink.Taper(c.Main, (-46, -120, 11), (-54, -146, 9), (-58, -162, 0));
            ink.Taper(c.Main, (8, -124, 11), (20, -148, 9), (26, -164, 0));
            ink.Oval(-16, -7, 21, 10, c.Main);
            ink.Oval(18, -7, 23, 10, c.Main);
            ink.Oval(2, -34, 32, 32, c.Main);
            ink.Dot(-6, -28, 20, 22, c.Accent);
        },
        Over = ink => ink.Dot(-20, -76, 20, 12, c.Accent),
        Before = new(-16, -44, ink =>
        {
            // Nut, cap and paw share one part, and the paw comes last so that it seems to hold the
            // nut. Nut and cap keep their browns whatever the coat.
            ink.Shape("M-44,-44 C-54,-22 -40,-12 -32,-8 C-22,-14 -12,-24 -20,-44Z", Colors.Hex(0xD89A4A));
            ink.Shape("M-50,-42 C-46,-60 -18,-60 -14,-42 Q-32,-34 -50,-42Z", Colors.Hex(0x8A5A3C));
            ink.Taper(c.Main, (-8, -44, 8), (-22, -30, 8));
        }),
        Face = new(-18, -94, .74f),
        Apart = 24,
        Crown = new(-14, -126, .6f),
    };

    /// <summary>
    /// Head and trunk are one outline here. The near wing is a part of its own in front, while the
    /// tail feathers share the part behind.
    /// </summary>
    public static Body Phoenix(Coat c) => new()
    {
        Hide = "M-60,-92 C-62,-140 -10,-148 10,-120 C26,-100 62,-84 58,-46 C50,-14 -14,-10 -38,-32 C-56,-50 -58,-72 -60,-92Z",
        Color = c.Main,
        Behind = new(40, -46, ink =>
        {
            // Behind the three feathers, and partly see-through, so that they stand out against
            // it.
            ink.Glow(20, -70, 120, c.Accent.WithAlpha(110));
            ink.Taper(c.Accent, (46, -44, 12), (88, -36, 14), (122, -64, 0));
            ink.Taper(c.Main, (44, -38, 12), (92, -14, 13), (130, -22, 0));
            ink.Taper(c.Accent.Lit(.3f), (40, -52, 10), (78, -60, 12), (104, -98, 0));
        }),
        Under = ink =>
        {
            ink.Wire("M-10,-18 L-12,0 M-24,1 L0,1 M18,-18 L20,0 M8,1 L32,1", c.Accent.Shaded(.15f), 5);
            ink.Taper(c.Accent, (-30, -128, 9), (-40, -154, 9), (-28, -178, 0));
            ink.Taper(c.Accent.Lit(.3f), (-18, -130, 9), (-10, -156, 9), (8, -172, 0));
        },
        Over = ink =>
        {
            ink.Dot(-26, -44, 24, 16, c.Accent.WithAlpha(210));
            ink.Shape("M-58,-98 L-88,-82 L-52,-76Z", Gold);
        },
        Before = new(10, -84, ink => ink.Shape("M-4,-84 C20,-104 60,-118 84,-150 C98,-110 84,-70 62,-52 C50,-42 20,-42 8,-54Z", c.Accent)),
        Face = new(-28, -102, .74f),
        Apart = 21,
        Chin = null,
        Crown = new(-20, -140, .6f),
    };

    public static Body Fox(Coat c) => new()
    {
        Hide = "M-76,-92 C-74,-134 16,-136 22,-92 L34,-74 L14,-70 C0,-50 -52,-50 -66,-70 L-88,-72Z",
        Color = c.Main,
        Behind = new(40, -24, ink =>
        {
            // Degrees by which each of the three tails is turned round their common root at (36,
            // -22).
            float[] lean = [50, 24, -4];
            for (int i = 0; i < lean.Length; i++)
                ink.At(36, -22, lean[i], 1, () =>
                {
                    // Darker by .08 with each tail, 0, .08 and .16, so that the overlapping tails
                    // can be told apart. The drawing reads i while it runs, so At has to run it
                    // before the loop moves on.
                    ink.Taper(c.Main.Shaded(.08f * i), (0, 0, 9), (26, -38, 19), (20, -88, 0));
                    ink.Taper(c.Accent, (24, -62, 9), (20, -90, 0));
                });
        }),
        Under = ink =>
        {
            ink.Shape("M-64,-112 L-74,-166 L-30,-126Z", c.Main);
            ink.Shape("M-18,-126 L24,-166 L18,-106Z", c.Main);
            ink.Patch("M-10,-126 L16,-150 L12,-114Z", c.Accent);
            ink.Shape("M-30,-4 C-38,-44 -16,-60 10,-60 C46,-60 56,-30 48,-4 Q8,4 -30,-4Z", c.Main);
            ink.Dot(-12, -36, 16, 20, c.Accent);
            // The front legs go over trunk and chest and are much darker than the coat, like
            // stockings.
            ink.Taper(c.Main.Shaded(.3f), (-16, -34, 9), (-20, -6, 9));
            ink.Taper(c.Main.Shaded(.3f), (8, -34, 9), (8, -6, 9));
        },
        Over = ink =>
        {
            // The pale muzzle follows the lower edge of the hide, one to three units inside it at
            // the corners and the curve, so a change to the cheeks must be made here as well.
            ink.Patch("M-86,-73 L-64,-82 C-44,-84 -38,-72 -28,-72 C-18,-72 -6,-84 12,-80 L30,-75 L14,-71 C0,-53 -52,-53 -66,-71Z", c.Accent);
            ink.Dot(-30, -76, 7, 5, Colors.Ink);
        },
        Face = new(-28, -94, .74f),
        Apart = 27,
        Chin = 8,
        Crown = new(-24, -128, .6f),
    };
}
