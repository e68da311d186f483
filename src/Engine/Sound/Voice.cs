namespace Tarnwick.Engine;

/// <summary>One sound being played. All members may be used while the sound device pulls.</summary>
public sealed class Voice(SoundSource source, float volume, bool loops, float start)
{
    const float Unit = 1f / 32768;

    volatile float _volume = volume;
    volatile int _frame = (int)(start * Clip.Rate);
    volatile bool _stops;
    Clip? _clip;
    float _heard;

    public SoundSource Source => source;
    public bool Loops => loops;

    /// <summary>Seconds into the sound at which it begins.</summary>
    public float Start => start;

    /// <summary>Nobody has heard anything of it yet.</summary>
    public bool Waits => _clip is null;
    public bool Ended { get; private set; }

    public float Volume
    {
        get => _volume;
        set => _volume = value;
    }

    /// <summary>Seconds from the sound's start.</summary>
    public float Position => (float)_frame / Clip.Rate;

    /// <summary>Fades out within the next few milliseconds, so that no click is left.</summary>
    public void Stop()
    {
        _stops = true;
        if (_clip is null) Ended = true;
    }

    /// <summary>Adds to what is there; left and right take turns. A sound that isn't made yet starts when it is.</summary>
    internal void AddTo(Span<float> frames)
    {
        float wanted = _stops ? 0 : _volume;
        if (_clip is null)
        {
            _clip = source.Clip;
            _heard = wanted;
            if (_clip is null)
            {
                source.Prepare();
                return;
            }
        }
        Add(_clip, frames, wanted);
        if (_stops) Ended = true;
    }

    void Add(Clip clip, Span<float> frames, float wanted)
    {
        // a change of volume is spread, since a step in it would crackle
        float change = (wanted - _heard) / (frames.Length / 2);
        while (!frames.IsEmpty && !Ended)
        {
            int count = Math.Clamp(clip.Frames - _frame, 0, frames.Length / 2);
            AddRun(clip.Samples.Slice(_frame * clip.Channels, count * clip.Channels), frames[..(count * 2)], change);
            frames = frames[(count * 2)..];
            _frame += count;
            if (_frame < clip.Frames) continue;
            if (loops && clip.Frames > 0) _frame = 0;
            else Ended = true;
        }
        _heard = wanted;
    }

    void AddRun(ReadOnlySpan<short> samples, Span<float> frames, float change)
    {
        int right = samples.Length < frames.Length ? 0 : 1, step = right + 1;
        float volume = _heard * Unit;
        change *= Unit;
        for (int i = 0, at = 0; i + 1 < frames.Length && at + right < samples.Length; i += 2, at += step)
        {
            volume += change;
            frames[i] += samples[at] * volume;
            frames[i + 1] += samples[at + right] * volume;
        }
        _heard = volume / Unit;
    }
}
