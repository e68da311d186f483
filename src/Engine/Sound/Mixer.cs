using Tarnwick.Engine.Synth;

namespace Tarnwick.Engine;

/// <summary>Adds up all voices. A sound device pulls from it; without one, <see cref="Fill"/> is never called, and no sound is even made.</summary>
public sealed class Mixer
{
    readonly List<Voice> _voices = [];
    volatile bool _isHeard;
    long _frame;

    /// <summary>A device pulls. Only then it is worth making sounds ahead of need.</summary>
    public bool IsHeard => _isHeard;

    public IReadOnlyList<Voice> Playing
    {
        get
        {
            lock (_voices) return [.. _voices.Where(static voice => !voice.Ended)];
        }
    }

    /// <summary>A sound that has just begun doesn't begin again: it would only be louder, or buzz.</summary>
    public Voice Play(SoundSource source, float volume = 1, bool loops = false, float start = 0)
    {
        lock (_voices)
        {
            RemoveEnded();
            foreach (var other in _voices)
                if (other.HasJustBegun && other.Source == source && other.Loops == loops && other.Start == start) return other;
            var voice = new Voice(source, volume, loops, start) { Beginning = source.Begin(_frame) };
            _voices.Add(voice);
            return voice;
        }
    }

    /// <summary>The next frames, left and right in turn. Called on the device's thread.</summary>
    public void Fill(Span<float> frames)
    {
        _isHeard = true;
        frames.Clear();
        lock (_voices)
        {
            foreach (var voice in _voices) voice.AddTo(frames);
            RemoveEnded();
            _frame += frames.Length / 2;
        }
        Limiter.Apply(frames, gain: 1);
    }

    void RemoveEnded() => _voices.RemoveAll(static voice => voice.Ended && !voice.HasJustBegun);
}
