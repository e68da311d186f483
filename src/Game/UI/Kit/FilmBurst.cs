using Tarnwick.Art.Effects;

namespace Tarnwick.Game.UI;

/// <summary>
/// A short film of light over a control; it plays once and is gone. Another one over the same control takes its place, but
/// the same one only once half of it was seen: a held button asks for sixty a second.
/// </summary>
public sealed class FilmBurst : Node
{
    static readonly EffectFilms Films = new();

    readonly EffectFilm _film;
    float _seconds;

    FilmBurst(EffectFilm film)
    {
        _film = film;
        Pin = new(.5f, .5f);
        Width = Height = 0;
    }

    /// <param name="name">The film's name, such as "Prefabs/Job_lv_up0".</param>
    /// <param name="size">How much larger it is than it was made.</param>
    public static void Play(Node over, string name, float size = 1)
    {
        if (Films.Find(name) is not { } film) return;
        var last = over.Kids.OfType<FilmBurst>().FirstOrDefault();
        if (last?._film == film && last._seconds < film.Seconds / 2) return;
        last?.Destroy();
        over.Add(new FilmBurst(film) { Scale = size });
    }

    protected override void OnFrame()
    {
        _seconds += Scene.Clock.RealDelta;
        Parent?.Repaint();
        if (_seconds >= _film.Seconds) Destroy();
    }

    protected override void OnHidden() => Destroy();

    protected override void Draw(SKCanvas canvas) => _film.Paint(canvas, Math.Min(1, _seconds / _film.Seconds));
}
