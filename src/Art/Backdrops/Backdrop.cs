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

/// <summary>A landscape to walk through, its layers in the order they are drawn. A taller canvas shows more of the colour above.</summary>
public sealed record Backdrop(SKColor Above, IReadOnlyList<BackdropLayer> Layers)
{
    public const float Width = 1920, Height = 1080, RoadY = 784;

    /// <summary>Draws it from its descriptions: for small pictures and sheets. The fight blits finished tiles instead.</summary>
    public void Draw(SKCanvas canvas, float walked)
    {
        canvas.Clear(Above);
        foreach (var layer in Layers)
            for (float x = -(walked * layer.Speed % layer.Width); x < Width; x += layer.Width)
            {
                canvas.Save();
                canvas.Translate(x - layer.Tile.Box.Left, 0);
                layer.Tile.Paint(canvas);
                canvas.Restore();
            }
    }
}
