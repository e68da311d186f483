namespace Tarnwick.Art.Effects;

/// <summary>Cuts the time of a film into the times of its parts.</summary>
static class Moments
{
    /// <summary>0 before the part begins, 1 after it has ended.</summary>
    public static float Part(this float t, float from, float to) => Math.Clamp((t - from) / (to - from), 0, 1);

    /// <summary>Full until the given moment, then fading to nothing at the end.</summary>
    public static float Fade(this float t, float from) => 1 - t.Part(from, 1);

    /// <summary>There and back: 0, 1, 0.</summary>
    public static float Swell(this float t) => MathF.Sin(Math.Clamp(t, 0, 1) * MathF.PI);
}
