namespace Tarnwick.Engine;

/// <summary>One sound being played. All members may be used while the sound device pulls.</summary>
public sealed class Voice(SoundSource source, float volume, bool loops, float start)
{
    /// <summary>An ear takes beginnings that are closer than this for a buzz, not for blows.</summary>
    const int LeastGap = Clip.Rate * 9 / 100;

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

    /// <summary>Too young to begin once more; that it may be over already changes nothing.</summary>
    internal bool HasJustBegun => !_stops && _age < LeastGap;

    public float Volume
    {
        get => _volume;
        set => _volume = value;
    }

    /// <summary>Seconds from the sound's start.</summary>
    public float Position => (float)_played / Clip.Rate;

    /// <summary>Fades out within the next few milliseconds, so that no click is left.</summary>
    public void Stop()
    {
        if (Ended) return;
        _stops = true;
        if (_reel is null) Ended = true;
    }

    /// <summary>Adds to what is there; left and right take turns. A sound that isn't made yet starts when it is.</summary>
    internal void AddTo(Span<float> frames)
    {
        float wanted = _stops ? 0 : _volume;
        if (_reel is null && !TryBegin(wanted)) return;
        if (_age < LeastGap) _age += frames.Length / 2;
        if (Ended) return;
        // a change of volume is spread, since a step in it would crackle
        _reel!.AddTo(frames, _heard, wanted);
        _heard = wanted;
        _played = _reel.Position;
        if (_stops || _reel.Ended) Ended = true;
    }

    bool TryBegin(float volume)
    {
        if (Ended) return false;
        if (source.NextTake() is { } take)
        {
            _reel = new(take, loops, _played);
            _heard = volume;
            return true;
        }
        source.Prepare();
        return false;
    }
}
