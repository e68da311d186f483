/*
 * Paints the jetty from back to front in the coordinates of the ink it is given: piles, a beam,
 * planks, then lantern, bucket and rope. The planks have their upper edge around y = -4, and the
 * water lies around 150. The order hides the joints, as beam and planks cover the heads of the
 * piles.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Waters;

/// <summary>Where she sits: planks on piles, a lantern, and a bucket with the first fish.</summary>
public static class Jetty
{
    static readonly float[] Piles = [60, 236, 396];

    /// <param name="ink">At the upper left end of the planks; they reach 430 to the right.</param>
    public static void Paint(Ink ink)
    {
        SKColor wood = Colors.Hex(0x9A6A5C), dark = Colors.Hex(0x6B4658);
        foreach (float x in Piles)
        {
            // The wide, dim ripple lies behind the pile, the narrow, bright one over its foot.
            Waters.Lens(ink.Canvas, x, 152, 46, 7, Colors.Hex(0xC9CBFF, 120));
            ink.Shape(FormattableString.Invariant($"M{x - 15},20 L{x + 15},20 L{x + 13},150 Q{x},158 {x - 13},150Z"), dark);
            Waters.Lens(ink.Canvas, x, 150, 26, 5, Colors.Hex(0xE6E4FF, 200));
        }
        ink.Shape("M-60,22 L430,22 L430,48 L-60,48Z", dark);
        for (int i = 0; i < 11; i++)
        {
            // Planks are 45 wide at their lower edge but only 44.6 apart, so they close there and
            // leave gaps of 2.6 above. The last begins at 388 and ends at 432.
            float x = -58 + i * 44.6f;
            ink.Shape(FormattableString.Invariant($"M{x},-4 L{x + 42},{(i % 3 == 0 ? -6 : -3)} L{x + 44},26 L{x - 1},26Z"), i % 2 == 0 ? wood : wood.Lit(.1f));
        }
        ink.Stroke("M20,8 L30,8 M120,12 L134,12 M246,8 L258,9 M372,12 L384,11", dark.WithAlpha(170), 3);
        Lantern(ink, dark);
        Bucket(ink);
        ink.Wire("M388,24 C376,52 404,58 392,84", Colors.Hex(0xE8CFA6), 5);
    }

    static void Lantern(Ink ink, SKColor post)
    {
        ink.Shape("M64,-2 L78,-2 L76,-236 L66,-236Z", post);
        ink.Wire("M70,-226 Q104,-238 112,-214", post.Lit(.15f), 5);
        // Painted between post and lamp, so it lights the one and does not veil the other.
        ink.Glow(112, -176, 210, Colors.Hex(0xFFC86A, 130));
        ink.Shape("M94,-196 L130,-196 L126,-150 L98,-150Z", Colors.Hex(0xFFE08A));
        ink.Patch("M103,-190 L121,-190 L119,-156 L105,-156Z", Colors.Hex(0xFFF8DC));
        ink.Shape("M90,-196 Q112,-220 134,-196Z", Colors.Hex(0xB5506E));
        ink.Shape("M95,-150 L129,-150 L126,-141 L98,-141Z", Colors.Hex(0xB5506E));
    }

    static void Bucket(Ink ink)
    {
        ink.Shape("M178,-42 L228,-42 L221,-2 L185,-2Z", Colors.Hex(0x6E8FC8));
        ink.Stroke("M181,-28 L225,-28", Colors.Hex(0xC9DAF6), 4);
        // The fish goes between the bucket and its rim, so it seems to stick out of it.
        ink.At(198, -50, -58, .62f, () => ink.Shape("M10,1 L28,-15 Q22,1 28,17Z M-28,2 C-22,-17 2,-20 15,-3 Q17,1 15,5 C2,21 -20,19 -28,2Z", Colors.Hex(0x9AB0F0)));
        ink.Shape("M175,-44 L231,-44 L230,-36 L176,-36Z", Colors.Hex(0x8FACDD));
    }
}
