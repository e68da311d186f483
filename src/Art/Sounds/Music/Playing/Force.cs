using Tarnwick.Art.Sounds.Music.Writing;

namespace Tarnwick.Art.Sounds.Music.Playing;

/// <summary>How hard a note is played. A soft one is darker, not only quieter.</summary>
public enum Force { Soft, Easy, Full }

static class Forces
{
    const float LowestEdge = 2000;

    public static Force Of(Note note) => note.Strength switch
    {
        < .55f => Force.Soft,
        < .74f => Force.Easy,
        _ => Force.Full,
    };

    /// <summary>Takes away what only a harder touch would bring out.</summary>
    public static void Shade(this Force force, Span<float> sound, float pitch)
    {
        if (force == Force.Full) return;
        float edge = Math.Max(LowestEdge, pitch * (force == Force.Soft ? 6 : 12));
        float share = 1 - MathF.Exp(-2 * MathF.PI * edge / Clip.Rate), held = 0;
        foreach (ref float sample in sound) sample = held += (sample - held) * share;
    }
}
