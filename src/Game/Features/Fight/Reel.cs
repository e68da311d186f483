/*
 * Paints a film's frames into one shelf, at once or on another thread, while the indexer already
 * hands out those that are done and null for the rest. Dispose and the painter each set their own
 * flag, then look at the other's, so the shelf isn't freed under a running painter.
 */
using System.Globalization;

namespace Tarnwick.Game.Features.Fight;

/// <summary>All images of a film at one size. They arrive one after the other.</summary>
sealed class Reel : IDisposable
{
    readonly PictureShelf _shelf = new([]) { PaintsAtOnce = true };
    readonly PictureShelf.Finished?[] _frames;
    volatile bool _isWhole, _isGone;

    public Reel(Scene scene, int percent, int count, Func<int, Picture> frame)
    {
        Percent = percent;
        _frames = new PictureShelf.Finished?[count];
        if (scene.Pictures.PaintsAtOnce) Paint(frame);
        else scene.WorkElsewhere(() => Paint(frame));
    }

    public int Percent { get; }
    public bool IsWhole => _isWhole;
    public long Bytes => _shelf.Bytes;

    public PictureShelf.Finished? this[int number] => Volatile.Read(ref _frames[number]);

    /// <summary>What is still being painted is freed by its painter.</summary>
    public void Dispose()
    {
        _isGone = true;
        if (_isWhole) Free();
    }

    void Paint(Func<int, Picture> frame)
    {
        for (int i = 0; i < _frames.Length && !_isGone; i++)
            Volatile.Write(ref _frames[i], _shelf.Get(i.ToString(CultureInfo.InvariantCulture), frame(i), Percent / 100f));
        // Set after a loop that _isGone cut short too: it means that painting is over, not that
        // each frame exists.
        _isWhole = true;
        if (_isGone) Free();
    }

    void Free()
    {
        lock (_shelf) _shelf.Dispose();
    }
}
