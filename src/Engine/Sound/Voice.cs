namespace Tarnwick.Engine;

/// <summary>One clip being played. All members may be used while the sound device pulls.</summary>
public sealed class Voice(Clip clip, float volume, bool loops)
{
    volatile float _volume = volume;
    volatile int _frame;

    public Clip Clip => clip;
    public bool Loops => loops;
    public bool Ended { get; private set; }

    public float Volume
    {
        get => _volume;
        set => _volume = value;
    }

    /// <summary>Seconds from the clip's start.</summary>
    public float Position
    {
        get => (float)_frame / Clip.Rate;
        set => _frame = Math.Clamp((int)(value * Clip.Rate), 0, Math.Max(0, clip.Frames - 1));
    }

    public void Stop() => Ended = true;

    /// <summary>Adds to what is there; left and right take turns.</summary>
    internal void AddTo(Span<float> frames, float loudness)
    {
        int at = _frame;
        float volume = _volume * loudness;
        for (int i = 0; i + 1 < frames.Length && !Ended; i += 2)
        {
            if (at >= clip.Frames)
            {
                if (!loops || clip.Frames == 0)
                {
                    Ended = true;
                    break;
                }
                at = 0;
            }
            frames[i] += clip.Left[at] * volume;
            frames[i + 1] += clip.Right[at] * volume;
            at++;
        }
        _frame = at;
    }
}
