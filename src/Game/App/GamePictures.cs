using Tarnwick.Art.Icons;

namespace Tarnwick.Game;

/// <summary>All books of pictures, in the order they are asked.</summary>
static class GamePictures
{
    public static readonly IPictureBook[] Books = [new IconPictures()];
}
