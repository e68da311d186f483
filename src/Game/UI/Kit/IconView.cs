using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>An icon in a square of its own.</summary>
public sealed class IconView : Sprite
{
    public IconView(string picture, float size)
    {
        Picture = picture;
        Width = Height = size;
    }

    public IconView(Icon icon, float size) : this(IconPictures.Name(icon), size) { }
}
