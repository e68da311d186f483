/*
 * Maps icons to actions that paint a figure of a heroine, mostly by reusing pictures from Skills,
 * Goods and Equipment. The gains share one layout: the thing a little shrunk at the lower left,
 * then an arrow from Plus at the upper right.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Figures of a heroine that the powers don't show yet.</summary>
static class Stats
{
    /// <summary>
    /// The hourglass is taken from Skills.Drawings by its number, so it depends on the order there.
    /// </summary>
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.BrokenShield] = ink =>
        {
            ink.At(-3, 1, -7, 1, () => ink.Shape("M-1,-28 L-25,-20 C-26,4 -18,20 -1,30 L5,14 L-5,5 L4,-6 L-6,-14Z", Blue));
            // The jagged edge repeats that of the blue half, 2 further right. The opposite shifts
            // and tilts then open the crack.
            ink.At(4, 1, 7, 1, () => ink.Shape("M1,-28 L25,-20 C26,4 18,20 1,30 L7,14 L-3,5 L6,-6 L-4,-14Z", Steel));
        },
        [Icon.Evasion] = ink =>
        {
            ink.Patch("M-30,-12 L-12,-12 L-12,-7 L-30,-7Z M-30,2 L-16,2 L-16,7 L-30,7Z M-26,16 L-12,16 L-12,21 L-26,21Z", Teal.Lit(.3f));
            ink.Oval(12, -17, 10, 10, Cream);
            ink.Taper(Teal, (10, -4, 8), (4, 12, 6), (-8, 26, 4));
            ink.Taper(Teal, (6, 10, 5), (18, 17, 4.5f), (16, 29, 4));
            ink.Taper(Teal, (10, -3, 5), (24, 3, 4), (30, -6, 3.4f));
        },
        [Icon.Hourglass] = ink => Skills.Drawings[7](ink),
        [Icon.GoldGain] = ink => Rising(ink, Icon.Gold),
        [Icon.ExpGain] = ink =>
        {
            // Uses the same place and scale as Rising, which can't serve here because the star is
            // a mark and not one of the Goods. Change both together.
            ink.At(-5, 4, 0, .88f, () => ink.Mark(Marks.Star, 0, 0, 2.1f, Blue));
            Plus(ink);
        },
        [Icon.ItemGain] = ink => Rising(ink, Icon.Chest),
        [Icon.Power] = ink =>
        {
            ink.At(-3, 3, 0, .92f, () => Equipment.All[Icon.Shield](ink));
            ink.At(4, -3, 0, .92f, () => Equipment.All[Icon.Sword](ink));
        },
    };

    /// <summary>
    /// The thing must be a key of Goods.All, or the drawing throws.
    /// </summary>
    static void Rising(Ink ink, Icon thing)
    {
        ink.At(-5, 4, 0, .88f, () => Goods.All[thing](ink));
        Plus(ink);
    }

    /// <summary>
    /// Draws an unturned green arrow, as Signs does for Icon.Better.
    /// </summary>
    static void Plus(Ink ink) => ink.Mark(Marks.Arrow, 18, -15, .98f, Green);
}
