using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The hair behind the head of a tall figure.</summary>
static class LongHair
{
    const string Dome = "M-99,0 C-116,-130 116,-130 99,0 C106,50 88,86 0,88 C-88,86 -106,50 -99,0Z";
    const string BobDome = "M-100,-6 C-120,-130 120,-130 100,-6 C112,36 122,78 104,112 C92,108 86,102 78,100 C50,110 -50,110 -78,100 C-86,102 -92,108 -104,112 C-122,78 -112,36 -100,-6Z";
    const string ShortDome = "M-98,-8 C-116,-130 116,-130 98,-8 C108,6 118,16 132,20 C122,32 112,34 104,34 C108,50 116,62 128,70 C112,78 100,74 90,68 C90,84 94,96 102,106 C84,108 72,100 64,90 C56,102 50,108 40,114 C34,106 30,100 28,94 L-28,94 C-30,100 -34,106 -40,114 C-50,108 -56,102 -64,90 C-72,100 -84,108 -102,106 C-94,96 -90,84 -90,68 C-100,74 -112,78 -128,70 C-116,62 -108,50 -104,34 C-112,34 -122,32 -132,20 C-118,16 -108,6 -98,-8Z";

    public static void Draw(Ink ink, Cut cut, SKColor hair, SKColor tie, float wind)
    {
        var back = hair.Shaded(.2f);
        ink.Canvas.Save();
        ink.Canvas.Skew(wind, 0);
        Hanging(ink, cut, hair, back, tie);
        ink.Canvas.Restore();
        ink.Shape(cut switch { Cut.Bob => BobDome, Cut.Short => ShortDome, _ => Dome }, back);
    }

    static void Hanging(Ink ink, Cut cut, SKColor hair, SKColor back, SKColor tie)
    {
        switch (cut)
        {
            case Cut.Long: Falling(ink, back, 0, 330); break;
            case Cut.Wavy: Falling(ink, back, 17, 300); break;
            case Cut.TwinTails: TwinTails(ink, hair, tie); break;
            case Cut.LowTwins: LowTwins(ink, hair, tie); break;
            case Cut.Ponytail: Ponytail(ink, hair, tie); break;
            case Cut.SideTail: SideTail(ink, hair, tie); break;
            case Cut.TopKnot: TopKnot(ink, hair, tie); break;
            case Cut.Mane: Mane(ink, back); break;
            case Cut.Hime: Hime(ink, back); break;
            case Cut.Braids: ink.Twice(() => Braid(ink, hair, tie, 100, 11, 24)); break;
            case Cut.OneBraid: Braid(ink, hair, tie, -100, 14, 31); break;
            case Cut.Curls: ink.Twice(() => Curl(ink, hair, tie)); break;
            case Cut.Buns: ink.Twice(() => Bun(ink, hair, tie)); break;
            case Cut.Cloud: Cloud(ink, back); break;
        }
    }

    static void Falling(Ink ink, SKColor hair, float wave, float length)
    {
        for (int row = 3; row >= 0; row--)
            for (int side = -1; side <= 1; side += 2)
            {
                float x = (22 + row * 25) * side, drift = -10 - row * 3, end = length - row * 18 + (side > 0 ? 14 : 0);
                ink.Lock(row % 2 == 0 ? hair : hair.Shaded(.07f),
                    (x * .85f, -36, 34), (x * 1.12f + wave * side, 84, 36), (x * 1.22f + drift * .4f - wave * side, end * .56f, 33),
                    (x * 1.2f + drift + wave * side, end * .8f, 22), (x * 1.5f + drift * 2, end, 0));
            }
    }

    static void TwinTails(Ink ink, SKColor hair, SKColor tie)
    {
        ink.Twice(() =>
        {
            ink.Lock(hair.Shaded(.16f), (88, -66, 12), (146, -78, 26), (178, 10, 34), (168, 130, 32), (186, 232, 18), (222, 296, 0));
            ink.Lock(hair.Shaded(.06f), (88, -66, 12), (128, -58, 24), (146, 30, 30), (134, 160, 27), (146, 260, 14), (136, 330, 0));
            ink.Lock(hair, (88, -64, 10), (114, -40, 16), (122, 44, 18), (110, 140, 14), (116, 220, 0));
        });
        ink.Twice(() => ink.At(92, -66, 62, .62f, () => Motifs.Bow(ink, tie)));
    }

    static void LowTwins(Ink ink, SKColor hair, SKColor tie) => ink.Twice(() =>
    {
        ink.Lock(hair.Shaded(.14f), (78, 46, 14), (118, 84, 26), (134, 170, 30), (122, 258, 20), (142, 318, 0));
        ink.Lock(hair, (78, 46, 12), (106, 88, 20), (112, 170, 21), (98, 240, 13), (106, 286, 0));
        ink.At(90, 58, 40, .5f, () => Motifs.Bow(ink, tie));
    });

    static void Ponytail(Ink ink, SKColor hair, SKColor tie)
    {
        ink.Lock(hair.Shaded(.2f), (-46, -98, 14), (-122, -136, 30), (-190, -40, 42), (-176, 110, 40), (-206, 220, 22), (-252, 268, 0));
        ink.Lock(hair.Shaded(.1f), (-46, -98, 14), (-112, -118, 26), (-158, -20, 34), (-142, 130, 30), (-166, 240, 16), (-160, 322, 0));
        ink.Lock(hair, (-46, -96, 10), (-100, -94, 18), (-128, -4, 22), (-112, 104, 18), (-130, 196, 0));
        ink.At(-64, -108, -38, .6f, () => Motifs.Bow(ink, tie));
    }

    static void SideTail(Ink ink, SKColor hair, SKColor tie)
    {
        ink.Lock(hair.Shaded(.18f), (62, -96, 14), (136, -128, 30), (182, -40, 40), (168, 90, 34), (192, 190, 18), (236, 232, 0));
        ink.Lock(hair.Shaded(.06f), (62, -96, 12), (120, -104, 24), (150, -20, 30), (134, 110, 26), (150, 206, 14), (138, 280, 0));
        ink.Lock(hair, (62, -94, 10), (108, -84, 16), (122, 4, 18), (108, 100, 14), (122, 168, 0));
        ink.At(78, -104, 34, .66f, () => Motifs.Bow(ink, tie));
    }

    static void TopKnot(Ink ink, SKColor hair, SKColor tie)
    {
        ink.Lock(hair.Shaded(.18f), (0, -116, 14), (-10, -184, 28), (-96, -212, 36), (-178, -130, 36), (-190, 20, 30), (-226, 130, 0));
        ink.Lock(hair, (0, -116, 12), (4, -172, 22), (-66, -186, 26), (-138, -110, 24), (-146, 20, 18), (-160, 110, 0));
        ink.Oval(0, -124, 26, 12, tie);
    }

    /// <summary>Wild hair that stands out to all sides.</summary>
    static void Mane(Ink ink, SKColor hair)
    {
        (float X, float Y)[] tips = [(70, 330), (118, 290), (160, 222), (186, 140), (190, 56), (176, -24), (146, -92), (100, -140)];
        for (int i = 0; i < tips.Length; i++)
        {
            var (x, y) = tips[i];
            ink.Twice(() => ink.Lock(i % 2 == 0 ? hair : hair.Shaded(.08f), (x * .25f, y * .1f, 36), (x * .82f, y * .56f, 38), (x * .92f, y * .84f, 20), (x * 1.08f, y, 0)));
        }
    }

    /// <summary>Long and straight, cut off in one line.</summary>
    static void Hime(Ink ink, SKColor hair)
    {
        ink.Shape("M-98,-20 C-122,90 -128,220 -132,330 Q-66,346 0,342 Q66,346 126,330 C124,220 120,90 98,-20Z", hair);
        for (int i = -4; i <= 4; i++)
            ink.Stroke($"M{i * 22},90 Q{i * 27},200 {i * 29},336", (i % 2 == 0 ? hair.Shaded(.5f) : hair.Lit(.6f)).WithAlpha(110), 2.6f);
        ink.Twice(() => ink.Shape("M82,-10 L112,-4 C120,40 122,84 118,122 L84,122Z", hair.Lit(.1f)));
    }

    static void Braid(Ink ink, SKColor hair, SKColor tie, float x, int links, float thick)
    {
        for (int i = links; i >= 0; i--)
        {
            float size = thick - i * thick * .4f / links, y = 44 + i * thick * .92f;
            ink.At(x + 7 * MathF.Sin(i * .7f), y, 0, size / 24, () => ink.Shape("M0,-16 C10,-26 26,-20 25,-6 C24,8 10,20 0,24 C-10,20 -24,8 -25,-6 C-26,-20 -10,-26 0,-16Z", i % 2 == 0 ? hair : hair.Shaded(.06f)));
        }
        float end = 62 + links * thick * .92f;
        ink.Lock(hair, (x, end, thick * .4f), (x + 6, end + 26, thick * .45f), (x - 2, end + 58, 0));
        ink.At(x, end, 0, thick / 60, () => Motifs.Bow(ink, tie));
    }

    static void Curl(Ink ink, SKColor hair, SKColor tie)
    {
        const int Turns = 10;
        for (int i = Turns; i >= 0; i--)
        {
            float size = 37 - i * 25f / Turns;
            ink.At(114 + i * 2.4f, 0 + i * 23, -16, 1, () =>
            {
                ink.Oval(0, 0, size, 18, i % 2 == 0 ? hair : hair.Shaded(.07f));
                ink.Stroke($"M{-size * .6f},-6 Q0,-13 {size * .5f},-8", hair.Lit(.7f).WithAlpha(150), 3);
            });
        }
        ink.At(94, -36, 30, .56f, () => Motifs.Bow(ink, tie));
    }

    static void Bun(Ink ink, SKColor hair, SKColor tie)
    {
        ink.Lock(hair, (86, 30, 14), (108, 90, 15), (100, 170, 0));
        ink.Oval(80, -98, 40, 38, hair);
        ink.Stroke("M56,-108 C66,-132 104,-124 102,-98 C100,-78 74,-78 74,-96 M62,-78 Q88,-62 110,-84", hair.Shaded(.5f).WithAlpha(190), 3);
        ink.Stroke("M60,-116 Q74,-130 92,-124", hair.Lit(.8f).WithAlpha(190), 4.5f);
        ink.At(64, -72, 40, 1, () => ink.Oval(0, 0, 22, 7, tie));
    }

    static void Cloud(Ink ink, SKColor hair)
    {
        for (int i = 0; i <= 12; i++)
        {
            float angle = MathF.PI * (1.34f - i * .14f);
            ink.Oval(108 * MathF.Cos(angle), 10 - 98 * MathF.Sin(angle), 44, 42, hair.Shaded(i % 2 * .05f));
        }
        ink.Dot(0, 0, 114, 100, hair);
    }
}
