using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The hair behind the head of a tall figure; a light wind comes from the right.</summary>
static class LongHair
{
    const string Dome = "M-99,0 C-116,-130 116,-130 99,0 C106,50 88,86 0,88 C-88,86 -106,50 -99,0Z";
    const string BobDome = "M-100,-6 C-120,-130 120,-130 100,-6 C112,36 122,78 104,112 C92,108 86,102 78,100 C50,110 -50,110 -78,100 C-86,102 -92,108 -104,112 C-122,78 -112,36 -100,-6Z";
    const string ShortDome = "M-98,-8 C-116,-130 116,-130 98,-8 C108,6 118,16 132,20 C122,32 112,34 104,34 C108,50 116,62 128,70 C112,78 100,74 90,68 C90,84 94,96 102,106 C84,108 72,100 64,90 C56,102 50,108 40,114 C34,106 30,100 28,94 L-28,94 C-30,100 -34,106 -40,114 C-50,108 -56,102 -64,90 C-72,100 -84,108 -102,106 C-94,96 -90,84 -90,68 C-100,74 -112,78 -128,70 C-116,62 -108,50 -104,34 C-112,34 -122,32 -132,20 C-118,16 -108,6 -98,-8Z";

    public static void Draw(Ink ink, Cut cut, SKColor hair, SKColor tie)
    {
        var back = hair.Shaded(.2f);
        switch (cut)
        {
            case Cut.Long: Falling(ink, back, 0, 330); break;
            case Cut.Wavy: Falling(ink, back, 17, 300); break;
            case Cut.TwinTails: TwinTails(ink, hair, tie); break;
            case Cut.LowTwins: LowTwins(ink, hair, tie); break;
            case Cut.Ponytail: Ponytail(ink, hair, tie); break;
            case Cut.Bob or Cut.Short: break;
            default: HairBack.Draw(ink, cut, hair, tie, cut == Cut.Buns ? 1 : 1.7f); break;
        }
        ink.Shape(cut switch { Cut.Bob => BobDome, Cut.Short => ShortDome, _ => Dome }, back);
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
}
