namespace Tarnwick.Art.Monsters;

/// <summary>Makes a picture whose box fits what is drawn.</summary>
public static class Cutout
{
    const float Far = 4000;

    public static Picture Of(SKPoint pivot, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(new SKRect(-Far, -Far, Far, Far), true));
        var drawing = recorder.EndRecording();
        var box = drawing.CullRect;
        box.Inflate(2, 2);
        return new Picture(box, pivot, canvas => canvas.DrawPicture(drawing));
    }
}
