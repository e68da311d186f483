namespace Tarnwick.Tests;

static class Pixels
{
    /// <summary>What is painted into a box, in pixels; a margin around it shows what reaches outside.</summary>
    public static SKBitmap Of(SKRect box, float scale, Action<SKCanvas> paint, int margin = 0)
    {
        var bitmap = new SKBitmap((int)MathF.Ceiling(box.Width * scale) + 2 * margin, (int)MathF.Ceiling(box.Height * scale) + 2 * margin);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(margin, margin);
        canvas.Scale(scale);
        canvas.Translate(-box.Left, -box.Top);
        paint(canvas);
        return bitmap;
    }
}
