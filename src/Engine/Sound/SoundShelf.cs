namespace Tarnwick.Engine;

/// <summary>Sounds by path. Effects are kept for good, of the music only what was heard last.</summary>
public sealed class SoundShelf(ISoundBook book)
{
    /// <summary>The one that fades out and the one that follows; each takes 20 to 40 MB.</summary>
    const int MostTracks = 2;

    readonly Dictionary<string, SoundSource?> _sources = new(StringComparer.Ordinal);
    readonly List<string> _tracks = [];

    /// <summary>The sounds that have been made.</summary>
    public IEnumerable<Held> Held =>
        from sound in _sources
        let bytes = sound.Value?.Bytes ?? 0
        where bytes > 0
        select new Held(sound.Key, bytes);

    /// <summary>Nothing for a path that no book knows.</summary>
    public SoundSource? Find(string path)
    {
        if (!_sources.TryGetValue(path, out var source))
            source = _sources[path] = book.Find(path) is { } recipe ? new(recipe) : null;
        if (source is { IsMusic: true }) KeepLatest(path);
        return source;
    }

    /// <summary>Makes all effects, one after another on one other thread, so that the first of each is heard in time.</summary>
    public void PrepareEffects()
    {
        SoundSource[] effects = [.. book.Effects.Select(path => Find(path)!)];
        ThreadPool.QueueUserWorkItem(static effects => Array.ForEach(effects, static effect => effect.PrepareHere()), effects, preferLocal: false);
    }

    /// <summary>Who plays it still has it; the next one to ask has it made again.</summary>
    public void Free(string path)
    {
        _sources.Remove(path);
        _tracks.Remove(path);
    }

    void KeepLatest(string path)
    {
        _tracks.Remove(path);
        _tracks.Add(path);
        if (_tracks.Count <= MostTracks) return;
        Free(_tracks[0]);
    }
}
