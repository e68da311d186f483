using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Long shafts; those that stand on the ground reach 580 below the hand.</summary>
static class Poles
{
    const float Ground = 580;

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

    public static void Axe(Ink ink, Sitter she)
    {
        Shaft(ink, she, 96, -300);
        ink.Shape("M8,-292 C40,-330 92,-334 122,-296 C138,-262 132,-206 104,-174 C88,-208 52,-226 8,-222Z", WeaponBook.Steel);
        ink.Stroke("M112,-300 C126,-264 121,-214 101,-188", SKColors.White, 6);
        ink.Stroke("M16,-282 C44,-304 72,-306 92,-290 M18,-234 C52,-234 74,-224 90,-206", she.Metal, 3.6f);
        ink.Shape("M-8,-284 C-34,-300 -56,-290 -68,-262 C-52,-236 -30,-226 -8,-230Z", she.Dyes.Main);
        ink.Oval(0, -256, 19, 24, she.Metal);
        ink.Oval(0, -256, 9, 12, she.Dyes.Gem);
        ink.Shape("M0,-348 L10,-316 L0,-296 L-10,-316Z", WeaponBook.Steel);
    }

    public static void Hammer(Ink ink, Sitter she)
    {
        Shaft(ink, she, 96, -250);
        ink.Shape("M-74,-318 Q0,-336 74,-318 Q84,-272 74,-226 Q0,-210 -74,-226 Q-84,-272 -74,-318Z", she.Dyes.Main);
        ink.Twice(() =>
        {
            ink.Shape("M58,-330 L90,-326 Q102,-272 90,-218 L58,-214 Q68,-272 58,-330Z", she.Metal);
            ink.Stroke("M76,-326 Q88,-272 76,-218", she.Metal.Shaded(.4f), 3);
        });
        ink.At(0, -272, 0, .95f, () => Motifs.Star(ink, she.Metal));
        ink.Oval(0, -272, 8, 8, she.Dyes.Gem);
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

    public static void CrystalStaff(Ink ink, Sitter she)
    {
        Shaft(ink, she, Ground, -180);
        ink.Glow(0, -262, 118, she.Dyes.Gem.WithAlpha(150));
        ink.Taper(she.Metal, (-2, -176, 9), (-46, -206, 9), (-52, -270, 7), (-22, -322, 0));
        ink.Taper(she.Metal, (2, -176, 9), (46, -206, 9), (52, -270, 7), (22, -322, 0));
        ink.Shape("M0,-330 L25,-272 L14,-208 L-14,-208 L-25,-272Z", she.Dyes.Gem);
        ink.Patch("M0,-322 L-20,-270 L-11,-214 L-2,-214 L-4,-270Z", SKColors.White.WithAlpha(130));
        ink.Stroke("M0,-324 L4,-270 L2,-212 M-23,-272 L4,-270 L24,-272", she.Dyes.Gem.Lit(.7f), 2.4f);
        ink.Oval(0, -186, 14, 10, she.Dyes.Main);
    }

    static void Shaft(Ink ink, Sitter she, float below, float above)
    {
        ink.Taper(WeaponBook.Wood, (0, below, 6.4f), (0, above, 6.4f));
        ink.Taper(she.Metal, (0, below - 16, 8), (0, below, 6));
        ink.Taper(she.Dyes.Main.Shaded(.2f), (0, 46, 8), (0, -40, 8));
        foreach (float y in (float[])[-44, 50]) ink.Taper(she.Metal, (0, y - 3, 9), (0, y + 3, 9));
    }
}
