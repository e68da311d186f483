/*
 * Paints crowns, circlets and flowers worn on the head, in coordinates whose origin is the centre
 * of the head, so negative y lies above it. Each method paints straight onto the ink it is given
 * and keeps no state. Later shapes cover earlier ones, so the order of calls decides what lies on
 * top.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Headgear that shines.</summary>
static class Jewels
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);

    public static void Crown(Ink ink, TeamPalette team)
    {
        ink.Shape("M-44,-102 L-56,-150 L-28,-130 L0,-166 L28,-130 L56,-150 L44,-102 Q0,-90 -44,-102Z", Gold);
        ink.Dot(0, -118, 8, 9, team.Main.Shaded(.2f));
        ink.Dot(-2, -121, 3, 3, SKColors.White);
        // The outline has its outer tips at -56 and 56; one call in Twice puts a ball on both.
        ink.Twice(() => ink.Dot(56, -151, 6, 6, Gold.Lit(.5f)));
    }

    public static void Tiara(Ink ink, TeamPalette team)
    {
        ink.Shape("M-62,-84 C-40,-100 -24,-102 -14,-126 L0,-142 L14,-126 C24,-102 40,-100 62,-84 C24,-96 -24,-96 -62,-84Z", Gold.Lit(.3f));
        ink.Shape("M0,-130 L9,-116 L0,-102 L-9,-116Z", team.Gem);
    }

    public static void WingedCirclet(Ink ink, TeamPalette team)
    {
        ink.Twice(() =>
        {
            ink.Taper(SKColors.White, (82, -62, 8), (112, -96, 12), (120, -140, 0));
            ink.Taper(SKColors.White, (84, -56, 8), (122, -76, 11), (142, -112, 0));
            ink.Taper(SKColors.White, (84, -50, 8), (122, -54, 10), (150, -78, 0));
        });
        // The same path twice: 15 wide in the outline colour, then 8 wide in gold, which leaves a
        // rim of 3.5 on either side. It also covers the roots of the feathers.
        ink.Stroke("M-88,-56 C-40,-84 40,-84 88,-56", Ink.Outline(Gold), 15);
        ink.Stroke("M-88,-56 C-40,-84 40,-84 88,-56", Gold, 8);
        ink.Shape("M0,-96 L14,-76 L0,-54 L-14,-76Z", team.Gem);
    }

    public static void Flowers(Ink ink, TeamPalette team)
    {
        SKColor[] colors = [team.Gem, SKColors.White, team.Trim.Lit(.3f), SKColors.White, team.Gem];
        for (int i = 0; i < colors.Length; i++)
        {
            // Index 2 is the middle of five, and the row sinks with the square of the distance: i
            // = 0 gives x = -72, y = -104 + 4 * 7 = -76.
            float x = (i - 2) * 36, y = -104 + MathF.Abs(i - 2) * MathF.Abs(i - 2) * 7;
            ink.At(x, y, i * 20, .9f, () => Motifs.Flower(ink, colors[i]));
        }
    }

    public static void Kanzashi(Ink ink, TeamPalette team)
    {
        ink.Stroke("M-70,-96 L-108,-132 M-64,-102 L-92,-146", Colors.Ink, 10);
        ink.Stroke("M-70,-96 L-108,-132 M-64,-102 L-92,-146", Gold, 5);
        // Painted after the pins to hide where they enter the hair.
        ink.At(-66, -88, 0, 1.25f, () => Motifs.Flower(ink, team.Trim));
        ink.At(-88, -60, 30, .85f, () => Motifs.Flower(ink, SKColors.White));
    }
}
