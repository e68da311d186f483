namespace Tarnwick.Engine;

/// <summary>
/// A picture as a drawing: it can be made at any size. Its box has its own units; the pivot is the point
/// that stands where the picture is placed (the feet of a figure, the middle of an icon).
/// Paint is called on any thread and must touch nothing but the canvas.
/// </summary>
public sealed record Picture(SKRect Box, SKPoint Pivot, Action<SKCanvas> Paint)
{
    /// <summary>A picture in a box around 0,0, where its pivot is.</summary>
    public static Picture Around(float width, float height, Action<SKCanvas> paint) =>
        new(new SKRect(-width / 2, -height / 2, width / 2, height / 2), SKPoint.Empty, paint);
}

/// <summary>A family of pictures by name.</summary>
public interface IPictureBook
{
    IEnumerable<string> Names { get; }

    /// <summary>Null where the book has no such picture. Cheap: nothing is painted yet.</summary>
    Picture? Find(string name);
}
