namespace Tarnwick.Game.Battle.View;

/// <summary>
/// A movement as finished images, since copies cost a fraction of what is painted live. They are made on other threads
/// for the size that is asked for; until they are there, those of the last size stand in.
/// </summary>
sealed class Film(Scene scene, string name, int count, Func<int, Picture> frame) : IDisposable
{
    Reel? _shown, _coming;

    public int Count => count;

    /// <summary>When anybody last looked, in seconds of the machine's time.</summary>
    public double LastSeen { get; private set; }

    /// <param name="scale">Pixels a unit of the picture.</param>
    public PictureShelf.Finished? Get(int number, float scale)
    {
        LastSeen = scene.Clock.RealTime;
        int percent = Math.Max(1, (int)MathF.Round(scale * 100));
        if (_shown?.Percent != percent) Replace(percent, scene.Pictures.PaintsAtOnce);
        return (_shown ?? _coming)?.Frames[number];
    }

    /// <summary>Frees the images; whoever asks again has them made anew.</summary>
    public void Dispose()
    {
        _shown?.Dispose();
        _coming?.Dispose();
        _shown = _coming = null;
    }

    void Replace(int percent, bool atOnce)
    {
        if (_coming?.Percent != percent)
        {
            _coming?.Dispose();
            _coming = new(name, count, frame, percent, atOnce);
        }
        if (!_coming.TakeIn()) return;
        _shown?.Dispose();
        (_shown, _coming) = (_coming, null);
    }

    /// <summary>All images of one size.</summary>
    sealed class Reel : IDisposable
    {
        readonly PictureShelf _shelf;
        readonly (string Name, Picture Picture)[] _frames;

        public Reel(string name, int count, Func<int, Picture> frame, int percent, bool atOnce)
        {
            _shelf = new([]) { PaintsAtOnce = atOnce };
            _frames = [.. Enumerable.Range(0, count).Select(number => ($"{name}/{number}", frame(number)))];
            Frames = new PictureShelf.Finished?[count];
            Percent = percent;
        }

        public int Percent { get; }
        public PictureShelf.Finished?[] Frames { get; }

        /// <summary>Asks for what is missing and tells whether all is there.</summary>
        public bool TakeIn()
        {
            _shelf.TakeIn();
            bool isWhole = true;
            for (int i = 0; i < Frames.Length; i++)
            {
                Frames[i] ??= _shelf.Get(_frames[i].Name, _frames[i].Picture, Percent / 100f);
                isWhole &= Frames[i] != null;
            }
            return isWhole;
        }

        public void Dispose() => _shelf.Dispose();
    }
}
