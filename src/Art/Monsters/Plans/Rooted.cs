/*
 * Builds plant-like bodies, each from a coat `c` that supplies the main and accent colours. A
 * method only describes its body: the outline and placements are plain values, while the layers
 * are callbacks that paint later, on whatever ink they are handed. The methods do not call each
 * other and share only `Leaf`. Outline, layers, face and crown use one coordinate space in which y
 * grows downwards and the ground lies near 0, so moving an outline means moving its parts as well.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Bodies that grew from the ground.</summary>
public static class Rooted
{
    /// <summary>
    /// Fixed rather than taken from the coat, so the leaves of Bloom and Pitcher look the same in
    /// every colouring.
    /// </summary>
    static readonly SKColor Leaf = Colors.Hex(0x5FBF62);

    /// <summary>
    /// The outline is the cap alone. The stalk is a separate shape whose top edge, y -66, lies
    /// above the cap's lower edge at about -47 there, so no gap shows. The face, at y -28, sits on
    /// the stalk.
    /// </summary>
    public static Body Mushroom(Coat c) => new()
    {
        Hide = "M-92,-58 C-104,-128 -46,-158 0,-158 C46,-158 104,-128 92,-58 Q0,-30 -92,-58Z",
        Color = c.Main,
        Under = ink =>
        {
            // One foot only, spanning x 4 to 40. It comes before the stalk so that the stalk
            // covers its inner part.
            ink.Twice(() => ink.Oval(22, -4, 18, 10, c.Accent.Shaded(.2f)));
            ink.Shape("M-42,-66 C-54,-30 -54,-2 0,0 C54,-2 54,-30 42,-66Z", c.Accent);
        },
        Over = ink =>
        {
            ink.Dot(-50, -100, 15, 14, c.Accent);
            ink.Dot(10, -130, 18, 12, c.Accent);
            ink.Dot(60, -84, 12, 12, c.Accent);
        },
        Face = new(-6, -28, .74f),
        Crown = new(0, -154, .8f),
    };

    /// <summary>
    /// The pair that opens `Behind` and `Before` lies beside the arm's joint, here (38, -56)
    /// against a first point of (34, -56), yet the points inside the callback remain body
    /// coordinates. Change both when moving an arm.
    /// </summary>
    public static Body Cactus(Coat c) => new()
    {
        Hide = "M-46,-4 C-56,-60 -54,-160 0,-162 C54,-160 56,-60 46,-4 Q0,8 -46,-4Z",
        Color = c.Main,
        Behind = new(38, -56, ink => ink.Taper(c.Main.Shaded(.08f), (34, -56, 14), (78, -58, 15), (84, -98, 15))),
        Before = new(-38, -40, ink => ink.Taper(c.Main, (-54, -38, 14), (-78, -40, 14), (-82, -74, 14))),
        Over = ink =>
        {
            // Six separate move-and-line pairs in one path. Each runs 12 down and at most 2 away
            // from the centre, as in -26,-142 to -28,-130, so another spine is one more pair.
            ink.Stroke("M-26,-142 L-28,-130 M26,-138 L28,-126 M34,-40 L36,-28 M-34,-30 L-36,-18 M2,-30 L2,-18 M36,-92 L38,-80", SKColors.White.WithAlpha(220), 4);
            ink.Shape("M8,-158 C-26,-160 -24,-182 -10,-184 C-6,-202 20,-202 24,-184 C38,-182 38,-160 8,-158Z", c.Accent);
        },
        Face = new(-10, -92),
        Apart = 20,
        Crown = new(0, -160, .8f),
    };

    public static Body Stump(Coat c) => new()
    {
        Hide = "M-52,-128 C-56,-60 -66,-26 -96,-2 C-64,6 -50,-8 -38,0 C-16,8 14,8 34,0 C50,-8 66,6 96,-2 C64,-26 56,-60 50,-128 Q0,-108 -52,-128Z",
        Color = c.Main,
        Behind = new(44, -92, ink =>
        {
            // The branch narrows from 11 to 6 and ends at (90, -136). The leaf starts beside that
            // end, so it must be drawn second to hide it.
            ink.Taper(c.Main.Shaded(.1f), (40, -88, 11), (74, -106, 8), (90, -136, 6));
            ink.Shape("M88,-132 C80,-160 108,-172 124,-160 C124,-140 108,-126 88,-132Z", c.Accent);
        }),
        Over = ink =>
        {
            // The cut face hides the dip in the outline's top: centre -1 with half-width 52 gives
            // x -53 to 51, against outline corners at -52 and 50. The rings have to follow it or
            // they would be covered.
            ink.Oval(-1, -128, 52, 17, c.Main.Lit(.5f));
            ink.Stroke("M-28,-128 Q0,-140 28,-128 Q0,-118 -14,-126", c.Main.Shaded(.2f), 3.5f);
            ink.Stroke("M-36,-96 L-40,-66 M38,-90 L42,-50 M30,-34 L34,-12", c.Main.Shaded(.4f), 4);
        },
        Face = new(-10, -70),
        Apart = 21,
        Crown = new(0, -132, .85f),
    };

    /// <summary>
    /// Only the flower's centre is the outline, lightened by .62 to stand out from petals of the
    /// same coat colour. Stem, petals and leaves are layers around it.
    /// </summary>
    public static Body Bloom(Coat c) => new()
    {
        Hide = "M-52,-110 C-52,-146 34,-146 34,-110 C34,-72 -52,-72 -52,-110Z",
        Color = c.Main.Lit(.62f),
        Behind = new(4, -30, ink =>
        {
            ink.Shape("M4,-10 C30,-62 92,-58 108,-34 C80,-4 36,4 4,-10Z", Leaf);
            ink.Shape("M0,-10 C-26,-54 -84,-44 -98,-22 C-70,4 -30,6 0,-10Z", Leaf.Shaded(.12f));
        }),
        Under = ink =>
        {
            // The stem ends at y -80 among the lower petals, so it is drawn before them.
            ink.Taper(Leaf.Shaded(.1f), (6, 0, 9), (14, -36, 8), (-4, -80, 8));
            // Nine steps of 40 close the circle at 360. Each petal covers 26 to 74 units from the
            // pivot, so its inner end tucks under the centre, which is about 27 high either way.
            // Petals 0 and 8 are neighbours and both even, hence the same shade. The lambda reads
            // the shared `i`, so it has to run before the loop advances.
            for (int i = 0; i < 9; i++)
                ink.At(-9, -109, i * 40, 1, () => ink.Oval(0, -50, 19, 24, i % 2 == 0 ? c.Main : c.Main.Shaded(.1f)));
        },
        Face = new(-12, -112, .74f),
        Apart = 22,
        Crown = new(-8, -172, .6f),
    };

    public static Body Bulb(Coat c) => new()
    {
        Hide = "M-78,-54 C-82,-108 -40,-122 -22,-112 Q-2,-122 18,-112 C40,-122 82,-106 78,-54 C76,-8 40,-2 18,-6 Q0,0 -20,-6 C-42,0 -76,-8 -78,-54Z",
        Color = c.Main,
        Behind = new(0, -112, ink =>
        {
            // The three sprouts start at about y -108, below the bulb's top edge at -117, which
            // keeps their roots inside the outline. The middle one is drawn last and lightest, so
            // it stands in front of the other two.
            ink.Shape("M0,-108 C-30,-120 -56,-150 -48,-172 C-20,-166 -2,-140 0,-108Z", c.Accent.Shaded(.1f));
            ink.Shape("M0,-108 C26,-116 62,-138 64,-164 C34,-168 6,-146 0,-108Z", c.Accent);
            ink.Shape("M0,-106 C-16,-138 -4,-184 14,-192 C26,-164 20,-130 0,-106Z", c.Accent.Lit(.12f));
        }),
        Over = ink => ink.Stroke("M-40,-108 C-64,-80 -62,-30 -42,-10 M40,-108 C64,-80 62,-30 42,-10", c.Main.Shaded(.3f).WithAlpha(160), 6),
        Face = new(-12, -58, .95f),
        Crown = new(0, -112, .8f),
    };

    public static Body Pitcher(Coat c) => new()
    {
        Hide = "M-50,-112 C-56,-70 -62,-8 0,-4 C62,-8 56,-70 46,-112 Q0,-90 -50,-112Z",
        Color = c.Main,
        Behind = new(40, -110, ink =>
        {
            ink.Shape("M34,-108 C50,-160 10,-186 -40,-172 C-56,-162 -52,-146 -40,-142 C-8,-140 20,-132 34,-108Z", c.Accent);
            ink.Wire("M50,-30 C92,-30 96,-70 82,-86", Leaf, 6);
            ink.Shape("M82,-82 C66,-104 84,-124 104,-120 C110,-100 100,-84 82,-82Z", Leaf);
        }),
        Over = ink =>
        {
            // Order matters here: rim, then the dark mouth inside it, then the teeth on top.
            ink.Oval(-2, -112, 52, 17, c.Accent);
            ink.Dot(-2, -111, 38, 9, Colors.Hex(0x4A1E40));
            // Each tooth is 12 wide on a step of 18, leaving gaps of 6: the first spans x -34 to
            // -22, the last 20 to 32, within the mouth's -40 to 36. The offsets are integers, so
            // formatting them cannot put a decimal comma into the path.
            for (int i = 0; i < 4; i++) ink.Patch($"M{-34 + i * 18},-108 L{-22 + i * 18},-106 L{-28 + i * 18},-90Z", SKColors.White);
        },
        Face = new(-10, -58, .86f),
        Apart = 20,
        Crown = new(10, -174, .6f),
    };

    public static Body Treant(Coat c) => new()
    {
        Hide = "M-34,-110 C-34,-60 -44,-20 -66,-2 Q-40,6 -26,-6 Q-2,8 20,-6 Q38,6 64,-2 C44,-20 32,-60 36,-110Z",
        Color = c.Main,
        Behind = new(30, -76, ink => ink.Taper(c.Main.Shaded(.1f), (26, -74, 10), (64, -66, 8), (84, -88, 6), (92, -78, 0))),
        Before = new(-34, -40, ink =>
        {
            ink.Taper(c.Main, (-34, -40, 9), (-66, -44, 9), (-84, -84, 6), (-86, -102, 0));
            // This twig starts on the limb above, between its points (-66, -44) and (-84, -84), so
            // it has to move with that limb.
            ink.Taper(c.Main, (-74, -72, 5), (-98, -74, 0));
        }),
        Over = ink =>
        {
            // The foliage reaches down to about y -92 in the middle, past the trunk's top at -110,
            // and so hides the flat cut. Shine and berries lie on it and must come later.
            ink.Shape("M-62,-100 C-104,-108 -96,-154 -66,-152 C-64,-190 -14,-200 4,-178 C26,-198 72,-182 66,-148 C98,-142 92,-100 58,-98 Q0,-84 -62,-100Z", c.Accent);
            ink.Dot(-36, -146, 18, 9, c.Accent.Lit(.5f).WithAlpha(150));
            ink.Dot(30, -122, 8, 8, Colors.Hex(0xF0605E));
            ink.Dot(52, -142, 7, 7, Colors.Hex(0xF0605E));
        },
        Face = new(-6, -62, .74f),
        Apart = 18,
        Crown = new(0, -182, .8f),
    };

    public static Body Bramble(Coat c) => new()
    {
        Hide = "M-58,-62 C-58,-112 54,-112 54,-62 C54,-14 -58,-14 -58,-62Z",
        Color = c.Main,
        Behind = new(0, -56, ink =>
        {
            // Eleven steps of 32.7 make 359.7, close enough to a full circle. Even thorns reach 90
            // and odd ones 76; thorns 10 and 0 are both long because the count is odd. Their roots
            // start 34 out, inside the outline. As the lambda reads the shared `i`, it must run
            // within its own pass.
            for (int i = 0; i < 11; i++)
                ink.At(-2, -62, i * 32.7f - 90, 1, () => ink.Taper(i % 2 == 0 ? c.Accent : c.Accent.Shaded(.18f), (34, 0, 15), (58, 8, 9), (i % 2 == 0 ? 90 : 76, -4, 0)));
        }),
        Face = new(-10, -64, .9f),
        Crown = new(0, -100, .8f),
        Lift = 14,
    };
}
