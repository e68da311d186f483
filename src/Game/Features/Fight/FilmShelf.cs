using Tarnwick.Art.Effects;

namespace Tarnwick.Game.Features.Fight;

/// <summary>
/// The films of a fight by name. When they take too much memory, those that nobody has looked at for the longest time
/// give their images back.
/// </summary>
sealed class FilmShelf : IDisposable
{
    const float IconSize = 72;
    const double InUse = 1, SweepsEvery = .25;

    /// <summary>
    /// What a late fight was seen to need, and a fifth more: 53 MB at 1280x720, 85 at 1920x1080, 338 at 3840x2160. With
    /// less, its monsters would be painted anew in each wave.
    /// </summary>
    const double AtAnySize = 24e6, AtFullSize = 90e6;

    readonly Scene _scene = RunningGame.Current.Get<Scene>();
    readonly Dictionary<string, Film> _films = [];
    readonly EffectFilms _effects = new();
    readonly Dictionary<string, Light?> _lights = [];
    double _nextSweep;

    /// <summary>The first look at effects and signs makes the lists of all, which takes a while: better before the first blow falls.</summary>
    public void Prepare() => ThreadPool.QueueUserWorkItem(_ =>
    {
        _effects.Find("");
        new EffectPictures().Find("");
        DamageGlyphs.Advance(NumberStyle.All[0].Name, DamageGlyphs.Signs[0]);
    });

    /// <summary>The memory that all images take.</summary>
    public long Bytes => _films.Values.Sum(static film => film.Bytes);

    public Film Get(string name, int count, Func<int, Picture> frame) =>
        _films.TryGetValue(name, out var film) ? film : _films[name] = new(_scene, count, frame);

    /// <summary>A film of light; null where there is none of this name.</summary>
    public Light? GetLight(string name)
    {
        if (_lights.TryGetValue(name, out var light)) return light;
        return _lights[name] = _effects.Find(name) is { } effect ? new(effect, Get(name, effect.Frames, effect.Frame)) : null;
    }

    /// <summary>A film that no book holds; its name must belong to it alone.</summary>
    public Light GetLight(string name, Func<EffectFilm> make)
    {
        if (_lights.GetValueOrDefault(name) is { } known) return known;
        var effect = make();
        return _lights[name] = new(effect, Get(name, effect.Frames, effect.Frame));
    }

    /// <summary>An icon that rocks in the air.</summary>
    public Light? GetIcon(string name) => _scene.Pictures.Find(name) is { } icon ? GetLight(name, () => Rocking(icon)) : null;

    public void Sweep()
    {
        double now = _scene.Clock.RealTime;
        if (now < _nextSweep) return;
        _nextSweep = now + SweepsEvery;
        double density = _scene.View.Density, most = AtAnySize + AtFullSize * density * density;
        while (Bytes > most && LeastWanted(now - InUse) is { } film) film.Dispose();
    }

    Film? LeastWanted(double before)
    {
        Film? least = null;
        foreach (var film in _films.Values)
            if (film.Bytes > 0 && film.LastSeen < (least?.LastSeen ?? before)) least = film;
        return least;
    }

    static EffectFilm Rocking(Picture icon)
    {
        float fit = IconSize / Math.Max(icon.Box.Width, icon.Box.Height);
        return EffectFilm.Around(.6f, IconSize, IconSize, (canvas, t) =>
        {
            canvas.RotateDegrees(MathF.Sin(t * MathF.Tau) * 9);
            canvas.Scale(fit);
            canvas.Translate(-icon.Box.MidX, -icon.Box.MidY);
            icon.Paint(canvas);
        }, loops: true);
    }

    public void Dispose()
    {
        foreach (var film in _films.Values) film.Dispose();
    }
}
