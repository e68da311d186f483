using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Packs;

/// <summary>Diamonds for sale: the more one buys, the higher the heap and the better what it lies in.</summary>
static class DiamondHeap
{
    public const int Sizes = 7;

    const float Ground = 76;

    static readonly Picture Diamond = new IconPictures().Find(IconPictures.Name(Icon.Diamond))!;

    readonly record struct Place(float X, float Y, float Turn, float Size);

    /// <summary>From back to front, around the middle of what they lie in or on.</summary>
    static readonly Place[][] Heaps =
    [
        [new(2, 34, 6, 1.3f)],
        [new(-32, 42, -16, 1.05f), new(24, 34, 8, 1.3f)],
        [new(0, -4, 0, 1.05f), new(-44, 42, -16, 1.05f), new(44, 42, 16, 1.05f), new(0, 38, 2, 1.2f)],
        [new(-24, -8, -18, .74f), new(24, -8, 18, .74f), new(0, -20, 0, .84f), new(-12, 2, -8, .8f), new(14, 3, 10, .8f)],
        [new(-38, -12, -20, .78f), new(38, -12, 20, .78f), new(0, -42, 0, .8f), new(-20, -26, -10, .82f), new(21, -26, 12, .82f), new(0, -8, 0, .92f)],
        [new(-42, -16, -22, .82f), new(42, -16, 22, .82f), new(-22, -46, -12, .8f), new(22, -46, 12, .8f), new(0, -58, 0, .84f), new(-16, -20, -8, .92f), new(18, -19, 8, .92f)],
        [new(-46, -18, -24, .86f), new(46, -18, 24, .86f), new(-26, -50, -14, .84f), new(26, -50, 14, .84f), new(0, -66, 0, .9f), new(-18, -22, -8, .98f), new(20, -21, 8, .98f)],
    ];

    /// <param name="size">From 1 to <see cref="Sizes"/>.</param>
    public static void Paint(SKCanvas canvas, int size)
    {
        canvas.Save();
        // the highest one and its light would leave the picture
        if (size == Sizes) canvas.Scale(.88f, .88f, 0, Ground);
        PaintHeap(canvas, size);
        canvas.Restore();
    }

    static void PaintHeap(SKCanvas canvas, int size)
    {
        var ink = new Ink(canvas) { Line = 4, Relief = 6 };
        if (size == Sizes) ink.Glow(0, -10, 84, Gold.Lit(.6f).WithAlpha(210));
        if (size > 5) ink.Shape("M-62,-6 C-70,-66 70,-66 62,-6Z", (size == Sizes ? Violet : Red).Shaded(.35f));
        foreach (var (x, y, turn, scale) in Heaps[size - 1]) ink.At(x, y, turn, scale, () => Diamond.Paint(canvas));
        if (size == 4) PaintBowl(ink);
        else if (size == 5) PaintTub(ink);
        else if (size > 5) PaintTreasure(ink, size == Sizes ? Violet : Red);
        if (size < Sizes) return;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1]) ink.At(side * 60, 56, side * 16, .56f, () => Diamond.Paint(canvas));
    }

    static void PaintBowl(Ink ink)
    {
        ink.Shape("M-50,8 C-48,52 -28,70 0,70 C28,70 48,52 50,8Z", Sand.Shaded(.2f));
        ink.Shape("M-54,4 L54,4 L52,18 L-52,18Z", Sand);
    }

    static void PaintTub(Ink ink)
    {
        ink.Shape("M-58,4 L58,4 L50,71 L-50,71Z", Wood);
        ink.Stroke("M-30,20 L-27,60 M0,20 L0,60 M30,20 L27,60", Wood.Shaded(.45f), 3);
        ink.Shape("M-61,2 L61,2 L59,16 L-59,16Z", Steel);
        ink.Shape("M-54,50 L54,50 L53,62 L-53,62Z", Steel);
    }

    static void PaintTreasure(Ink ink, SKColor color)
    {
        ink.Shape("M-66,0 L66,0 L60,71 L-60,71Z", color);
        ink.Twice(() => ink.Patch("M-46,4 L-33,4 L-31,69 L-43,69Z", Gold));
        ink.Shape("M-69,-5 L69,-5 L67,11 L-67,11Z", Gold);
        ink.Shape("M-16,-2 L16,-2 L18,24 L0,40 L-18,24Z", Gold);
        ink.At(0, 15, 0, .9f, () => ink.Patch(Marks.Star, color));
    }
}
