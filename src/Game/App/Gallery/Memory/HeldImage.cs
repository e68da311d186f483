namespace Tarnwick.Game.App;

/// <summary>A picture as it is held, so that looking at it takes no more memory.</summary>
sealed class HeldImage : Node
{
    PictureShelf.Finished? _image;

    public string Picture
    {
        set
        {
            _image = Scene.Pictures.LargestOf(value);
            Repaint();
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        // others may have given it back since
        if (_image is not { Image: { Handle: not 0 } image }) return;
        float fit = Math.Min(1, Math.Min(Size.Width / image.Width, Size.Height / image.Height));
        var box = SKRect.Create((Size.Width - image.Width * fit) / 2, (Size.Height - image.Height * fit) / 2, image.Width * fit, image.Height * fit);
        canvas.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
