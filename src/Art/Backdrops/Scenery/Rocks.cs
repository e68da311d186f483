/*
 * Paints large landforms, from boulders to a volcano, mostly in tones mixed from the caller's
 * color so that they match the scene. A typical method lays down a full silhouette, then a
 * translucent darker patch on the right side, then highlights, which makes the light seem to come
 * from the left. Shade patches repeat corner points of the silhouette, so an outline can't be
 * changed alone. HotSpike builds on Spike, Crystals and GreatCrystal on Gem, and SkyIsle borrows
 * two trees from Trees.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops.Scenery;

/// <summary>Mountains, cliffs and crystals.</summary>
public static class Rocks
{
    static readonly SKColor Snow = Colors.Hex(0xF8FCFF);

    public static void Alp(Ink ink, SKColor color)
    {
        ink.Patch("M-250,20 L-150,-110 L-118,-100 L0,-260 L46,-206 L74,-212 L170,-80 L196,-84 L270,20Z", color);
        // From the summit to (270,20) this follows the same points as the silhouette; only the way
        // back, through (84,-60), is new and forms the ridge between light and shade.
        ink.Patch("M0,-260 L46,-206 L74,-212 L170,-80 L196,-84 L270,20 L60,20 L84,-60 L40,-110 L52,-170Z", Colors.Mix(color, Colors.Hex(0x5C74C4), .38f).WithAlpha(190));
        // The cap's lower corners lie on the mountain's slopes: the left edge passes x = -66 at
        // about y = -170, just where the snow ends. A changed slope would leave snow hanging in
        // the air.
        ink.Patch("M0,-260 L46,-206 L74,-212 L98,-178 L70,-168 L58,-184 L40,-146 L18,-176 L-6,-142 L-26,-164 L-52,-152 L-66,-170Z", Snow.WithAlpha(215));
        ink.Patch("M0,-260 L46,-206 L74,-212 L98,-178 L70,-168 L58,-184 L40,-146 L26,-166 L30,-206Z", Colors.Mix(Snow, color, .4f));
    }

    public static void Mesa(Ink ink, SKColor color)
    {
        ink.Patch("M-190,20 L-150,-60 L-138,-126 L-104,-152 L-16,-152 L-6,-122 L66,-122 L104,-100 L118,-40 L170,20Z", color);
        ink.Patch("M-16,-152 L-6,-122 L66,-122 L104,-100 L118,-40 L170,20 L20,20 L-4,-60Z", color.Shaded(.25f).WithAlpha(140));
        // The bands stop just inside the outline: at y = -34 the left edge lies near x = -163 and
        // the band begins at -158.
        ink.Stroke("M-132,-112 L-14,-112 M-146,-74 L-4,-74 L112,-76 M-158,-34 L118,-34", color.Shaded(.2f).WithAlpha(120), 7);
        ink.Patch("M-138,-126 L-104,-152 L-16,-152 L-12,-140 L-96,-138Z", color.Lit(.4f).WithAlpha(150));
    }

    /// <summary>A slender mountain that stands alone in the mist.</summary>
    public static void Pillar(Ink ink, SKColor color)
    {
        // The ramp runs from full color at y = -220 down to alpha 90 at y = 20, so the foot melts
        // into the mist instead of ending in a hard edge.
        ink.Canvas.DrawPath(Taper.Path((-8, 30, 62), (6, -90, 50), (-6, -200, 44), (6, -270, 26)), Pens.Ramp(color, color.WithAlpha(90), -220, 20));
        ink.Canvas.DrawPath(Taper.Path((28, 20, 22), (38, -90, 18), (22, -200, 16), (22, -262, 6)), Pens.Ramp(color.Shaded(.3f).WithAlpha(140), color.WithAlpha(0), -220, 10));
        var green = Colors.Mix(color, Colors.Hex(0x5E9E78), .6f);
        // Drawn after the rock, because this crown has to hide the blunt upper end of the taper at
        // y = -270.
        ink.Patch("M-34,-262 C-42,-292 -8,-306 6,-296 C24,-308 48,-286 38,-262 C24,-248 12,-262 2,-250 C-10,-258 -22,-246 -34,-262Z", green);
        ink.Patch("M-58,-132 C-64,-150 -44,-158 -34,-150 C-24,-156 -10,-144 -16,-132Z M20,-186 C22,-202 44,-204 50,-192 C58,-186 56,-178 48,-178Z", green);
    }

    public static void Spike(Ink ink, SKColor color)
    {
        ink.Shape("M-60,10 L-34,-92 L-20,-118 L0,-190 L20,-100 L34,-80 L58,10Z", color);
        ink.Patch("M0,-190 L20,-100 L34,-80 L58,10 L14,10 L8,-90Z", color.Shaded(.4f).WithAlpha(140));
    }

    /// <summary>The same with fire running down.</summary>
    public static void HotSpike(Ink ink, SKColor color)
    {
        ink.Glow(0, -30, 110, Colors.Hex(0xFF7A3C, 100));
        Spike(ink, color);
        // The second stroke starts at (4,-76), a corner of the first, so the stream appears to
        // fork there.
        ink.Stroke("M-2,-150 L-8,-106 L4,-76 L-10,-40 L-2,6 M4,-76 L18,-50", Colors.Hex(0xFFA24A), 5);
    }

    public static void Stalagmite(Ink ink, SKColor color) => ink.Shape("M-60,10 C-40,-20 -38,-90 -26,-150 C-14,-90 -8,-70 0,-40 C8,-70 14,-86 22,-104 C32,-70 40,-24 62,10Z", color);

    public static void Crystals(Ink ink, SKColor color)
    {
        SKColor violet = Colors.Mix(color, Colors.Hex(0xB48AFF), .78f), teal = Colors.Mix(color, Colors.Hex(0x74F0E4), .78f);
        ink.Glow(0, -60, 150, teal.WithAlpha(100));
        Gem(ink, -40, -24, .8f, teal);
        Gem(ink, 42, 22, .74f, violet.Lit(.1f));
        // The largest crystal follows its two neighbours and covers their feet; the small one
        // comes last and stands in front.
        Gem(ink, 0, -3, 1.25f, violet);
        Gem(ink, 24, 44, .46f, teal.Lit(.1f));
    }

    /// <summary>One crystal as high as a house.</summary>
    public static void GreatCrystal(Ink ink, SKColor color)
    {
        var ice = Colors.Mix(color, Colors.Hex(0x9AF0FF), .75f);
        ink.Glow(0, -170, 330, ice.WithAlpha(110));
        Gem(ink, -90, -26, 1.7f, Colors.Mix(color, Colors.Hex(0xB48AFF), .75f));
        Gem(ink, 100, 24, 1.5f, Colors.Mix(color, Colors.Hex(0xF09AE0), .72f));
        Gem(ink, 0, 2, 3, ice);
    }

    /// <summary>
    /// The tilt turns about the crystal's foot, set at y = 6, so a leaning gem stays rooted. The
    /// outline is 118 high before scaling: size 3 gives 354 units, size 1.25 about 148.
    /// </summary>
    static void Gem(Ink ink, float x, float degrees, float size, SKColor color) => ink.At(x, 6, degrees, size, () =>
    {
        ink.Patch("M-20,0 L-26,-74 L-4,-118 L22,-78 L18,0Z", color);
        ink.Patch("M-4,-118 L22,-78 L18,0 L4,0 L4,-76Z", color.Shaded(.35f).WithAlpha(170));
        ink.Patch("M-4,-118 L-26,-74 L-8,-70Z", color.Lit(.7f).WithAlpha(200));
    });

    public static void Boulder(Ink ink, SKColor color)
    {
        ink.Shape("M-72,10 L-78,-24 L-48,-62 L2,-72 L50,-52 L74,-14 L70,10Z", color);
        ink.Patch("M-48,-62 L2,-72 L22,-52 L-30,-42Z", color.Lit(.35f).WithAlpha(150));
    }

    public static void SnowDrift(Ink ink, SKColor color) =>
        ink.Shape("M-110,12 C-90,-26 -50,-20 -30,-34 C-4,-56 50,-44 60,-20 C86,-18 104,-4 116,12Z", Colors.Mix(color, Snow, .8f));

    public static void Arch(Ink ink, SKColor color)
    {
        // One path runs over the outer curve, along the ground to (110,20) and back through the
        // inner curve to (-100,20). The opening is therefore left unpainted and shows whatever
        // lies behind.
        ink.Patch("M-200,20 C-190,-100 -170,-230 -40,-250 C110,-272 190,-170 200,20 L110,20 C108,-70 80,-150 0,-152 C-70,-152 -96,-70 -100,20Z", color);
        ink.Patch("M-40,-250 C110,-272 190,-170 200,20 L150,20 C150,-120 90,-220 -40,-250Z", color.Shaded(.22f).WithAlpha(130));
    }

    public static void Volcano(Ink ink, SKColor color)
    {
        ink.Glow(0, -280, 300, Colors.Hex(0xFF8A3C, 200));
        ink.Patch("M-370,20 C-210,-50 -120,-180 -68,-280 L68,-280 C120,-180 210,-50 370,20Z", color);
        ink.Patch("M68,-280 C120,-180 210,-50 370,20 L120,20 C110,-80 70,-170 30,-276Z", color.Shaded(.35f).WithAlpha(140));
        ink.Patch("M-68,-280 L68,-280 L56,-240 L44,-176 L28,-226 L12,-90 L-6,-214 L-26,-140 L-44,-232Z", Colors.Hex(0xFF8A3C));
        // Inset 14 units from the orange lava on both sides of the rim, which leaves a darker
        // border around the hot core.
        ink.Patch("M-54,-280 L54,-280 L34,-250 L8,-168 L-12,-246Z", Colors.Hex(0xFFE08A));
    }

    /// <summary>An island that hangs in the air, green above, bare rock below.</summary>
    public static void SkyIsle(Ink ink, SKColor color)
    {
        var rock = Colors.Mix(color, Colors.Hex(0xA89AC8), .6f);
        ink.Patch("M-150,-80 L-104,-22 L-70,-26 L-34,40 L-6,18 L22,74 L50,6 L92,-14 L150,-80Z", rock);
        ink.Patch("M22,74 L50,6 L92,-14 L150,-80 L40,-80 L30,0Z", rock.Shaded(.3f).WithAlpha(140));
        // Reaches ten units past the rock on either side and covers its flat top at y = -80, so it
        // must follow the rock and come before the trees that stand on it.
        ink.Patch("M-160,-84 C-150,-112 -60,-120 0,-118 C70,-120 150,-112 160,-84 C130,-62 110,-78 90,-66 C60,-54 40,-74 10,-64 C-20,-54 -50,-72 -80,-64 C-110,-58 -140,-66 -160,-84Z", Colors.Mix(color, Colors.Hex(0x86CC82), .7f));
        ink.At(-64, -108, 0, .5f, () => Trees.Round(ink, Colors.Mix(color, Colors.Hex(0x6DB884), .7f)));
        ink.At(70, -110, 0, .38f, () => Trees.Tall(ink, Colors.Mix(color, Colors.Hex(0x6DB884), .7f)));
        // The waterfall widens as it drops and fades to nothing at y = 90, where the taper stops,
        // so no cut end is seen.
        ink.Canvas.DrawPath(Taper.Path((116, -78, 7), (118, -20, 9), (120, 90, 14)), Pens.Ramp(SKColors.White.WithAlpha(200), SKColors.White.WithAlpha(0), -70, 90));
    }
}
