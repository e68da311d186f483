/*
 * Paints the neck, the body below it, the rope over the seam between them and gold in front, with
 * the outline and relief that the caller's ink already has.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Trading;

/// <summary>A full sack of money, within 168 of 0, 0.</summary>
public static class TradingSack
{
    static readonly SKColor Cloth = Colors.Hex(0xE9B877), Rope = Colors.Hex(0xB0603A);

    public static void Paint(Ink ink)
    {
        ink.Shape("M-40,-96 C-70,-150 -34,-166 -14,-148 C0,-168 30,-166 36,-146 C70,-158 74,-122 42,-96Z", Cloth.Shaded(.08f));
        ink.Shape("M-40,-96 L42,-96 C104,-60 152,18 140,84 C132,134 88,146 0,146 C-88,146 -132,134 -140,84 C-150,18 -104,-60 -40,-96Z", Cloth);
        ink.Shape("M-50,-108 Q0,-94 52,-108 L50,-86 Q0,-72 -48,-86Z", Rope);
        // The gold comes last, so it covers the lower corners of the sack.
        foreach (var (x, y, size) in ((float, float, float)[])[(-118, 128, 1.1f), (112, 132, 1.2f), (146, 112, .9f)])
            ink.At(x, y, 0, size, () => new IconPictures().Find(IconPictures.Name(Icon.Gold))!.Paint(ink.Canvas));
    }
}
