namespace Tarnwick.Engine;

/// <summary>Puts finished images on a canvas. On whole pixels at their own size they cost a seventh of scaled ones.</summary>
public static class Blit
{
    /// <summary>Draws an image whose pixels are <paramref name="density"/> to a unit, with its pivot at 0, 0.</summary>
    public static void Draw(SKCanvas canvas, PictureShelf.Finished picture, float density, float alpha = 1)
    {
        var now = canvas.TotalMatrix;
        var paint = Pens.Fill(SKColors.White.WithAlpha((byte)(alpha * 255)));
        if (now.SkewX == 0 && now.SkewY == 0 && MathF.Abs(now.ScaleX - density) < .01f && MathF.Abs(now.ScaleY - density) < .01f)
        {
            canvas.Save();
            canvas.ResetMatrix();
            var (x, y) = (MathF.Round(now.TransX - picture.Pivot.X), MathF.Round(now.TransY - picture.Pivot.Y));
            canvas.DrawImage(picture.Image, x, y, SKSamplingOptions.Default, paint);
            canvas.Restore();
            return;
        }
        canvas.Save();
        canvas.Scale(1 / density);
        canvas.Translate(-picture.Pivot.X, -picture.Pivot.Y);
        Turned.Draw(canvas, picture.Image, paint);
        canvas.Restore();
    }
}
