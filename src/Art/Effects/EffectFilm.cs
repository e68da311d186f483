namespace Tarnwick.Art.Effects;

/// <summary>
/// A short film of light. Paint draws its moment from 0 to 1 around 0,0 in the units of the fight (a heroine is 360 high);
/// it may be called live or baked into frames. One that loops ends as it begins.
/// </summary>
public sealed record EffectFilm(float Seconds, SKRect Box, Action<SKCanvas, float> Paint, bool Loops = false)
{
    /// <summary>How many pictures show the film well.</summary>
    public int Frames => Math.Clamp((int)MathF.Round(Seconds * 16), 5, 16);

    /// <summary>One of its frames, for those who keep them as images.</summary>
    public Picture Frame(int number) =>
        new(Box, SKPoint.Empty, canvas => Paint(canvas, (number + (Loops ? 0 : .5f)) / Frames));

    public static EffectFilm Around(float seconds, float width, float height, Action<SKCanvas, float> paint, bool loops = false) =>
        new(seconds, new SKRect(-width / 2, -height / 2, width / 2, height / 2), paint, loops);
}
