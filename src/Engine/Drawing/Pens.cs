namespace Tarnwick.Engine;

/// <summary>Paints to draw with at once. Each is valid until the next call of the same kind on its thread.</summary>
public static class Pens
{
    [ThreadStatic] static SKPaint? _filling;
    [ThreadStatic] static SKPaint? _stroking;

    static SKPaint Filling => _filling ??= new() { IsAntialias = true };

    static SKPaint Stroking => _stroking ??= new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    public static SKPaint Fill(SKColor color) => With(null, null, color);

    public static SKPaint Stroke(SKColor color, float width)
    {
        var paint = Stroking;
        paint.Color = color;
        paint.StrokeWidth = width;
        return paint;
    }

    public static SKPaint Ramp(SKColor top, SKColor bottom, float y0, float y1) =>
        With(SKShader.CreateLinearGradient(new(0, y0), new(0, y1), [top, bottom], SKShaderTileMode.Clamp), null, SKColors.White);

    public static SKPaint Ramp(ReadOnlySpan<SKColor> colors, ReadOnlySpan<float> stops, float y0, float y1) =>
        With(SKShader.CreateLinearGradient(new(0, y0), new(0, y1), colors.ToArray(), stops.ToArray(), SKShaderTileMode.Clamp), null, SKColors.White);

    public static SKPaint Glow(SKColor color, float x, float y, float radius)
    {
        SKColor[] colors = [color, color.WithAlpha((byte)(color.Alpha * .45f)), color.WithAlpha(0)];
        return With(SKShader.CreateRadialGradient(new(x, y), radius, colors, [0, .4f, 1], SKShaderTileMode.Clamp), null, SKColors.White);
    }

    public static SKPaint Blur(SKColor color, float sigma) =>
        With(null, SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma), color);

    static SKPaint With(SKShader? shader, SKMaskFilter? filter, SKColor color)
    {
        var paint = Filling;
        if (paint.Shader != shader)
        {
            paint.Shader?.Dispose();
            paint.Shader = shader;
        }
        if (paint.MaskFilter != filter)
        {
            paint.MaskFilter?.Dispose();
            paint.MaskFilter = filter;
        }
        paint.Color = color;
        return paint;
    }
}
