using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Tower;

/// <summary>The fog's face, large in the land and small on the gauge.</summary>
static class FogFaces
{
    static readonly SKColor Soul = Colors.Hex(0x8AF2F0), Deep = Colors.Hex(0x2A1B58), Puff = Colors.Hex(0x5A44A8);

    public static void PaintGreat(SKCanvas canvas, FogMood mood)
    {
        var ink = new Ink(canvas) { Line = 0, Relief = 0 };
        canvas.RotateDegrees(-4);
        ink.Glow(-78, -26, 90, Soul.WithAlpha(120));
        ink.Glow(88, -26, 96, Soul.WithAlpha(120));
        if (mood == FogMood.Squints) PaintSquint(ink);
        else PaintEyes(ink);
        if (mood == FogMood.Gapes) PaintThroat(ink);
        else if (mood == FogMood.Squints) ink.Stroke("M-72,84 C-48,62 -28,104 4,82 C34,62 52,104 92,76", Soul.Lit(.3f), 18);
        else PaintGrin(ink);
    }

    public static void PaintSmall(SKCanvas canvas, FogMood mood)
    {
        var ink = new Ink(canvas) { Line = 2.4f, Relief = 3 };
        var light = Soul.Lit(.5f);
        ink.Shape("M-14,-14 C-10,-24 8,-26 14,-17 C24,-18 28,-6 22,2 C26,12 14,20 6,16 C-2,22 -14,18 -14,10 C-22,6 -22,-10 -14,-14Z", Puff);
        if (mood == FogMood.Squints)
        {
            ink.Stroke("M-12,-9 L-4,-4 L-12,1 M14,-9 L6,-4 L14,1", light, 3);
            ink.Stroke("M-6,9 Q-2,5 1,9 Q5,13 9,8", light, 3);
            return;
        }
        ink.Patch("M-13,-9 L-2,-3 C-3,4 -12,4 -13,-9Z M14,-10 L3,-3 C4,4 14,3 14,-10Z", light);
        ink.Patch(mood == FogMood.Gapes ? "M-9,5 Q1,2 12,4 C13,19 -8,20 -9,5Z" : "M-9,6 Q1,11 12,4 C10,15 -5,17 -9,6Z", light);
    }

    /// <summary>Those who lurk deeper in the fog.</summary>
    public static void PaintLurker(Ink ink, float x, float y, float size) => ink.At(x, y, 0, size, () =>
    {
        ink.Glow(0, 0, 70, Soul.WithAlpha(90));
        ink.Dot(-24, 0, 13, 17, Soul.Lit(.4f));
        ink.Dot(24, 0, 13, 17, Soul.Lit(.4f));
        ink.Dot(-28, 2, 6, 9, Deep);
        ink.Dot(20, 2, 6, 9, Deep);
    });

    static void PaintEyes(Ink ink)
    {
        ink.Patch("M-122,-58 C-104,-38 -70,-24 -36,-26 C-40,8 -60,26 -84,24 C-110,20 -124,-16 -122,-58Z", Soul.Lit(.45f));
        ink.Patch("M136,-62 C116,-40 82,-24 46,-26 C50,10 72,28 98,24 C124,18 138,-18 136,-62Z", Soul.Lit(.45f));
        ink.Dot(-92, -4, 12, 16, Deep);
        ink.Dot(72, -2, 12, 16, Deep);
    }

    static void PaintSquint(Ink ink) =>
        ink.Stroke("M-120,-46 L-50,-14 L-118,16 M132,-50 L60,-16 L130,16", Soul.Lit(.45f), 18);

    static void PaintGrin(Ink ink)
    {
        ink.Patch("M-96,52 C-50,78 50,80 118,44 C112,104 60,132 8,130 C-46,128 -88,100 -96,52Z", Soul.Lit(.3f));
        ink.Patch("M-80,72 L-52,82 L-38,104 L-22,88 L8,91 L24,112 L40,88 L92,70 C84,104 46,121 8,119 C-32,117 -66,100 -80,72Z", Deep);
    }

    static void PaintThroat(Ink ink)
    {
        ink.Patch("M-100,44 C-50,58 50,58 120,38 C128,136 70,176 8,174 C-58,172 -108,130 -100,44Z", Soul.Lit(.3f));
        ink.Patch("M-82,64 L-54,72 L-40,96 L-20,76 L8,78 L26,102 L42,76 L100,60 C98,128 58,160 8,158 C-44,156 -82,122 -82,64Z", Deep);
    }
}
