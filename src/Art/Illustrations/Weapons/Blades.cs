/*
 * Paints swords upright, with the point at negative y and the grip running down from about 0.
 * Longsword and Greatsword combine Blade, Hilt, a guard and Jewel; Rapier has its own thin blade
 * but shares Hilt and Jewel, and Katana is drawn wholly by itself. The order matters: the guard
 * hides where blade and grip meet, and the jewel lies on the guard.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

static class Blades
{
    public static void Longsword(Ink ink, Sitter she)
    {
        Blade(ink, she, 15, 316);
        Hilt(ink, she, 44);
        // Even and odd Index values get different guards, so that two bearers of the same weapon
        // can differ.
        if (she.Index % 2 == 0)
            ink.Twice(() => ink.Shape("M0,-36 C20,-40 40,-52 58,-76 C62,-50 48,-24 24,-18 L0,-16Z", she.Metal));
        else
            ink.Shape("M-56,-40 C-40,-26 -20,-32 0,-36 C20,-32 40,-26 56,-40 C54,-16 30,-12 0,-14 C-30,-12 -54,-16 -56,-40Z", she.Metal);
        Jewel(ink, she, -26, 1);
    }

    public static void Greatsword(Ink ink, Sitter she)
    {
        Blade(ink, she, 29, 424);
        ink.Twice(() => ink.Stroke("M17,-70 L20,-330", she.Metal.WithAlpha(200), 3));
        Hilt(ink, she, 66);
        ink.Twice(() => ink.Shape("M0,-44 L44,-52 L78,-78 L74,-34 L40,-18 L0,-16Z", she.Metal));
        ink.Twice(() => ink.Shape("M8,-38 L40,-44 L62,-58 L60,-38 L36,-26 L8,-24Z", she.Dyes.Main));
        Jewel(ink, she, -32, 1.4f);
    }

    public static void Katana(Ink ink, Sitter she)
    {
        ink.Shape("M-8,-14 C-9,-120 -4,-240 26,-340 C34,-300 22,-120 9,-14Z", WeaponBook.Steel);
        ink.Stroke("M2,-20 C4,-120 10,-220 25,-312", SKColors.White, 4);
        ink.Stroke("M-4,-20 C-4,-120 2,-230 22,-318", WeaponBook.Steel.Shaded(.5f).WithAlpha(160), 2);
        ink.Taper(she.Dyes.Main.Shaded(.35f), (0, -8, 8), (-1, 30, 8), (-5, 72, 8));
        ink.Stroke("M-6,0 L6,10 M6,0 L-6,10 M-6,18 L6,28 M6,18 L-6,28 M-8,36 L4,46 M5,36 L-8,46 M-10,54 L3,62 M3,54 L-10,62", she.Dyes.Second, 2.4f);
        // The guard spans y -24 to -8 and covers the gap between the blade, which starts at -14,
        // and the rounded top of the grip.
        ink.Oval(0, -16, 19, 8, she.Metal);
        ink.Taper(she.Dyes.Trim, (-5, 74, 3), (-20, 94, 4), (-14, 120, 5), (-24, 140, 0));
    }

    public static void Rapier(Ink ink, Sitter she)
    {
        ink.Shape("M-6,-14 L-4,-290 L0,-326 L4,-290 L6,-14Z", WeaponBook.Steel);
        ink.Stroke("M0,-40 L0,-290", she.Dyes.Gem.Lit(.3f), 2.4f);
        Hilt(ink, she, 34);
        // The hand bow starts at y 40, the centre of the pommel that Hilt sets at length + 6; a
        // change of the 34 above has to move it too.
        ink.Wire("M-2,40 C34,36 40,-8 18,-26", she.Metal, 4.4f);
        ink.Shape("M-32,-26 Q0,-48 32,-26 Q34,-8 0,-8 Q-34,-8 -32,-26Z", she.Metal);
        ink.Stroke("M-22,-22 Q0,-34 22,-22", she.Metal.Shaded(.4f), 2.4f);
        Jewel(ink, she, -22, .7f);
    }

    /// <summary>
    /// Half is half the width at the hilt. The edge narrows to .92 of it midway and swells to 1.12
    /// below the point: 15 becomes 13.8, then 16.8. Length has to exceed 114, or the middle line
    /// would run backwards.
    /// </summary>
    static void Blade(Ink ink, Sitter she, float half, float length)
    {
        ink.Shape($"M{-half},-20 L{-half * .92f},{-length * .5f} L{-half * 1.12f},{-length + 44} L0,{-length} L{half * 1.12f},{-length + 44} L{half * .92f},{-length * .5f} L{half},-20Z", WeaponBook.Steel);
        // Shading the right side alone makes the flat shape look ridged along its middle.
        ink.Patch($"M0,-24 L0,{-length + 6} L{half * 1.04f},{-length + 46} L{half * .84f},{-length * .5f} L{half * .9f},-24Z", WeaponBook.Steel.Shaded(.34f).WithAlpha(150));
        ink.Stroke($"M0,-44 L0,{-length + 70}", she.Dyes.Gem.Shaded(.15f), half * .46f);
        ink.Stroke($"M0,-44 L0,{-length + 70}", she.Dyes.Gem.Lit(.5f), half * .2f);
    }

    static void Hilt(Ink ink, Sitter she, float length)
    {
        ink.Taper(she.Dyes.Main.Shaded(.3f), (0, -14, 7), (0, length, 7));
        // The slanting wraps stop short of the pommel: a length of 44 gives five, at -4, 5, 14, 23
        // and 32.
        for (float y = -4; y < length - 4; y += 9) ink.Stroke($"M-6,{y} L6,{y + 5}", she.Metal, 2);
        ink.Oval(0, length + 6, 9, 9, she.Metal);
        ink.Oval(0, length + 6, 4, 4, she.Dyes.Gem);
    }

    static void Jewel(Ink ink, Sitter she, float y, float size) => ink.At(0, y, 0, size, () =>
    {
        ink.Shape("M0,-13 L9,0 L0,13 L-9,0Z", she.Dyes.Gem);
        ink.Patch("M0,-10 L3,0 L0,6 L-5,0Z", SKColors.White.WithAlpha(170));
    });
}
