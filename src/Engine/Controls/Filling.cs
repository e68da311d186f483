namespace Tarnwick.Engine;

/// <summary>Where something that fills begins and which way it grows.</summary>
public enum Filling { FromLeft, FromRight, FromBottom, FromTop, Clockwise }

static class FillingShape
{
    /// <summary>Slices of a round cake of size 1, made once: cooldowns turn in every frame.</summary>
    static readonly Lazy<SKPath>[] Slices = [.. Enumerable.Range(0, 361).Select(static degree => new Lazy<SKPath>(() => MakeSlice(degree / 360f)))];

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
        var slice = Slices[(int)(fill * (Slices.Length - 1))].Value;
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(radius);
        canvas.ClipPath(slice, antialias: true);
        canvas.Scale(1 / radius);
        canvas.Translate(-box.MidX, -box.MidY);
    }

    static SKPath MakeSlice(float fill)
    {
        using var slice = new SKPathBuilder();
        slice.MoveTo(0, 0);
        slice.ArcTo(new(-1, -1, 1, 1), -90, fill * 360, false);
        slice.Close();
        return slice.Detach();
    }
}
