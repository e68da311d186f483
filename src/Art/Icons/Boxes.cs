/*
 * Pairs icon names with drawing actions for four box materials, each in a closed and an open
 * state. All builds the pairs, and the position in Worths serves both as part of the name and as
 * the worth that Closed, Open and Lock use to add decoration. Reordering Worths therefore changes
 * which box a name shows.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Reward boxes of four worths, closed ("bx_box1" to 4) and opened ("BX_ui_shop_box_04" to 07).</summary>
static class Boxes
{
    static readonly Material[] Worths =
    [
        Material.Of(0xB5713F, 0xCFDDEE, 0xE8604E), Material.Of(0x4FA8F0, 0xF2F7FF, 0xFFC23A),
        Material.Of(0x9A6BE8, 0xFFC23A, 0x4FE8E0), Material.Of(0xF0566A, 0xFFC23A, 0xFFFFFF),
    ];

    /// <summary>
    /// The index runs from 0 to 3, so index 2 gives bx_box3 and BX_ui_shop_box_06. The pairs are
    /// made anew on each enumeration, and nothing is painted until an action is run.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        Worths.SelectMany((made, index) => new KeyValuePair<string, Action<Ink>>[]
        {
            new($"bx_box{index + 1}", ink => Closed(ink, made, index)),
            new($"BX_ui_shop_box_0{index + 4}", ink => Open(ink, made, index)),
        });

    static void Closed(Ink ink, Material made, int worth)
    {
        if (worth >= 2) ink.Glow(0, 0, 32, made.Gem.WithAlpha(150));
        ink.Shape("M-26,0 L26,0 L23,25 L-23,25Z", made.Body);
        ink.Shape("M-28,1 C-28,-29 28,-29 28,1Z", made.Body);
        Bands(ink, made);
        // Covers the seam where lid and box meet, and so has to follow both of them and the bands.
        ink.Stroke("M-27,1 L27,1", made.Trim, 5);
        Lock(ink, made, worth, 3);
        if (worth == 3) ink.Mark(Marks.Crown, 0, -23, .85f, made.Trim);
    }

    static void Open(Ink ink, Material made, int worth)
    {
        ink.Shape("M-26,-4 C-30,-30 30,-30 26,-4Z", made.Body.Shaded(.25f));
        ink.Glow(0, -6, 28, Gold.Lit(.4f));
        ink.Patch("M-24,2 L-15,-27 L-6,-6 L0,-31 L6,-6 L15,-27 L24,2Z", Gold.Lit(.55f).WithAlpha(225));
        // Draws worth + 1 stars, 10 apart, with the odd ones 5 higher: worth 3 puts them at x -15,
        // -5, 5 and 15. The front of the box comes later and covers what hangs below its rim.
        for (int i = 0; i <= worth; i++) ink.Mark(Marks.Star, -15 + i * 10, -6 - i % 2 * 5, .58f, Gold);
        ink.Shape("M-28,0 L28,0 L24,26 L-24,26Z", made.Body);
        ink.Patch("M-17,1 L-11,1 L-10,25 L-15,25Z M17,1 L11,1 L10,25 L15,25Z", made.Trim);
        ink.Stroke("M-26,3 L26,3", made.Trim, 5);
        Lock(ink, made, worth, 9);
    }

    static void Bands(Ink ink, Material made) =>
        ink.Patch("M-18,-18 Q-15,-20 -11,-21 L-11,24 L-16,24Z M18,-18 Q15,-20 11,-21 L11,24 L16,24Z", made.Trim);

    static void Lock(Ink ink, Material made, int worth, float y)
    {
        ink.At(0, y, 0, 1, () => ink.Shape("M-7,-8 L7,-8 L8,4 L0,11 L-8,4Z", made.Trim));
        // The plainest box, worth 0, shows a dark keyhole where the others carry a gem.
        if (worth > 0) Ornament.Gem(ink, 0, y, 3.4f, made.Gem);
        else ink.Dot(0, y, 2.4f, 3.4f, Dark);
    }
}
