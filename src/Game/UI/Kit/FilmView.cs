using Tarnwick.Art.Effects;

namespace Tarnwick.Game.UI;

/// <summary>The pictures of a short film of light, found on the shelf by its name.</summary>
public sealed class FilmReel(string name)
{
    static readonly EffectFilms Films = new();

    public EffectFilm Film { get; } = Films.Find(name) ?? throw new ArgumentException($"No film '{name}'.");

    (string Name, Picture Picture)[] Frames => field ??= [.. Enumerable.Range(0, Film.Frames).Select(number => ($"{name}/{number}", Film.Frame(number)))];

    /// <summary>Asks for all its pictures, and tells whether they are there.</summary>
    public bool IsPainted(PictureShelf shelf, float density)
    {
        bool isPainted = true;
        foreach (var (frame, picture) in Frames) isPainted &= shelf.Get(frame, picture, density) != null;
        return isPainted;
    }

    public PictureShelf.Finished? At(float seconds, PictureShelf shelf, float density)
    {
        var (frame, picture) = Frames[(int)(seconds / Film.Seconds * Frames.Length) % Frames.Length];
        return shelf.Get(frame, picture, density);
    }
}

/// <summary>Plays a film around the node's place. One that doesn't loop is gone after its end.</summary>
public sealed class FilmView(FilmReel reel) : Node
{
    float _time;

    public override float Density => base.Density * ScaleX;

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        if (!reel.Film.Loops && _time >= reel.Film.Seconds) Destroy();
        else Parent?.Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (reel.At(_time, Scene.Pictures, Density) is { } image) Blit.Draw(canvas, image, Density, Alpha);
        // at its first showing its pictures aren't there yet
        else reel.Film.Paint(canvas, _time / reel.Film.Seconds % 1);
    }
}
