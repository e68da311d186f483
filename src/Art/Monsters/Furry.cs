/*
 * Paints three whole creatures, each from a fixed list of shapes laid from back to front, so a
 * later call covers an earlier one. The methods share one signature, which lets the table in
 * Monster hold them as delegates and pass them a pen and two colours. They keep no state.
 * Coordinates start at the feet, and y is negative above the ground.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>Beasts, imps and a fish that walked out of the deep.</summary>
public static class Furry
{
    public static void Wolf(Ink ink, SKColor main, SKColor accent)
    {
        ink.Taper(main, (46, -44, 14), (92, -64, 24), (114, -108, 0));
        // The shaded legs come before the trunk and the plain ones after it, which puts one pair
        // on the far side.
        ink.Taper(main.Shaded(.2f), (42, -34, 14), (46, -6, 11));
        ink.Taper(main.Shaded(.2f), (-10, -34, 14), (-8, -6, 11));
        ink.Oval(14, -52, 50, 35, main);
        ink.Taper(main, (20, -34, 14), (22, -4, 12));
        ink.Taper(main, (-34, -34, 14), (-36, -4, 12));
        // From here the head has its own origin: the snout at 0,20 lands at -22,-76 in the figure.
        ink.At(-22, -96, 0, 1, () =>
        {
            ink.Twice(() => ink.Shape("M16,-36 L46,-76 L56,-16Z", main));
            ink.Shape("M-58,-4 C-56,-56 56,-56 58,-4 L72,14 L50,20 C36,44 -36,44 -50,20 L-72,14Z", main);
            ink.Dot(0, 20, 30, 18, accent);
            MonsterFace.Draw(ink, 0, -2, .84f, fangs: true, apart: 30);
            ink.Dot(0, 9, 9, 6, Colors.Ink);
        });
    }

    public static void Imp(Ink ink, SKColor main, SKColor accent)
    {
        // The same curve twice, 13 wide in ink and 6 in colour, leaves a rim of 3.5 on either
        // side.
        ink.Stroke("M30,-22 C80,-10 96,-40 84,-72", Colors.Ink, 13);
        ink.Stroke("M30,-22 C80,-10 96,-40 84,-72", main, 6);
        ink.Shape("M84,-98 L102,-66 L84,-72 L66,-64Z", main);
        ink.Twice(() => ink.Taper(main, (16, -24, 12), (20, -4, 12)));
        ink.Twice(() => ink.Taper(main, (30, -54, 10), (58, -46, 9), (66, -66, 9)));
        ink.Oval(0, -42, 36, 32, main);
        ink.Twice(() => ink.Shape("M44,-112 L92,-134 L62,-86Z", main));
        ink.Twice(() => ink.Taper(accent, (26, -146, 12), (42, -168, 8), (34, -192, 0)));
        ink.Oval(0, -106, 60, 50, main);
        MonsterFace.Draw(ink, 0, -108, 1, fangs: true);
    }

    public static void Angler(Ink ink, SKColor main, SKColor accent)
    {
        ink.Glow(-72, -150, 60, accent.WithAlpha(170));
        ink.Stroke("M0,-126 C-10,-176 -62,-186 -72,-156", Colors.Ink, 12);
        ink.Stroke("M0,-126 C-10,-176 -62,-186 -72,-156", main.Lit(.2f), 5);
        ink.Oval(-72, -148, 14, 14, accent);
        ink.Shape("M54,-66 L112,-112 Q98,-66 112,-22Z", main.Shaded(.15f));
        ink.Twice(() => ink.Taper(accent.Shaded(.2f), (22, -18, 9), (24, 0, 9)));
        ink.Shape("M-76,-66 C-72,-140 62,-142 72,-66 C66,0 -66,0 -76,-66Z", main);
        ink.Shape("M-62,-46 Q-10,-62 42,-46 Q24,-8 -10,-10 Q-46,-10 -62,-46Z", Colors.Hex(0x5A2040));
        // Teeth are 16 wide at a step of 18: the first spans -54 to -38, the last 18 to 34, both
        // within the mouth's -62 to 42.
        for (int tooth = 0; tooth < 5; tooth++)
            ink.Patch($"M{-54 + tooth * 18},-49 L{-38 + tooth * 18},-52 L{-46 + tooth * 18},-34Z", SKColors.White);
        ink.Twice(() => ink.Oval(28, -90, 16, 18, SKColors.White));
        ink.Twice(() => ink.Dot(25, -88, 8, 11, Colors.Ink));
        ink.Stroke("M-44,-114 L-16,-106 M44,-114 L16,-106", Colors.Ink, 6);
    }
}
