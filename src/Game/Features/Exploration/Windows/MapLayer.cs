using Tarnwick.Art.Maps;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>One painted layer of a map, with the sea beyond its edges.</summary>
sealed class MapLayer : Sprite
{
    public MapLayer(string picture)
    {
        Picture = picture;
        (Width, Height, Pin) = (MapPictures.Box.Width, MapPictures.Box.Height, new(.5f, .5f));
    }
}
