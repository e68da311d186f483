/*
 * Draws strange landmarks and smaller props with the same call form as the trees: an Ink, a
 * colour, and a local origin that the caller has already put in place. Standing things have their
 * foot near y 0 and rise into negative y, while the rift, the shard and the balloon spread around
 * the origin. Each method paints from back to front, so the order of its calls decides what covers
 * what. Rift, Balloon, Rainbow and DicePile ignore the colour they are given.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops.Scenery;

/// <summary>What has no place in an ordinary land.</summary>
public static class Wonders
{
    /// <summary>
    /// Accents that stay the same whatever colour a prop is given. A new value shows in the rift,
    /// shard, curl tree, clock tower, eye plant and mushroom.
    /// </summary>
    static readonly SKColor Pink = Colors.Hex(0xF07AD8), Teal = Colors.Hex(0x74F0DC);

    /// <summary>A tear in the sky with another light behind it.</summary>
    public static void Rift(Ink ink, SKColor color)
    {
        ink.Glow(0, 0, 300, Pink.WithAlpha(150));
        // Three outlines lie inside each other, 230, 200 and 170 high to each side of the origin.
        // The largest must come first, or it would hide the rim and the dark core.
        ink.Patch("M-16,-230 C40,-130 66,-60 50,20 C42,90 10,160 -10,230 C-34,150 -70,90 -58,10 C-48,-70 -10,-130 -16,-230Z", Pink.WithAlpha(190));
        ink.Patch("M-14,-200 C32,-110 52,-50 39,20 C31,85 5,140 -10,200 C-30,130 -57,75 -47,9 C-38,-65 -9,-110 -14,-200Z", Colors.Hex(0xFFE4FC));
        ink.Patch("M-12,-170 C24,-90 38,-40 28,20 C20,80 0,120 -10,170 C-26,110 -44,60 -36,8 C-28,-60 -8,-90 -12,-170Z", Colors.Hex(0x3A1E6A));
        ink.Dot(-6, -50, 4, 4, Teal);
        ink.Dot(8, 30, 3, 3, SKColors.White);
        ink.Dot(-14, 74, 3, 3, Pink);
    }

    public static void Shard(Ink ink, SKColor color)
    {
        ink.Patch("M-34,-10 L-6,-58 L30,-34 L26,20 L-4,60Z", color);
        // The facets reuse corners of the outline above and meet at (4, -10); the lower left part
        // stays in the plain colour.
        ink.Patch("M-6,-58 L30,-34 L26,20 L-4,60 L4,-10Z", color.Shaded(.4f).WithAlpha(170));
        ink.Patch("M-34,-10 L-6,-58 L4,-10Z", Pink.WithAlpha(120));
    }

    /// <summary>A tree that rolls up at its end.</summary>
    public static void CurlTree(Ink ink, SKColor color)
    {
        ink.Canvas.DrawPath(Taper.Path((0, 8, 22), (-20, -70, 16), (10, -150, 12), (66, -186, 10), (106, -148, 8), (80, -112, 6), (56, -134, 4)), Pens.Ramp(color.Lit(.1f), color.Shaded(.15f), -190, 10));
        ink.Canvas.DrawPath(Taper.Path((-14, -76, 10), (-60, -112, 8), (-94, -92, 6), (-82, -66, 4)), Pens.Fill(color));
        var leaf = Colors.Mix(color, Pink, .72f);
        (float X, float Y)[] leaves = [(12, -166), (60, -202), (112, -176), (-60, -124), (-100, -104)];
        foreach (var (x, y) in leaves)
        {
            ink.Glow(x, y, 30, leaf.WithAlpha(110));
            ink.Dot(x, y, 11, 11, leaf);
        }
    }

    /// <summary>
    /// The tower is drawn upright in its own coordinates and At leans it as a whole by 8, so roof,
    /// dial and hands keep their places on the wall.
    /// </summary>
    public static void ClockTower(Ink ink, SKColor color) => ink.At(0, 10, 8, 1, () =>
    {
        var wall = Colors.Mix(color, Colors.Hex(0xF2D8F6), .6f);
        ink.Patch("M-52,10 L-40,-210 L-66,-216 L-60,-300 L60,-300 L66,-216 L40,-210 L52,10Z", wall);
        ink.Patch("M-80,-296 L8,-420 L80,-296Z", Colors.Mix(color, Pink, .55f));
        ink.Dot(0, -256, 36, 36, Colors.Hex(0xFFF0D0));
        ink.Stroke("M0,-256 L0,-280 M0,-256 L18,-246", Colors.Hex(0x4A2E6A), 6);
        ink.Dot(0, -150, 9, 15, Teal);
        ink.Dot(0, -90, 9, 15, Teal);
    });

    public static void EyePlant(Ink ink, SKColor color)
    {
        ink.Canvas.DrawPath(Taper.Path((0, 8, 10), (16, -50, 7), (-8, -106, 7)), Pens.Fill(color));
        ink.Shape("M-44,-124 C-30,-160 20,-160 34,-124 C20,-90 -30,-90 -44,-124Z", Colors.Mix(color, Pink, .6f));
        // White, iris and highlight each shift a little further left, which turns the gaze to that
        // side.
        ink.Dot(-6, -124, 22, 22, Colors.Hex(0xFFF6FF));
        ink.Dot(-10, -122, 12, 14, Colors.Hex(0x4A2E7A));
        ink.Dot(-14, -128, 4, 4, SKColors.White);
    }

    public static void Thorns(Ink ink, SKColor color)
    {
        ink.Canvas.DrawPath(Taper.Path((-130, 14, 14), (-90, -50, 12), (-20, -70, 12), (30, -30, 11), (90, -46, 9), (140, 12, 5)), Pens.Ramp(color.Lit(.1f), color.Shaded(.1f), -70, 10));
        (float X, float Y, float Lean)[] thorns = [(-106, -32, -50), (-70, -62, -16), (-26, -76, 10), (16, -48, 40), (62, -46, -10), (104, -34, 30)];
        // The base of a thorn reaches 8 below its point, into the vine, so no gap opens when the
        // thorn leans.
        foreach (var (x, y, lean) in thorns) ink.At(x, y, lean, 1, () => ink.Patch("M-8,8 L0,-34 L8,8Z", color));
    }

    public static void BigMushroom(Ink ink, SKColor color)
    {
        var cap = Colors.Mix(color, Colors.Hex(0x8A7AF0), .6f);
        ink.Glow(0, -120, 130, Teal.WithAlpha(80));
        // The stem goes up to y -110 and the cap's lower edge sags to -90 in the middle, so the
        // cap, drawn next, hides the top of the stem.
        ink.Shape("M-20,8 C-10,-40 -16,-80 -14,-110 L16,-110 C16,-80 12,-40 24,8Z", color.Lit(.4f));
        ink.Shape("M-92,-102 C-92,-176 92,-176 92,-102 Q0,-78 -92,-102Z", cap);
        (float X, float Y, float Size)[] spots = [(-46, -128, 12), (0, -146, 14), (46, -124, 11)];
        foreach (var (x, y, size) in spots) ink.Dot(x, y, size, size * .8f, Teal.Lit(.4f));
    }

    public static void CloudHill(Ink ink, SKColor color) =>
        ink.Shape("M-130,16 C-156,-12 -126,-44 -96,-38 C-98,-80 -40,-92 -24,-66 C-4,-104 62,-92 62,-54 C98,-66 132,-38 118,-14 C136,-6 136,12 128,16Z", Colors.Mix(color, SKColors.White, .66f));

    public static void Balloon(Ink ink, SKColor color)
    {
        // The ropes come first: the envelope covers their upper ends at y 62 and the basket their
        // lower ends at 104.
        ink.Stroke("M-30,62 L-15,104 M30,62 L15,104", Colors.Hex(0xA8785A), 3);
        ink.Patch("M0,-84 C74,-84 92,10 36,64 L-36,64 C-92,10 -74,-84 0,-84Z", Colors.Hex(0xF2707E));
        ink.Patch("M0,-84 C28,-60 30,20 14,64 L-14,64 C-30,20 -28,-60 0,-84Z", Colors.Hex(0xFFE8B8));
        ink.Canvas.DrawRoundRect(-18, 102, 36, 24, 5, 5, Pens.Fill(Colors.Hex(0xB07A52)));
    }

    public static void Rainbow(Ink ink, SKColor color)
    {
        uint[] bands = [0xFF8A9A, 0xFFC07A, 0xFFF09A, 0x9AE8A8, 0x8AC8FF, 0xC0A0FF];
        // The radii run from 330 down to 245 in steps of 17; a stroke of 18 overlaps its neighbour
        // by 1, so no sky shows between bands. These are whole circles around y 60, so the lower
        // half stays visible unless something drawn later covers it.
        for (int i = 0; i < bands.Length; i++)
            ink.Canvas.DrawCircle(0, 60, 330 - i * 17, Pens.Stroke(Colors.Hex(bands[i], 110), 18));
    }

    public static void DicePile(Ink ink, SKColor color)
    {
        Die(ink, -62, 0, 1.1f, Colors.Hex(0xE8506A));
        Die(ink, 60, 4, .95f, Colors.Hex(0x6A6AE0));
        // The upper die goes last, to stand in front of the two that carry it.
        Die(ink, -2, -88, 1, Colors.Hex(0xFFFAF0));
    }

    /// <summary>
    /// The lean comes from the place in the pile: x -62 gives about -4.4 and x 60 about 4.3, so the
    /// lower dice tip apart while the upper one stays almost upright.
    /// </summary>
    static void Die(Ink ink, float x, float y, float scale, SKColor color) => ink.At(x, y, x / 14, scale, () =>
    {
        // Only a pale die passes this test and gets red spots. 0xFFFAF0 has red 255 and blue 240;
        // 0xE8506A fails with red 232, and 0x6A6AE0 with red 106.
        var dot = color.Red > 240 && color.Blue > 200 ? Colors.Hex(0xE8506A) : Colors.Hex(0xFFFAF0);
        ink.Canvas.DrawRoundRect(-44, -86, 88, 88, 16, 16, Pens.Ramp(color.Lit(.14f), color.Shaded(.2f), -86, 0));
        (float X, float Y)[] spots = [(-22, -64), (22, -64), (0, -42), (-22, -20), (22, -20)];
        foreach (var (left, top) in spots) ink.Dot(left, top, 8, 8, dot);
    });

    /// <summary>Rows of seats around a fighting ground.</summary>
    public static void Arena(Ink ink, SKColor color)
    {
        var stone = color.Lit(.2f);
        for (int row = 0; row < 3; row++)
        {
            // Tops lie at -110, -186 and -262. A row is 90 high but the step is 76, so each row
            // covers the upper 14 of the one before and leaves no gap. The arches begin about 20
            // below the top and stay clear of that strip.
            float top = -110 - row * 76;
            ink.Patch($"M-330,{top + 90} L-330,{top} L330,{top} L330,{top + 90}Z", row % 2 == 0 ? stone : stone.Shaded(.08f));
            for (int i = -4; i <= 4; i++)
                ink.Patch($"M{i * 72 - 20},{top + 76} L{i * 72 - 20},{top + 40} C{i * 72 - 20},{top + 14} {i * 72 + 20},{top + 14} {i * 72 + 20},{top + 40} L{i * 72 + 20},{top + 76}Z", stone.Shaded(.45f));
        }
    }

    /// <summary>A pointed window as high as a wall, the night behind it.</summary>
    public static void TowerWindow(Ink ink, SKColor color)
    {
        ink.Patch("M-92,10 L-92,-210 C-92,-290 -30,-340 0,-370 C30,-340 92,-290 92,-210 L92,10Z", color.Lit(.22f));
        ink.Patch("M-72,-10 L-72,-206 C-72,-270 -24,-312 0,-336 C24,-312 72,-270 72,-206 L72,-10Z", Colors.Hex(0x8AA8FF));
        ink.Glow(0, -200, 120, Colors.Hex(0xE4F0FF, 200));
        // The bars go over the glow, or its light would wash them out.
        ink.Stroke("M0,-330 L0,-10 M-72,-200 L72,-200 M-72,-104 L72,-104", color.Lit(.22f), 9);
    }

    public static void MineFrame(Ink ink, SKColor color)
    {
        var wood = Colors.Mix(color, Colors.Hex(0xB07C50), .72f);
        ink.Shape("M-126,10 L-112,-220 L-82,-220 L-92,10Z", wood);
        ink.Shape("M126,10 L112,-220 L82,-220 L92,10Z", wood);
        ink.Shape("M-150,-214 L150,-214 L146,-248 L-146,-248Z", wood.Lit(.08f));
        ink.Glow(0, -170, 110, Colors.Hex(0xFFD27A, 190));
        // The cord hangs from the beam's lower edge at -214 to the top of the lantern at -186;
        // move them together.
        ink.Stroke("M0,-214 L0,-186", wood.Shaded(.4f), 4);
        ink.Shape("M-16,-186 L16,-186 L20,-150 L-20,-150Z", Colors.Hex(0xFFE8A0));
    }

    public static void Cart(Ink ink, SKColor color)
    {
        var iron = Colors.Mix(color, Colors.Hex(0x7A7A94), .7f);
        uint[] ore = [0xFFD05A, 0x74E8DC, 0xF08AB0, 0xFFD05A];
        // The ore is drawn before the tub, whose rim at y -68 hides the lower ends. Pieces are 34
        // wide and 28 apart, so they overlap by 6.
        for (int i = 0; i < ore.Length; i++) ink.Shape($"M{-56 + i * 28},-62 L{-44 + i * 28},-92 L{-26 + i * 28},-84 L{-22 + i * 28},-58Z", Colors.Hex(ore[i]));
        ink.Shape("M-78,-68 L78,-68 L58,-12 L-58,-12Z", iron);
        ink.Oval(-36, -4, 16, 16, iron.Shaded(.3f));
        ink.Oval(36, -4, 16, 16, iron.Shaded(.3f));
    }

    public static void Candles(Ink ink, SKColor color)
    {
        (float X, float Height)[] candles = [(-30, 60), (0, 96), (28, 44)];
        foreach (var (x, height) in candles)
        {
            // Wax, glow and flame are measured from the height: at 60 the wax ends at y -60, the
            // flame runs from -62 to -98 and the glow sits at -78.
            ink.Shape($"M{x - 12},8 L{x - 11},{-height} L{x + 11},{-height} L{x + 12},8Z", Colors.Mix(color, Colors.Hex(0xFFF0DC), .75f));
            ink.Glow(x, -height - 18, 70, Colors.Hex(0xFFC870, 190));
            ink.Patch($"M{x},{-height - 38} C{x + 13},{-height - 16} {x + 8},{-height - 2} {x},{-height - 2} C{x - 8},{-height - 2} {x - 13},{-height - 16} {x},{-height - 38}Z", Colors.Hex(0xFFE08A));
        }
    }
}
