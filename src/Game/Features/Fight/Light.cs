using Tarnwick.Art.Effects;

namespace Tarnwick.Game.Features.Fight;

/// <summary>A film of light and its images.</summary>
sealed record Light(EffectFilm Effect, Film Film)
{
    /// <summary>Pixels a frame; a larger one is soft enough to be kept at half its size.</summary>
    const float Sharp = 260 * 260;

    public float Seconds => Effect.Seconds;
    public bool Loops => Effect.Loops;

    public PictureShelf.Finished? At(float age, float scale)
    {
        int frame = (int)(age / Effect.Seconds * Film.Count);
        if (Effect.Box.Width * Effect.Box.Height * scale * scale > Sharp) scale /= 2;
        return Film.Get(Effect.Loops ? frame % Film.Count : Math.Min(frame, Film.Count - 1), scale);
    }
}
