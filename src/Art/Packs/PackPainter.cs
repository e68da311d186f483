using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Packs;

/// <summary>A pouch, a crate or a chest, its goods heaped in it.</summary>
sealed class PackPainter(SKCanvas canvas, SKColor color, Picture[] goods)
{
    public const float Side = 168;

    /// <summary>Where packs stand, and how large those are that aren't big.</summary>
    const float Floor = 72, Small = .88f;

    readonly Ink _ink = new(canvas) { Line = 4, Relief = 6 };

    readonly record struct Place(float X, float Y, float Turn, float Size);

    public void Paint(PackSize size)
    {
        bool isBig = size is PackSize.BigPouch or PackSize.BigCrate or PackSize.BigChest;
        float scale = isBig ? 1 : Small;
        _ink.At(0, Floor * (1 - scale), 0, scale, () =>
        {
            switch (size)
            {
                case PackSize.Pouch or PackSize.BigPouch:
                    Pouch(isBig);
                    break;
                case PackSize.Crate or PackSize.BigCrate:
                    Crate(isBig);
                    break;
                default:
                    Chest(isBig);
                    break;
            }
        });
    }

    void Pouch(bool isBig)
    {
        _ink.Shape("M-42,-8 C-44,-26 44,-26 42,-8 C42,8 -42,8 -42,-8Z", color.Shaded(.55f));
        if (isBig) Heap(new(-18, -46, -14, .78f), new(20, -46, 12, .78f));
        Heap(new(-21, -24, -16, .82f), new(22, -25, 14, .82f), new(1, -36, 0, .95f));
        _ink.Shape("M-46,-10 C-28,4 28,4 46,-10 C43,6 36,14 43,24 C64,44 56,72 0,72 C-56,72 -64,44 -43,24 C-36,14 -43,6 -46,-10Z", color);
        _ink.Shape("M-42,17 Q0,32 42,17 L43,27 Q0,42 -43,27Z", Gold);
        _ink.Shape("M-6,28 C-20,20 -26,34 -20,40 C-14,42 -8,38 0,33 C8,38 14,42 20,40 C26,34 20,20 6,28Z", Gold);
        _ink.At(0, 55, 0, .9f, () => _ink.Patch(Marks.Star, color.Lit(.6f)));
    }

    void Crate(bool isBig)
    {
        var wood = Sand.Shaded(.3f);
        _ink.Shape("M-52,-14 L52,-14 L54,8 L-54,8Z", wood.Shaded(.55f));
        if (isBig) Heap(new(-26, -48, -14, .78f), new(28, -48, 12, .78f));
        Heap(new(-33, -24, -18, .8f), new(34, -24, 16, .8f), new(0, -44, 4, .82f), new(-15, -26, -4, .84f), new(17, -27, 8, .84f));
        _ink.Shape("M-60,0 L60,0 L56,70 L-56,70Z", wood);
        _ink.Stroke("M-54,23 L54,23 M-53,47 L53,47", wood.Shaded(.45f), 3);
        _ink.Twice(() => _ink.Shape("M-62,-4 L-44,-4 L-42,72 L-58,72Z", color));
        _ink.Shape("M-20,14 L20,14 L18,54 L-18,54Z", Cream);
        _ink.At(0, 34, 0, 1.05f, () => _ink.Patch(Marks.Star, color));
        foreach (int side in new[] { -52, 52 })
            foreach (int y in new[] { 10, 60 }) _ink.Dot(side, y, 3, 3, Gold.Lit(.5f));
    }

    void Chest(bool isBig)
    {
        _ink.Shape("M-62,-6 C-70,-66 70,-66 62,-6Z", color.Shaded(.5f));
        _ink.Stroke("M-58,-12 C-62,-56 62,-56 58,-12", Gold, 6);
        if (isBig) Heap(new(-40, -42, -24, .74f), new(41, -42, 24, .74f));
        Heap(new(-40, -18, -20, .82f), new(41, -18, 20, .82f), new(-22, -44, -10, .82f), new(23, -44, 12, .82f), new(0, -54, 0, .86f), new(-14, -22, -6, .9f), new(17, -21, 8, .9f));
        _ink.Shape("M-66,-2 L66,-2 L61,70 L-61,70Z", color);
        _ink.Twice(() => _ink.Patch("M-46,2 L-33,2 L-31,68 L-43,68Z", Gold));
        _ink.Shape("M-68,-6 L68,-6 L67,10 L-67,10Z", Gold);
        _ink.Shape("M-15,-2 L15,-2 L17,22 L0,38 L-17,22Z", Gold);
        _ink.Oval(0, 15, 7, 8, Teal);
    }

    /// <summary>The goods in turn, from back to front.</summary>
    void Heap(params ReadOnlySpan<Place> places)
    {
        for (int i = 0; i < places.Length; i++)
        {
            var (x, y, turn, size) = places[i];
            var good = goods[i % goods.Length];
            _ink.At(x, y, turn, size, () => good.Paint(canvas));
        }
    }
}
