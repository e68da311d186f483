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

    static void Arrow(Ink ink, Sitter she, float x, float y)
    {
        ink.Wire($"M{x},{y} L34,0", WeaponBook.Wood, 3.4f);
        ink.Shape("M28,-9 L58,0 L28,9 L34,0Z", WeaponBook.Steel);
        float slope = MathF.Atan2(-y, 34 - x) * 180 / MathF.PI;
        ink.At(x, y, slope, 1, () => ink.Shape("M2,0 L-8,-11 L20,-11 L32,0 L20,11 L-8,11Z", she.Dyes.Trim));
    }
}
