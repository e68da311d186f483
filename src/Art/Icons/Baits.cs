/*
 * Draws four baits for icons, one method each, around 0,0 and in the shared Palette colours. There
 * is no state and no call between them; only the order of steps inside a method matters, as later
 * shapes cover earlier ones.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>What a fish cannot resist.</summary>
static class Baits
{
    public static void Dough(Ink ink)
    {
        ink.Oval(-10, 10, 15, 14, Cream.Shaded(.12f));
        ink.Oval(13, 10, 14, 13, Cream.Shaded(.2f));
        ink.Oval(2, -9, 16, 15, Cream.Shaded(.06f));
        ink.Stroke("M-4,-12 L-3,-11 M6,-8 L7,-7 M-14,8 L-13,9 M14,9 L15,10 M-4,14 L-3,15", Wood, 3.5f);
    }

    public static void Worm(Ink ink)
    {
        // One chain of points, each with its x, y and width, makes the whole body: it swells from
        // 4 at the tail to 8 near the head at the upper right, where the eyes go.
        ink.Taper(Pink, (-25, 20, 4), (-21, 6, 6), (-13, -3, 7), (-5, 4, 7), (1, 13, 7), (9, 11, 7.5f), (14, -1, 8), (16, -13, 8), (24, -18, 7));
        ink.Stroke("M-25,10 L-17,12 M9,2 L18,3", Pink.Shaded(.4f), 2.5f);
        ink.Dot(21, -18, 2.4f, 3, Dark);
        ink.Dot(27, -17, 2, 2.6f, Dark);
    }

    public static void Shrimp(Ink ink)
    {
        ink.Wire("M14,-14 Q26,-24 29,-10 M12,-16 Q20,-30 28,-26", Orange.Shaded(.2f), 2);
        ink.Shape("M-14,22 L-28,28 L-27,12Z", Red);
        ink.Taper(Orange, (-20, 18, 5), (-17, -4, 9), (0, -17, 12), (18, -8, 9), (20, 2, 3));
        ink.Stroke("M-25,6 L-11,8 M-20,-10 L-9,-1 M-7,-26 L-3,-7", Cream, 3);
        ink.Dot(14, -9, 2.8f, 3.6f, Dark);
    }

    public static void GoldenFly(Ink ink)
    {
        ink.At(0, -2, -35, 1, () => ink.Shape("M0,0 C-14,-12 -10,-32 0,-30 C10,-32 14,-12 0,0Z", Teal.Lit(.5f)));
        // Each wing has its root at its own 0,0, so the turns of -35 and 35 swing it about that
        // root. The body comes afterwards and hides both roots.
        ink.At(2, -2, 35, 1, () => ink.Shape("M0,0 C-14,-12 -10,-32 0,-30 C10,-32 14,-12 0,0Z", Teal.Lit(.5f)));
        ink.Shape("M-11,-4 C-14,20 -6,29 0,29 C6,29 14,20 11,-4 Q0,-12 -11,-4Z", Gold);
        ink.Stroke("M-10,7 L10,7 M-8,16 L8,16", Wood, 3.5f);
        ink.Dot(-5, -1, 3, 4, Dark);
        ink.Dot(5, -1, 3, 4, Dark);
    }
}
