namespace Tarnwick.Game.UI;

/// <summary>
/// A large painting that takes longer than a frame, and so is made on another thread. Until it is finished the last one
/// stays, or a sketch of the first.
/// </summary>
public abstract class Scenery : Node
{
    /// <summary>Images are made for whole percents of the size; none must end before its box does.</summary>
    const float Spare = 1.01f;

    readonly record struct Work(string Name, Picture Picture);

    Work? _wanted, _shown;

    /// <summary>Names the painting; two with one name look the same.</summary>
    protected abstract string Subject { get; }

    /// <summary>Gives what paints it. That runs on any thread, and so must hold all that it needs.</summary>
    protected abstract Action<SKCanvas> Painter(SKSize size);

    /// <summary>Something quick for the first moments.</summary>
    protected virtual void Sketch(SKCanvas canvas) { }

    /// <summary>To be called when it is to look different.</summary>
    protected void PaintAnew()
    {
        _wanted = null;
        Repaint();
    }

    protected override void OnResized() => PaintAnew();

    protected override void Draw(SKCanvas canvas)
    {
        var wanted = _wanted ??= Plan();
        if (Find(wanted) is { } image)
        {
            if (_shown is { } old && old.Name != wanted.Name) Scene.Pictures.Forget(old.Name);
            _shown = wanted;
            Blit.Draw(canvas, image, Density);
        }
        else if (_shown is { } last && Find(last) is { } before) Blit.Draw(canvas, before, Density);
        else Sketch(canvas);
    }

    PictureShelf.Finished? Find(Work work) => Scene.Pictures.Get(work.Name, work.Picture, Density);

    Work Plan()
    {
        var size = new SKSize(Size.Width * Spare, Size.Height * Spare);
        return new($"{GetType().Name}/{Subject}/{Size.Width}x{Size.Height}.", new(SKRect.Create(size), SKPoint.Empty, Painter(Size)));
    }
}
