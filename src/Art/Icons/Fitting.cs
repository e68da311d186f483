using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Keeps icons inside their box: one that reaches over an edge is moved, and shrunk as far as it must.</summary>
static class Fitting
{
    const int Size = 96;
    const float Room = 31;

    public static void Paint(SKCanvas canvas, Action<Ink> draw)
    {
        var extent = Measure(draw);
        float scale = MathF.Min(1, 2 * Room / MathF.Max(extent.Width, extent.Height));
        canvas.Save();
        canvas.Scale(scale);
        canvas.Translate(Shift(extent.Left, extent.Right, Room / scale), Shift(extent.Top, extent.Bottom, Room / scale));
        draw(Pen(canvas));
        canvas.Restore();
    }

    /// <summary>Draws something of any size so that it fills a square around 0,0.</summary>
    public static void Fill(Ink ink, float width, Action<Ink> draw)
    {
        var extent = Measure(draw);
        float scale = width / MathF.Max(extent.Width, extent.Height);
        ink.At(-extent.MidX * scale, -extent.MidY * scale, 0, scale, () => draw(ink));
    }

    static Ink Pen(SKCanvas canvas) => new(canvas) { Line = 2.6f, Relief = 4 };

    static float Shift(float from, float to, float room) =>
        from < -room ? -room - from : to > room ? room - to : 0;

    /// <summary>Draws a small copy and looks where it has covered the ground.</summary>
    static SKRect Measure(Action<Ink> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(Size / 2, Size / 2);
        draw(Pen(canvas));
        canvas.Flush();

        var pixels = bitmap.GetPixelSpan();
        int left = Size, top = Size, right = 0, bottom = 0;
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
            {
                if (pixels[y * bitmap.RowBytes + x] < 70) continue;
                left = Math.Min(left, x);
                right = Math.Max(right, x + 1);
                top = Math.Min(top, y);
                bottom = y + 1;
            }
        return right == 0 ? new(-1, -1, 1, 1) : new(left - Size / 2, top - Size / 2, right - Size / 2, bottom - Size / 2);
    }
}
