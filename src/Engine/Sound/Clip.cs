namespace Tarnwick.Engine;

/// <summary>A finished sound: 48 000 frames a second, 16 bits a channel. One channel plays in the middle.</summary>
public sealed class Clip
{
    public const int Rate = 48000;

    readonly short[] _samples;

    /// <summary>Takes samples from -1 to 1; both sides are equally long.</summary>
    public Clip(ReadOnlySpan<float> left, ReadOnlySpan<float> right = default)
    {
        Channels = right.IsEmpty ? 1 : 2;
        _samples = new short[left.Length * Channels];
        Take(left, 0);
        Take(right, 1);
    }

    /// <summary>Frames at its end that still sound while the next clip has begun.</summary>
    public int Ring { get; init; }

    public int Channels { get; }
    public int Frames => _samples.Length / Channels;
    public float Seconds => (float)Frames / Rate;
    public long Bytes => _samples.Length * sizeof(short);

    /// <summary>Frame after frame; two channels take turns.</summary>
    public ReadOnlySpan<short> Samples => _samples;

    void Take(ReadOnlySpan<float> sound, int channel)
    {
        int at = channel, step = Channels;
        short[] samples = _samples;
        foreach (float sample in sound)
        {
            samples[at] = (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);
            at += step;
        }
    }
}
