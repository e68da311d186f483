using System.Runtime.InteropServices;

namespace Tarnwick.Engine;

/// <summary>Memory that one thread fills with pixels by itself, and the same as an image for Skia to copy at once.</summary>
sealed unsafe class PixelDesk
{
    [ThreadStatic] static PixelDesk? _own;

    uint* _pixels;
    int _width, _height;

    PixelDesk()
    {
    }

    ~PixelDesk() => NativeMemory.Free(_pixels);

    public static PixelDesk Own => _own ??= new();

    public SKImage Image { get; private set; } = null!;

    /// <summary>Paints with the image, its corner at 0, 0.</summary>
    public SKPaint Paint { get; } = new() { IsAntialias = true };

    public Span<uint> Row(int y, int width) => new(_pixels + (nint)y * _width, width);

    public void Reserve(int width, int height)
    {
        if (width <= _width && height <= _height) return;
        (_width, _height) = (Math.Max(width, _width), Math.Max(height, _height));
        Image?.Dispose();
        _pixels = (uint*)NativeMemory.Realloc(_pixels, (nuint)_width * (nuint)_height * 4);
        Image = SKImage.FromPixels(new(_width, _height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)_pixels, _width * 4);
        Paint.Shader?.Dispose();
        Paint.Shader = Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SKSamplingOptions.Default);
    }
}
