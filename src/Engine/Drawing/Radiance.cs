using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Tarnwick.Engine;

/// <summary>
/// Light that spreads from a point through several colours. As with a <see cref="Ramp"/>, Skia takes ten times as long where
/// no graphics card does it: a whole frame for a window's background. The next one reuses its pixels, and so it can't be
/// recorded for later.
/// </summary>
public static class Radiance
{
    /// <summary>Colours from the heart to the edge.</summary>
    const int Steps = 1024;

    /// <summary>One colour that fades until it is gone.</summary>
    public static void Glow(SKCanvas canvas, SKPoint heart, float reach, SKColor color)
    {
        using var outline = new SKPathBuilder();
        outline.AddCircle(heart.X, heart.Y, reach);
        using var circle = outline.Detach();
        Glow(canvas, circle, heart, reach, color);
    }

    public static void Glow(SKCanvas canvas, SKPath shape, SKPoint heart, float reach, SKColor color) =>
        Fill(canvas, shape, heart, reach, [color, color.WithAlpha((byte)(color.Alpha * .45f)), color.WithAlpha(0)], [0, .4f, 1]);

    public static void Fill(SKCanvas canvas, SKRect box, SKPoint heart, float reach, ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops)
    {
        using var shape = PathOf(box);
        Fill(canvas, shape, heart, reach, colors, stops);
    }

    /// <summary>Light that comes in at the left edge of a box.</summary>
    public static void FillAcross(SKCanvas canvas, SKRect box, float reach, ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops)
    {
        using var shape = PathOf(box);
        Fill(canvas, shape, box.Location, reach, colors, stops, isAcross: true);
    }

    /// <param name="stops">Where each colour lies on the way from the heart, 0, to as far as it reaches, 1.</param>
    public static void Fill(SKCanvas canvas, SKPath shape, SKPoint heart, float reach, ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops) =>
        Fill(canvas, shape, heart, reach, colors, stops, isAcross: false);

    static void Fill(SKCanvas canvas, SKPath shape, SKPoint heart, float reach, ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops, bool isAcross)
    {
        var place = canvas.TotalMatrix;
        if (canvas.Context != null || place.SkewX != 0 || place.SkewY != 0 || place.ScaleX <= 0 || place.ScaleX != place.ScaleY)
        {
            FillBySkia(canvas, shape, heart, reach, colors, stops, isAcross);
            return;
        }
        using var shown = new SKPath();
        shape.Transform(in place, shown);
        canvas.GetDeviceClipBounds(out var seen);
        var area = SKRectI.Intersect(seen, SKRectI.Ceiling(shown.Bounds, outwards: true));
        if (area.Width == 0 || area.Height == 0) return;
        var desk = PixelDesk.Own;
        desk.Reserve(area.Width, area.Height);
        Span<ulong> ladder = stackalloc ulong[Steps + 1];
        FillLadder(ladder, colors, stops);
        var middle = place.MapPoint(heart) - new SKPoint(area.Left + .5f, area.Top + .5f);
        float step = Steps / (reach * place.ScaleX);
        for (int y = 0; y < area.Height; y++) FillRow(desk.Row(y, area.Width), y, middle.X, isAcross ? 0 : y - middle.Y, step, ladder);

        canvas.Save();
        canvas.ResetMatrix();
        canvas.Translate(area.Left, area.Top);
        shown.Offset(-area.Left, -area.Top);
        canvas.DrawPath(shown, desk.Paint);
        canvas.Restore();
    }

    static void FillBySkia(SKCanvas canvas, SKPath shape, SKPoint heart, float reach, ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops, bool isAcross)
    {
        using var shader = isAcross
            ? SKShader.CreateLinearGradient(heart, new(heart.X + reach, heart.Y), colors.ToArray(), stops.ToArray(), SKShaderTileMode.Clamp)
            : SKShader.CreateRadialGradient(heart, reach, colors.ToArray(), stops.ToArray(), SKShaderTileMode.Clamp);
        using var light = new SKPaint { IsAntialias = true, IsDither = true, Shader = shader };
        canvas.DrawPath(shape, light);
    }

    static SKPath PathOf(SKRect box)
    {
        using var outline = new SKPathBuilder();
        outline.AddRect(box);
        return outline.Detach();
    }

    /// <summary>Premultiplied, in 256ths of what a pixel can tell.</summary>
    static void FillLadder(Span<ulong> ladder, ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops)
    {
        int next = 0;
        for (int i = 0; i <= Steps; i++)
        {
            float at = (float)i / Steps;
            while (next < stops.Length && stops[next] <= at) next++;
            var (before, after) = (colors[Math.Max(0, next - 1)], colors[Math.Min(next, colors.Length - 1)]);
            float share = next == 0 || next == stops.Length ? 0 : (at - stops[next - 1]) / (stops[next] - stops[next - 1]);
            float alpha = Mix(before.Alpha, after.Alpha, share), part = alpha / 255 * 256;
            ladder[i] = (ulong)(alpha * 256) << 48 | (ulong)(Mix(before.Red, after.Red, share) * part) << 32
                | (ulong)(Mix(before.Green, after.Green, share) * part) << 16 | (ulong)(Mix(before.Blue, after.Blue, share) * part);
        }
    }

    static float Mix(byte from, byte to, float share) => from + (to - from) * share;

    /// <param name="across">From the first pixel to the heart.</param>
    [SkipLocalsInit]
    static void FillRow(Span<uint> row, int line, float across, float down, float step, ReadOnlySpan<ulong> ladder)
    {
        Span<int> rungs = stackalloc int[Vector256<int>.Count];
        var noise = Ramp.NoiseOf(line);
        var ahead = Vector256.CreateSequence(-across, 1);
        var aside = Vector256.Create(down * down);
        for (int x = 0; x < row.Length; x += rungs.Length, ahead += Vector256.Create((float)rungs.Length))
        {
            var far = Vector256.Sqrt(ahead * ahead + aside) * step;
            Vector256.ConvertToInt32(Vector256.Min(far, Vector256.Create((float)Steps))).CopyTo(rungs);
            int count = Math.Min(rungs.Length, row.Length - x);
            for (int i = 0; i < count; i++)
            {
                var color = Vector128.CreateScalar(ladder[rungs[i]]).AsUInt16() + Vector128.Create(noise[i]) >>> 8;
                row[x + i] = Vector128.Narrow(color, color).AsUInt32().ToScalar();
            }
        }
    }
}
