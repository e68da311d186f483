namespace Tarnwick.Engine;

/// <summary>One sound being played. All members may be used while the sound device pulls.</summary>
public sealed class Voice(SoundSource source, float volume, bool loops, float start)
{
    /// <summary>As long as a hand takes to damp a string. Less would chop off what rings.</summary>
    const float FadeFrames = Clip.Rate * .05f;

    volatile float _volume = volume;
    volatile int _played = (int)(start * Clip.Rate);
    volatile bool _stops;
    Reel? _reel;
    int _age;
    float _heard;

    public SoundSource Source => source;
    public bool Loops => loops;

    /// <summary>Seconds into the sound at which it begins.</summary>
    public float Start => start;

    public bool Ended { get; private set; }

    internal Beginning Beginning { get; init; }

    /// <summary>Too young to begin once more; that it may be over already changes nothing.</summary>
    internal bool HasJustBegun => !_stops && _age < Beginning.Pause;

    public float Volume
    {
        get => _volume;
        set => _volume = value;
    }

    /// <summary>Seconds from the sound's start.</summary>
    public float Position => (float)_played / Clip.Rate;

    /// <summary>Fades out at once, but without a click.</summary>
    public void Stop()
    {
        if (Ended) return;
        _stops = true;
        if (_reel is null) Ended = true;
    }

    /// <summary>Adds to what is there; left and right take turns. A sound that isn't made yet starts when it is.</summary>
    internal void AddTo(Span<float> frames)
    {
        int count = frames.Length / 2;
        float wanted = _stops ? Math.Max(0, _heard - count / FadeFrames) : _volume * Beginning.Share;
        if (_reel is null && !TryBegin(wanted)) return;
        if (_age < Beginning.Pause) _age += count;
        if (Ended) return;
        // a change of volume is spread, since a step in it would crackle
        _reel!.AddTo(frames, _heard, wanted);
        _heard = wanted;
        _played = _reel.Position;
        if (_stops && _heard == 0 || _reel.Ended) Ended = true;
    }

    bool TryBegin(float volume)
    {
        if (Ended) return false;
        if (source.NextTake(Beginning.IsRun) is { } take)
        {
            _reel = new(take, loops, _played);
            _heard = volume;
            return true;
        }
        source.Prepare();
        return false;
    }
}
