using Tarnwick.Art.Effects;

namespace Tarnwick.Game.Battle.View;

/// <summary>A film of light and its images.</summary>
sealed record Light(EffectFilm Effect, Film Film)
{
    public float Seconds => Effect.Seconds;
    public bool Loops => Effect.Loops;

    public PictureShelf.Finished? At(float age, float scale)
    {
        int frame = (int)(age / Effect.Seconds * Film.Count);
        return Film.Get(Effect.Loops ? frame % Film.Count : Math.Min(frame, Film.Count - 1), scale);
    }
}
