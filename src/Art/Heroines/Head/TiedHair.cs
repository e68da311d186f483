/*
 * Draws the tied part of a hairstyle onto an Ink, with later shapes covering earlier ones, so the
 * order of calls is the order of layers. The three tails lay a darker, wider lock, then a lighter,
 * narrower one, then the tie over the root. Braids and curls are chains of overlapping ovals
 * instead. The reach argument lengthens a style by scaling the lower points of its locks or the
 * number of ovals in its chain; Buns takes none and has a fixed length. Styles worn on both sides
 * give coordinates for positive x only and pass the drawing to Ink.Twice.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Tails, braids, buns and curls, in the coordinates of the hair behind a head.</summary>
static class TiedHair
{
    /// <summary>
    /// Only the last two points of each lock scale with reach, so the root stays under the tie
    /// while the tail grows. At reach 1 the dark tip lies at y 150 and the light one at 112; at 1.5
    /// they lie at 225 and 168.
    /// </summary>
    public static void Ponytail(Ink ink, SKColor hair, SKColor tie, float reach)
    {
        // Each point is x, y and width, and the closing width of 0 brings the lock to a tip. This
        // lock must come first, because its wider edge is what shows as shadow around the lighter
        // one.
        ink.Lock(hair.Shaded(.14f), (-50, -92, 14), (-116, -112, 32), (-166, -30, 40), (-150, 70 * reach, 30), (-182, 150 * reach, 0));
        ink.Lock(hair, (-50, -92, 12), (-108, -92, 22), (-136, -20, 26), (-118, 60 * reach, 18), (-136, 112 * reach, 0));
        ink.At(-68, -100, -30, 1, () => ink.Oval(0, 0, 12, 19, tie));
    }

    /// <summary>
    /// Layered as in Ponytail, but the two tips part sideways as well, at x 118 and x 146, so the
    /// end looks split.
    /// </summary>
    public static void SideTail(Ink ink, SKColor hair, SKColor tie, float reach)
    {
        ink.Lock(hair.Shaded(.14f), (62, -92, 14), (122, -118, 30), (160, -52, 36), (150, 30 * reach, 30), (118, 96 * reach, 0));
        ink.Lock(hair, (62, -92, 12), (112, -96, 20), (132, -40, 24), (126, 20 * reach, 18), (146, 70 * reach, 0));
        ink.At(78, -100, 34, .8f, () => Motifs.Bow(ink, tie));
    }

    /// <summary>
    /// Here reach moves only the tip of the darker lock; the lighter lock keeps its shape at any
    /// reach.
    /// </summary>
    public static void TopKnot(Ink ink, SKColor hair, SKColor tie, float reach)
    {
        ink.Lock(hair.Shaded(.14f), (0, -112, 14), (-8, -166, 26), (-78, -186, 32), (-142, -126, 28), (-152, -20 * reach, 0));
        ink.Lock(hair, (0, -112, 12), (6, -158, 20), (-50, -166, 22), (-104, -120, 18), (-118, -50, 0));
        ink.Oval(0, -122, 24, 11, tie);
    }

    /// <summary>
    /// The cast drops the fraction, so length changes in whole links: reach 1 gives 5 links, and .9
    /// gives 4 from 4.5. Braid divides by the number of links, so reach has to be at least .2 here.
    /// </summary>
    public static void Braids(Ink ink, SKColor hair, SKColor tie, float reach) =>
        ink.Twice(() => Braid(ink, hair, tie, 100, 40, (int)(5 * reach), 23));

    /// <summary>
    /// A single braid at negative x, drawn without Twice. It is thicker than the paired ones, and
    /// gets 6 links at reach 1.
    /// </summary>
    public static void OneBraid(Ink ink, SKColor hair, SKColor tie, float reach) =>
        Braid(ink, hair, tie, -98, 34, (int)(6 * reach), 31);

    /// <summary>
    /// Expects links of 1 or more, since the taper divides by it. The loop includes both ends, so 5
    /// links draw 6 ovals.
    /// </summary>
    static void Braid(Ink ink, SKColor hair, SKColor tie, float x, float y, int links, float thick)
    {
        // Runs from the lowest link up, so that each link overlaps the one below it.
        for (int i = links; i >= 0; i--)
        {
            // Links shrink evenly to 58% of thick at the bottom: with thick 23 and 5 links, i = 0
            // gives 23 and i = 5 gives about 13.3.
            float size = thick - i * thick * .42f / links;
            // The oval is centred on the local origin so that it turns about its own middle.
            // Alternating the turn by even and odd i makes the plait, and the sine sways it by at
            // most 6 to either side.
            ink.At(x + 6 * MathF.Sin(i), y + i * 24, i % 2 == 0 ? 24 : -24, 1, () => ink.Oval(0, 0, size, size * .8f, hair));
        }
        // The tie and the loose end hang from the last link. With y 40 and 5 links that link is at
        // 160, the tie at 168, and the tuft runs from 176 to 198.
        ink.Oval(x, y + 8 + links * 24, thick * .55f, 9, tie);
        ink.Lock(hair, (x, y + 16 + links * 24, thick * .4f), (x + 2, y + 38 + links * 24, 0));
    }

    public static void Buns(Ink ink, SKColor hair, SKColor tie) => ink.Twice(() =>
    {
        // A loose strand that hangs below the bun and ends in a point.
        ink.Lock(hair, (86, 30, 14), (104, 80, 14), (96, 130, 0));
        ink.Oval(78, -94, 36, 34, hair);
        // The coil line and the tie must follow the bun's oval, which would otherwise cover them.
        ink.Stroke("M60,-104 C70,-122 96,-116 96,-96 C94,-80 74,-80 74,-94", hair.Shaded(.4f), 4);
        ink.At(62, -74, 40, 1, () => ink.Oval(0, 0, 20, 7, tie));
    });

    public static void Curls(Ink ink, SKColor hair, SKColor tie, float reach) => ink.Twice(() =>
    {
        // Truncated like the links of a braid, and used as a divisor below, so reach has to give
        // at least one turn.
        int turns = (int)(6 * reach);
        // Goes from the bottom up, so that upper curls lie over lower ones.
        for (int i = turns; i >= 0; i--)
        {
            // Only the width narrows, from 33 at the top to 11 at the last turn; the other measure
            // stays 18. The float literal keeps the division from dropping fractions.
            float size = 33 - i * 22f / turns;
            ink.At(112 + i * 2, 4 + i * 23, -14, 1, () => ink.Oval(0, 0, size, 18, hair));
        }
        ink.Oval(92, -30, 14, 16, tie);
    });
}
