using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Tower;

/// <summary>
/// One of the rows of heaps that the soul tower's fog is made of. It begins with an edge of its own and then repeats
/// itself, as far as the screen reaches.
/// </summary>
/// <param name="Top">Where it is lightest and, at <paramref name="Bottom"/>, darkest, on the canvas of the fight.</param>
/// <param name="Edge">Heaps that only its beginning has: x from the fog's edge, y, radius.</param>
/// <param name="Heaps">Those that repeat.</param>
/// <param name="Inside">What shows in the heaps.</param>
public sealed record FogRow(
    float Top, float Bottom, SKColor Light, SKColor Rim, (float X, float Y, float R)[] Edge, (float X, float Y, float R)[] Heaps, Action<Ink>? Inside = null)
{
    /// <summary>How far it repeats itself, and how far its first part reaches on both sides of the fog's edge.</summary>
    public const float Period = 480, Before = 150, Behind = 480;

    const int Repeats = 4;
    const float Line = 4, Shine = 11;

    static readonly SKColor Deep = Colors.Hex(0x2A1B58), Body = Colors.Hex(0x4A3690), Violet = Colors.Hex(0xB9A4FF), Outlines = Colors.Hex(0x1C1140, 200);

    /// <summary>From the farthest to the nearest.</summary>
    public static readonly FogRow[] All =
    [
        new(40, 430, Colors.Hex(0x5E4AA8), Violet.WithAlpha(70),
            [(90, 300, 74), (180, 236, 96), (310, 190, 116)],
            [(480, 168, 120), (650, 176, 112), (800, 186, 116)]),
        new(180, 800, Body, Violet.WithAlpha(110),
            [(10, 372, 56), (66, 318, 66), (150, 330, 84), (190, 440, 120), (150, 560, 104), (96, 660, 90), (300, 300, 76), (330, 500, 200)],
            [(430, 320, 104), (590, 300, 98), (760, 330, 108)], PaintDepth),
        new(600, 985, Body.Lit(.08f), Violet.WithAlpha(130),
            [(-60, 770, 44), (-8, 742, 58), (70, 724, 74), (172, 716, 84), (290, 736, 74), (400, 712, 86), (-26, 812, 46), (14, 856, 74), (60, 830, 70), (130, 810, 90), (100, 900, 110), (220, 880, 130), (360, 880, 140)],
            [(530, 734, 80), (660, 706, 90), (800, 732, 84), (900, 716, 80)]),
    ];

    public void Paint(SKCanvas canvas)
    {
        using var row = Outline();
        canvas.DrawPath(row, Pens.Stroke(Outlines, Line * 2));
        canvas.DrawPath(row, Pens.Ramp(Light, Deep, Top, Bottom));
        canvas.Save();
        canvas.ClipPath(row, antialias: true);
        using var shade = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        shade.AddRect(SKRect.Inflate(row.Bounds, 60, 60));
        shade.AddPath(row, Shine, Shine * .9f);
        using var lit = shade.Detach();
        canvas.DrawPath(lit, Pens.Fill(Rim));
        Inside?.Invoke(new Ink(canvas) { Line = 0, Relief = 0 });
        canvas.Restore();
    }

    /// <summary>Softer heaps and swirls give it volume, and somebody lurks in it.</summary>
    static void PaintDepth(Ink ink)
    {
        foreach (var (x, y, r) in ((float, float, float)[])[(130, 420, 70), (60, 640, 60), (300, 610, 90), (590, 470, 80), (780, 440, 90), (680, 620, 90)])
        {
            SKColor[] colors = [Body.Lit(.16f).WithAlpha(150), Body.WithAlpha(0)];
            using var fade = SKShader.CreateLinearGradient(new(x, y - r), new(x, y + r * .5f), colors, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = fade, IsAntialias = true };
            ink.Canvas.DrawCircle(x, y, r, paint);
            ink.Canvas.DrawCircle(x + r * .9f, y + r * .25f, r * .7f, paint);
        }
        foreach (var (x, y, size) in ((float, float, float)[])[(110, 480, 1), (260, 600, 1.1f), (570, 560, 1), (760, 620, .9f), (880, 380, .9f)])
            ink.At(x, y, x % 7 * 6 - 18, size, () => ink.Stroke("M-54,18 C-60,-30 4,-52 34,-18 C54,8 26,36 4,24 C-12,14 -4,-6 10,-2", Violet.WithAlpha(62), 7));
        FogFaces.PaintLurker(ink, 700, 500, .6f);
        FogFaces.PaintLurker(ink, 880, 520, .7f);
    }

    /// <summary>All heaps in one, with what lies below them.</summary>
    SKPath Outline()
    {
        using var builder = new SKPathBuilder { FillType = SKPathFillType.Winding };
        foreach (var (x, y, r) in Edge) builder.AddCircle(x, y, r);
        for (int i = 0; i < Repeats; i++)
            foreach (var (x, y, r) in Heaps) builder.AddCircle(x + i * Period, y, r);
        var last = Heaps[0];
        builder.AddRect(new(Edge.Max(static heap => heap.X), last.Y, last.X + Repeats * Period, Bottom + 100));
        using var all = builder.Detach();
        return all.Simplify();
    }
}
