/*
 * Builds winged creatures, one factory per creature, each returning a new Body for the given Coat
 * with an outline and callbacks that draw the details. Bat, Owl, Moth and Bee draw both wings in a
 * single Behind part; Drake's one wing shares its part with the tail, Crow's is in Before, Chick's
 * is plain detail in Over, and Ray's are the outline itself. Bat, Bee, Moth and Ray set a Lift,
 * while the other four leave it out and have feet drawn near y 0. The factories share no state and
 * can be edited one at a time.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Bodies that fly. Their wings are one part, so that a beat costs little.</summary>
public static class Winged
{
    public static Body Bat(Coat c) => new()
    {
        Hide = "M-54,-74 C-56,-138 56,-138 54,-74 C52,-12 -52,-12 -54,-74Z",
        Color = c.Main,
        Behind = new(0, -80, ink => ink.Twice(() =>
            ink.Shape("M34,-88 C58,-146 108,-146 126,-108 C108,-108 100,-98 100,-78 C86,-84 74,-76 72,-58 C58,-66 46,-60 40,-46Z", c.Accent.Shaded(.15f)))),
        Under = ink =>
        {
            // The ears are rooted at y -112 and -94, below the outline's top at about -122, so
            // they grow out of the head instead of resting on it.
            ink.Twice(() => ink.Shape("M14,-112 L38,-162 L52,-94Z", c.Main));
            ink.Twice(() => ink.Taper(c.Main.Shaded(.25f), (18, -30, 7), (20, -16, 5)));
        },
        Over = ink => ink.Dot(-4, -44, 24, 14, c.Accent.WithAlpha(110)),
        Face = new(-8, -80, .95f),
        Crown = new(0, -124, .8f),
        Lift = 30,
    };

    public static Body Chick(Coat c) => new()
    {
        Hide = "M-66,-70 C-70,-142 60,-150 66,-72 C68,-32 36,-12 0,-12 C-36,-12 -64,-32 -66,-70Z",
        Color = c.Main,
        Behind = new(52, -56, ink =>
        {
            // The lower tail feather is longer and uses the accent, and it is drawn second so that
            // it lies over the shaded one where they share a root near x 52.
            ink.Taper(c.Main.Shaded(.15f), (52, -50, 14), (92, -74, 12), (112, -112, 0));
            ink.Taper(c.Accent, (52, -44, 12), (92, -54, 11), (118, -82, 0));
        }),
        Under = ink => ink.Twice(() => ink.Wire("M18,-14 L18,0 M6,1 L30,1", c.Accent.Shaded(.2f), 5)),
        Over = ink =>
        {
            ink.Dot(-12, -36, 36, 20, c.Main.Lit(.6f).WithAlpha(200));
            // The folded wing is ordinary surface detail, not a part with an anchor of its own as
            // in Crow, so it cannot be handled separately from the rest of Over.
            ink.Shape("M24,-74 C50,-80 66,-62 58,-36 C44,-36 26,-46 24,-74Z", c.Main.Shaded(.14f));
            ink.Shape("M-52,-70 L-30,-82 L-10,-70 Q-20,-46 -34,-46Z", c.Accent);
        },
        Face = new(-24, -86, .72f),
        Apart = 34,
        Chin = null,
        Crown = new(-4, -130, .85f),
    };

    public static Body Owl(Coat c) => new()
    {
        Hide = "M-60,-60 C-64,-112 -66,-140 -74,-166 Q-44,-160 -28,-150 Q0,-156 28,-150 Q46,-160 74,-166 C64,-140 66,-104 60,-56 C56,-14 -56,-14 -60,-60Z",
        Color = c.Main,
        Behind = new(46, -96, ink => ink.Twice(() => ink.Shape("M42,-108 C92,-112 110,-70 92,-16 C80,-22 74,-30 72,-36 C62,-30 54,-32 46,-40Z", c.Main.Shaded(.22f)))),
        Under = ink => ink.Twice(() => ink.Wire("M20,-16 L20,-2 M10,0 L30,0", c.Accent, 5)),
        Over = ink =>
        {
            ink.Dot(-4, -44, 36, 28, c.Main.Lit(.55f).WithAlpha(210));
            ink.Stroke("M-24,-52 Q-18,-44 -12,-52 M-4,-52 Q2,-44 8,-52 M-14,-36 Q-8,-28 -2,-36", c.Main.Shaded(.3f), 3.5f);
            // Each disc reaches 26 to either side of x 24 and so just crosses the middle line. The
            // beak is drawn next, over the place where the discs meet. Apart is 25, close to the
            // discs' 24, to keep the eyes within them.
            ink.Twice(() => ink.Dot(24, -110, 26, 27, c.Main.Lit(.5f)));
            ink.Shape("M-16,-100 L4,-100 L-7,-78Z", c.Accent);
        },
        Face = new(-3, -112, .9f),
        Apart = 25,
        Chin = null,
        Crown = new(0, -150, .85f),
    };

    public static Body Bee(Coat c) => new()
    {
        Hide = "M-74,-64 C-74,-130 44,-128 72,-72 C80,-60 78,-46 68,-38 C40,2 -74,2 -74,-64Z",
        Color = c.Main,
        Behind = new(10, -108, ink =>
        {
            // Each wing is drawn around its root and then turned, this one by 42 degrees and the
            // next by 2. The oval's centre is 26 above the root but its half-height is 42, so 16
            // units extend below the root and overlap the back.
            ink.At(24, -112, 42, 1, () => ink.Oval(0, -26, 21, 42, Colors.Hex(0xD8F2FF)));
            ink.At(4, -112, 2, 1, () => ink.Oval(0, -28, 21, 42, Colors.Hex(0xEAF8FF)));
        }),
        Under = ink =>
        {
            // The sting starts at x 66, inside the body's right end, and narrows to a point at x
            // 104.
            ink.Taper(c.Accent, (66, -54, 11), (104, -44, 0));
            ink.Wire("M-40,-112 Q-46,-134 -62,-138 M-16,-116 Q-14,-138 -2,-144", c.Accent, 4);
            // The knobs sit within about two units of where the antenna wires end, and come after
            // them to cover the tips. Move a wire's end and its knob has to go with it.
            ink.Dot(-63, -139, 8, 8, c.Accent);
            ink.Dot(0, -145, 8, 8, c.Accent);
        },
        Over = ink => ink.Stroke("M22,-108 Q40,-64 20,-20 M50,-88 Q62,-64 46,-34", c.Accent, 13),
        Face = new(-30, -66, .86f),
        Crown = new(-26, -112, .7f),
        Lift = 24,
    };

    public static Body Moth(Coat c) => new()
    {
        Hide = "M-34,-84 C-40,-134 40,-134 34,-84 C40,-40 18,-8 0,-6 C-18,-8 -40,-40 -34,-84Z",
        Color = c.Main,
        Behind = new(0, -76, ink => ink.Twice(() =>
        {
            // The lower wing is first, the upper one overlaps it, and the eyespot goes on top as a
            // light ring with an ink centre. The wings begin at x 12 to 14, well inside a body
            // about 34 wide on each side, so their roots stay out of sight.
            ink.Shape("M14,-62 C50,-66 92,-40 80,-8 C62,6 26,-20 14,-46Z", c.Accent.Shaded(.12f));
            ink.Shape("M12,-74 C34,-150 112,-168 122,-126 C126,-92 78,-54 14,-60Z", c.Accent);
            ink.Dot(82, -110, 15, 17, c.Main.Lit(.3f));
            ink.Dot(82, -110, 7, 9, Colors.Ink);
        })),
        Under = ink => ink.Twice(() => ink.Taper(c.Main.Lit(.3f), (10, -116, 4), (22, -140, 7), (44, -150, 0))),
        Over = ink => ink.Stroke("M-24,-44 Q0,-34 24,-44 M-18,-26 Q0,-18 18,-26", c.Main.Shaded(.35f), 5),
        Face = new(-3, -88, .66f),
        Apart = 21,
        Crown = new(0, -120, .6f),
        Lift = 28,
    };

    public static Body Drake(Coat c) => new()
    {
        Hide = "M-74,-106 C-74,-160 50,-170 52,-108 C52,-78 26,-66 -8,-66 C-42,-66 -74,-74 -74,-106Z",
        Color = c.Main,
        Behind = new(24, -64, ink =>
        {
            // The tail comes before the wing so that the wing passes over it. It starts at
            // (30,-24), inside the trunk oval drawn by Under, and curls up to a point at y -78.
            ink.Taper(c.Main, (30, -24, 20), (84, -16, 14), (112, -46, 7), (104, -78, 0));
            ink.Shape("M18,-66 C40,-140 100,-150 118,-122 C102,-112 100,-98 100,-84 C84,-88 76,-76 74,-62 C58,-66 44,-58 36,-46Z", c.Accent.Shaded(.1f));
        }),
        Under = ink =>
        {
            ink.Oval(-26, -8, 20, 12, c.Main.Shaded(.1f));
            ink.Oval(26, -8, 22, 12, c.Main);
            // The outline is only the head; this oval is the trunk. It is drawn after the feet to
            // cover their tops and before the belly, which would otherwise vanish beneath it.
            ink.Oval(2, -44, 44, 44, c.Main);
            ink.Dot(-10, -34, 26, 28, c.Accent);
            // Horns thin to 0 at their tips and are rooted at about y -146, just under the crown
            // of the head, so a lower head outline would leave them floating.
            ink.Taper(c.Accent, (-38, -146, 9), (-46, -170, 7), (-38, -190, 0));
            ink.Taper(c.Accent, (18, -148, 10), (34, -172, 7), (30, -194, 0));
        },
        Over = ink => ink.Dot(-60, -92, 3, 4, Colors.Ink),
        Before = new(-22, -54, ink => ink.Taper(c.Main, (-20, -54, 10), (-42, -42, 9), (-56, -48, 7))),
        Face = new(-18, -112, .86f),
        Crown = new(-10, -152, .7f),
    };

    public static Body Crow(Coat c) => new()
    {
        Hide = "M-56,-118 C-56,-156 -4,-160 8,-124 C22,-100 70,-84 84,-50 C70,-18 6,-4 -24,-24 C-52,-44 -44,-84 -56,-118Z",
        Color = c.Main,
        Behind = new(44, -56, ink =>
        {
            ink.Taper(c.Main.Shaded(.2f), (60, -50, 16), (100, -34, 13), (128, -30, 0));
            ink.Taper(c.Main, (56, -54, 14), (98, -56, 12), (124, -66, 0));
        }),
        Under = ink => ink.Wire("M-6,-20 L-8,0 M-22,1 L4,1 M24,-20 L26,0 M12,1 L38,1", c.Accent.Shaded(.2f), 5),
        Over = ink =>
        {
            ink.Shape("M-50,-128 L-104,-110 Q-80,-96 -48,-102Z", c.Accent);
            // Marks the split between the halves of the beak, so it has to follow the beak shape
            // it is drawn on.
            ink.Stroke("M-96,-110 Q-70,-112 -50,-114", c.Accent.Shaded(.5f), 3);
        },
        Before = new(14, -80, ink => ink.Shape("M0,-86 C40,-92 76,-66 88,-28 C72,-26 66,-30 60,-34 C52,-26 42,-26 34,-34 C14,-38 -2,-62 0,-86Z", c.Main.Shaded(.12f))),
        Face = new(-26, -124, .86f),
        Apart = 0,
        Chin = null,
        Crown = new(-8, -150, .72f),
    };

    public static Body Ray(Coat c) => new()
    {
        Hide = "M-82,-66 C-60,-108 -20,-118 8,-112 C40,-132 84,-138 116,-118 C88,-104 80,-84 78,-64 C84,-46 96,-34 112,-24 C80,-12 40,-18 14,-32 C-20,-22 -64,-30 -82,-66Z",
        Color = c.Main,
        Behind = new(62, -64, ink => ink.Taper(c.Accent, (56, -64, 9), (104, -58, 6), (136, -78, 4), (150, -64, 0))),
        Over = ink =>
        {
            ink.Dot(-30, -40, 38, 9, c.Main.Lit(.6f).WithAlpha(180));
            ink.Dot(64, -104, 8, 6, c.Accent);
            ink.Dot(46, -92, 6, 5, c.Accent);
            ink.Dot(66, -42, 7, 5, c.Accent);
        },
        Face = new(-34, -72, .76f),
        Crown = new(0, -112, .8f),
        Lift = 34,
    };
}
