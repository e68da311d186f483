/*
 * Builds two-legged beasts, one factory per beast, each turning a Coat into a new Body with an
 * outline, a colour and drawing callbacks. Nearly all are fixed recipes; Bear alone makes a
 * choice, comparing the coat's two colours through Brightness to decide how it is marked. Paired
 * limbs are usually split by depth, with the far one in Behind, often shaded, and the near one in
 * Before. In some beasts, such as Hopper and Monkey, the outline is only the head, and Under draws
 * the trunk and legs.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Beasts that stand on two legs.</summary>
public static class Upright
{
    public static Body Hopper(Coat c) => new()
    {
        Hide = "M-60,-74 C-64,-122 52,-124 52,-74 C52,-40 28,-32 -4,-32 C-38,-32 -60,-42 -60,-74Z",
        Color = c.Main,
        Behind = new(40, -26, ink => ink.Oval(48, -28, 17, 16, c.Accent)),
        Under = ink =>
        {
            ink.Taper(c.Main, (-24, -98, 13), (-38, -144, 17), (-32, -180, 8));
            // Each ear is two tapers along nearly the same bend, the wide one first and this
            // narrow accent one on it as the lining. Bend one and the other has to follow, or the
            // lining leaves the ear.
            ink.Taper(c.Accent, (-26, -112, 5), (-36, -144, 8), (-32, -168, 3));
            ink.Taper(c.Main, (16, -98, 13), (40, -136, 17), (72, -142, 8));
            ink.Taper(c.Accent, (20, -110, 5), (40, -132, 8), (60, -138, 3));
            ink.Oval(-24, -7, 25, 11, c.Main);
            ink.Oval(26, -7, 25, 11, c.Main);
            // The trunk comes after the feet and ears so that it overlaps the tops of the feet,
            // and the belly is then laid on the trunk.
            ink.Oval(2, -34, 38, 30, c.Main);
            ink.Dot(-6, -24, 22, 18, c.Accent);
        },
        Over = ink => ink.Patch("M-14,-50 L-2,-50 L-3,-38 L-13,-38Z", SKColors.White),
        Face = new(-10, -78, .78f),
        Apart = 28,
        Crown = new(-4, -110, .6f),
    };

    /// <summary>With a dark second colour it becomes a panda.</summary>
    public static Body Bear(Coat c)
    {
        // The test is relative: the accent need only be darker than the main colour, not dark in
        // itself. With a white main (255) and a black accent (0) it is true; with two equally
        // bright colours it is false, and the bear stays plain.
        bool pied = Brightness(c.Accent) < Brightness(c.Main);
        // A pied bear has limbs, ears and eye patches in the accent and a belly in a lit main
        // colour. A plain one has limbs and ears in the main colour and only the belly and muzzle
        // in the accent. The choice is made once here and captured by the callbacks below.
        var (points, belly) = pied ? (c.Accent, c.Main.Lit(.5f)) : (c.Main, c.Accent);
        return new()
        {
            Hide = "M-70,-116 C-70,-166 44,-170 46,-118 C48,-96 78,-80 76,-44 C74,-8 -72,-8 -74,-44 C-76,-76 -66,-90 -70,-116Z",
            Color = c.Main,
            Behind = new(58, -84, ink => ink.Taper(points, (50, -84, 19), (88, -66, 18), (92, -34, 18))),
            Under = ink =>
            {
                ink.Oval(-50, -150, 19, 18, points);
                ink.Oval(30, -154, 19, 18, points);
                ink.Oval(-34, -8, 28, 13, points.Shaded(.15f));
                ink.Oval(38, -8, 28, 13, points.Shaded(.15f));
            },
            Over = ink =>
            {
                ink.Dot(0, -42, 46, 28, belly);
                if (pied)
                {
                    // At moves the origin to the patch centre, hence the 0, 0 inside, and tilts
                    // the two patches opposite ways. Their centres, x -39 and 8, average -15.5,
                    // near Face's x of -14, so the patches and Face should be moved together.
                    ink.At(-39, -122, 24, 1, () => ink.Dot(0, 0, 17, 21, points));
                    ink.At(8, -122, -24, 1, () => ink.Dot(0, 0, 19, 22, points));
                }
                // The muzzle goes on after the eye patches so that it overlaps their inner edges,
                // and the nose comes last to sit on the muzzle.
                ink.Dot(-16, -102, 24, 17, belly);
                ink.Dot(-19, -112, 9, 6, Colors.Ink);
            },
            Before = new(-58, -82, ink => ink.Taper(points, (-60, -74, 18), (-88, -64, 18), (-108, -82, 17))),
            Face = new(-14, -126, .78f),
            Apart = 29,
            Chin = 11,
            Crown = new(-12, -160, .8f),
        };
    }

    /// <summary>
    /// Weighs the channels roughly as the eye does. The weights add up to 1, so the result stays
    /// between 0 and 255: pure green gives 153, pure red 76.5 and pure blue 25.5. Alpha is ignored,
    /// so a translucent colour counts as if it were solid.
    /// </summary>
    static float Brightness(SKColor color) => color.Red * .3f + color.Green * .6f + color.Blue * .1f;

    public static Body Monkey(Coat c) => new()
    {
        Hide = "M-62,-102 C-64,-158 44,-160 44,-102 C44,-72 18,-62 -10,-62 C-38,-62 -62,-72 -62,-102Z",
        Color = c.Main,
        Behind = new(26, -24, ink => ink.Wire("M22,-22 C70,-6 98,-38 80,-72 C70,-92 96,-108 106,-88", c.Main.Shaded(.12f), 10)),
        Under = ink =>
        {
            ink.Oval(-64, -104, 15, 17, c.Accent);
            ink.Oval(46, -106, 15, 17, c.Accent);
            ink.Taper(c.Main, (-14, -30, 11), (-24, -6, 11));
            ink.Taper(c.Main, (18, -30, 11), (26, -6, 11));
            // Trunk after legs, so it covers the hips, but before the arm on the next line, which
            // has to lie across it.
            ink.Oval(2, -44, 32, 30, c.Main);
            ink.Taper(c.Main, (26, -58, 9), (54, -44, 9), (46, -16, 10));
        },
        Over = ink => ink.Patch("M-52,-100 C-56,-132 -20,-134 -12,-122 C-4,-134 32,-132 30,-100 C28,-78 10,-70 -10,-70 C-32,-70 -50,-78 -52,-100Z", c.Accent),
        Before = new(-22, -56, ink => ink.Taper(c.Main, (-22, -56, 9), (-58, -52, 9), (-76, -84, 11))),
        Face = new(-10, -104, .76f),
        Apart = 23,
        Crown = new(-8, -144, .8f),
    };

    public static Body Mole(Coat c) => new()
    {
        Hide = "M-58,-20 C-66,-88 -46,-124 -4,-124 C40,-124 66,-86 60,-20 Q0,2 -58,-20Z",
        Color = c.Main,
        Under = ink =>
        {
            // A mound of earth in a fixed colour, so it does not change with the coat. It rises to
            // around y -37 while the body's lower edge is near -9, so the mole looks half sunk in
            // it.
            ink.Shape("M-100,2 C-92,-22 -70,-16 -62,-30 C-20,-40 40,-40 66,-28 C80,-18 96,-18 104,2 Q0,10 -100,2Z", Colors.Hex(0x9A6A4C));
        },
        Over = ink =>
        {
            ink.Dot(-17, -48, 30, 24, c.Main.Lit(.4f));
            ink.Oval(-19, -66, 14, 10, c.Accent);
        },
        Before = new(0, -22, ink =>
        {
            ink.Shape("M-74,-4 C-84,-34 -44,-44 -36,-16 L-40,0 L-48,-12 L-54,2 L-62,-10 L-68,2Z", c.Accent);
            ink.Shape("M30,-4 C26,-40 70,-40 74,-12 L70,2 L62,-10 L56,2 L48,-10 L40,2Z", c.Accent);
        }),
        Face = new(-12, -82, .7f),
        Apart = 24,
        Chin = 27,
        Crown = new(0, -120, .85f),
    };

    /// <summary>
    /// The two humps on top of the outline are the eye sockets, with middles near x -38 and 38.
    /// That is why Apart is 47, far wider than on the other beasts here; reshape the humps and it
    /// needs adjusting.
    /// </summary>
    public static Body Frog(Coat c) => new()
    {
        Hide = "M-82,-50 C-84,-76 -70,-92 -58,-96 C-58,-124 -22,-126 -18,-102 Q0,-106 18,-102 C24,-126 58,-122 58,-94 C72,-88 82,-74 78,-48 C70,-10 -74,-10 -82,-50Z",
        Color = c.Main,
        Behind = new(60, -24, ink => ink.Twice(() =>
        {
            // The foot is laid down before the thigh so that the thigh overlaps it. Only the right
            // leg is written out, and Twice supplies the pair.
            ink.Oval(76, -4, 28, 8, c.Accent.Shaded(.1f));
            ink.Oval(70, -28, 27, 25, c.Main.Shaded(.08f));
        })),
        Under = ink => ink.Twice(() => ink.Taper(c.Main, (26, -26, 10), (30, -4, 9))),
        Over = ink =>
        {
            ink.Dot(-6, -32, 48, 18, c.Accent);
            // The frog draws its own mouth, and Chin is null here, as it is for Penguin with its
            // beak.
            ink.Stroke("M-58,-58 Q-4,-38 50,-58", Colors.Ink, 5);
        },
        Face = new(-2, -100, .8f),
        Apart = 47,
        Chin = null,
        Crown = new(0, -102, .7f),
    };

    public static Body Penguin(Coat c) => new()
    {
        Hide = "M-54,-44 C-60,-110 -50,-152 -4,-152 C42,-152 62,-108 58,-44 C56,-10 -52,-10 -54,-44Z",
        Color = c.Main,
        Behind = new(46, -88, ink => ink.Shape("M42,-96 C78,-92 98,-54 92,-30 C72,-34 52,-48 44,-58Z", c.Main.Shaded(.12f))),
        Under = ink =>
        {
            ink.Oval(-24, -5, 24, 9, c.Accent);
            ink.Oval(26, -5, 24, 9, c.Accent);
        },
        Over = ink =>
        {
            // The white front is the same for any coat; the main colour shows only around it and
            // on the flippers. It must come before the beak, which lies across it.
            ink.Patch("M-46,-44 C-50,-80 -50,-128 -22,-128 C-12,-128 -8,-120 -6,-116 C-2,-124 12,-130 22,-122 C42,-106 44,-74 42,-44 C38,-14 -42,-14 -46,-44Z", SKColors.White);
            ink.Shape("M-28,-90 L10,-90 Q-4,-70 -18,-72Z", c.Accent);
        },
        Before = new(-52, -62, ink => ink.Shape("M-52,-78 C-78,-86 -106,-70 -112,-50 C-90,-38 -64,-36 -50,-46Z", c.Main)),
        Face = new(-8, -104, .72f),
        Apart = 24,
        Chin = null,
        Crown = new(0, -148, .85f),
    };

    public static Body Yeti(Coat c) => new()
    {
        Hide = "M-64,-20 L-78,-30 L-66,-44 L-82,-62 L-66,-76 C-70,-140 -44,-170 -6,-170 C40,-170 68,-136 66,-76 L84,-60 L68,-46 L80,-28 L62,-18 L44,-4 L28,-16 L8,-2 L-10,-16 L-28,-2 L-44,-16Z",
        Color = c.Main,
        Behind = new(54, -98, ink => ink.Taper(c.Main.Shaded(.08f), (54, -98, 18), (96, -84, 20), (104, -44, 18))),
        Over = ink => ink.Patch("M-54,-104 C-56,-138 -26,-146 -10,-134 C8,-146 40,-138 38,-104 C36,-78 14,-70 -8,-70 C-32,-70 -52,-78 -54,-104Z", c.Accent),
        Before = new(-54, -98, ink => ink.Taper(c.Main, (-54, -98, 18), (-94, -108, 20), (-92, -148, 18))),
        Face = new(-8, -108, .82f),
        Apart = 23,
        Crown = new(-4, -164, .9f),
    };
}
