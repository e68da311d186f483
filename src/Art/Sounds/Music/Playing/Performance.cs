using Tarnwick.Art.Sounds.Music.Writing;
using Tarnwick.Engine.Synth;

namespace Tarnwick.Art.Sounds.Music.Playing;

/// <summary>
/// What people make of a score: phrases swell, second eighths swing, a chord is strummed, and nobody is quite on time.
/// </summary>
public static class Performance
{
    /// <summary>Seconds.</summary>
    const float Strum = .011f, MostLate = .014f, MostLateRhythm = .004f;
    const float Swell = .14f, Unevenness = .07f;

    public static List<Note> Of(Score score, Part part, Groove groove, float secondsPerBeat)
    {
        var chance = new Noise((uint)part + 1);
        var played = new List<Note>();
        float last = -1;
        int above = 0;
        foreach (var note in score.Of(part))
        {
            above = note.Start == last ? above + 1 : 0;
            last = note.Start;
            float late = (part is Part.Drums or Part.Bass ? MostLateRhythm : MostLate) * MathF.Abs(chance.Next()) + above * Strum;
            played.Add(note with
            {
                Start = note.Start + Swing(note, groove) + late / secondsPerBeat,
                Strength = note.Strength * (1 - Swell * (1 - Height(note, score)) + Unevenness * chance.Next()),
            });
        }
        return played;
    }

    static float Swing(Note note, Groove groove) => MathF.Abs(note.Start % 1 - .5f) < .01f ? groove.Swing : 0;

    /// <summary>From 0 at both ends of a phrase to 1 in its middle.</summary>
    static float Height(Note note, Score score) => MathF.Sin(note.Start / (4 * score.BeatsPerBar) % 1 * MathF.PI);
}
