using System.Collections.Concurrent;

namespace Tarnwick.Engine;

/// <summary>
/// Finished images of pictures, by name and size. They are painted on other threads, ahead of need; whoever asks
/// too early gets nothing yet, or waits if the game has no window.
/// </summary>
public sealed class PictureShelf(IReadOnlyList<IPictureBook> books) : IDisposable
{
    static readonly Picture Nothing = new(SKRect.Create(1, 1), SKPoint.Empty, static _ => { });

    readonly record struct Place(string Name, int Percent, SKColor Tint);

    /// <summary>An image and where the picture's pivot lies in it, in pixels.</summary>
    public sealed record Finished(SKImage Image, SKPoint Pivot, float Scale)
    {
        /// <summary>The round in which somebody last asked for it.</summary>
        internal int AskedIn { get; set; }
    }

    readonly Dictionary<Place, Finished?> _finished = [];
    readonly ConcurrentQueue<(Place, Finished?)> _arrived = [];
    readonly ConcurrentQueue<Exception> _failures = [];
    readonly Dictionary<string, Picture?> _pictures = new(StringComparer.Ordinal);
    int _round;

    /// <summary>Paint at once instead of later: for tests and pictures of screens.</summary>
    public bool PaintsAtOnce { get; set; }

    /// <summary>Raised on the game's thread when images that were asked for have arrived.</summary>
    public event Action? Arrived;

    /// <summary>Raised on the game's thread when one couldn't be painted. It stays empty.</summary>
    public event Action<Exception>? Failed;

    public long Bytes { get; private set; }

    /// <summary>Each picture with all its images together.</summary>
    public IEnumerable<Held> Held =>
        from pair in _finished
        where pair.Value != null
        group pair.Value.Image.Info.BytesSize64 by pair.Key.Name into picture
        select new Held(picture.Key, picture.Sum());

    /// <summary>How often somebody asked too early.</summary>
    public int Missed { get; private set; }

    public Picture? Find(string name)
    {
        if (_pictures.TryGetValue(name, out var known)) return known;
        Picture? found = null;
        foreach (var book in books)
            if ((found = book.Find(name)) != null) break;
        return _pictures[name] = found;
    }

    /// <param name="scale">Pixels a unit of the picture.</param>
    public Finished? Get(string name, float scale, SKColor tint = default) =>
        Find(name) is { } picture ? Get(name, picture, scale, tint) : null;

    /// <summary>The image of a picture that no book holds; its name must belong to it alone.</summary>
    public Finished? Get(string name, Picture picture, float scale, SKColor tint = default)
    {
        var place = new Place(name, (int)MathF.Round(scale * 100), tint);
        if (_finished.TryGetValue(place, out var finished))
        {
            if (finished != null) finished.AskedIn = _round;
            else Missed++;
            return finished;
        }
        if (PaintsAtOnce) return Put(place, Paint(picture, place, _round));
        _finished[place] = null;
        Missed++;
        PaintLater(picture, place);
        return null;
    }

    /// <summary>Takes in what other threads finished. Once a frame.</summary>
    public void TakeIn()
    {
        if (_arrived.IsEmpty) return;
        while (_failures.TryDequeue(out var failure)) Failed?.Invoke(failure);
        while (_arrived.TryDequeue(out var arrival))
            if (arrival is (var place, { } finished)) Put(place, finished);
            else _finished.Remove(arrival.Item1);
        Arrived?.Invoke();
    }

    /// <summary>Frees the images whose names begin like this; who still needs one has it painted again.</summary>
    public void Forget(string beginning) => Forget((place, _) => place.Name.StartsWith(beginning, StringComparison.Ordinal));

    /// <summary>Frees the images of this picture alone.</summary>
    public void Free(string name) => Forget((place, _) => place.Name == name);

    /// <summary>The largest image there is of a picture. It may be freed at any time.</summary>
    public Finished? LargestOf(string name) =>
        _finished.Where(pair => pair.Key.Name == name && pair.Value != null).MaxBy(static pair => pair.Key.Percent).Value;

    /// <summary>Begins a round, in which whoever still needs an image asks for it again.</summary>
    public void BeginRound() => _round++;

    /// <summary>Frees the images that nobody has asked for in this round.</summary>
    public void ForgetUnasked() => Forget((_, finished) => finished.AskedIn < _round);

    /// <summary>Frees every image; those still needed are painted again.</summary>
    public void Clear()
    {
        foreach (var finished in _finished.Values) finished?.Image.Dispose();
        _finished.Clear();
        Bytes = 0;
    }

    /// <summary>What still waits to be painted isn't any more.</summary>
    public void Dispose()
    {
        BeginRound();
        Clear();
    }

    /// <summary>On its own, since what the lambda holds would else be allocated by every look at a finished image.</summary>
    void PaintLater(Picture picture, Place place)
    {
        int round = _round;
        // while the window's edge is dragged, most sizes are over before their turn comes
        ThreadPool.QueueUserWorkItem(_ => _arrived.Enqueue((place, round == Volatile.Read(ref _round) ? PaintIfPossible(picture, place, round) : null)));
    }

    Finished PaintIfPossible(Picture picture, Place place, int round)
    {
        try
        {
            return Paint(picture, place, round);
        }
        catch (Exception e)
        {
            _failures.Enqueue(e);
            return Paint(Nothing, place, round);
        }
    }

    void Forget(Func<Place, Finished, bool> isOver)
    {
        foreach (var (place, finished) in _finished.Where(pair => pair.Value != null && isOver(pair.Key, pair.Value)).ToArray())
        {
            _finished.Remove(place);
            Bytes -= finished!.Image.Info.BytesSize64;
            finished.Image.Dispose();
        }
    }

    Finished Put(Place place, Finished finished)
    {
        Bytes += finished.Image.Info.BytesSize64;
        _finished[place] = finished;
        return finished;
    }

    static Finished Paint(Picture picture, Place place, int round)
    {
        float scale = place.Percent / 100f;
        using var surface = Easel.For(picture.Box, scale);
        picture.Paint(surface.Canvas);
        if (place.Tint.Alpha > 0) surface.Canvas.DrawColor(place.Tint, SKBlendMode.Modulate);
        var pivot = new SKPoint((picture.Pivot.X - picture.Box.Left) * scale, (picture.Pivot.Y - picture.Box.Top) * scale);
        using var pixels = surface.PeekPixels();
        var filled = Margins.Filled(pixels);
        if (filled.IsEmpty) filled = new(0, 0, 1, 1);
        return new(surface.Snapshot(filled), pivot - new SKSize(filled.Left, filled.Top), scale) { AskedIn = round };
    }
}
