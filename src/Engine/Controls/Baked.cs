namespace Tarnwick.Engine;

/// <summary>
/// Keeps what a node draws itself as an image, once it stayed the same for some frames: without a graphics card
/// outlines, gradients and shadows cost many times the copy of an image.
/// </summary>
sealed class Baked(Node node, Action<SKCanvas> paint)
{
    /// <summary>One more than a node that keeps its whole picture needs, so that not both are kept.</summary>
    const int QuietFrames = 4;

    PictureShelf.Finished? _image;
    int _quiet;

    public void Draw(SKCanvas canvas, SKRect reach, float alpha = 1)
    {
        float density = node.Density;
        if (_image != null && _image.Scale != density) Drop();
        if (_image is null && alpha == 1 && _quiet++ < QuietFrames) paint(canvas);
        else Blit.Draw(canvas, _image ??= Bake(reach, density), density, alpha);
    }

    /// <summary>It looks different now, or isn't seen any more.</summary>
    public void Drop()
    {
        _image?.Image.Dispose();
        _image = null;
        _quiet = 0;
    }

    PictureShelf.Finished Bake(SKRect reach, float density)
    {
        int width = (int)MathF.Ceiling(reach.Width * density), height = (int)MathF.Ceiling(reach.Height * density);
        using var surface = SKSurface.Create(new SKImageInfo(Math.Max(1, width), Math.Max(1, height), SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Clear();
        surface.Canvas.Scale(density);
        surface.Canvas.Translate(-reach.Left, -reach.Top);
        paint(surface.Canvas);
        return new(surface.Snapshot(), new(-reach.Left * density, -reach.Top * density), density);
    }
}
