using Tarnwick.Art.Backdrops;

namespace Tarnwick.Game.UI;

/// <summary>One land with its finished tiles.</summary>
sealed class Landscape : IDisposable
{
    readonly PictureShelf _shelf;
    readonly PictureShelf.Finished?[] _tiles;
    readonly SKPaint _copy = new() { BlendMode = SKBlendMode.Src };

    public Landscape(int index, float density, bool atOnce, int? hour = null)
    {
        Land = BackdropPictures.Backdrop(index, hour);
        (Index, Density, Hour) = (index, density, hour);
        _shelf = new([]) { PaintsAtOnce = atOnce };
        _tiles = new PictureShelf.Finished?[Land.Layers.Count];
    }

    public int Index { get; }
    public int? Hour { get; }
    public float Density { get; }
    public Backdrop Land { get; }
    public long Bytes => _shelf.Bytes;

    /// <summary>Asks for the tiles that are missing and tells whether all are there.</summary>
    public bool TakeIn()
    {
        _shelf.TakeIn();
        bool isWhole = true;
        for (int i = 0; i < _tiles.Length; i++)
        {
            _tiles[i] ??= _shelf.Get(Land.Layers[i].Name, Land.Layers[i].Tile, Density);
            isWhole &= _tiles[i] != null;
        }
        return isWhole;
    }

    /// <summary>How far a layer's tiles have moved, in whole pixels.</summary>
    public int Moved(int layer, float walked) => (int)MathF.Round(walked * Land.Layers[layer].Speed * Density);

    /// <summary>Draws on a canvas whose units are pixels.</summary>
    /// <param name="lower">How much further down all lies than on the lowest canvas.</param>
    public void Draw(SKCanvas canvas, float walked, int width, int aside, float lower)
    {
        for (int i = 0; i < _tiles.Length; i++)
        {
            if (_tiles[i] is not { } tile) continue;
            var layer = Land.Layers[i];
            // the last column is shared with the next tile, so that no size leaves a gap
            int step = (int)(layer.Width * tile.Scale), y = (int)MathF.Round((layer.Top + lower) * Density - tile.Pivot.Y);
            int x = aside - Moved(i, walked) % step;
            if (x > 0) x -= step;
            for (; x < width; x += step)
                canvas.DrawImage(tile.Image, x - tile.Pivot.X, y, SKSamplingOptions.Default, layer.Opaque ? _copy : null);
        }
    }

    public void Dispose()
    {
        _shelf.Dispose();
        _copy.Dispose();
    }
}
