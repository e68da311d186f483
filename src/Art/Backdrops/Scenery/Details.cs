/*
 * Draws roadside props such as grass, shells and coins around a local origin, with the ground near
 * y = 0 and negative y pointing up. Callers pass the Ink to paint on and a base color; some shapes
 * take their tones from it, others carry fixed ones. Later shapes cover earlier ones, so the order
 * of calls inside a method decides what stands in front. Grass doubles as the bottom layer of
 * several other props, and the five-argument Petals builds the blossoms of Flowers and Lilies.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops.Scenery;

/// <summary>Small things at the roadside.</summary>
public static class Details
{
    public static void Flowers(Ink ink, SKColor color)
    {
        Grass(ink, color);
        // The stems end three or four units below the blossom centres, the middle one at y = -24
        // under a blossom at -28, so the petals drawn next hide the tips. Move a stem and its
        // blossom together.
        ink.Stroke("M-14,0 L-18,-16 M-2,0 L-2,-24 M10,0 L15,-17", color.Shaded(.3f), 3.5f);
        Petals(ink, -18, -19, 5.5f, SKColors.White);
        Petals(ink, -2, -28, 7, Colors.Hex(0xFF9DB8));
        Petals(ink, 16, -20, 5.5f, Colors.Hex(0xFFE27A));
    }

    /// <summary>
    /// Turns one petal about (x, y) in steps of 72 degrees, which closes the circle after five. At
    /// size 7 a petal sits 4.9 out with radii 3.5 and 4.2; the heart, radius 2.52, comes last to
    /// cover the inner ends.
    /// </summary>
    static void Petals(Ink ink, float x, float y, float size, SKColor color)
    {
        for (int i = 0; i < 5; i++) ink.At(x, y, i * 72, 1, () => ink.Dot(0, -size * .7f, size * .5f, size * .6f, color));
        ink.Dot(x, y, size * .36f, size * .36f, Colors.Hex(0xFFC24A));
    }

    public static void Grass(Ink ink, SKColor color)
    {
        var blade = color.Shaded(.2f);
        ink.Patch("M-26,3 Q-28,-12 -36,-20 Q-20,-14 -18,3Z M-14,3 Q-12,-16 -16,-28 Q-4,-14 -5,3Z M2,3 Q6,-14 16,-24 Q14,-8 12,3Z M18,3 Q24,-8 36,-13 Q28,-3 26,3Z", blade);
    }

    public static void GlowCaps(Ink ink, SKColor color)
    {
        Grass(ink, color);
        // The halo goes over the grass but under the stalks and caps, so it lights the blades
        // without tinting the mushrooms.
        ink.Glow(0, -16, 42, Colors.Hex(0x7CF0E0, 150));
        ink.Taper(SKColors.White.WithAlpha(220), (0, 2, 4), (0, -14, 4));
        ink.Patch("M-17,-12 C-18,-34 18,-34 17,-12 Q0,-6 -17,-12Z", Colors.Hex(0x86F2E2));
        ink.Taper(SKColors.White.WithAlpha(220), (22, 2, 3), (22, -6, 3));
        ink.Patch("M12,-4 C12,-18 32,-18 32,-4 Q22,-1 12,-4Z", Colors.Hex(0xB8FFF0));
    }

    public static void Pebbles(Ink ink, SKColor color)
    {
        ink.Oval(0, -6, 18, 10, color.Shaded(.24f));
        ink.Oval(22, -3, 10, 6, color.Shaded(.3f));
        ink.Oval(-20, -2, 7, 5, color.Shaded(.18f));
    }

    public static void Bones(Ink ink, SKColor color)
    {
        var bone = Colors.Hex(0xFFF4DC);
        ink.Stroke("M-26,0 C-28,-20 -18,-28 -8,-30 M-10,0 C-12,-22 0,-32 10,-32 M8,0 C8,-20 18,-28 28,-26", bone, 5.5f);
        ink.Dot(40, -8, 12, 10, bone);
        ink.Dot(43, -9, 3.5f, 4, color.Shaded(.6f));
    }

    public static void IceShards(Ink ink, SKColor color)
    {
        ink.Patch("M-16,2 L-10,-30 L4,2Z", Colors.Hex(0xA8DCF8));
        // Shares the tip (-10,-30) and the right foot (4,2) with the shard above, so this darker
        // face lines up with its edge.
        ink.Patch("M-10,-30 L4,2 L-4,2Z", Colors.Hex(0x82BEE8));
        ink.Patch("M2,2 L14,-20 L22,2Z", Colors.Hex(0xC4EBFF));
    }

    public static void Embers(Ink ink, SKColor color)
    {
        ink.Glow(0, -8, 46, Colors.Hex(0xFF8A3C, 150));
        ink.Shape("M-20,3 L-14,-18 L2,-22 L18,-8 L22,3Z", color.Shaded(.4f));
        ink.Stroke("M-10,-2 L-4,-12 L6,-8 L12,-14", Colors.Hex(0xFFB04A), 4);
    }

    public static void Shells(Ink ink, SKColor color)
    {
        ink.Patch("M0,2 L-18,-12 C-15,-34 15,-34 18,-12Z", Colors.Hex(0xFFB6C2));
        ink.Stroke("M0,-2 L-8,-22 M0,-2 L0,-25 M0,-2 L8,-22", Colors.Hex(0xE58A9C), 2.5f);
    }

    public static void Reeds(Ink ink, SKColor color)
    {
        ink.Stroke("M-12,2 Q-14,-34 -20,-58 M2,2 Q2,-40 4,-74 M14,2 Q18,-26 26,-46", color.Shaded(.25f), 4);
        // Each head starts a little way down its stem, for example at y = -52 on a stem that ends
        // at -58, so no gap shows.
        ink.Stroke("M-19,-52 L-21,-68 M4,-66 L4,-86 M25,-42 L28,-56", Colors.Hex(0x8A5A48), 10);
    }

    /// <summary>A puddle with a lily.</summary>
    public static void Lilies(Ink ink, SKColor color)
    {
        ink.Dot(0, 0, 46, 11, Colors.Hex(0x5A9EA4, 200));
        ink.Dot(8, 3, 30, 5, Colors.Hex(0x8CCCC4, 150));
        ink.Dot(-14, -1, 15, 5, color.Shaded(.16f));
        ink.Dot(18, 2, 11, 4, color.Lit(.1f));
        Petals(ink, -14, -7, 6, Colors.Hex(0xFFB0CC));
    }

    public static void Clover(Ink ink, SKColor color)
    {
        (float X, float Y, float Size)[] stems = [(-16, -10, 1), (0, -17, 1.2f), (15, -9, .9f)];
        foreach (var (x, y, size) in stems)
        {
            // The foot stands at .6 of the leaf's x, so the outer stems lean outwards: -16 at the
            // top gives -9.6 at the ground.
            ink.Stroke($"M{x * .6f},2 L{x},{y}", color.Shaded(.3f), 3);
            // A leaf 5 units up with a radius of 5 just touches the origin, so three of them, 120
            // degrees apart, meet at the stem's end.
            for (int i = 0; i < 3; i++) ink.At(x, y, i * 120, size, () => ink.Dot(0, -5, 4.5f, 5, color.Shaded(.18f)));
        }
    }

    public static void SmallCactus(Ink ink, SKColor color)
    {
        var green = Colors.Hex(0x7CB878);
        ink.Taper(green, (0, 0, 11), (0, -26, 11));
        ink.Taper(green.Shaded(.12f), (18, 2, 8), (19, -10, 8));
        ink.Dot(0, -38, 6, 5, Colors.Hex(0xFF8CB0));
        ink.Stroke("M-4,-24 L-4,-18 M4,-14 L4,-8 M19,-12 L19,-7", SKColors.White.WithAlpha(190), 2.4f);
    }

    public static void SnowHeap(Ink ink, SKColor color) =>
        ink.Patch("M-40,4 C-34,-12 -18,-8 -8,-16 C8,-24 20,-12 28,-8 C40,-6 44,0 46,4Z", SKColors.White.WithAlpha(220));

    public static void Starfish(Ink ink, SKColor color) => ink.At(0, -4, 14, 1, () =>
        ink.Patch("M0,-13 Q4,-5 13,-4 Q6,2 8,11 Q0,7 -8,11 Q-6,2 -13,-4 Q-4,-5 0,-13Z", Colors.Hex(0xFF9A62)));

    public static void Sprinkles(Ink ink, SKColor color)
    {
        uint[] colors = [0xFF7A9A, 0x7AD0F0, 0xFFE27A, 0x8AE0A8, 0xB89AF0];
        for (int i = 0; i < 5; i++)
        {
            var sugar = Colors.Hex(colors[i]);
            // The remainder is taken before the subtraction, so the heights run -4, -11, -6, -13,
            // -8 while x steps by 13 from -26 to 26. The bar is centred on the origin and
            // therefore turns in place.
            ink.At(i * 13 - 26, -4 - i * 7 % 12, i * 47, 1, () => ink.Canvas.DrawRoundRect(-8, -3, 16, 6, 3, 3, Pens.Fill(sugar)));
        }
    }

    public static void Gems(Ink ink, SKColor color)
    {
        ink.Glow(0, -12, 46, Colors.Hex(0xB48AFF, 130));
        ink.Patch("M-14,2 L-18,-18 L-8,-32 L2,-16 L0,2Z", Colors.Hex(0xC8A4FF));
        ink.Patch("M2,2 L4,-14 L14,-22 L20,-10 L16,2Z", Colors.Hex(0x84F0E4));
    }

    public static void FallenStones(Ink ink, SKColor color)
    {
        Grass(ink, color);
        ink.Shape("M-24,4 L-22,-18 L10,-22 L14,4Z", Colors.Hex(0xCFC6BC));
        ink.Shape("M18,5 L20,-7 L38,-9 L40,5Z", Colors.Hex(0xBEB4AE));
    }

    public static void Puffs(Ink ink, SKColor color) =>
        ink.Patch("M-34,5 C-40,-8 -26,-16 -16,-12 C-12,-26 12,-26 16,-12 C28,-18 40,-6 34,5Z", SKColors.White.WithAlpha(225));

    public static void Petals(Ink ink, SKColor color)
    {
        (float X, float Y, float Lean)[] petals = [(-22, -4, 20), (-6, -10, -30), (10, -2, 50), (24, -8, -10)];
        foreach (var (x, y, lean) in petals) ink.At(x, y, lean, 1, () => ink.Dot(0, 0, 7, 4, Colors.Hex(0xFFB4CC)));
    }

    public static void Coins(Ink ink, SKColor color)
    {
        (float X, float Y)[] coins = [(-18, -3), (0, -7), (16, -2)];
        foreach (var (x, y) in coins)
        {
            // The darker disc lies two units lower and is drawn first, so only a thin rim of it
            // shows as the coin's edge.
            ink.Dot(x, y + 2, 11, 7, Colors.Hex(0xD8963C));
            ink.Dot(x, y, 11, 7, Colors.Hex(0xFFD668));
        }
    }

    public static void Eyes(Ink ink, SKColor color)
    {
        Grass(ink, color);
        ink.At(0, 4, 0, .3f, () => Wonders.EyePlant(ink, color.Shaded(.3f)));
    }
}
