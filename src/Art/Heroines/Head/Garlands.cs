/*
 * Sets small motifs on the hair, moving, turning and scaling each one through At. Flowers and
 * Roses share Row, which works out five places on an arch and hands each to a callback; the other
 * wreaths carry their own coordinates. Later pieces lie on top, so leaves come before roses and
 * bead outlines before beads.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Flowers, leaves and shells in the hair.</summary>
static class Garlands
{
    public static void Flowers(Ink ink, TeamPalette team)
    {
        // Indexed by Row's i, which runs from 0 to 4, so five entries are needed.
        SKColor[] colors = [team.Gem, SKColors.White, Colors.Hex(0xFFE27A), SKColors.White, team.Gem];
        Row(36, 7, (i, place) => ink.At(place.X, place.Y, i * 20, 1.05f, () => Motifs.Flower(ink, colors[i])));
    }

    public static void Roses(Ink ink, TeamPalette team)
    {
        Row(40, 8, (i, place) => ink.At(place.X + 14, place.Y - 4, 50 + i * 20, .8f, () => Motifs.Leaf(ink, Stuff.Leaf)));
        Row(40, 8, (i, place) => ink.At(place.X, place.Y, i * 40, i == 2 ? 1.15f : .86f, () => Motifs.Rose(ink, i % 2 == 0 ? Stuff.Red : team.Gem.Lit(.3f))));
    }

    public static void Laurel(Ink ink, TeamPalette team)
    {
        ink.Twice(() =>
        {
            // The leaves climb from 94,-40 to 26,-96, which leaves a gap in the middle for the
            // gem.
            for (int i = 0; i < 5; i++)
                ink.At(94 - i * 17, -40 - i * 14, -34 + i * -6, .95f, () => Motifs.Leaf(ink, Stuff.Gold));
        });
        ink.Oval(0, -100, 10, 10, team.Gem);
    }

    public static void Shells(Ink ink, TeamPalette team)
    {
        ink.Beads("M-92,-52 C-50,-92 50,-92 92,-52", Ink.Outline(Stuff.Bone), 18, 17);
        ink.Beads("M-92,-52 C-50,-92 50,-92 92,-52", Stuff.Bone, 12, 17);
        ink.Twice(() => ink.At(50, -94, 26, .62f, () => Shell(ink, team.Trim.Lit(.3f))));
        ink.At(0, -100, 0, 1, () => Shell(ink, Stuff.Rosy));
    }

    static void Shell(Ink ink, SKColor color)
    {
        ink.Shape("M-12,20 C-44,4 -46,-22 -30,-30 C-28,-44 -10,-48 0,-40 C10,-48 28,-44 30,-30 C46,-22 44,4 12,20Z", color);
        ink.Stroke("M-4,14 L-26,-22 M0,14 L0,-34 M4,14 L26,-22", color.Shaded(.5f), 4);
    }

    public static void Kanzashi(Ink ink, TeamPalette team)
    {
        ink.Wire("M-70,-96 L-108,-132 M-64,-102 L-92,-146", Stuff.Gold, 5);
        ink.At(-66, -88, 0, 1.35f, () => Motifs.Flower(ink, team.Trim));
        ink.At(-90, -56, 30, .9f, () => Motifs.Flower(ink, SKColors.White));
        ink.Beads("M-96,-40 L-104,6", team.Trim.Lit(.3f), 9, 13);
    }

    /// <summary>
    /// Places fall with the square of their distance from the middle: gap 36 and drop 7 give x of
    /// -72, -36, 0, 36, 72 and y of -76, -97, -104, -97, -76.
    /// </summary>
    static void Row(float gap, float drop, Action<int, SKPoint> draw)
    {
        for (int i = 0; i < 5; i++) draw(i, new((i - 2) * gap, -104 + (i - 2) * (i - 2) * drop));
    }
}
