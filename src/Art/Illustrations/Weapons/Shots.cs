using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What shoots.</summary>
static class Shots
{
    public static bool HasTrigger(Weapon weapon) => weapon is Weapon.Pistol or Weapon.Crossbow;

    /// <summary>The grip lies in the hand, the barrel points to the right.</summary>
    public static void Pistol(Ink ink, Sitter she)
    {
        ink.Wire("M12,-22 C40,-22 40,6 10,4", she.Metal, 4);
        ink.Shape("M-12,-34 C-10,-8 -18,20 -22,38 Q-4,50 9,42 C8,18 12,0 14,-24Z", WeaponBook.Wood);
        ink.Shape("M22,-58 L146,-54 L146,-28 L22,-26Z", she.Dyes.Main);
        ink.Stroke("M30,-48 L138,-46", SKColors.White.WithAlpha(140), 4);
        ink.Stroke("M74,-56 L74,-28 M106,-55 L106,-29", she.Metal, 4);
        ink.Taper(she.Metal, (-18, -52, 5), (-34, -70, 4));
        ink.Shape("M-28,-56 Q-32,-30 -14,-26 L30,-24 L36,-60Z", she.Metal);
        ink.Oval(6, -42, 7, 7, she.Dyes.Gem);
        ink.Shape("M138,-62 L164,-68 L164,-14 L138,-20Z", she.Metal);
        ink.Canvas.DrawOval(164, -41, 5, 20, Pens.Fill(Colors.Ink));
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

    /// <summary>The stock rests at her shoulder.</summary>
    public static void Crossbow(Ink ink, Sitter she)
    {
        ink.Wire("M10,-22 C36,-22 36,4 8,4", she.Metal, 4);
        ink.Shape("M-12,-30 L12,-28 C10,0 4,22 0,38 Q-14,42 -20,34 C-12,12 -12,-10 -12,-30Z", WeaponBook.Wood);
        ink.Stroke("M92,-118 L26,-46 L92,32", Colors.Ink.WithAlpha(190), 4.4f);
        ink.Stroke("M92,-118 L26,-46 L92,32", SKColors.White, 2.2f);
        ink.Shape("M-78,-30 C-58,-42 -20,-46 4,-48 L148,-50 L148,-32 L4,-24 C-20,-20 -52,-4 -74,12Z", WeaponBook.Wood);
        ink.Taper(she.Dyes.Main, (88, -124, 4), (132, -88, 9), (144, -42, 12), (132, 2, 9), (88, 38, 4));
        foreach (var (x, y, towards) in ((float, float, float)[])[(85, -127, 22), (85, 41, -22)]) ink.Taper(she.Metal, (x, y, 5), (x + 26, y + towards, 8));
        ink.Taper(WeaponBook.Steel, (26, -50, 3), (184, -54, 3));
        ink.Shape("M176,-66 L214,-55 L176,-43Z", WeaponBook.Steel);
        ink.Oval(144, -42, 10, 10, she.Dyes.Gem);
    }

    public static void Cannon(Ink ink, Sitter she)
    {
        ink.Shape("M-38,110 C-44,40 -44,-140 -40,-240 L40,-240 C44,-140 44,40 38,110 Q0,130 -38,110Z", she.Dyes.Main);
        ink.Stroke("M-22,92 C-26,20 -26,-140 -23,-224", SKColors.White.WithAlpha(130), 7);
        foreach (float y in (float[])[70, -60, -170]) ink.Stroke($"M-41,{y} Q0,{y + 12} 41,{y}", she.Metal, 11);
        ink.Shape("M-52,-232 L52,-232 L58,-282 L-58,-282Z", she.Metal);
        ink.Canvas.DrawOval(0, -282, 48, 12, Pens.Fill(Colors.Ink));
        ink.At(0, -116, 0, .8f, () => Motifs.Star(ink, she.Metal));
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
