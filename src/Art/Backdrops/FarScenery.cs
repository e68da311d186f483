/*
 * Draws the large silhouettes of the horizon from fixed path outlines. Each method fits the Prop
 * delegate: it stands on y = 0, rises into negative y and is placed by the caller. Shapes are laid
 * from back to front, and most tints are derived from the colour passed in, so that a landmark
 * blends with its layer.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>What stands at the horizon.</summary>
public static class FarScenery
{
    public static void Peak(Ink ink, SKColor color)
    {
        ink.Shape("M-230,0 L-92,-150 L-60,-140 L0,-236 L40,-196 L74,-204 L230,0Z", color);
        // The snow shares the summit's points with the outline above; move both together.
        ink.Patch("M0,-236 L40,-196 L74,-204 L92,-182 L62,-160 L44,-172 L24,-142 L4,-168 L-18,-146 L-40,-172Z", SKColors.White.WithAlpha(190));
    }

    public static void Mesa(Ink ink, SKColor color)
    {
        ink.Shape("M-170,0 L-132,-126 L-104,-150 L-20,-150 L-8,-120 L66,-120 L104,-104 L150,0Z", color);
        ink.Stroke("M-118,-112 L-12,-112 M-132,-70 L112,-70", color.Shaded(.25f).WithAlpha(130), 6);
    }

    public static void Castle(Ink ink, SKColor color)
    {
        var wall = color.Shaded(.12f);
        var roof = Colors.Mix(color, Colors.Hex(0xE86A80), .45f);
        ink.Shape("M-120,0 L-120,-90 L120,-90 L120,0Z", wall);
        // Places and heights are read in pairs by the loop below, so both arrays need the same
        // length.
        float[] towers = [-120, -52, 46, 116];
        float[] heights = [150, 232, 188, 128];
        for (int i = 0; i < towers.Length; i++)
        {
            // The first tower has x = -120 and top = -150: its body spans -142 to -98, its roof
            // peaks at -218 and its window sits at -116. Keep these numbers whole, since
            // interpolated text follows the current culture and a decimal comma would break the
            // path.
            float x = towers[i], top = -heights[i];
            ink.Shape($"M{x - 22},0 L{x - 22},{top} L{x + 22},{top} L{x + 22},0Z", wall);
            ink.Shape($"M{x - 32},{top + 4} L{x},{top - 68} L{x + 32},{top + 4}Z", roof);
            ink.Dot(x, top + 34, 7, 11, Colors.Hex(0xFFE9A8));
        }
    }

    public static void Pyramid(Ink ink, SKColor color)
    {
        ink.Shape("M-230,0 L-10,-250 L230,0Z", color.Shaded(.1f));
        ink.Patch("M-10,-250 L230,0 L60,0Z", color.Shaded(.4f).WithAlpha(120));
        ink.Stroke("M-60,-190 L42,-190 M-116,-128 L100,-128 M-172,-64 L160,-64", color.Shaded(.3f).WithAlpha(100), 4);
    }

    public static void IceSpire(Ink ink, SKColor color)
    {
        // A fixed colour; the one passed in is not used.
        var ice = Colors.Hex(0xB8ECFF);
        ink.Shape("M-120,0 L-92,-150 L-60,-196 L-34,0Z", ice.Shaded(.12f));
        ink.Shape("M-60,0 L-34,-240 L0,-330 L36,-230 L60,0Z", ice);
        ink.Patch("M0,-330 L36,-230 L60,0 L14,0Z", ice.Shaded(.3f).WithAlpha(110));
        ink.Shape("M40,0 L66,-140 L94,-180 L128,0Z", ice.Shaded(.06f));
    }

    public static void Volcano(Ink ink, SKColor color)
    {
        // Drawn before the cone, which then covers the glow's lower part and leaves it above the
        // crater.
        ink.Glow(0, -270, 260, Colors.Hex(0xFF8A3C, 190));
        ink.Shape("M-330,0 C-190,-60 -110,-190 -64,-270 L64,-270 C110,-190 190,-60 330,0Z", color.Shaded(.15f));
        ink.Patch("M-64,-270 L64,-270 L52,-240 L40,-190 L24,-228 L8,-120 L-10,-222 L-30,-170 L-44,-236Z", Colors.Hex(0xFFA046));
        // The pale lava is narrower than the orange below it, which stays visible as a rim.
        ink.Patch("M-50,-270 L50,-270 L30,-246 L6,-180 L-14,-248Z", Colors.Hex(0xFFE08A));
    }

    public static void Temple(Ink ink, SKColor color)
    {
        var stone = color.Lit(.28f);
        ink.Shape("M-190,0 L-190,-24 L190,-24 L190,0Z", stone);
        for (int i = -3; i <= 3; i++)
        {
            // Seven columns from -156 to 156, which keeps the outermost foot at 169, within the
            // base's 190.
            float x = i * 52;
            ink.Shape($"M{x - 13},-24 L{x - 11},-164 L{x + 11},-164 L{x + 13},-24Z", stone);
        }
        ink.Shape("M-196,-164 L-196,-184 L0,-250 L196,-184 L196,-164Z", stone);
    }
}
