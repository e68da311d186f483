using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>The face of a large picture: narrower than a chibi's, with eyes worth a close look.</summary>
public static class FullFace
{
    const string Head = "M-82,-14 C-86,34 -60,66 -22,86 Q2,95 26,86 C62,66 88,34 82,-14 C78,-88 -78,-88 -80,-14Z";

    public static void Draw(Ink ink, SKColor skin, SKColor eyes, SKColor hair)
    {
        ink.Shape(Head, skin);
        ink.Patch("M-80,-24 C-56,12 -20,2 2,-2 C30,6 60,8 80,-24 L80,-70 L-80,-70Z", skin.Shaded(.4f).WithAlpha(70));
        ink.Canvas.Save();
        ink.Canvas.Translate(4, 0);
        Blush(ink);
        Eye(ink, -36, -1, eyes);
        Eye(ink, 36, 1, eyes);
        ink.Stroke("M-56,-22 Q-38,-33 -20,-27 M56,-22 Q38,-33 20,-27", hair.Shaded(.6f), 3.4f);
        ink.Stroke("M1,42 L4,45", skin.Shaded(.7f), 3);
        ink.Patch("M-13,56 Q0,62 13,56 Q10,74 0,74 Q-10,74 -13,56Z", Colors.Hex(0xA8385A));
        ink.Dot(0, 70, 6, 3.2f, Colors.Hex(0xFF8F9C));
        ink.Stroke("M-16,55 Q0,63 16,55", Colors.Hex(0x7C2A4A), 2.6f);
        ink.Canvas.Restore();
    }

    static void Blush(Ink ink) => ink.Twice(() =>
    {
        ink.Glow(53, 44, 24, Colors.Hex(0xFF7088, 150));
        ink.Stroke("M46,46 L50,40 M54,47 L58,41", Colors.Hex(0xF0607C, 150), 2);
    });

    static void Eye(Ink ink, float x, float outward, SKColor color)
    {
        ink.Canvas.Save();
        ink.Canvas.Translate(x, 17);
        ink.Canvas.Scale(1.16f * outward, 1.18f);

        const string White = "M-21,2 C-18,-22 8,-28 23,-8 C22,10 14,24 0,25 C-12,24 -19,14 -21,2Z";
        ink.Patch(White, SKColors.White);
        ink.Canvas.Save();
        using (var opening = SKPath.ParseSvgPathData(White)) ink.Canvas.ClipPath(opening, antialias: true);
        Iris(ink, color);
        ink.Patch("M-24,-30 L26,-30 L26,-8 C12,-20 -10,-18 -22,2Z", color.Shaded(.9f).WithAlpha(110));
        ink.Canvas.Restore();

        ink.Patch("M-24,5 C-20,-26 8,-34 26,-12 L34,-18 L30,-6 L23,-5 C12,-24 -12,-20 -24,5Z", Colors.Ink);
        ink.Stroke("M-10,26 Q4,29 15,20", Colors.Ink.WithAlpha(190), 2.2f);
        ink.Stroke("M-17,-25 Q2,-38 20,-25", Colors.Hex(0x9C5A62, 170), 2);
        ink.Canvas.Scale(outward, 1);
        ink.Dot(-6, -6, 6, 7.5f, SKColors.White);
        ink.Dot(7, 13, 3.4f, 3.8f, SKColors.White);
        ink.Canvas.Restore();
    }

    static void Iris(Ink ink, SKColor color)
    {
        ink.Dot(0, 1, 17, 24, color.Shaded(.95f));
        ink.Canvas.DrawOval(0, 2, 15, 21.5f, Pens.Ramp(color.Shaded(.7f), color.Lit(.45f), -16, 22));
        ink.Dot(0, 0, 6, 9, color.Shaded(1));
        ink.Canvas.DrawArc(new(-11, -14, 11, 18), 20, 140, false, Pens.Stroke(color.Lit(.8f).WithAlpha(200), 3));
        ink.Dot(0, 18, 6, 3, SKColors.White.WithAlpha(120));
    }
}
