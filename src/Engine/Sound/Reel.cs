namespace Tarnwick.Engine;

/// <summary>Clips that follow each other without a seam: what rings on after one is heard over the start of the next.</summary>
sealed class Reel
{
    const float Unit = 1f / 32768;

    readonly Clip[] _clips;
    readonly bool _loops;
    Clip? _before;
    int _at, _frame;

    /// <param name="start">Frames that are left out.</param>
    public Reel(Clip[] clips, bool loops, int start)
    {
        (_clips, _loops, _frame, Position) = (clips, loops, start, start);
        while (!Ended && _frame >= Length) Turn();
        _before = null;
    }

    /// <summary>Frames since the first clip's start.</summary>
    public int Position { get; private set; }

    public bool Ended { get; private set; }

    bool IsLast => _at == _clips.Length - 1;

    /// <summary>Where the next clip begins. The last one of all rings out.</summary>
    int Length => Now.Frames - (IsLast && !_loops ? 0 : Now.Ring);

    Clip Now => _clips[_at];

    /// <summary>The volume moves evenly from one value to the other.</summary>
    public void AddTo(Span<float> frames, float from, float to)
    {
        float change = (to - from) / (frames.Length / 2);
        while (!frames.IsEmpty && !Ended)
        {
            int count = Math.Min(Length - _frame, frames.Length / 2);
            if (_before != null) Add(_before, _before.Frames - _before.Ring + _frame, frames[..(count * 2)], from, change);
            Add(Now, _frame, frames[..(count * 2)], from, change);
            from += change * count;
            frames = frames[(count * 2)..];
            _frame += count;
            Position += count;
            if (_frame >= Length) Turn();
        }
    }

    void Turn()
    {
        if (IsLast && (!_loops || Now.Frames == 0)) Ended = true;
        if (Ended) return;
        _frame -= Length;
        _before = Now.Ring > 0 ? Now : null;
        if (IsLast) Position = _frame;
        _at = (_at + 1) % _clips.Length;
    }

    static void Add(Clip clip, int start, Span<float> frames, float volume, float change)
    {
        int count = Math.Min(clip.Frames - start, frames.Length / 2);
        if (count <= 0) return;
        var samples = clip.Samples.Slice(start * clip.Channels, count * clip.Channels);
        int right = clip.Channels - 1, step = clip.Channels;
        volume *= Unit;
        change *= Unit;
        for (int i = 0, at = 0; at < samples.Length; i += 2, at += step)
        {
            volume += change;
            frames[i] += samples[at] * volume;
            frames[i + 1] += samples[at + right] * volume;
        }
    }
}
