/*
 * Draws a heap of size diamonds by placing the one from Goods at the first entries of Places.
 * Sizes 4 and 5 lie in a wooden box, and 6 and 7 in a golden one with a red back.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Diamonds for sale: the more one buys, the higher the heap and the better what it lies in.</summary>
static class DiamondHeap
{
    /// <summary>
    /// Seven places, so 7 is the largest size that Draw can take; a larger one runs past the end.
    /// </summary>
    static readonly (float X, float Y, float Turn, float Size)[] Places =
        [(0, 8, 0, .62f), (-14, 12, -16, .5f), (14, 12, 16, .5f), (0, -7, 0, .56f), (-13, -4, -12, .44f), (13, -4, 12, .44f), (0, -19, 0, .42f)];

    public static void Draw(Ink ink, int size)
    {
        if (size == 1)
        {
            Goods.All[Icon.Diamond](ink);
            return;
        }
        float lift = size > 3 ? -5 : 0;
        if (size > 5) Back(ink);
        // Counts down so that place 0, the largest and foremost, is painted last.
        for (int i = size - 1; i >= 0; i--)
            ink.At(Places[i].X * 1.05f, Places[i].Y + lift, Places[i].Turn, Places[i].Size * (size < 4 ? 1.25f : 1), () => Goods.All[Icon.Diamond](ink));
        if (size > 5) Front(ink, Gold);
        else if (size > 3) Front(ink, Wood);
    }

    static void Back(Ink ink) => ink.Shape("M-27,6 C-30,-30 30,-30 27,6Z", Red.Shaded(.2f));

    static void Front(Ink ink, SKColor color)
    {
        ink.Shape("M-28,7 L28,7 L23,28 L-23,28Z", color);
        ink.Stroke("M-25,13 L25,13", color.Lit(.5f), 3);
    }
}
