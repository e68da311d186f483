namespace Tarnwick.Game.Features.Fight;

/// <summary>
/// A movement as finished images, since copies cost a fraction of what is painted live. They are made on another thread
/// for the size that is asked for; until they are there, those of the last size stand in.
/// </summary>
/// <param name="frame">Makes the picture of each number; called on that other thread too.</param>
sealed class Film(Scene scene, int count, Func<int, Picture> frame) : IDisposable
{
    Reel? _shown, _coming;

    public int Count => count;
    public long Bytes => (_shown?.Bytes ?? 0) + (_coming?.Bytes ?? 0);

    /// <summary>When anybody last looked, in seconds of the machine's time.</summary>
    public double LastSeen { get; private set; }

    /// <param name="scale">Pixels a unit of the picture.</param>
    public PictureShelf.Finished? Get(int number, float scale)
    {
        LastSeen = scene.Clock.RealTime;
        int percent = Math.Max(1, (int)MathF.Round(scale * 100));
        if (_shown?.Percent != percent) Replace(percent);
        return (_shown ?? _coming)?[number];
    }

    /// <summary>Frees the images; whoever asks again has them made anew.</summary>
    public void Dispose()
    {
        _shown?.Dispose();
        _coming?.Dispose();
        _shown = _coming = null;
    }

    void Replace(int percent)
    {
        if (_coming?.Percent != percent)
        {
            _coming?.Dispose();
            _coming = new(scene, percent, count, frame);
        }
        if (!_coming.IsWhole) return;
        _shown?.Dispose();
        (_shown, _coming) = (_coming, null);
    }
}
