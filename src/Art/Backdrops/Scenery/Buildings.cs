/*
 * Draws buildings and camp pieces as Prop methods, each around 0,0 with y growing downwards, so
 * heights are negative and the feet lie 8 to 20 below the origin. Most materials are mixed from
 * the layer's colour and a colour of their own, with a weight of .5 to .8 for the latter, which
 * ties a building to the band it stands on. Parts are painted from back to front, and a later
 * patch covers an earlier one, so the order of the calls is part of the picture. Only Light is
 * shared; Tower and Crenels serve the castle, and SnowCottage builds on Cottage.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops.Scenery;

/// <summary>What people built, and what is left of it.</summary>
public static class Buildings
{
    /// <summary>
    /// Used as it is, without mixing in the layer's colour, so lit windows look alike on a far and
    /// a near band before hour and haze are laid over them.
    /// </summary>
    static readonly SKColor Light = Colors.Hex(0xFFEDB0);

    public static void Castle(Ink ink, SKColor color)
    {
        var wall = Colors.Mix(color, Colors.Hex(0xF6EEF4), .5f);
        var roof = Colors.Mix(color, Colors.Hex(0xE8607C), .62f);
        (float X, float Width, float Height)[] towers = [(-150, 22, 150), (-88, 24, 230), (84, 24, 200), (146, 20, 128), (0, 34, 300)];
        ink.Patch("M-160,10 L-160,-100 L160,-100 L160,10Z", wall.Shaded(.08f));
        Crenels(ink, -160, 160, -100, wall.Shaded(.08f));
        foreach (var (x, width, height) in towers) Tower(ink, x, width, height, wall, roof);
        // Comes after the towers because the middle one stands at x 0 and its wall, 34 to each
        // side, would otherwise cover the doorway.
        ink.Patch("M-26,10 L-26,-44 C-26,-76 26,-76 26,-44 L26,10Z", wall.Shaded(.6f));
    }

    static void Tower(Ink ink, float x, float width, float height, SKColor wall, SKColor roof)
    {
        ink.Patch($"M{x - width},10 L{x - width},{-height} L{x + width},{-height} L{x + width},10Z", wall);
        ink.Patch($"M{x + width * .2f},10 L{x + width * .2f},{-height} L{x + width},{-height} L{x + width},10Z", wall.Shaded(.22f).WithAlpha(150));
        // The eaves stand out 10 beyond the wall and hang 4 below its top, which hides the joint.
        // The roof's height follows the width: the middle tower, 34 wide to each side and 300
        // high, gets 108.8 and peaks at about -409, with its flag another 26 above.
        ink.Patch($"M{x - width - 10},{-height + 4} L{x},{-height - width * 3.2f} L{x + width + 10},{-height + 4}Z", roof);
        ink.Patch($"M{x},{-height - width * 3.2f} L{x + width + 10},{-height + 4} L{x + 2},{-height + 4}Z", roof.Shaded(.35f).WithAlpha(150));
        // Windows start 36 below the top and stop above -60, where the castle's front wall and
        // gate are. Height 300 gives four, at -264, -208, -152 and -96; height 128 gives one, and
        // 96 or less gives none.
        for (float y = -height + 36; y < -60; y += 56) ink.Dot(x - 3, y, 6, 10, Light);
        ink.Patch($"M{x},{-height - width * 3.2f - 26} L{x + 26},{-height - width * 3.2f - 18} L{x},{-height - width * 3.2f - 8}Z", roof.Lit(.3f));
    }

    static void Crenels(Ink ink, float from, float to, float top, SKColor color)
    {
        // Each block is 18 wide with a gap of 14, and reaches 2 into the wall so that no line
        // shows between them. From -160 to 160 that makes ten, the last ending at 146.
        for (float x = from; x < to; x += 32) ink.Canvas.DrawRect(x, top - 14, 18, 16, Pens.Fill(color));
    }

    public static void Windmill(Ink ink, SKColor color)
    {
        var wall = Colors.Mix(color, Colors.Hex(0xFFF2DC), .66f);
        var roof = Colors.Mix(color, Colors.Hex(0xD8705A), .66f);
        ink.Patch("M-52,10 L-34,-170 L34,-170 L52,10Z", wall);
        ink.Patch("M8,-170 L34,-170 L52,10 L14,10Z", wall.Shaded(.25f).WithAlpha(150));
        ink.Patch("M-46,-164 C-40,-220 40,-220 46,-164Z", roof);
        ink.Dot(-6, -100, 9, 13, Light);
        ink.Patch("M-14,10 L-14,-26 C-14,-42 14,-42 14,-26 L14,10Z", roof.Shaded(.3f));
        for (int i = 0; i < 4; i++)
            ink.At(0, -176, 22 + i * 90, 1, () =>
            {
                ink.Stroke("M0,0 L0,-124", roof.Shaded(.3f), 6);
                ink.Patch("M4,-24 L34,-28 L34,-122 L4,-120Z", wall.Lit(.4f));
                ink.Stroke("M4,-48 L34,-50 M4,-72 L34,-74 M4,-96 L34,-98", roof.Shaded(.2f).WithAlpha(140), 3);
            });
        // The hub covers the point where the four arms meet, so it has to follow them.
        ink.Dot(0, -176, 9, 9, roof);
    }

    public static void Cottage(Ink ink, SKColor color)
    {
        var wall = Colors.Mix(color, Colors.Hex(0xFFEFD4), .62f);
        var roof = Colors.Mix(color, Colors.Hex(0xC8684E), .66f);
        // The chimney is painted before the roof, which then hides its lower end.
        ink.Patch("M34,-96 L34,-150 L58,-150 L58,-90Z", wall.Shaded(.3f));
        ink.Patch("M-76,10 L-76,-66 L76,-66 L76,10Z", wall);
        ink.Patch("M-100,-58 C-80,-72 -66,-118 -50,-128 L54,-128 C68,-118 82,-72 100,-58Z", roof);
        ink.Stroke("M-82,-80 L82,-80 M-66,-102 L66,-102", roof.Shaded(.2f), 5);
        ink.Glow(-36, -28, 50, Light.WithAlpha(130));
        ink.Canvas.DrawRoundRect(-52, -46, 30, 32, 5, 5, Pens.Fill(Light));
        ink.Stroke("M-37,-46 L-37,-14 M-52,-30 L-22,-30", roof.Shaded(.3f), 3.5f);
        ink.Patch("M12,10 L12,-28 C12,-48 46,-48 46,-28 L46,10Z", roof.Shaded(.35f));
    }

    public static void SnowCottage(Ink ink, SKColor color)
    {
        // The snow below is traced along the roof that Cottage draws, a few units outside it. A
        // change to that roof's outline needs the same change in the snow, or bare roof will show
        // at its rim.
        Cottage(ink, color);
        ink.Patch("M-102,-56 C-80,-74 -66,-120 -50,-132 L54,-132 C68,-120 82,-74 102,-56 C84,-50 74,-70 58,-62 C40,-54 30,-76 10,-68 C-10,-60 -24,-78 -44,-68 C-64,-58 -84,-66 -102,-56Z", Colors.Hex(0xF8FCFF));
    }

    public static void StiltHut(Ink ink, SKColor color)
    {
        var wood = Colors.Mix(color, Colors.Hex(0x8A6450), .6f);
        // The stilts come first, so that the platform covers their upper ends at -84. They reach
        // down to 20, deeper than the feet of the cottage, which sets them into the ground.
        ink.Stroke("M-58,20 L-50,-84 M50,20 L44,-84 M-4,20 L-2,-84 M-56,-20 L48,-60", wood.Shaded(.25f), 9);
        ink.Patch("M-84,-78 L84,-78 L80,-92 L-80,-92Z", wood.Shaded(.1f));
        ink.Patch("M-60,-90 L-64,-160 L62,-160 L58,-90Z", wood);
        ink.Patch("M-94,-146 C-40,-176 -20,-226 8,-256 C24,-220 50,-176 96,-146 Q0,-166 -94,-146Z", Colors.Mix(color, Colors.Hex(0x7A7A4E), .55f));
        ink.Glow(-24, -124, 54, Colors.Hex(0xD8F08A, 150));
        ink.Dot(-24, -124, 14, 16, Colors.Hex(0xEAFFB0));
        ink.Patch("M10,-92 L10,-130 L38,-130 L38,-92Z", wood.Shaded(.5f));
    }

    public static void Pyramid(Ink ink, SKColor color)
    {
        ink.Patch("M-270,20 L-10,-270 L270,20Z", color.Lit(.08f));
        ink.Patch("M-10,-270 L270,20 L70,20Z", color.Shaded(.28f));
        // The courses follow the slopes of the lit face: 41 down, its outer edge has moved 37 to
        // the left and the ridge 11 to the right. The sixth line therefore lies at y -24 and runs
        // from -232 to 56. If the outline of the pyramid changes, these three steps must be worked
        // out anew.
        for (int i = 1; i < 7; i++) ink.Stroke($"M{-10 - i * 37},{-270 + i * 41} L{-10 + i * 11},{-270 + i * 41}", color.Shaded(.2f).WithAlpha(90), 3);
        ink.Patch("M-10,-270 L-42,-234 L0,-234Z", Colors.Hex(0xFFE9A0));
        ink.Patch("M-10,-270 L24,-234 L0,-234Z", Colors.Hex(0xE8B860));
    }

    public static void DomeCity(Ink ink, SKColor color)
    {
        var wall = Colors.Mix(color, Colors.Hex(0xFFF0D0), .5f);
        var dome = Colors.Mix(color, Colors.Hex(0x3CA8A8), .6f);
        (float X, float Width, float Height)[] houses = [(-130, 42, 70), (130, 46, 84), (-66, 34, 120), (70, 30, 140), (0, 56, 104)];
        // The list runs from the outer houses to the middle one because they overlap: the house at
        // -66 reaches to -32, while the middle one begins at -56 and must lie in front.
        foreach (var (x, width, height) in houses)
        {
            ink.Patch($"M{x - width},10 L{x - width},{-height} L{x + width},{-height} L{x + width},10Z", wall);
            ink.Patch($"M{x + width * .3f},10 L{x + width * .3f},{-height} L{x + width},{-height} L{x + width},10Z", wall.Shaded(.2f).WithAlpha(140));
            ink.Patch($"M{x - width},{-height} C{x - width * 1.1f},{-height - width * .9f} {x - width * .3f},{-height - width * 1.1f} {x},{-height - width * 1.7f} C{x + width * .3f},{-height - width * 1.1f} {x + width * 1.1f},{-height - width * .9f} {x + width},{-height}Z", dome);
            ink.Dot(x - width * .3f, -height + 26, 6, 11, dome.Shaded(.5f));
        }
    }

    public static void IcePalace(Ink ink, SKColor color)
    {
        var ice = Colors.Mix(color, Colors.Hex(0xBCEEFF), .75f);
        ink.Glow(0, -160, 300, ice.WithAlpha(90));
        (float X, float Width, float Height)[] spires = [(-140, 32, 170), (136, 30, 150), (-76, 36, 250), (76, 34, 230), (0, 46, 350)];
        foreach (var (x, width, height) in spires)
        {
            // The shoulders sit at .62 of the height and .7 of the width, and the shade and the
            // shine below reuse both numbers to stay on the edges of the spire. For the middle
            // spire, 350 high, that is -217 and 32 to each side.
            ink.Patch($"M{x - width},20 L{x - width * .7f},{-height * .62f} L{x},{-height} L{x + width * .7f},{-height * .62f} L{x + width},20Z", ice);
            ink.Patch($"M{x},{-height} L{x + width * .7f},{-height * .62f} L{x + width},20 L{x + width * .2f},20Z", ice.Shaded(.3f).WithAlpha(150));
            ink.Patch($"M{x},{-height} L{x - width * .7f},{-height * .62f} L{x - width * .2f},{-height * .58f}Z", SKColors.White.WithAlpha(190));
        }
        ink.Patch("M-30,20 L-30,-50 C-30,-84 30,-84 30,-50 L30,20Z", Colors.Hex(0x5A9AD8, 190));
    }

    public static void Pagoda(Ink ink, SKColor color)
    {
        var wall = Colors.Mix(color, Colors.Hex(0xFFEBD0), .55f);
        var beam = Colors.Mix(color, Colors.Hex(0xD2483E), .66f);
        var roof = Colors.Mix(color, Colors.Hex(0x4E6A86), .66f);
        for (int floor = 0; floor < 4; floor++)
        {
            // Each floor is 16 narrower on both sides and stands 78 higher, while the roof below
            // reaches 80 above its own foot; the overlap of 2 closes the gap. The top floor thus
            // has a half width of 44 and its foot at -224, and its roof ends at -304, just above
            // the lower end of the mast drawn after the loop.
            float width = 92 - floor * 16, foot = 10 - floor * 78;
            ink.Patch($"M{-width},{foot} L{-width},{foot - 52} L{width},{foot - 52} L{width},{foot}Z", wall);
            ink.Patch($"M{-width},{foot - 6} L{width},{foot - 6} L{width},{foot} L{-width},{foot}Z", beam);
            for (int i = -1; i <= 1; i++) ink.Canvas.DrawRect(i * width * .55f - 9, foot - 42, 18, 30, Pens.Fill(Light));
            for (int i = -2; i <= 2; i++) ink.Canvas.DrawRect(i * width * .48f - 3, foot - 52, 6, 50, Pens.Fill(beam));
            ink.Patch($"M{-width - 44},{foot - 46} C{-width - 14},{foot - 54} {-width + 6},{foot - 70} {-width + 16},{foot - 80} L{width - 16},{foot - 80} C{width - 6},{foot - 70} {width + 14},{foot - 54} {width + 44},{foot - 46} Q0,{foot - 62} {-width - 44},{foot - 46}Z", roof);
        }
        ink.Stroke("M0,-300 L0,-360", beam, 7);
        ink.Dot(0, -346, 9, 9, Colors.Hex(0xFFD05A));
    }

    public static void Gate(Ink ink, SKColor color)
    {
        var red = Colors.Mix(color, Colors.Hex(0xE2483A), .78f);
        ink.Patch("M-104,10 L-90,-210 L-66,-210 L-76,10Z M104,10 L90,-210 L66,-210 L76,10Z", red);
        ink.Patch("M-116,-160 L116,-160 L116,-138 L-116,-138Z", red.Shaded(.1f));
        ink.Patch("M-156,-232 Q0,-206 156,-232 L146,-196 Q0,-182 -146,-196Z", red);
        ink.Patch("M-164,-244 Q0,-216 164,-244 L158,-228 Q0,-202 -158,-228Z", Colors.Mix(color, Colors.Hex(0x3E3A56), .7f));
    }

    public static void StoneLantern(Ink ink, SKColor color)
    {
        var stone = Colors.Mix(color, Colors.Hex(0xC9C2CE), .7f);
        ink.Shape("M-30,8 L-24,-14 L24,-14 L30,8Z", stone);
        ink.Shape("M-11,-14 L-9,-70 L9,-70 L11,-14Z", stone);
        // The glow lies between post and lamp housing: it shines over the post, while the housing
        // drawn next stays clear of it and only the rim of light shows around.
        ink.Glow(0, -90, 70, Colors.Hex(0xFFD27A, 170));
        ink.Shape("M-28,-70 L-24,-108 L24,-108 L28,-70Z", stone);
        ink.Canvas.DrawRoundRect(-13, -102, 26, 26, 5, 5, Pens.Fill(Light));
        ink.Shape("M-48,-104 C-26,-112 -14,-124 0,-140 C14,-124 26,-112 48,-104 Q0,-96 -48,-104Z", stone.Shaded(.1f));
    }

    public static void Fence(Ink ink, SKColor color)
    {
        var wood = Colors.Mix(color, Colors.Hex(0xC99A6E), .8f);
        ink.Patch("M-96,-34 L96,-34 L96,-24 L-96,-24Z M-96,-12 L96,-12 L96,-3 L-96,-3Z", wood.Shaded(.12f));
        // Five pickets stand 40 apart from -80 to 80, in front of the rails, which run on to 96 at
        // both ends.
        for (int i = -2; i <= 2; i++) ink.Shape($"M{i * 40 - 8},8 L{i * 40 - 8},-46 L{i * 40},-56 L{i * 40 + 8},-46 L{i * 40 + 8},8Z", wood);
    }

    public static void Tent(Ink ink, SKColor color)
    {
        var cloth = Colors.Mix(color, Colors.Hex(0xE8A04E), .66f);
        ink.Patch("M-110,10 C-70,-40 -30,-110 0,-160 C30,-110 70,-40 110,10Z", cloth);
        // Both stripes meet the cloth at its tip, 0,-160, so the three patches have to be moved
        // together.
        ink.Patch("M-62,10 C-40,-40 -16,-110 0,-160 C-2,-100 -6,-40 -20,10Z M24,10 C20,-40 10,-110 0,-160 C24,-110 46,-40 66,10Z", Colors.Mix(color, Colors.Hex(0xFFF0D4), .72f));
        ink.Patch("M-20,10 C-14,-30 -6,-70 0,-90 C8,-70 18,-30 24,10Z", cloth.Shaded(.6f));
        ink.Stroke("M0,-160 L0,-196", cloth.Shaded(.4f), 5);
        ink.Patch("M0,-196 L36,-184 L0,-172Z", Colors.Hex(0xE8485A));
    }

    public static void Palisade(Ink ink, SKColor color)
    {
        var wood = Colors.Mix(color, Colors.Hex(0xA8744C), .74f);
        for (int i = -4; i <= 4; i++)
        {
            // The remainder keeps the sign of i, so the tops vary to both sides of -112: i = 3
            // gives 87 % 18 = 15 and a top of -127, i = -3 gives -97. The point of each stake
            // rises 24 above that.
            float top = -112 - i * 29 % 18;
            ink.Shape($"M{i * 24 - 12},10 L{i * 24 - 12},{top} L{i * 24},{top - 24} L{i * 24 + 12},{top} L{i * 24 + 12},10Z", i % 2 == 0 ? wood : wood.Shaded(.12f));
        }
        ink.Stroke("M-106,-72 L106,-72 M-106,-30 L106,-30", wood.Shaded(.4f), 7);
    }

    public static void Banner(Ink ink, SKColor color)
    {
        ink.Shape("M-5,8 L-5,-220 L5,-220 L5,8Z", Colors.Mix(color, Colors.Hex(0xB98A5A), .7f));
        ink.Dot(0, -224, 9, 9, Colors.Hex(0xFFD05A));
        // The lower edge is notched up to -116 in the middle; the star painted on it ends at -134
        // and so stays on the cloth.
        ink.Shape("M5,-212 L76,-206 L76,-96 L41,-116 L5,-92Z", Colors.Mix(color, Colors.Hex(0xDE485C), .8f));
        ink.Patch("M40,-186 L47,-168 L66,-166 L52,-153 L56,-134 L40,-144 L24,-134 L28,-153 L14,-166 L33,-168Z", Colors.Hex(0xFFD878));
    }
}
