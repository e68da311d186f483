using Tarnwick.Art.Hand;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Art.Icons;

/// <summary>The EX rings have ornaments that no icon has room for.</summary>
static class RingMasterpieces
{
    /// <summary>What the finger goes through, below the stone.</summary>
    const string Hoop = "M0,-10 A27,27 0 1,0 .01,-10Z";

    static readonly SKColor
        Gold = Hex(0xFFCB4A), PaleGold = Hex(0xFFF3C4), Ruby = Hex(0xF0405E), Flame = Hex(0xFF8A3C),
        Lilac = Hex(0xC9B4F5), Night = Hex(0x6A4AC8), Dream = Hex(0xA88AF0), Ice = Hex(0x9CFFF2),
        Comet = Hex(0x8A7AF0), Wind = Hex(0x6ADCD0), Deep = Hex(0x2A8A9A);

    public static readonly Dictionary<string, Action<Ink>> All = new()
    {
        ["Ring_24"] = static ink => Shrink(ink, PhoenixHeart),
        ["Ring_25"] = static ink => Shrink(ink, DreamingMoon),
        ["Ring_26"] = static ink => Shrink(ink, WishingStar),
        ["Ring_27"] = static ink => Shrink(ink, EyeOfTheWind),
    };

    /// <summary>Fits it into the box that pictures are measured in.</summary>
    static void Shrink(Ink ink, Action<Ink> draw) => ink.At(0, 4, 0, .8f, () => draw(ink));

    static void PhoenixHeart(Ink ink)
    {
        Band(ink, Gold, Ruby);
        for (int i = -2; i <= 2; i++)
            ink.At(0, -22, i * 24, 1, () => ink.Shape("M-5,-10 C-8,-20 -2,-26 0,-36 C2,-26 8,-20 5,-10Z", i % 2 == 0 ? Gold : Flame));
        ink.Twice(() =>
        {
            ink.Shape("M10,-20 C24,-22 40,-32 48,-50 C52,-30 40,-14 18,-10Z", Ruby.Lit(.08f));
            ink.Shape("M10,-16 C24,-16 36,-20 45,-30 C45,-14 32,-3 16,-6Z", Flame);
            ink.Shape("M8,-12 C18,-9 28,-10 37,-14 C34,-2 22,4 10,0Z", Gold);
            ink.Stroke("M20,-19 C30,-22 39,-29 44,-37 M20,-12 C28,-13 35,-16 40,-20", PaleGold.WithAlpha(190), 1);
        });
        ink.Shape("M0,8 C-38,-16 -20,-44 0,-31 C20,-44 38,-16 0,8Z", Gold);
        ink.Shape("M0,1 C-28,-17 -14,-36 0,-24 C14,-36 28,-17 0,1Z", Ruby);
        ink.Patch("M0,-24 C-14,-36 -28,-17 0,1 L-7,-15Z", SKColors.White.WithAlpha(70));
        ink.Dot(-9, -24, 3.2f, 2.4f, SKColors.White.WithAlpha(230));
        ink.Patch("M0,-3 C-6,-9 -3,-13 0,-19 C3,-13 6,-9 0,-3Z", PaleGold.WithAlpha(220));
    }

    static void DreamingMoon(Ink ink)
    {
        Band(ink, Lilac, Ice);
        ink.Shape("M7,-47 A25,25 0 1,0 24,-15 A18.5,18.5 0 1,1 7,-47Z", PaleGold);
        ink.Stroke("M-4,-43 C-20,-36 -22,-14 -8,-4", SKColors.White.WithAlpha(200), 1.6f);
        ink.Stroke("M-12,-21 Q-9,-18 -6,-21", Night, 1.4f);
        ink.Dot(-12, -16, 2.4f, 1.5f, Hex(0xFF9AB8).WithAlpha(190));
        ink.Oval(10, -27, 9.5f, 9.5f, Night);
        ink.Oval(10, -27, 6.6f, 6.6f, Dream);
        ink.Dot(7.4f, -30, 2.3f, 1.7f, SKColors.White.WithAlpha(230));
        foreach (var (x, y, size) in new[] { (27f, -43f, 5.4f), (37, -27, 3.6f), (-30, -37, 4) }) Star(ink, x, y, size, Ice);
        ink.Twice(() => ink.Shape("M10,3 C2,3 2,-7 10,-7 C12,-19 25,-21 28,-8 C35,-8 36,3 27,3Z", SKColors.White.Shaded(.03f)));
    }

    static void WishingStar(Ink ink)
    {
        Band(ink, Gold, Comet);
        ink.Shape("M4,-34 C36,-36 54,-6 42,24 C37,37 27,45 14,49 C28,36 33,20 28,4 C24,-8 14,-16 2,-16Z", Comet);
        ink.Shape("M4,-28 C30,-28 44,-4 37,18 C35,24 31,31 27,34 C34,12 24,-14 2,-20Z", Hex(0xFF9AC8));
        ink.Stroke("M20,-21 C32,-12 36,0 35,12", PaleGold.WithAlpha(210), 1.4f);
        Star(ink, 0, -26, 27, Gold);
        Star(ink, 0, -26, 17, PaleGold);
        ink.Oval(0, -26, 5.6f, 5.6f, Comet);
        ink.Dot(-1.8f, -28, 1.7f, 1.3f, SKColors.White);
        foreach (var (x, y, size) in new[] { (41f, -32f, 6f), (-33, -4, 4.6f), (50, -12, 3.8f) }) Star(ink, x, y, size, Gold.Lit(.2f));
    }

    static void EyeOfTheWind(Ink ink)
    {
        Band(ink, Wind.Shaded(.08f), PaleGold);
        ink.Twice(() =>
        {
            ink.Wire("M10,-34 C26,-36 40,-40 40,-50 C40,-58 28,-58 29,-50", Wind, 4.6f);
            ink.Wire("M16,-25 C32,-24 50,-26 52,-36 C53,-43 43,-45 42,-38", SKColors.White.Shaded(.04f), 4.2f);
            ink.Wire("M14,-14 C28,-10 42,-12 46,-20", Wind.Lit(.3f), 3.8f);
        });
        ink.Shape("M-31,-24 C-16,-46 16,-46 31,-24 C16,-3 -16,-3 -31,-24Z", Gold);
        ink.Shape("M-24,-24 C-12,-39 12,-39 24,-24 C12,-9 -12,-9 -24,-24Z", Hex(0xF2FFFC));
        ink.Shape("M0,-36 L10.4,-30 L10.4,-18 L0,-12 L-10.4,-18 L-10.4,-30Z", Deep.Lit(.12f));
        ink.Patch("M0,-36 L-10.4,-30 L-10.4,-18 L-3,-24Z", Ice.WithAlpha(130));
        ink.Stroke("M5,-22 C4,-17 -5,-18 -5,-24 C-5,-30 4,-31 5,-26 C5,-22 -1,-21 -1,-24.5", SKColors.White, 1.7f);
    }

    static void Band(Ink ink, SKColor metal, SKColor stone)
    {
        ink.Wire(Hoop, metal, 8);
        ink.Stroke("M-18,36 A27,27 0 0,1 -26,10", SKColors.White.WithAlpha(170), 1.8f);
        ink.Beads("M-21,34 A27,27 0 0,0 21,34", stone, 2.1f, 7);
    }

    static void Star(Ink ink, float x, float y, float radius, SKColor color)
    {
        using var points = new SKPathBuilder();
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            float far = i % 2 == 0 ? radius : radius * .52f;
            var point = new SKPoint(x + far * sin, y - far * cos);
            if (i == 0) points.MoveTo(point);
            else points.LineTo(point);
        }
        points.Close();
        using var star = points.Detach();
        ink.Shape(star, color);
    }
}
