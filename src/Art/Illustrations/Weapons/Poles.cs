using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Long shafts; those that stand on the ground reach 580 below the hand.</summary>
static class Poles
{
    internal const float Ground = 580;

    public static void Spear(Ink ink, Sitter she)
    {
        Shaft(ink, she, Ground, -200);
        ink.Taper(she.Dyes.Trim, (0, -196, 8), (26, -170, 13), (30, -120, 10), (48, -84, 0));
        ink.Taper(she.Dyes.Trim.Lit(.15f), (0, -196, 8), (14, -160, 10), (10, -110, 0));
        ink.Twice(() => ink.Shape("M4,-214 C24,-226 40,-250 36,-282 C30,-262 18,-252 4,-246Z", she.Metal));
        ink.Shape("M0,-372 C24,-316 26,-260 10,-206 L-10,-206 C-26,-260 -24,-316 0,-372Z", WeaponBook.Steel);
        ink.Patch("M0,-364 C20,-312 22,-262 8,-210 L0,-210Z", WeaponBook.Steel.Shaded(.34f).WithAlpha(150));
        ink.Shape("M0,-290 L8,-264 L0,-236 L-8,-264Z", she.Dyes.Gem);
        ink.Oval(0, -204, 15, 9, she.Metal);
    }

    public static void Banner(Ink ink, Sitter she)
    {
        Shaft(ink, she, Ground, -336);
        ink.Shape("M6,-326 C54,-300 92,-346 150,-322 L140,-268 L156,-204 C98,-230 60,-184 6,-210Z", she.Dyes.Main);
        ink.Stroke("M40,-314 C36,-280 38,-240 42,-202 M94,-326 C88,-290 92,-250 98,-212", she.Dyes.Main.Shaded(.45f).WithAlpha(140), 4);
        ink.Stroke("M8,-222 C58,-198 96,-242 152,-218 M8,-314 C54,-288 92,-334 146,-312", she.Metal, 4);
        ink.At(72, -262, 0, .92f, () => Motifs.Star(ink, she.Metal));
        ink.Wire("M0,-330 L24,-334", she.Metal, 4);
        ink.Shape("M0,-386 L14,-356 L0,-334 L-14,-356Z", she.Metal);
        ink.Taper(she.Dyes.Trim, (0, -330, 4), (-14, -290, 6), (-8, -240, 5), (-18, -206, 0));
    }

    public static void Halberd(Ink ink, Sitter she)
    {
        Shaft(ink, she, Ground, -210);
        ink.Shape("M8,-300 C44,-316 80,-296 92,-252 C88,-220 70,-200 48,-190 C40,-214 28,-226 8,-230Z", WeaponBook.Steel);
        ink.Stroke("M84,-268 C84,-236 70,-212 52,-202", SKColors.White, 5);
        ink.Shape("M-8,-286 C-30,-280 -52,-258 -60,-226 C-44,-240 -26,-242 -8,-240Z", WeaponBook.Steel.Shaded(.16f));
        ink.Shape("M0,-378 L13,-320 L8,-226 L-8,-226 L-13,-320Z", WeaponBook.Steel);
        ink.Oval(0, -262, 13, 13, she.Dyes.Gem);
        ink.Taper(she.Dyes.Trim, (0, -212, 8), (20, -182, 11), (22, -136, 8), (34, -108, 0));
        ink.Oval(0, -214, 14, 9, she.Metal);
    }

    public static void Trident(Ink ink, Sitter she)
    {
        Shaft(ink, she, Ground, -216);
        ink.Wire("M-44,-300 C-46,-236 -20,-222 0,-220 C20,-222 46,-236 44,-300", she.Metal, 9);
        foreach (var (x, y) in ((float, float)[])[(-44, -366), (0, -392), (44, -366)])
            ink.Shape($"M{x},{y} L{x + 15},{y + 46} L{x + 6},{y + 42} L{x + 5},{-226 - MathF.Abs(x)} L{x - 5},{-226 - MathF.Abs(x)} L{x - 6},{y + 42} L{x - 15},{y + 46}Z", WeaponBook.Steel);
        ink.Oval(0, -224, 16, 16, she.Dyes.Gem);
        ink.Taper(she.Dyes.Trim, (0, -206, 6), (-22, -172, 10), (-16, -128, 8), (-30, -96, 0));
    }

    public static void Lance(Ink ink, Sitter she)
    {
        ink.Taper(WeaponBook.Wood, (0, 190, 9), (0, -40, 9));
        ink.Shape("M-34,-66 L-5,-428 L0,-446 L5,-428 L34,-66Z", WeaponBook.Steel);
        ink.Patch("M0,-440 L5,-426 L33,-68 L6,-68Z", WeaponBook.Steel.Shaded(.36f).WithAlpha(150));
        ink.Stroke("M-27,-150 Q0,-136 27,-150 M-20,-236 Q0,-224 20,-236 M-14,-318 Q0,-308 14,-318", she.Dyes.Main, 10);
        ink.Shape("M-58,-46 C-48,-88 48,-88 58,-46 Q0,-22 -58,-46Z", she.Metal);
        ink.Stroke("M-44,-54 Q0,-36 44,-54", she.Metal.Shaded(.4f), 3);
        ink.Oval(0, -64, 9, 9, she.Dyes.Gem);
        ink.Oval(0, 194, 12, 10, she.Metal);
    }

    public static void Broom(Ink ink, Sitter she)
    {
        ink.Taper(WeaponBook.Wood, (0, 440, 7), (-4, 100, 7), (4, -120, 7), (-6, -250, 6));
        ink.At(0, 424, 0, 1, () =>
        {
            var straw = Colors.Hex(0xE8B45A);
            ink.Lock(straw.Shaded(.1f), (-8, 0, 10), (-40, 60, 22), (-44, 150, 0));
            ink.Lock(straw.Shaded(.1f), (8, 0, 10), (40, 60, 22), (46, 150, 0));
            ink.Lock(straw, (0, 0, 14), (0, 70, 32), (2, 156, 6));
            ink.Stroke("M-19,14 Q0,22 19,14", she.Dyes.Trim, 9);
        });
        ink.At(-4, -252, 0, .7f, () => Motifs.Star(ink, she.Dyes.Gem));
        ink.Taper(she.Dyes.Trim, (-4, -232, 4), (16, -200, 7), (10, -160, 0));
    }

    internal static void Shaft(Ink ink, Sitter she, float below, float above)
    {
        ink.Taper(WeaponBook.Wood, (0, below, 6.4f), (0, above, 6.4f));
        ink.Taper(she.Metal, (0, below - 16, 8), (0, below, 6));
        ink.Taper(she.Dyes.Main.Shaded(.2f), (0, 46, 8), (0, -40, 8));
        foreach (float y in (float[])[-44, 50]) ink.Taper(she.Metal, (0, y - 3, 9), (0, y + 3, 9));
    }
}
