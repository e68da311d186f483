using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>What shoots.</summary>
static class Shots
{
    /// <summary>The barrel points up; the grip lies in the hand.</summary>
    public static void Pistol(Ink ink, Sitter she)
    {
        ink.Shape("M-9,26 C-13,8 -12,-8 -16,-20 L14,-22 C12,-4 12,12 10,26 Q0,34 -9,26Z", WeaponBook.Wood);
        ink.Wire("M-16,-18 C-30,-8 -26,12 -12,10", she.Metal, 4);
        ink.Shape("M-22,-30 C-22,-18 4,-14 16,-20 L20,-46 L-18,-52Z", she.Metal);
        ink.Shape("M-20,-44 L18,-44 L14,-150 L-16,-150Z", she.Dyes.Main);
        ink.Stroke("M-6,-52 L-6,-140", SKColors.White.WithAlpha(140), 4);
        ink.Shape("M-21,-146 L19,-146 L24,-172 L-26,-172Z", she.Metal);
        ink.Canvas.DrawOval(-1, -172, 18, 5, Pens.Fill(Colors.Ink));
        ink.Stroke("M-17,-84 L15,-84 M-17,-112 L14,-112", she.Metal, 4);
        ink.Taper(she.Metal, (18, -34, 5), (30, -48, 4));
        ink.Oval(-1, -64, 7, 7, she.Dyes.Gem);
    }

    /// <summary>Drawn: the string runs to the other hand.</summary>
    public static void Bow(Ink ink, Sitter she)
    {
        var pulling = she.Stance.Free;
        float x = pulling.X - she.Stance.Weapon.X + 10, y = pulling.Y - she.Stance.Weapon.Y;
        ink.Stroke($"M-46,-176 L{x},{y} L-46,176", Colors.Ink.WithAlpha(200), 4.4f);
        ink.Stroke($"M-46,-176 L{x},{y} L-46,176", SKColors.White, 2.2f);
        Arrow(ink, she, x, y);
        ink.Taper(WeaponBook.Wood, (-48, -182, 4), (-14, -120, 9), (2, -46, 11), (0, 0, 9), (2, 46, 11), (-14, 120, 9), (-48, 182, 4));
        foreach (float side in (float[])[-1, 1])
        {
            ink.Taper(she.Metal, (-50, 184 * side, 4), (-26, 146 * side, 8), (-14, 122 * side, 9));
            ink.Shape($"M-10,{104 * side} C18,{96 * side} 22,{70 * side} 6,{44 * side} C4,{66 * side} -2,{86 * side} -10,{104 * side}Z", she.Dyes.Main);
        }
        ink.Taper(she.Dyes.Main.Shaded(.3f), (0, -26, 9), (0, 26, 9));
    }

    public static void Musket(Ink ink, Sitter she)
    {
        ink.Shape("M-12,-20 C-14,40 -34,90 -40,140 L2,146 C8,90 14,40 12,-20Z", WeaponBook.Wood);
        ink.Taper(WeaponBook.Wood, (0, 0, 10), (0, -230, 8));
        ink.Taper(WeaponBook.Steel.Shaded(.2f), (6, -10, 7), (6, -330, 6));
        foreach (float y in (float[])[-60, -150, -240]) ink.Stroke($"M-9,{y} L14,{y}", she.Metal, 7);
        ink.Shape("M10,-16 C26,-22 34,-10 28,4 L12,10Z", she.Metal);
        ink.Wire("M-12,14 C-30,20 -28,44 -16,46", she.Metal, 4);
        ink.Shape("M2,-330 L6,-398 L11,-330Z", WeaponBook.Steel);
        ink.Oval(-18, 110, 8, 8, she.Dyes.Gem);
    }

    public static void Crossbow(Ink ink, Sitter she)
    {
        ink.Stroke("M-116,-96 L0,-46 L116,-96", Colors.Ink.WithAlpha(190), 4.4f);
        ink.Stroke("M-116,-96 L0,-46 L116,-96", SKColors.White, 2.2f);
        ink.Shape("M-10,30 L-12,-160 L12,-160 L10,30 Q0,42 -10,30Z", WeaponBook.Wood);
        ink.Taper(she.Dyes.Main, (-122, -92, 4), (-70, -140, 10), (0, -160, 12), (70, -140, 10), (122, -92, 4));
        ink.Twice(() => ink.Taper(she.Metal, (126, -88, 5), (100, -116, 8)));
        ink.Taper(WeaponBook.Steel, (0, -44, 3), (0, -196, 3));
        ink.Shape("M-11,-188 L0,-226 L11,-188Z", WeaponBook.Steel);
        ink.Oval(0, -156, 10, 10, she.Dyes.Gem);
        ink.Wire("M10,0 C28,4 28,26 12,28", she.Metal, 4);
    }

    public static void Cannon(Ink ink, Sitter she)
    {
        ink.Shape("M-38,110 C-44,40 -44,-140 -40,-240 L40,-240 C44,-140 44,40 38,110 Q0,130 -38,110Z", she.Dyes.Main);
        ink.Stroke("M-22,92 C-26,20 -26,-140 -23,-224", SKColors.White.WithAlpha(130), 7);
        foreach (float y in (float[])[70, -60, -170]) ink.Stroke($"M-41,{y} Q0,{y + 12} 41,{y}", she.Metal, 11);
        ink.Shape("M-52,-232 L52,-232 L58,-282 L-58,-282Z", she.Metal);
        ink.Canvas.DrawOval(0, -282, 48, 12, Pens.Fill(Colors.Ink));
        ink.At(0, -116, 0, .8f, () => Heroines.Motifs.Star(ink, she.Metal));
        ink.Taper(WeaponBook.Wood, (0, 10, 8), (0, -14, 8));
    }

    static void Arrow(Ink ink, Sitter she, float x, float y)
    {
        ink.Wire($"M{x},{y} L34,0", WeaponBook.Wood, 3.4f);
        ink.Shape("M28,-9 L58,0 L28,9 L34,0Z", WeaponBook.Steel);
        float slope = MathF.Atan2(-y, 34 - x) * 180 / MathF.PI;
        ink.At(x, y, slope, 1, () => ink.Shape("M2,0 L-8,-11 L20,-11 L32,0 L20,11 L-8,11Z", she.Dyes.Trim));
    }
}
