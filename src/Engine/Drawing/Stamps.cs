namespace Tarnwick.Engine;

/// <summary>
/// Copies many finished images onto a canvas, each to whole pixels. One whose size differs from the canvas's is scaled,
/// which costs several times as much.
/// </summary>
public readonly ref struct Stamps
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKCanvas _canvas;
    readonly SKMatrix _place;

    public Stamps(SKCanvas canvas)
    {
        _canvas = canvas;
        _place = canvas.TotalMatrix;
        canvas.Save();
        canvas.ResetMatrix();
    }

    /// <summary>Pixels a unit of the canvas.</summary>
    public float Density => _place.ScaleX;

    /// <param name="size">Canvas units a unit of the picture.</param>
    public void Put(PictureShelf.Finished? image, float x, float y, float size = 1, float alpha = 1)
    {
        if (image is null || alpha <= .01f) return;
        float left = _place.TransX + x * Density, top = _place.TransY + y * Density, fit = size * Density / image.Scale;
        var paint = alpha < 1 ? Pens.Fill(SKColors.White.WithAlpha((byte)(alpha * 255))) : null;
        if (MathF.Abs(fit - 1) < .012f)
        {
            _canvas.DrawImage(image.Image, MathF.Round(left - image.Pivot.X), MathF.Round(top - image.Pivot.Y), SKSamplingOptions.Default, paint);
            return;
        }
        var box = SKRect.Create(left - image.Pivot.X * fit, top - image.Pivot.Y * fit, image.Image.Width * fit, image.Image.Height * fit);
        _canvas.DrawImage(image.Image, box, Smooth, paint);
    }

    /// <summary>Turned and stretched about a point of the picture.</summary>
    public void PutTurned(PictureShelf.Finished? image, float x, float y, float degrees, SKPoint about, float stretchX = 1, float stretchY = 1, float alpha = 1)
    {
        if (image is null) return;
        _canvas.Save();
        _canvas.Translate(_place.TransX + x * Density, _place.TransY + y * Density);
        _canvas.RotateDegrees(degrees);
        _canvas.Scale(stretchX, stretchY);
        float scale = image.Scale;
        _canvas.Translate(-image.Pivot.X - about.X * scale, -image.Pivot.Y - about.Y * scale);
        Turned.Draw(_canvas, image.Image, Pens.Fill(SKColors.White.WithAlpha((byte)(alpha * 255))));
        _canvas.Restore();
    }

    public void Dispose() => _canvas.Restore();
}
