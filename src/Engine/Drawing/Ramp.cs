namespace Tarnwick.Engine;

/// <summary>
/// Boxes and shapes that run from one colour to another. Skia computes such a run pixel by pixel, which would be nearly all
/// of a surface's time where no graphics card does it. The next one reuses its pixels, and so it can't be recorded for later.
/// </summary>
public static class Ramp
{
    const int Side = 8;

    /// <summary>Moves the colours of neighbours by less than one step, so that no stripes are seen.</summary>
    static readonly float[] Noise = [.. Enumerable.Range(0, Side * Side).Select(static i => Threshold(i % Side, i / Side))];

    static readonly ushort[][] NoiseOfPixels = [.. Noise.Chunk(Side).Select(static line => line.Select(static noise => (ushort)((noise + .5f) * 256)).ToArray())];

    public static void Fill(SKCanvas canvas, SKRect box, float radius, SKColor top, SKColor bottom) => Fill(canvas, box, radius, [top, bottom], [0, 1]);

    /// <param name="stops">Where each colour lies on the way down, from 0 to 1.</param>
    public static void Fill(SKCanvas canvas, SKRect box, float radius, ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops)
    {
        var place = canvas.TotalMatrix;
        if (IsLeftToSkia(canvas, place))
        {
            var ramp = Pens.Ramp(colors, stops, box.Top, box.Bottom);
            ramp.IsDither = true;
            canvas.DrawRoundRect(box, radius, radius, ramp);
            ramp.IsDither = false;
            return;
        }
        var shown = place.MapRect(box);
        var area = LayOut(canvas, shown, colors, stops);
        if (area.IsEmpty) return;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.Translate(area.Left, area.Top);
        shown.Offset(-area.Left, -area.Top);
        canvas.DrawRoundRect(shown, radius * MathF.Abs(place.ScaleX), radius * place.ScaleY, PixelDesk.Own.Paint);
        canvas.Restore();
    }

    /// <summary>A shape, from its highest point to its lowest.</summary>
    public static void Fill(SKCanvas canvas, SKPath shape, SKColor top, SKColor bottom)
    {
        var place = canvas.TotalMatrix;
        var box = shape.Bounds;
        if (IsLeftToSkia(canvas, place))
        {
            canvas.DrawPath(shape, Pens.Ramp(top, bottom, box.Top, box.Bottom));
            return;
        }
        var area = LayOut(canvas, place.MapRect(box), [top, bottom], [0, 1]);
        if (area.IsEmpty) return;
        using var shown = new SKPath();
        shape.Transform(in place, shown);
        shown.Offset(-area.Left, -area.Top);
        canvas.Save();
        canvas.ResetMatrix();
        canvas.Translate(area.Left, area.Top);
        canvas.DrawPath(shown, PixelDesk.Own.Paint);
        canvas.Restore();
    }

    static bool IsLeftToSkia(SKCanvas canvas, in SKMatrix place) =>
        canvas.Context != null || place.SkewX != 0 || place.SkewY != 0 || place.ScaleY <= 0;

    /// <summary>Fills the desk with the part of a box that is seen, and says where that lies.</summary>
    static SKRectI LayOut(SKCanvas canvas, SKRect shown, ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops)
    {
        canvas.GetDeviceClipBounds(out var seen);
        var area = SKRectI.Intersect(seen, SKRectI.Ceiling(shown, outwards: true));
        if (area.Width == 0 || area.Height == 0) return default;
        var desk = PixelDesk.Own;
        desk.Reserve(area.Width, area.Height);
        for (int y = 0; y < area.Height; y++)
        {
            float share = Math.Clamp((area.Top + y + .5f - shown.Top) / shown.Height, 0, 1);
            int below = 1;
            while (below < stops.Length - 1 && share > stops[below]) below++;
            float part = Math.Clamp((share - stops[below - 1]) / (stops[below] - stops[below - 1]), 0, 1);
            FillRow(desk.Row(y, area.Width), y % Side, colors[below - 1], colors[below], part);
        }
        return area;
    }

    /// <summary>What is added to eight neighbours of a line, in 256ths, before the rest is cut off.</summary>
    internal static ReadOnlySpan<ushort> NoiseOf(int line) => NoiseOfPixels[line % Side];

    static void FillRow(Span<uint> row, int line, SKColor top, SKColor bottom, float share)
    {
        float alpha = Mix(top.Alpha, bottom.Alpha), part = alpha / 255;
        float red = Mix(top.Red, bottom.Red) * part, green = Mix(top.Green, bottom.Green) * part, blue = Mix(top.Blue, bottom.Blue) * part;
        int first = Math.Min(Side, row.Length);
        for (int x = 0; x < first; x++)
        {
            float noise = Noise[line * Side + x];
            row[x] = Step(alpha, noise, 255) << 24 | Step(red, noise, alpha) << 16 | Step(green, noise, alpha) << 8 | Step(blue, noise, alpha);
        }
        for (int done = first; done < row.Length; done *= 2) row[..Math.Min(done, row.Length - done)].CopyTo(row[done..]);

        float Mix(byte from, byte to) => from + (to - from) * share;
    }

    /// <summary>No colour is brighter than its alpha.</summary>
    static uint Step(float value, float noise, float most) => (uint)Math.Clamp(value + noise + .5f, 0, most + .5f);

    /// <summary>Spreads the 64 thresholds so that near ones lie far apart.</summary>
    static float Threshold(int x, int y)
    {
        int mixed = x ^ y, order = 0;
        for (int bit = 0; bit < 3; bit++) order |= (mixed >> bit & 1) << 5 - 2 * bit | (y >> bit & 1) << 4 - 2 * bit;
        return order / 64f - 63 / 128f;
    }
}
