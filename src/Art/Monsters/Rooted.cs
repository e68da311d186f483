using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>Monsters that grew from the ground.</summary>
public static class Rooted
{
    public static void Cactus(Ink ink, SKColor main, SKColor accent)
    {
        ink.Taper(main, (40, -56, 14), (78, -58, 15), (84, -98, 15));
        ink.Taper(main, (-40, -38, 14), (-74, -40, 14), (-80, -72, 14));
        ink.Shape("M-46,-4 C-56,-60 -54,-160 0,-162 C54,-160 56,-60 46,-4 Q0,8 -46,-4Z", main);
        ink.Stroke("M-24,-142 L-26,-130 M26,-138 L28,-126 M34,-40 L36,-28 M-34,-44 L-36,-32 M0,-30 L0,-18 M84,-84 L84,-74", SKColors.White.WithAlpha(220), 4);
        ink.At(8, -164, 0, 1, () => ink.Shape("M0,8 C-30,4 -30,-18 -16,-20 C-12,-38 12,-38 16,-20 C30,-18 30,4 0,8Z", accent));
        MonsterFace.Draw(ink, 0, -88);
    }

    public static void Stump(Ink ink, SKColor main, SKColor accent)
    {
        ink.Twice(() => ink.Taper(main, (40, -20, 16), (66, -8, 11), (86, 0, 4)));
        ink.Taper(main.Shaded(.1f), (50, -76, 10), (88, -92, 8), (96, -120, 4));
        ink.Shape("M-54,-118 C-50,-70 -58,-30 -66,-2 Q0,10 66,-2 C58,-30 50,-70 54,-118Z", main);
        ink.Oval(0, -118, 55, 19, main.Lit(.5f));
        ink.Canvas.DrawOval(0, -118, 32, 10, Pens.Stroke(main.Shaded(.2f), 4));
        ink.Shape("M-50,-122 C-66,-150 -40,-168 -20,-152 C-14,-138 -30,-120 -50,-122Z", accent);
        ink.Shape("M92,-118 C84,-144 108,-152 118,-138 C118,-124 106,-116 92,-118Z", accent);
        MonsterFace.Draw(ink, 0, -58);
    }

    public static void Plant(Ink ink, SKColor main, SKColor accent)
    {
        ink.Twice(() => ink.Shape("M4,0 C24,-44 72,-46 96,-22 C78,0 40,8 4,0Z", accent));
        ink.Taper(accent, (0, 0, 12), (22, -34, 10), (0, -74, 10));
        for (int petal = 0; petal < 8; petal++)
            ink.At(0, -108, petal * 45, 1, () => ink.Shape("M-20,-34 C-26,-74 26,-74 20,-34Z", main));
        ink.Oval(0, -108, 47, 45, Colors.Hex(0xFFDC7A));
        MonsterFace.Draw(ink, 0, -114, .86f, fangs: true);
    }
}
