/*
 * Builds water creatures, with one factory per creature that turns a Coat into a fresh Body of
 * outline, colour and drawing callbacks. The factories are independent and the class holds no
 * state, so a creature can be changed alone. Within a callback the order of calls matters, since
 * later shapes land on earlier ones: mouths come before teeth, and stalks before the lure that
 * ends them. Angler, Urchin, Seahorse and Piranha set a Lift, while Octopus and Shark leave it at
 * Body's default and draw limbs or fins down to about y 0. The three profile creatures, Shark,
 * Seahorse and Piranha, set Apart to 0 and Chin to null.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Bodies from the water; on land they float.</summary>
public static class Swimmers
{
    public static Body Angler(Coat c) => new()
    {
        Hide = "M-82,-66 C-78,-140 62,-142 72,-66 C66,0 -72,0 -82,-66Z",
        Color = c.Main,
        Behind = new(60, -66, ink => ink.Shape("M54,-66 L112,-112 Q98,-66 112,-22Z", c.Main.Shaded(.15f))),
        Under = ink =>
        {
            ink.Glow(-82, -150, 54, c.Accent.WithAlpha(170));
            ink.Wire("M-6,-122 C-14,-176 -66,-186 -80,-158", c.Main.Lit(.2f), 4);
            // The wire ends at (-80,-158), about 10 units from this centre and so inside the
            // 14-unit oval, which is drawn afterwards to cover the loose end.
            ink.Oval(-82, -148, 14, 14, c.Accent);
            ink.Shape("M10,-116 L34,-152 L56,-100Z", c.Main.Shaded(.1f));
        },
        Over = ink =>
        {
            ink.Shape("M-74,-50 Q-20,-66 34,-50 Q18,-10 -18,-10 Q-56,-12 -74,-50Z", Colors.Hex(0x5A2040));
            // Teeth are 16 wide on a step of 19, leaving gaps of 3. The first spans x -66 to -50
            // and the fifth 10 to 26, which keeps the row inside a mouth running from -74 to 34; a
            // sixth would reach x 45 and stick out.
            for (int i = 0; i < 5; i++) ink.Patch($"M{-66 + i * 19},-53 L{-50 + i * 19},-57 L{-57 + i * 19},-36Z", SKColors.White);
            ink.Patch("M-50,-17 L-40,-34 L-32,-13Z M-12,-11 L-4,-30 L4,-14Z", SKColors.White);
        },
        Face = new(-22, -86, .76f),
        Apart = 26,
        Chin = null,
        Crown = new(10, -118, .7f),
        Lift = 18,
    };

    public static Body Octopus(Coat c) => new()
    {
        Hide = "M-62,-84 C-74,-168 70,-170 60,-84 C60,-48 36,-40 0,-40 C-36,-40 -62,-48 -62,-84Z",
        Color = c.Main,
        Behind = new(0, -56, ink =>
        {
            // Each triple is x, y and thickness, and the closing 0 brings the arm to a point.
            // These two arms are shaded to look farther away than the ones in Under, which use the
            // plain or slightly lit coat colour.
            ink.Taper(c.Main.Shaded(.12f), (36, -52, 15), (84, -50, 12), (104, -78, 8), (90, -96, 0));
            ink.Taper(c.Main.Shaded(.12f), (-36, -52, 15), (-80, -40, 12), (-108, -58, 8), (-104, -80, 0));
        }),
        Under = ink =>
        {
            ink.Taper(c.Main, (30, -48, 15), (58, -18, 12), (94, -8, 7), (104, -24, 0));
            ink.Taper(c.Main, (-30, -48, 15), (-54, -16, 12), (-92, -6, 7), (-100, -22, 0));
            ink.Taper(c.Main.Lit(.05f), (12, -46, 15), (20, -14, 12), (44, -2, 6));
            ink.Taper(c.Main.Lit(.05f), (-12, -46, 15), (-20, -14, 12), (-44, -2, 6));
            // The spots follow the outer arms: each pass moves 15 outwards and 4 down, so the
            // right side runs from (48,-20) to (78,-12) and the left from (-46,-18) to (-76,-10).
            // Reshape those arms and these steps need to follow.
            for (int i = 0; i < 3; i++) { ink.Dot(48 + i * 15, -20 + i * 4, 4, 4, c.Accent); ink.Dot(-46 - i * 15, -18 + i * 4, 4, 4, c.Accent); }
        },
        Over = ink =>
        {
            ink.Dot(26, -130, 12, 8, c.Accent.WithAlpha(200));
            ink.Dot(42, -112, 7, 6, c.Accent.WithAlpha(200));
        },
        Face = new(-10, -88, .95f),
        Crown = new(0, -144, .9f),
    };

    public static Body Urchin(Coat c) => new()
    {
        Hide = "M-58,-66 C-58,-120 58,-120 58,-66 C58,-12 -58,-12 -58,-66Z",
        Color = c.Main,
        Behind = new(0, -66, ink =>
        {
            // Fourteen turns of 25.7 degrees make 359.8, close enough to a full circle that the
            // join does not show. Keep the count even: colour and length alternate with i, and an
            // odd count would put two accent spines side by side where the ring closes.
            for (int i = 0; i < 14; i++)
                ink.At(0, -66, i * 25.7f, 1, () => ink.Taper(i % 2 == 0 ? c.Accent : c.Main, (44, 0, 9), (i % 2 == 0 ? 94 : 80, 0, 0)));
        }),
        Face = new(-10, -68, .95f),
        Crown = new(0, -112, .7f),
        Lift = 24,
    };

    public static Body Shark(Coat c) => new()
    {
        Hide = "M-96,-92 C-70,-140 -10,-160 30,-136 C62,-112 62,-40 44,-14 C10,-2 -20,-6 -34,-18 C-50,-40 -46,-62 -60,-70 C-82,-74 -96,-80 -96,-92Z",
        Color = c.Main,
        Behind = new(44, -40, ink =>
        {
            ink.Shape("M40,-46 C70,-38 84,-50 96,-88 C112,-56 108,-28 118,-2 C92,-14 60,-10 36,-18Z", c.Main.Shaded(.1f));
            ink.Shape("M16,-136 C28,-176 50,-190 72,-188 C60,-166 64,-140 54,-112Z", c.Main);
        }),
        Under = ink =>
        {
            ink.Oval(-16, -5, 20, 10, c.Main.Shaded(.2f));
            ink.Oval(28, -5, 20, 10, c.Main.Shaded(.2f));
        },
        Over = ink =>
        {
            // The belly goes down first, then the mouth, then the teeth; any other order would
            // bury the later details.
            ink.Patch("M-92,-90 C-60,-92 -20,-92 -8,-70 C4,-44 4,-24 -2,-9 C-18,-8 -28,-12 -32,-18 C-46,-40 -44,-64 -60,-72 C-78,-76 -90,-82 -92,-90Z", c.Accent);
            ink.Shape("M-80,-86 Q-50,-96 -16,-86 Q-30,-66 -56,-68 Q-72,-72 -80,-86Z", Colors.Hex(0x6A2040));
            // Step and tooth width are both 11, so the teeth touch in an unbroken row from x -74
            // to -19. Change one number and the other must change too.
            for (int i = 0; i < 5; i++) ink.Patch($"M{-74 + i * 11},-87 L{-63 + i * 11},-89 L{-68 + i * 11},-77Z", SKColors.White);
            ink.Stroke("M22,-92 Q16,-80 22,-68 M34,-94 Q28,-80 34,-66", c.Main.Shaded(.4f), 4);
        },
        Before = new(-6, -54, ink => ink.Shape("M2,-60 C-16,-52 -40,-34 -52,-12 C-26,-14 0,-26 14,-40Z", c.Main.Shaded(.12f))),
        Face = new(-40, -112, .8f),
        Apart = 0,
        Chin = null,
        Crown = new(-10, -144, .7f),
    };

    public static Body Seahorse(Coat c) => new()
    {
        Hide = "M-54,-124 C-56,-164 20,-168 24,-124 C24,-100 0,-90 -18,-94 L-74,-88 C-86,-92 -84,-108 -74,-108 L-52,-112Z",
        Color = c.Main,
        Behind = new(34, -66, ink => ink.Shape("M30,-88 C62,-104 84,-84 78,-58 C62,-44 44,-44 30,-50Z", c.Accent)),
        Under = ink =>
        {
            // The outline covers only the head and snout, so this chain is the whole trunk and
            // tail. It begins at (6,-106), inside the head, swells to 29 at the belly and thins to
            // 5 where the tail curls back up.
            ink.Taper(c.Main, (6, -106, 20), (24, -70, 29), (8, -32, 20), (36, -12, 12), (62, -20, 9), (54, -38, 5));
            ink.Stroke("M-4,-72 L24,-70 M-2,-52 L22,-50 M-2,-34 L16,-32", c.Accent.WithAlpha(200), 7);
            // Four spikes run down the back, each drawn around its own origin and then placed and
            // turned: the first at (18,-146) by 40 degrees, the last at (39,-95) by 82, so they
            // fan out along the curve.
            for (int i = 0; i < 4; i++) ink.At(18 + i * 7, -146 + i * 17, 40 + i * 14, 1, () => ink.Shape("M-10,0 L0,-24 L10,0Z", c.Accent));
        },
        Face = new(-24, -128, .92f),
        Apart = 0,
        Chin = null,
        Crown = new(-14, -156, .7f),
        Lift = 12,
    };

    public static Body Piranha(Coat c) => new()
    {
        Hide = "M-78,-84 C-66,-118 -20,-130 20,-116 C48,-106 62,-84 84,-70 C62,-52 40,-26 4,-20 C-36,-16 -70,-30 -76,-54 L-34,-62Z",
        Color = c.Main,
        Behind = new(76, -70, ink => ink.Shape("M70,-70 C88,-96 104,-104 122,-104 C110,-82 112,-56 124,-34 C102,-36 86,-46 70,-66Z", c.Accent)),
        Under = ink =>
        {
            ink.Shape("M-16,-116 C-2,-150 34,-152 52,-140 C44,-126 44,-116 46,-98Z", c.Accent);
            // Fills the open-mouth notch that the outline cuts to (-34,-62). The patch goes on to
            // x -30 so that its tip tucks past the notch and leaves no sliver.
            ink.Patch("M-78,-84 L-76,-52 L-30,-62Z", Colors.Hex(0x6A2040));
        },
        Over = ink =>
        {
            // Both rows shrink towards the jaw hinge because base and tip move at different rates.
            // Upper teeth go from 16 deep at i = 0 (-82 to -66) to 5.5 at i = 3 (-65.5 to -60);
            // lower ones start 13 tall and are almost flat by the last.
            for (int i = 0; i < 4; i++)
            {
                ink.Patch($"M{-74 + i * 11},{-82 + i * 5.5f} L{-64 + i * 11},{-77 + i * 5.5f} L{-70 + i * 11},{-66 + i * 2}Z", SKColors.White);
                ink.Patch($"M{-72 + i * 11},{-55 - i * 2} L{-62 + i * 11},{-57 - i * 2} L{-68 + i * 11},{-68 + i * 2}Z", SKColors.White);
            }
            ink.Dot(8, -34, 36, 12, c.Accent.WithAlpha(150));
        },
        Before = new(14, -64, ink => ink.Shape("M8,-66 C28,-72 48,-60 50,-42 C34,-38 16,-46 8,-66Z", c.Accent.Shaded(.1f))),
        Face = new(-22, -90, .86f),
        Apart = 0,
        Chin = null,
        Crown = new(10, -120, .7f),
        Lift = 22,
    };
}
