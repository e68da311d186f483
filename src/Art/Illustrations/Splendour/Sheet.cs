using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Where one layer after the other is painted on its own, so that light can be laid on its finished pixels.</summary>
sealed class Sheet : IDisposable
{
    SKBitmap? _pixels;
    SKPointI _corner;

    /// <summary>The part of the sheet that the layer covers.</summary>
    public SKRectI Filled { get; private set; }

    public int Width => _pixels!.Width;
    public int RowBytes => _pixels!.RowBytes;

    /// <summary>Paints a layer as it would lie on the canvas.</summary>
    public void Take(SKCanvas canvas, SKRect box, Action<Ink> draw)
    {
        var place = SKRectI.Ceiling(canvas.TotalMatrix.MapRect(box));
        place.Intersect(canvas.DeviceClipBounds);
        Filled = default;
        if (place.Width <= 0 || place.Height <= 0) return;
        MakeRoom(place.Size);
        _corner = place.Location;
        using (var own = new SKCanvas(_pixels!))
        {
            own.Translate(-_corner.X, -_corner.Y);
            own.Concat(canvas.TotalMatrix);
            draw(FullBody.Pen(own));
        }
        using var pixels = _pixels!.PeekPixels();
        Filled = Margins.Filled(pixels);
    }

    /// <summary>Puts the layer onto the canvas and leaves the sheet empty.</summary>
    public void Give(SKCanvas canvas)
    {
        var info = new SKImageInfo(Filled.Width, Filled.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        using (var image = SKImage.FromPixelCopy(info, At(Filled.Left, Filled.Top), RowBytes))
        {
            canvas.Save();
            canvas.ResetMatrix();
            canvas.DrawImage(image, _corner.X + Filled.Left, _corner.Y + Filled.Top, new SKSamplingOptions(SKFilterMode.Nearest));
            canvas.Restore();
        }
        for (int y = Filled.Top; y < Filled.Bottom; y++) Row(y).Clear();
    }

    public nint At(int x, int y) => _pixels!.GetAddress(x, y);

    /// <summary>How far down the sheet a point of the canvas lies.</summary>
    public float Down(SKCanvas canvas, float y) => canvas.TotalMatrix.MapPoint(0, y).Y - _corner.Y;

    public void Dispose() => _pixels?.Dispose();

    void MakeRoom(SKSizeI size)
    {
        if (_pixels is { } kept && kept.Width == size.Width && kept.Height == size.Height) return;
        _pixels?.Dispose();
        _pixels = new(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        _pixels.Erase(SKColors.Transparent);
    }

    unsafe Span<uint> Row(int y) => new((void*)At(0, y), Width);
}
