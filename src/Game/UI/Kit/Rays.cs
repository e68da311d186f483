using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>Beams of light that spread from the middle and fade: behind what is won or new.</summary>
public sealed class Rays : Control
{
    const int Usual = 18;

    readonly SKColor _color;
    readonly int _beams;

    /// <param name="color">Warm light if none is given.</param>
    public Rays(SKColor? color = null, int beams = Usual) => (_color, _beams) = (color ?? Style.Ray, beams);

    protected override bool FadesItself => true;

    /// <summary>For a painting that holds more.</summary>
    public static void Paint(SKCanvas canvas, SKPoint middle, float reach, SKColor color, int count = Usual)
    {
        using var beams = Beams.Around(middle, reach, count, .26f, .16f);
        Radiance.Fill(canvas, beams, middle, reach, [color, color.Faded(.45f), color.Faded(0)], [0, .55f, 1]);
    }

    protected override void Paint(SKCanvas canvas) =>
        Paint(canvas, new(Size.Width / 2, Size.Height / 2), Math.Max(Size.Width, Size.Height) / 2, _color, _beams);
}
