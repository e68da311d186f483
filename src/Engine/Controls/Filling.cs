namespace Tarnwick.Engine;

/// <summary>Where something that fills begins and which way it grows.</summary>
public enum Filling { FromLeft, FromRight, FromBottom, FromTop, Clockwise }

static class FillingShape
{
    /// <summary>Leaves only the filled part of the box to draw on. Round fillings begin at the top.</summary>
    public static void Clip(this Filling filling, SKCanvas canvas, SKRect box, float fill)
    {
        if (fill >= 1) return;
        fill = Math.Max(0, fill);
        switch (filling)
        {
            case Filling.FromLeft: box.Right = box.Left + box.Width * fill; break;
            case Filling.FromRight: box.Left = box.Right - box.Width * fill; break;
            case Filling.FromTop: box.Bottom = box.Top + box.Height * fill; break;
            case Filling.FromBottom: box.Top = box.Bottom - box.Height * fill; break;
            default:
                ClipSlice(canvas, box, fill);
                return;
        }
        canvas.ClipRect(box, antialias: true);
    }

    static void ClipSlice(SKCanvas canvas, SKRect box, float fill)
    {
        float radius = box.Width + box.Height;
        using var slice = new SKPathBuilder();
        slice.MoveTo(box.MidX, box.MidY);
        slice.ArcTo(SKRect.Create(box.MidX - radius, box.MidY - radius, 2 * radius, 2 * radius), -90, fill * 360, false);
        slice.Close();
        using var path = slice.Detach();
        canvas.ClipPath(path, antialias: true);
    }
}
