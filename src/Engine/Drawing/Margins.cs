using System.Runtime.InteropServices;

namespace Tarnwick.Engine;

/// <summary>Finds the part of a picture that holds anything, so that empty margins cost neither memory nor time.</summary>
public static class Margins
{
    /// <summary>Empty where there is nothing at all.</summary>
    public static SKRectI Filled(SKPixmap pixels)
    {
        var all = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan());
        int stride = pixels.RowBytes / 4, left = pixels.Width, right = 0, top = -1, bottom = 0;
        for (int y = 0; y < pixels.Height; y++)
        {
            var row = all.Slice(y * stride, pixels.Width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            if (top < 0) top = y;
            bottom = y + 1;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
        }
        return top < 0 ? default : new(left, top, right, bottom);
    }
}
