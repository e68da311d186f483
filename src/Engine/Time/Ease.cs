/*
 * Maps progress to an eased value: each Out curve is its In curve turned round by 1 - In(1 - t),
 * and InOut joins both, so a change to an In curve changes its partners too.
 */
namespace Tarnwick.Engine;

/// <summary>Ways from 0 to 1. Those with "Back" leave the range: not for opacity.</summary>
public static class Ease
{
    const float Overshoot = 1.70158f;

    public static float Linear(float t) => t;
    public static float InQuad(float t) => t * t;
    public static float OutQuad(float t) => 1 - InQuad(1 - t);
    public static float InOutQuad(float t) => InOut(t, InQuad);
    public static float InCubic(float t) => t * t * t;
    public static float OutCubic(float t) => 1 - InCubic(1 - t);
    public static float InQuart(float t) => t * t * t * t;
    public static float OutQuart(float t) => 1 - InQuart(1 - t);
    public static float InOutQuart(float t) => InOut(t, InQuart);
    public static float InBack(float t) => t * t * ((Overshoot + 1) * t - Overshoot);
    public static float OutBack(float t) => 1 - InBack(1 - t);
    public static float InOutSine(float t) => .5f - .5f * MathF.Cos(MathF.PI * t);

    /// <summary>
    /// Squeezes the curve into the first half and its mirror image into the second: with InQuad,
    /// .25 gives .125, .75 gives .875, and both halves meet at .5.
    /// </summary>
    static float InOut(float t, Func<float, float> way) => t < .5f ? way(t * 2) / 2 : 1 - way(2 - t * 2) / 2;
}
