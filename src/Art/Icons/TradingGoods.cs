/*
 * Maps the image names of the trading goods to the actions that paint them. In a name the first
 * number is the group, 0 for foods, 1 for ores and 2 for magic things, and the second is the place
 * in it. Some wares borrow a finished picture from another table, and the others are drawn here or
 * by Tokens.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Wares of the trading game: five foods, five ores, five magic things.</summary>
static class TradingGoods
{
    /// <summary>
    /// Borrowed entries such as Goods.All[Icon.Apple] are looked up while this table is built, not
    /// when painted. A key missing there would therefore make the whole class fail on first use.
    /// </summary>
    public static readonly Dictionary<string, Action<Ink>> All = new()
    {
        ["itemimg0_0"] = Goods.All[Icon.Apple],
        ["itemimg0_1"] = ink =>
        {
            ink.Shape("M-28,10 C-30,-16 -8,-24 6,-18 C24,-20 32,0 27,12 Q0,26 -28,10Z", Gold.Shaded(.15f));
            ink.Stroke("M-12,-14 L-7,2 M2,-16 L6,2 M15,-13 L18,1", Cream, 4);
        },
        ["itemimg0_2"] = ink =>
        {
            ink.Shape("M-29,14 L8,-22 Q28,-12 29,14Z", Gold);
            // The front of the cheese starts 2 above the lower edge of the wedge, so no gap shows
            // between them.
            ink.Shape("M-29,12 L29,12 L29,24 L-29,24Z", Gold.Lit(.25f));
            ink.Dot(-6, 6, 4, 3.4f, Orange);
            ink.Dot(9, -6, 4.6f, 4, Orange);
            ink.Dot(14, 18, 4.4f, 2.6f, Orange);
        },
        ["itemimg0_3"] = Goods.All[Icon.Honey],
        ["itemimg0_4"] = ink =>
        {
            ink.Shape("M-25,2 L25,2 L21,26 L-21,26Z", Pink);
            // The icing hangs over the cup's upper edge at y 2 and must come after it.
            ink.Shape("M-28,4 C-30,-14 -14,-14 -12,-18 C-8,-28 10,-28 12,-18 C16,-14 30,-14 28,4 Q14,11 8,4 Q0,12 -8,4 Q-14,11 -28,4Z", Cream);
            ink.Oval(0, -23, 6, 6, Red);
        },
        ["itemimg1_0"] = Lump(0x6E6480, 0x4A4058),
        ["itemimg1_1"] = Lump(0xD9845C, 0xFFC8A0),
        ["itemimg1_2"] = Lump(0xB8C4D8, 0xF2F7FF),
        ["itemimg1_3"] = Lump(0xFFC23A, 0xFFF3C4),
        ["itemimg1_4"] = ink => { Tokens.Shards(ink, Teal); ink.Sparkle(18, -18, .6f); },
        ["itemimg2_0"] = ink => Tokens.Flask(ink, Green),
        ["itemimg2_1"] = Goods.All[Icon.Feather],
        ["itemimg2_2"] = Goods.All[Icon.Scroll],
        ["itemimg2_3"] = Places.All[Icon.Summon],
        ["itemimg2_4"] = Equipment.All[Icon.Wand],
    };

    /// <summary>
    /// Four ores share this outline and differ just in the two colours.
    /// </summary>
    static Action<Ink> Lump(uint color, uint vein) => ink =>
    {
        var stone = Colors.Hex(color);
        ink.Shape("M-28,14 L-24,-8 L-8,-24 L12,-20 L28,-2 L26,18 L6,26 L-18,25Z", stone);
        ink.Patch("M-8,-24 L12,-20 L4,-4 L-14,-4Z", SKColors.White.WithAlpha(70));
        // The veins come after the pale facet, because the third one lies on it and would
        // otherwise be whitened.
        ink.Patch("M-16,8 L-8,2 L-2,10 L-10,17Z M8,2 L17,4 L15,13 L7,11Z M-2,-14 L5,-13 L3,-7 L-3,-8Z", Colors.Hex(vein));
    };
}
