/*
 * Draws broken stonework and graves in tones derived from the caller's color. Walls come first,
 * then translucent shade and dark openings, and last the ivy, which BrokenTower and Column both
 * get from the Ivy helper by listing leaf positions that follow their own outlines.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops.Scenery;

/// <summary>What is left of older people's works.</summary>
public static class Ruins
{
    public static void Colonnade(Ink ink, SKColor color)
    {
        var stone = color.Lit(.3f);
        ink.Patch("M-210,20 L-210,-22 L210,-22 L210,20Z", stone);
        for (int i = -3; i <= 3; i++)
        {
            // Seven columns stand 58 apart, from x = -174 to 174. The one at i = 2 (x = 116) is
            // broken off at -104; the others reach -176, which is also the underside of the gable
            // drawn below, so the two values must change together.
            float x = i * 58, top = i == 2 ? -104 : -176;
            ink.Patch($"M{x - 15},-20 L{x - 12},{top} L{x + 12},{top} L{x + 15},-20Z", stone);
            ink.Patch($"M{x + 2},-20 L{x + 2},{top} L{x + 12},{top} L{x + 15},-20Z", stone.Shaded(.25f).WithAlpha(140));
        }
        ink.Patch("M-216,-176 L-216,-200 L-20,-268 L70,-236 L84,-196 L140,-196 L146,-176Z", stone);
        ink.Patch("M-170,-200 L-22,-250 L60,-200Z", stone.Shaded(.25f));
    }

    public static void BrokenTower(Ink ink, SKColor color)
    {
        var stone = color.Lit(.24f);
        ink.Patch("M-86,20 L-72,-240 L-50,-236 L-40,-276 L-14,-252 L10,-262 L24,-206 L46,-212 L60,-150 L76,-140 L88,20Z", stone);
        ink.Patch("M24,-206 L46,-212 L60,-150 L76,-140 L88,20 L26,20Z", stone.Shaded(.28f).WithAlpha(150));
        // Window and door are dark patches, not holes, and go over the shade so that both keep one
        // even tone.
        ink.Patch("M-30,-150 L-30,-186 C-30,-206 0,-206 0,-186 L0,-150Z M-24,20 L-24,-42 C-24,-76 26,-76 26,-42 L26,20Z", stone.Shaded(.6f));
        Ivy(ink, Colors.Mix(color, Colors.Hex(0x6FA85E), .7f), (-70, -190), (-62, -166), (-72, -146), (-60, -126), (-74, -104), (-62, -84), (-78, -60), (-66, -40), (-80, -18), (-58, -14), (66, -20), (78, -42), (64, -60));
    }

    public static void Column(Ink ink, SKColor color)
    {
        var stone = Colors.Mix(color, Colors.Hex(0xE8DFCE), .62f);
        ink.Shape("M-36,8 L-32,-14 L32,-14 L36,8Z", stone);
        ink.Shape("M-22,-14 L-19,-150 L-8,-142 L2,-158 L12,-146 L20,-154 L22,-14Z", stone);
        ink.Stroke("M-10,-20 L-8,-134 M4,-20 L4,-140 M14,-20 L13,-138", stone.Shaded(.25f), 3.5f);
        Ivy(ink, Colors.Mix(color, Colors.Hex(0x6FA85E), .74f), (-20, -22), (-8, -30), (6, -22), (18, -28), (-22, -48), (-10, -56), (-18, -74), (14, -46));
    }

    public static void Gravestone(Ink ink, SKColor color)
    {
        var stone = Colors.Mix(color, Colors.Hex(0xA8A6BC), .6f);
        // Slab and cross share one tilted frame and so lean together; the fragment beside them is
        // drawn outside it and stays level.
        ink.At(0, 0, -5, 1, () =>
        {
            ink.Shape("M-30,10 L-30,-58 C-30,-94 30,-94 30,-58 L30,10Z", stone);
            ink.Stroke("M0,-66 L0,-28 M-14,-52 L14,-52", stone.Shaded(.4f), 7);
        });
        ink.Shape("M40,10 L44,-22 L70,-30 L80,10Z", stone.Shaded(.15f));
    }

    static void Ivy(Ink ink, SKColor color, params (float X, float Y)[] leaves)
    {
        for (int i = 0; i < leaves.Length; i++)
        {
            var (x, y) = leaves[i];
            // Angles cycle through -60, -10, 40, -30, 20 and so on, within -60 to 50, which looks
            // scattered yet stays the same on each redraw. The lambda reads i when it runs and the
            // loop has just one i, so At must call it before the next step for the two tones to
            // alternate.
            ink.At(x, y, i * 50 % 120 - 60, 1, () => ink.Patch("M0,-11 C9,-14 15,-4 9,4 C6,10 2,11 0,14 C-2,11 -6,10 -9,4 C-15,-4 -9,-14 0,-11Z", i % 2 == 0 ? color : color.Shaded(.16f)));
        }
    }
}
