namespace Tarnwick.Game.Features.Summon;

/// <summary>A picture that is painted for this one place, on another thread and kept only while it shows.</summary>
/// <param name="paint">Gets the size of the place.</param>
sealed class ShelfView(string name, Func<SKSize, Picture> paint) : Node
{
    Picture? _picture;

    public bool IsPainted => !Size.IsEmpty && Image != null;

    PictureShelf.Finished? Image => Scene.Pictures.Get(name, _picture ??= paint(Size), Density);

    protected override void OnResized()
    {
        _picture = null;
        Scene.Pictures.Forget(name);
    }

    protected override void OnHidden() => Scene.Pictures.Forget(name);

    protected override void Draw(SKCanvas canvas)
    {
        if (!Size.IsEmpty && Image is { } image) Blit.Draw(canvas, image, Density, Alpha);
    }
}
