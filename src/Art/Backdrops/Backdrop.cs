namespace Tarnwick.Art.Backdrops;

/// <summary>
/// One strip of a backdrop. Its tile repeats to both sides without a seam and moves by Speed for each pixel walked.
/// An opaque tile can be copied without blending.
/// </summary>
/// <param name="Name">Finds the tile in a picture book.</param>
/// <param name="Top">Where the tile's upper edge lies on a canvas 1080 high; it keeps its distance from the lower edge.</param>
public sealed record BackdropLayer(string Name, Picture Tile, float Speed, float Top, bool Opaque)
{
    public float Width => Tile.Box.Width;
}

/// <summary>A landscape to walk through, its layers in the order they are drawn. The first is the sky.</summary>
public sealed record Backdrop(IReadOnlyList<BackdropLayer> Layers)
{
    public const float Width = 1920, Height = 1080, RoadY = 784;

    const float EdgeHeight = 4;

    readonly Lazy<SKColor> _above = new(() => Edge(Layers[0].Tile, Layers[0].Tile.Box.Top));

    readonly Lazy<SKColor> _below = new(() =>
    {
        var lowest = Layers.MaxBy(static layer => layer.Tile.Box.Bottom)!.Tile;
        return Edge(lowest, lowest.Box.Bottom - EdgeHeight);
    });

    /// <summary>What a taller canvas shows above the sky's tile: sky, rock or leaves.</summary>
    public SKColor Above => _above.Value;

    /// <summary>What lies below the land where a picture reaches further down.</summary>
    public SKColor Below => _below.Value;

    /// <summary>Draws it from its descriptions: for small pictures and sheets. The fight blits finished tiles instead.</summary>
    public void Draw(SKCanvas canvas, float walked)
    {
        foreach (var layer in Layers)
            for (float x = -(walked * layer.Speed % layer.Width); x < Width; x += layer.Width)
            {
                canvas.Save();
                canvas.Translate(x - layer.Tile.Box.Left, 0);
                layer.Tile.Paint(canvas);
                canvas.Restore();
            }
    }

    /// <summary>The colour of a few rows of a tile.</summary>
    static SKColor Edge(Picture tile, float top)
    {
        using var bitmap = new SKBitmap(16, 1);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(16 / tile.Box.Width, 1 / EdgeHeight);
        canvas.Translate(0, -top);
        tile.Paint(canvas);
        var pixels = bitmap.Pixels;
        return new((byte)pixels.Average(pixel => pixel.Red), (byte)pixels.Average(pixel => pixel.Green), (byte)pixels.Average(pixel => pixel.Blue));
    }
}
