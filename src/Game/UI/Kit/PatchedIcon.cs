using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>An icon on a soft square of its colour: the picture at the start of a row.</summary>
public sealed class PatchedIcon : Panel
{
    public PatchedIcon(string picture, SKColor color, float size = 50) : base(Style.Patch(color))
    {
        Width = Height = size;
        Add(new IconView(picture, size * .84f).Pinned(.5f, .5f));
    }

    public PatchedIcon(Icon icon, SKColor color, float size = 50) : this(IconPictures.Name(icon), color, size) { }
}
