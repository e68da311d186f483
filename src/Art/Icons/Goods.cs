/*
 * Maps each icon of a currency or consumable to the action that paints it, in units around 0,0
 * with y growing downwards. The table is built once, and an action runs when a caller looks it up
 * and hands it an ink. Coins and flasks are left to Tokens, and Ingot serves the three bars of
 * ore. Bare colour names such as Gold come from Palette through the static using. Within an action
 * a later call covers an earlier one.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Currencies and things to use up.</summary>
static class Goods
{
    /// <summary>
    /// Entries are set through the indexer, so a repeated icon would silently replace the earlier
    /// one; looking up an icon without an entry throws.
    /// </summary>
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.Gold] = ink => Tokens.Coin(ink, Gold, Marks.Star),
        [Icon.HeroCoin] = ink => Tokens.Coin(ink, Pink, Marks.Heart),
        [Icon.Diamond] = ink =>
        {
            ink.Shape("M-17,-23 L17,-23 L29,-7 L0,27 L-29,-7Z", Blue);
            // The facets share their corners at y -7 with the lines drawn next, so the two paths
            // must change together.
            ink.Patch("M-17,-23 L-9,-7 L-29,-7Z M17,-23 L9,-7 L-9,-7 L0,-23Z", SKColors.White.WithAlpha(130));
            ink.Stroke("M-27,-7 L27,-7 M-9,-7 L0,25 L9,-7", SKColors.White.WithAlpha(150), 2);
        },
        [Icon.EnchantStone] = ink =>
        {
            ink.Shape("M-22,-4 L-12,-26 L14,-27 L26,-6 L18,20 L-4,28 L-24,14Z", Violet);
            ink.Stroke("M-6,-14 L8,-14 L2,-2 L10,-2 L-6,16 L-2,4 L-10,4Z", Cream, 3);
        },
        [Icon.Ticket] = ink =>
        {
            ink.At(0, 0, -14, 1, () =>
            {
                // The curves towards x 20 bite a notch into either end; halfway they reach x 24, 4
                // units in.
                ink.Shape("M-28,-17 L28,-17 L28,-6 Q20,0 28,6 L28,17 L-28,17 L-28,6 Q-20,0 -28,-6Z", Red);
                ink.Shape(Palette.Star, Gold);
            });
        },
        [Icon.Key] = ink => ink.At(0, 0, 40, 1, () =>
        {
            // The bit is a detour on the shaft's outline, which returns at 4,14 and runs down to
            // 4,28 again.
            ink.Shape("M-4,-4 L4,-4 L4,28 L16,28 L16,20 L10,20 L10,14 L4,14 L4,28 L-4,28Z", Gold);
            ink.Oval(0, -14, 15, 15, Gold);
            ink.Dot(0, -14, 6, 6, Dark);
        }),
        [Icon.Potion] = ink => Tokens.Flask(ink, Red),
        [Icon.Elixir] = ink => Tokens.Flask(ink, Teal),
        [Icon.Scroll] = ink =>
        {
            ink.Shape("M-19,-20 L19,-20 L19,20 L-19,20Z", Cream);
            ink.Stroke("M-10,-8 L10,-8 M-10,0 L10,0 M-10,8 L4,8", Wood, 3.5f);
            ink.Taper(Gold, (-24, -22, 6), (24, -22, 6));
            ink.Taper(Gold, (-24, 22, 6), (24, 22, 6));
        },
        [Icon.Egg] = ink =>
        {
            ink.Shape("M0,-28 C18,-26 27,0 23,14 C16,30 -16,30 -23,14 C-27,0 -18,-26 0,-28Z", Cream);
            // The lower edge repeats the curve of the shell so that the paint stays inside;
            // reshape both together.
            ink.Patch("M-23,10 L-12,2 L-2,12 L10,2 L23,12 C16,30 -16,30 -23,14Z", Teal);
            ink.Dot(-6, -12, 5, 6, Pink);
            ink.Dot(10, -8, 4, 5, Pink);
        },
        [Icon.Feather] = ink =>
        {
            ink.Shape("M20,-28 C30,-6 14,18 -12,20 L-22,28 L-18,14 C-20,-8 -2,-24 20,-28Z", Teal);
            ink.Stroke("M14,-18 L-20,26", Cream, 3);
        },
        [Icon.Honey] = ink =>
        {
            ink.Shape("M-20,-14 L20,-14 C28,0 26,20 16,26 L-16,26 C-26,20 -28,0 -20,-14Z", Orange);
            ink.Shape("M-23,-24 L23,-24 L21,-12 Q14,2 8,-10 Q0,8 -8,-10 Q-14,0 -21,-12Z", Gold);
        },
        [Icon.Apple] = ink =>
        {
            ink.Shape("M0,-12 C14,-22 30,-10 25,8 C20,26 8,30 0,24 C-8,30 -20,26 -25,8 C-30,-10 -14,-22 0,-12Z", Red);
            ink.Stroke("M0,-12 L3,-24", Wood, 5);
            ink.Shape("M4,-20 C8,-32 22,-30 24,-26 C20,-16 12,-14 4,-20Z", Green);
        },
        [Icon.Crystal] = ink =>
        {
            ink.Shape("M-24,24 L-28,-2 L-18,-14 L-8,24Z", Teal);
            ink.Shape("M10,24 L16,-8 L26,-2 L24,24Z", Teal);
            // The tall crystal comes last to overlap the inner sides of the small ones.
            ink.Shape("M-14,26 L-12,-16 L2,-30 L14,-14 L14,26Z", Teal);
        },
        [Icon.Gift] = ink =>
        {
            ink.Shape("M-23,-4 L23,-4 L21,26 L-21,26Z", Pink);
            ink.Shape("M-27,-14 L27,-14 L27,-2 L-27,-2Z", Red);
            ink.Patch("M-5,-13 L5,-13 L5,25 L-5,25Z", Gold);
            ink.Twice(() => ink.Shape("M0,-14 C4,-30 22,-30 20,-20 C18,-14 8,-13 0,-14Z", Gold));
        },
        [Icon.Ore] = ink =>
        {
            // The upper bar ends at y -1 and the lower two begin at 0; those overlap between x -3
            // and 3, where the right one lies in front.
            ink.At(0, -11, 0, 1, () => Ingot(ink, Orange.Lit(.18f)));
            ink.At(-13, 9, 0, 1, () => Ingot(ink, Orange));
            ink.At(13, 9, 0, 1, () => Ingot(ink, Orange));
        },
        [Icon.Dice] = ink => ink.At(0, 0, -10, 1, () =>
        {
            ink.Shape("M-23,-23 L23,-23 L23,23 L-23,23Z", Cream);
            ink.Dot(0, 0, 5.5f, 5.5f, Red);
            // Twice turns the two squares into four, which with the dot make a five.
            ink.Twice(() => ink.Patch("M8,-15 h8 v8 h-8Z M8,7 h8 v8 h-8Z", Dark));
        }),
        [Icon.Chest] = ink =>
        {
            ink.Shape("M-26,0 L26,0 L24,24 L-24,24Z", Wood);
            ink.Shape("M-28,0 C-28,-28 28,-28 28,0Z", Wood);
            // Hides the seam at y 0, where lid and box meet.
            ink.Stroke("M-27,0 L27,0", Gold, 5);
            ink.Shape("M-7,-6 L7,-6 L7,8 L0,13 L-7,8Z", Gold);
        },
    };

    /// <summary>
    /// Drawn around 0,0 and 32 wide at the foot; the caller places it with At.
    /// </summary>
    static void Ingot(Ink ink, SKColor color)
    {
        ink.Shape("M-9,-9 L9,-9 L16,10 L-16,10Z", color);
        ink.Patch("M-8,-8 L8,-8 L10,-3 L-10,-3Z", SKColors.White.WithAlpha(150));
    }
}
