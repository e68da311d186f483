using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>
/// Large soft parts are painted bent to several sides instead of being turned: a finished image that only moves
/// costs a thirtieth of one that turns.
/// </summary>
static class Sway
{
    /// <summary>How far the loose end stands aside. The part at rest comes first: it shows until the others are painted.</summary>
    static readonly float[] Steps = [0, -2, 2, -4, 4, -8, 8, -14, 14, -22, 22];

    public static int Nearest(float aside)
    {
        int best = 0;
        for (int i = 1; i < Steps.Length; i++)
            if (MathF.Abs(Steps[i] - aside) < MathF.Abs(Steps[best] - aside)) best = i;
        return best;
    }

    public static float Of(int variant) => Steps[variant];

    /// <summary>The part with its loose end at each step; it holds fast at one height.</summary>
    public static Picture[] Bent(SKRect box, float fastAt, float looseAt, Action<Ink> draw) => Each(box, draw, (canvas, aside) =>
    {
        canvas.Translate(0, fastAt);
        canvas.Skew(aside / (looseAt - fastAt), 0);
        canvas.Translate(0, -fastAt);
    });

    /// <summary>The part spread and folded to both sides, like wings.</summary>
    public static Picture[] Spread(SKRect box, Action<Ink> draw) => Each(box, draw, (canvas, aside) => canvas.Scale(1 + aside * .012f, 1));

    static Picture[] Each(SKRect box, Action<Ink> draw, Action<SKCanvas, float> bend) =>
        [.. Steps.Select(aside => new Picture(box, SKPoint.Empty, canvas =>
        {
            bend(canvas, aside);
            draw(HeroineModel.Pen(canvas));
        }))];
}
