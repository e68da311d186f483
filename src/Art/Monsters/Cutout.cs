namespace Tarnwick.Art.Monsters;

/// <summary>Makes a picture whose box follows from what is drawn.</summary>
public static class Cutout
{
    const float Far = 4000, Glance = .125f;

    /// <summary>For a part of a figure: the box may be wider than the drawing.</summary>
    public static Picture Of(SKPoint pivot, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(new SKRect(-Far, -Far, Far, Far), true));
        var drawing = recorder.EndRecording();
        var box = drawing.CullRect;
        box.Inflate(2, 2);
        return new Picture(box, pivot, canvas => canvas.DrawPicture(drawing));
    }

    /// <summary>For a picture that is to fill its place, wherever it is shown.</summary>
    public static Picture Fitting(Action<SKCanvas> paint)
    {
        var picture = Of(SKPoint.Empty, paint);
        return picture with { Box = Filled(picture) };
    }

    /// <summary>The recorder counts what is clipped away as well, so a tiny picture is painted and looked at.</summary>
    static SKRect Filled(Picture picture)
    {
        var loose = picture.Box;
        int width = (int)(loose.Width * Glance) + 2, height = (int)(loose.Height * Glance) + 2;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Clear();
        surface.Canvas.Scale(Glance);
        surface.Canvas.Translate(-loose.Left, -loose.Top);
        picture.Paint(surface.Canvas);
        using var pixels = surface.PeekPixels();
        var filled = Margins.Filled(pixels);
        var box = new SKRect(filled.Left, filled.Top, filled.Right, filled.Bottom);
        box.Inflate(.5f, .5f);
        return new(loose.Left + box.Left / Glance, loose.Top + box.Top / Glance, loose.Left + box.Right / Glance, loose.Top + box.Bottom / Glance);
    }
}
