/*
 * Describes four-legged animals as bodies: an outline called Hide, drawings for the layers around
 * it, and the places of face and crown. Each public method takes a coat and returns a new Body
 * whose drawings keep that coat and use it when they are run. The ground lies at y 0 with negative
 * y upwards, and the heads are at negative x. Legs draws the four legs for all of them but the
 * cat, which sits and has its own. Within a drawing, later strokes cover earlier ones, so their
 * order matters.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Bodies on four legs, seen from the side, the head towards the player.</summary>
public static class Beasts
{
    /// <summary>
    /// The method's shape, a coat in and a Body out, is what lets it be handed to a Creature as its
    /// plan, as the pets do with this one.
    /// </summary>
    public static Body Wolf(Coat c) => new()
    {
        Hide = "M-82,-98 C-80,-146 20,-146 24,-98 L38,-82 L18,-74 C4,-50 -62,-50 -76,-74 L-96,-80Z",
        Color = c.Main,
        Behind = new(52, -52, ink => ink.Taper(c.Main, (46, -48, 13), (92, -62, 23), (118, -110, 0))),
        Under = ink =>
        {
            Legs(ink, c.Main, -26, 50, 13);
            // Comes after the legs, since it reaches down to -18 and has to cover their upper ends
            // at -30.
            ink.Oval(16, -50, 48, 32, c.Main);
            ink.Shape("M-62,-124 L-68,-172 L-30,-138Z", c.Main);
            ink.Shape("M-14,-138 L22,-172 L18,-114Z", c.Main);
            ink.Patch("M-7,-136 L15,-158 L13,-122Z", c.Accent.Shaded(.1f));
        },
        Over = ink =>
        {
            ink.Dot(-34, -74, 30, 16, c.Accent);
            ink.Dot(-40, -88, 9, 6, Colors.Ink);
        },
        Face = new(-32, -100, .78f),
        Apart = 30,
        Chin = 9,
        Crown = new(-26, -138, .7f),
    };

    /// <summary>
    /// Chin is set to null outright. Bodies that leave the line out keep whatever default Body has,
    /// so dropping it here may change the result.
    /// </summary>
    public static Body Boar(Coat c) => new()
    {
        Hide = "M-84,-56 C-84,-112 -30,-126 14,-118 C66,-116 92,-82 86,-48 C82,-16 -10,-12 -50,-20 C-70,-24 -84,-36 -84,-56Z",
        Color = c.Main,
        Behind = new(82, -70, ink => ink.Wire("M80,-66 C98,-70 98,-90 112,-84", c.Main.Shaded(.1f), 5)),
        Under = ink =>
        {
            Legs(ink, c.Main.Shaded(.15f), -40, 56, 13);
            ink.Shape("M-20,-116 L-12,-142 L6,-124 L18,-146 L34,-122 L50,-138 L58,-104Z", c.Accent);
            ink.Shape("M-62,-98 L-74,-132 L-36,-116Z", c.Main.Shaded(.1f));
        },
        Over = ink =>
        {
            ink.Oval(-76, -50, 19, 17, c.Main.Lit(.3f));
            ink.Dot(-82, -52, 4, 6, Colors.Ink);
            ink.Dot(-70, -52, 4, 6, Colors.Ink);
            ink.Taper(SKColors.White, (-62, -32, 7), (-76, -28, 6), (-88, -46, 0));
        },
        Face = new(-48, -76, .7f),
        Apart = 22,
        Chin = null,
        Crown = new(-36, -112, .75f),
    };

    /// <summary>
    /// The hide is only the wool, in the main colour. Head and legs take the accent, and the face
    /// sits on the head that Over draws, so the two have to be moved together.
    /// </summary>
    public static Body Ram(Coat c) => new()
    {
        Hide = "M-30,-32 C-56,-44 -48,-78 -26,-80 C-24,-106 12,-114 26,-98 C48,-114 84,-96 80,-70 C100,-58 92,-26 66,-26 C54,-8 22,-10 14,-22 C0,-10 -26,-14 -30,-32Z",
        Color = c.Main,
        Under = ink => Legs(ink, c.Accent, -18, 56, 10),
        Over = ink =>
        {
            ink.Shape("M-84,-92 C-84,-128 -20,-128 -22,-88 C-22,-58 -38,-40 -56,-40 C-74,-40 -84,-62 -84,-92Z", c.Accent);
            ink.Shape("M-84,-104 C-84,-138 -20,-138 -20,-102 C-32,-114 -44,-104 -52,-110 C-62,-102 -72,-114 -84,-104Z", c.Main);
            // Each horn is one path stroked twice, 19 wide for the outline and then 11 for the
            // horn, which leaves a rim of 4 on either side. Both strokes need the same path and
            // this order.
            ink.Stroke("M-18,-102 C20,-120 26,-70 0,-66 C-16,-66 -14,-86 -2,-86", Ink.Outline(c.Accent), 19);
            ink.Stroke("M-18,-102 C20,-120 26,-70 0,-66 C-16,-66 -14,-86 -2,-86", Colors.Hex(0xF2DCA8), 11);
            ink.Stroke("M-86,-104 C-106,-108 -108,-76 -94,-72", Ink.Outline(c.Accent), 17);
            ink.Stroke("M-86,-104 C-106,-108 -108,-76 -94,-72", Colors.Hex(0xF2DCA8), 9);
        },
        Face = new(-52, -80, .62f),
        Apart = 21,
        Crown = new(-52, -128, .7f),
    };

    public static Body Cat(Coat c) => new()
    {
        Hide = "M-76,-108 C-80,-150 -62,-158 -48,-148 Q-22,-156 4,-148 C18,-158 36,-150 32,-108 C30,-76 6,-64 -22,-64 C-50,-64 -74,-76 -76,-108Z",
        Color = c.Main,
        Behind = new(44, -20, ink => ink.Taper(c.Main, (36, -14, 10), (78, -16, 11), (92, -58, 10), (78, -92, 12), (96, -112, 0))),
        Under = ink =>
        {
            ink.Shape("M-68,-128 L-74,-176 L-36,-150Z", c.Main);
            ink.Shape("M-8,-150 L30,-176 L26,-126Z", c.Main);
            ink.Patch("M0,-148 L22,-164 L20,-134Z", c.Accent);
            // The sitting trunk comes first, then the bright chest, then the two front legs, which
            // overlap the chest's sides.
            ink.Shape("M-38,-4 C-46,-50 -30,-76 4,-76 C46,-76 62,-36 54,-4 Q10,4 -38,-4Z", c.Main);
            ink.Dot(-14, -40, 18, 26, c.Accent);
            ink.Taper(c.Main, (-24, -40, 10), (-28, -6, 10));
            ink.Taper(c.Main, (4, -38, 10), (4, -6, 10));
        },
        Over = ink =>
        {
            ink.Dot(-26, -84, 22, 12, c.Accent);
            ink.Dot(-28, -92, 5, 4, Colors.Hex(0xE8587A));
            ink.Stroke("M-66,-90 L-90,-94 M-66,-82 L-88,-78 M16,-90 L38,-94 M16,-82 L36,-78", Colors.Ink, 3);
        },
        Face = new(-23, -106, .72f),
        Apart = 31,
        Chin = 10,
        Crown = new(-22, -150, .7f),
    };

    public static Body Hedgehog(Coat c) => new()
    {
        Hide = "M-92,-26 C-84,-50 -66,-78 -34,-80 C0,-80 10,-50 6,-20 C-20,-6 -70,-10 -92,-26Z",
        Color = c.Accent,
        Under = ink =>
        {
            Legs(ink, c.Accent.Shaded(.1f), -44, 46, 10);
            // Nine spikes fan out over the back in steps of 21 degrees, from -168 to 0, the even
            // ones in the main colour and the odd ones darker.
            for (int i = 0; i < 9; i++)
            {
                float angle = -168 + i * 21;
                // The drawing reads i when it runs, so this counts on At running it before the
                // loop goes on.
                ink.At(14, -48, angle, 1, () => ink.Shape("M30,-17 L92,0 L30,17Z", i % 2 == 0 ? c.Main : c.Main.Shaded(.16f)));
            }
            // Covers the blunt ends of the spikes, which begin 30 from the centre (14, -48), and
            // leaves the tips, 92 out, in view.
            ink.Shape("M-48,-62 C-40,-116 70,-116 80,-48 C82,-16 60,-12 30,-12 L-18,-12Z", c.Main);
            ink.Stroke("M-6,-92 L-2,-78 M22,-98 L22,-84 M48,-84 L44,-70 M10,-66 L12,-52 M38,-56 L36,-42 M58,-52 L54,-38", c.Main.Lit(.5f), 5);
        },
        Over = ink => ink.Dot(-91, -29, 9, 8, Colors.Ink),
        Face = new(-48, -48, .66f),
        Apart = 19,
        Crown = new(6, -112, .8f),
    };

    public static Body Lizard(Coat c) => new()
    {
        Hide = "M-108,-50 C-106,-80 -60,-98 -34,-84 C-16,-74 -14,-40 -34,-32 C-60,-24 -108,-28 -108,-50Z",
        Color = c.Main,
        Behind = new(58, -32, ink => ink.Taper(c.Main, (48, -32, 19), (92, -22, 13), (116, -50, 9), (94, -76, 6), (82, -58, 0))),
        Under = ink =>
        {
            Legs(ink, c.Main.Shaded(.15f), -30, 48, 11);
            // Tips stand at -78, -85, -92, -85 and -78, highest in the middle. Each spike is 28
            // wide but they stand 20 apart, so neighbours overlap by 8. The sums use whole
            // numbers, so no decimal comma can get into the path.
            for (int i = 0; i < 5; i++) ink.Shape($"M{-24 + i * 20},-52 L{-12 + i * 20},{-92 + Math.Abs(i - 2) * 7} L{4 + i * 20},-50Z", c.Accent);
            // Drawn after the spikes to hide their feet at about -50.
            ink.Shape("M-44,-60 C-10,-78 60,-66 66,-34 C66,-14 -20,-10 -44,-24Z", c.Main);
            ink.Dot(8, -22, 42, 8, c.Accent.WithAlpha(170));
        },
        Over = ink => ink.Dot(-100, -56, 3, 4, Colors.Ink),
        Face = new(-62, -62, .66f),
        Apart = 22,
        Crown = new(-50, -88, .7f),
    };

    /// <summary>
    /// The hide is the shell alone; skin parts use the accent. The crown's place (16, -94) is
    /// therefore the top of the shell, not the head.
    /// </summary>
    public static Body Turtle(Coat c) => new()
    {
        Hide = "M-52,-30 C-50,-112 74,-118 84,-30 Q16,-14 -52,-30Z",
        Color = c.Main,
        Behind = new(84, -24, ink => ink.Taper(c.Accent, (78, -26, 9), (106, -18, 0))),
        Under = ink =>
        {
            Legs(ink, c.Accent, -30, 60, 14);
            ink.Taper(c.Accent, (-30, -32, 15), (-64, -46, 18));
            // The head lies outside the hide, at the end of the neck drawn just before it. Face is
            // set to nearly the same point and must follow if the head moves.
            ink.Oval(-72, -62, 33, 30, c.Accent);
        },
        Over = ink =>
        {
            ink.Stroke("M-18,-92 L-6,-62 L-32,-34 M-6,-62 L34,-64 L54,-92 M34,-64 L58,-34 M-6,-62 L10,-28 M34,-64 L28,-28", c.Main.Shaded(.4f).WithAlpha(190), 5);
            ink.Shape("M-60,-34 Q16,-16 92,-34 L90,-20 Q16,-2 -58,-20Z", c.Main.Lit(.35f));
        },
        Face = new(-76, -64, .56f),
        Apart = 20,
        Crown = new(16, -94, .9f),
    };

    /// <summary>
    /// Takes the x of the near front and back legs. For -26 and 50 the far pair stands at -6 and
    /// 30.
    /// </summary>
    static void Legs(Ink ink, SKColor color, float front, float back, float width)
    {
        // The far pair is drawn first, darker, 20 further in and with its feet at -8 instead of
        // -4, so that it looks further away and the near legs can cover it.
        ink.Taper(color.Shaded(.22f), (front + 20, -30, width), (front + 22, -8, width - 1));
        ink.Taper(color.Shaded(.22f), (back - 20, -30, width), (back - 18, -8, width - 1));
        ink.Taper(color, (front, -28, width), (front - 2, -4, width));
        ink.Taper(color, (back, -28, width), (back + 2, -4, width));
    }
}
