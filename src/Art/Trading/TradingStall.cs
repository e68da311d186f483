/*
 * Paints the stall from back to front: posts, back wall, gaps between its planks, crates, counter,
 * roof. The order hides the joints, as the counter covers the foot of the wall at 640 and the roof
 * its top at 340. Box and Svg turn the measures into path text.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Trading;

/// <summary>The post itself, as it stands in its field: a striped roof, a back of planks, a counter on two posts.</summary>
public static class TradingStall
{
    const float Left = 22, Width = 1210, Eaves = 320, Counter = 622, Foot = 850;
    const int Stripes = 13, Planks = 5;

    const float CrateFoot = 804;

    static readonly (float X, float Size, string Goods)[] Crates = [(150, 1.1f, "itemimg0_0"), (296, .9f, "itemimg0_1"), (1096, 1.1f, "itemimg1_4")];
    static readonly SKColor Wood = Colors.Hex(0xC8864E), Back = Colors.Hex(0xA8683E), Gap = Colors.Hex(0x8C5432), Board = Colors.Hex(0xE9AE6C);
    static readonly SKColor Green = Colors.Hex(0x4DB89A), Cream = Colors.Hex(0xFFF6E4);

    public static void Paint(Ink ink)
    {
        foreach (float x in (ReadOnlySpan<float>)[34, 1196]) ink.Shape(Box(x, Eaves + 10, x + 24, Foot), Wood.Shaded(.1f));
        ink.Shape(Box(40, Eaves + 20, 1214, 640), Back);
        for (int i = 0; i < Planks; i++) ink.Canvas.DrawLine(44, 392 + i * 52, 1210, 392 + i * 52, Pens.Stroke(Gap, 3));
        foreach (var (x, size, goods) in Crates) PaintCrate(ink, x, size, goods);
        ink.Shape(Box(14, Counter, 1240, Counter + 34), Board);
        // About 93.1. Thirteen is odd, so the roof ends in green on both sides.
        const float each = Width / Stripes;
        for (int i = 0; i < Stripes; i++)
        {
            float x = Left + i * each;
            // The hem sags to 385, not to 394, as the curve comes only three quarters of the way
            // to its control points.
            ink.Shape(Svg($"M{x},{Eaves} L{x + each},{Eaves} L{x + each},{Eaves + 38} C{x + each},{Eaves + 74} {x},{Eaves + 74} {x},{Eaves + 38}Z"), i % 2 == 0 ? Green : Cream);
        }
    }

    static void PaintCrate(Ink ink, float x, float size, string goods) => ink.At(x, CrateFoot, 0, size, () =>
    {
        // Only the middle one is raised, by 8; the crate painted next covers their lower parts.
        for (int i = 0; i < 3; i++) ink.At(-34 + 34 * i, -70 - i % 2 * 8, 0, .8f, () => new IconPictures().Find(goods)!.Paint(ink.Canvas));
        ink.Shape("M-64,-62 L64,-62 L58,0 L-58,0Z", Wood);
        ink.Stroke("M-58,-32 L58,-32", Gap, 4);
        ink.Shape("M-68,-66 L68,-66 L68,-50 L-68,-50Z", Board);
    });

    static string Box(float left, float top, float right, float bottom) => Svg($"M{left},{top} L{right},{top} L{right},{bottom} L{left},{bottom}Z");

    /// <summary>
    /// Takes a FormattableString because a plain string would already be formatted in the current
    /// culture, where 115.08 may become 115,08 and read as two numbers.
    /// </summary>
    static string Svg(FormattableString path) => FormattableString.Invariant(path);
}
