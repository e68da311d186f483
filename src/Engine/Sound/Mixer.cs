namespace Tarnwick.Engine;

/// <summary>Adds up all voices. A sound device pulls from it; without one, <see cref="Fill"/> is never called and all is silent.</summary>
public sealed class Mixer
{
    readonly List<Voice> _voices = [];

    public float Loudness { get; set; } = 1;

    public IReadOnlyList<Voice> Playing
    {
        get
        {
            lock (_voices) return [.. _voices];
        }
    }

    public Voice Play(Clip clip, float volume = 1, bool loops = false)
    {
        var voice = new Voice(clip, volume, loops);
        lock (_voices) _voices.Add(voice);
        return voice;
    }

    /// <summary>The next frames, left and right in turn. Called on the device's thread.</summary>
    public void Fill(Span<float> frames)
    {
        frames.Clear();
        lock (_voices)
        {
            foreach (var voice in _voices) voice.AddTo(frames, Loudness);
            _voices.RemoveAll(static voice => voice.Ended);
        }
        foreach (ref float sample in frames) sample = Math.Clamp(sample, -1, 1);
    }
}
