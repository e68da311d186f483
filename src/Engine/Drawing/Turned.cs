using System.Runtime.Intrinsics;

namespace Tarnwick.Engine;

/// <summary>
/// Draws turned images where no graphics card does it. Skia's own way takes several times as long there, and every living
/// figure is made of them.
/// </summary>
static unsafe class Turned
{
    /// <summary>Places between two pixels, in 65,536ths.</summary>
    const int One = 1 << 16;

    [ThreadStatic] static SKPixmap? _source;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>Draws an image at 0, 0 of the canvas, whatever way that lies.</summary>
    public static void Draw(SKCanvas canvas, SKImage image, SKPaint paint)
    {
        var place = canvas.TotalMatrix;
        if (place.SkewX == 0 && place.SkewY == 0 || !TryDraw(canvas, image, place, paint)) canvas.DrawImage(image, 0, 0, Smooth, paint);
    }

    /// <param name="place">From the image's pixels to those of the canvas.</param>
    static bool TryDraw(SKCanvas canvas, SKImage image, in SKMatrix place, SKPaint paint)
    {
        if (image.ColorType != SKColorType.Bgra8888 || canvas.Context != null || !place.TryInvert(out var back)) return false;
        var pixels = _source ??= new();
        if (!image.PeekPixels(pixels)) return false;
        canvas.GetDeviceClipBounds(out var seen);
        var reach = place.MapRect(SKRect.Create(image.Width, image.Height));
        var box = SKRectI.Intersect(seen, SKRectI.Ceiling(SKRect.Inflate(reach, 1, 1), outwards: true));
        if (box.Width == 0 || box.Height == 0) return true;
        var desk = PixelDesk.Own;
        desk.Reserve(box.Width, box.Height);
        var source = new Sampled((byte*)pixels.GetPixels(), pixels.RowBytes, image.Width, image.Height);
        for (int y = 0; y < box.Height; y++) FillRow(source, back, box.Left, box.Top + y, desk.Row(y, box.Width));

        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(desk.Image, SKRect.Create(box.Width, box.Height), box, SKSamplingOptions.Default, paint);
        canvas.Restore();
        return true;
    }

    static void FillRow(in Sampled source, in SKMatrix back, int left, int y, Span<uint> row)
    {
        float stepX = back.ScaleX, stepY = back.SkewY;
        var first = back.MapPoint(left + .5f, y + .5f) - new SKPoint(.5f, .5f);
        // the part of the row that the image reaches
        float from = 0, to = row.Length;
        Narrow(first.X, stepX, source.Width, ref from, ref to);
        Narrow(first.Y, stepY, source.Height, ref from, ref to);
        int start = (int)MathF.Ceiling(from), end = Math.Max(start, (int)MathF.Ceiling(to));
        row[..start].Clear();
        row[end..].Clear();

        int x = (int)((first.X + stepX * start) * One), down = (int)((first.Y + stepY * start) * One);
        int moveX = (int)(stepX * One), moveY = (int)(stepY * One);
        for (int i = start; i < end; i++, x += moveX, down += moveY) row[i] = source.At(x, down);
    }

    /// <summary>Keeps the steps at which a place on the way lies between -1 and the end.</summary>
    static void Narrow(float first, float step, int end, ref float from, ref float to)
    {
        if (MathF.Abs(step) < 1e-6f)
        {
            if (first <= -1 || first >= end) to = from;
            return;
        }
        float one = (-1 - first) / step, other = (end - first) / step;
        from = Math.Clamp(Math.Min(one, other), from, to);
        to = Math.Clamp(Math.Max(one, other), from, to);
    }

    readonly struct Sampled(byte* pixels, int rowBytes, int width, int height)
    {
        public int Width => width;
        public int Height => height;

        /// <summary>The mix of the four pixels around a place.</summary>
        public uint At(int x, int y)
        {
            int column = x >> 16, line = y >> 16;
            ulong above, below;
            if ((uint)column < (uint)(width - 1) && (uint)line < (uint)(height - 1))
            {
                byte* place = pixels + (nint)line * rowBytes + column * 4;
                (above, below) = (*(ulong*)place, *(ulong*)(place + rowBytes));
            }
            else (above, below) = (Pair(column, line), Pair(column, line + 1));
            if ((above | below) == 0) return 0;
            int right = x >> 8 & 255, low = y >> 8 & 255;
            var half = Vector128.Create((ushort)128);
            var mixed = (Widen(above) * (ushort)(256 - low) + Widen(below) * (ushort)low + half) >>> 8;
            mixed = (mixed * (ushort)(256 - right) + Vector128.Shuffle(mixed.AsUInt64(), Vector128.Create(1ul, 1)).AsUInt16() * (ushort)right + half) >>> 8;
            return Vector128.Narrow(mixed, mixed).AsUInt32().ToScalar();
        }

        static Vector128<ushort> Widen(ulong pair) => Vector128.WidenLower(Vector128.CreateScalar(pair).AsByte());

        /// <summary>Two neighbours at the edge; beyond it there is nothing.</summary>
        ulong Pair(int column, int line)
        {
            if ((uint)line >= (uint)height) return 0;
            uint* row = (uint*)(pixels + (nint)line * rowBytes);
            ulong left = (uint)column < (uint)width ? row[column] : 0, right = (uint)(column + 1) < (uint)width ? row[column + 1] : 0;
            return left | right << 32;
        }
    }
}
