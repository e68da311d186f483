using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Arms that come in pairs or sit on the hand. Their up is the way the forearm points.</summary>
static class Worn
{
    public static void TwinBlade(Ink ink, Sitter she)
    {
        ink.Shape("M-12,-16 C-16,-90 -8,-160 26,-214 C28,-150 24,-80 12,-16Z", WeaponBook.Steel);
        ink.Stroke("M-3,-24 C-5,-90 4,-150 22,-194", she.Dyes.Gem, 4);
        ink.Taper(she.Dyes.Main.Shaded(.3f), (0, -10, 7), (0, 34, 7));
        ink.Shape("M-26,-24 Q0,-12 26,-24 L22,-8 Q0,0 -22,-8Z", she.Metal);
        ink.Oval(0, 40, 8, 8, she.Metal);
        ink.Taper(she.Dyes.Trim, (0, 44, 3), (-14, 64, 5), (-8, 90, 0));
    }

    public static void Gauntlet(Ink ink, Sitter she)
    {
        ink.Shape("M-24,44 L-34,-6 C-36,-36 -24,-52 0,-52 C24,-52 36,-36 34,-6 L24,44 Q0,56 -24,44Z", she.Dyes.Trim);
        ink.Shape("M-32,-10 C-34,-38 -24,-52 0,-52 C24,-52 34,-38 32,-10 Q0,2 -32,-10Z", she.Steel);
        for (int i = 0; i < 4; i++) ink.Oval(-22 + i * 14.6f, -40 + MathF.Abs(i - 1.5f) * 3, 8, 9, she.Metal);
        ink.Stroke("M-27,34 Q0,46 27,34", she.Metal, 6);
        ink.Oval(0, 8, 10, 10, she.Dyes.Gem);
    }

    public static void Claws(Ink ink, Sitter she)
    {
        foreach (float x in (float[])[-15, 0, 15])
            ink.Shape($"M{x - 6},-12 C{x - 12},-60 {x - 4},-100 {x + 12},-128 C{x + 14},-90 {x + 14},-50 {x + 6},-12Z", WeaponBook.Steel);
        ink.Shape("M-25,-20 Q0,-30 25,-20 L22,16 Q0,24 -22,16Z", she.Dyes.Main.Shaded(.2f));
        ink.Stroke("M-24,-16 Q0,-26 24,-16", she.Metal, 6);
        ink.Oval(0, 2, 7, 7, she.Dyes.Gem);
    }

    public static void Chakram(Ink ink, Sitter she)
    {
        for (int i = 0; i < 8; i++)
            ink.At(0, -62, i * 45, 1, () => ink.Shape("M-12,-62 L10,-92 L14,-60Z", WeaponBook.Steel));
        ink.Canvas.DrawCircle(0, -62, 60, Pens.Stroke(Ink.Outline(she.Metal), 25));
        ink.Canvas.DrawCircle(0, -62, 60, Pens.Stroke(WeaponBook.Steel, 19));
        ink.Canvas.DrawCircle(0, -62, 54, Pens.Stroke(she.Dyes.Main, 6));
        ink.Canvas.DrawCircle(0, -62, 69, Pens.Stroke(SKColors.White.WithAlpha(190), 3));
        ink.Taper(she.Dyes.Trim, (-14, 0, 9), (14, 0, 9));
    }

    public static void Whip(Ink ink, Sitter she)
    {
        const string Thong = "M0,-36 C6,-120 96,-116 92,-40 C90,60 -10,60 0,140 C8,200 90,190 84,130 C80,96 40,100 44,130";
        ink.Wire(Thong, she.Dyes.Trim, 7);
        ink.Stroke(Thong, she.Dyes.Trim.Lit(.6f).WithAlpha(170), 2.4f);
        ink.Taper(she.Dyes.Main.Shaded(.35f), (0, 40, 8), (0, -36, 7));
        ink.Oval(0, -36, 9, 7, she.Metal);
        ink.Oval(0, 44, 10, 9, she.Metal);
    }
}
