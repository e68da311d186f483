using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>Monsters without bones.</summary>
public static class SoftBodies
{
    public static void Slime(Ink ink, SKColor main, SKColor accent)
    {
        ink.Shape("M-78,-6 C-100,-66 -50,-112 0,-114 C50,-112 100,-66 78,-6 Q40,6 0,4 Q-40,6 -78,-6Z", main);
        ink.Dot(-38, -82, 19, 10, SKColors.White.WithAlpha(170));
        ink.Dot(-60, -62, 6, 6, SKColors.White.WithAlpha(150));
        ink.Taper(accent, (0, -110, 5), (6, -130, 5));
        ink.Shape("M4,-126 C14,-152 44,-150 48,-140 C40,-122 20,-118 4,-126Z", accent);
        MonsterFace.Draw(ink, 0, -52);
    }

    public static void Mushroom(Ink ink, SKColor main, SKColor accent)
    {
        ink.Twice(() => ink.Oval(22, -4, 18, 10, accent.Shaded(.2f)));
        ink.Shape("M-42,-66 C-54,-30 -54,-2 0,0 C54,-2 54,-30 42,-66Z", accent);
        ink.Shape("M-92,-58 C-104,-128 -46,-158 0,-158 C46,-158 104,-128 92,-58 Q0,-30 -92,-58Z", main);
        ink.Dot(-46, -102, 17, 14, accent);
        ink.Dot(14, -128, 18, 13, accent);
        ink.Dot(58, -84, 13, 12, accent);
        MonsterFace.Draw(ink, 0, -28, .76f);
    }

    public static void Ghost(Ink ink, SKColor main, SKColor accent)
    {
        ink.Glow(0, -80, 110, main.WithAlpha(110));
        ink.Twice(() => ink.Taper(main, (48, -66, 15), (82, -70, 13), (96, -94, 6)));
        ink.Shape("M-62,-60 C-66,-160 66,-160 62,-60 C64,-34 60,-16 46,-6 C36,-22 24,-22 16,-4 C8,-18 -8,-18 -16,-4 C-24,-22 -36,-22 -46,-6 C-60,-16 -64,-34 -62,-60Z", main);
        ink.Twice(() => ink.Taper(accent, (24, -122, 11), (36, -146, 8), (54, -160, 0)));
        MonsterFace.Draw(ink, 0, -84);
    }

    public static void Jellyfish(Ink ink, SKColor main, SKColor accent)
    {
        for (int i = -2; i <= 2; i++)
        {
            float x = i * 26;
            ink.Taper(i % 2 == 0 ? accent : main.Lit(.3f), (x, -66, 10), (x + 10, -38, 8), (x - 8, -16, 7), (x + 8, 4, 0));
        }
        ink.Shape("M-82,-60 C-88,-150 88,-150 82,-60 Q62,-44 42,-58 Q22,-42 0,-56 Q-22,-42 -42,-58 Q-62,-44 -82,-60Z", main);
        ink.Dot(-34, -110, 20, 9, SKColors.White.WithAlpha(160));
        MonsterFace.Draw(ink, 0, -84, .9f);
    }
}
