using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>Beams of light that spread from the middle and fade: behind what is won or new.</summary>
public sealed class Rays : Control
{
    readonly SKColor _color;
    readonly int _beams;

    /// <param name="color">Warm light if none is given.</param>
    public Rays(SKColor? color = null, int beams = 18) => (_color, _beams) = (color ?? Style.Ray, beams);

    protected override bool FadesItself => true;

    protected override void Paint(SKCanvas canvas)
    {
        var middle = new SKPoint(Size.Width / 2, Size.Height / 2);
        float reach = Math.Max(Size.Width, Size.Height) / 2;
        using var beams = Beams.Around(middle, reach, _beams, .26f, .16f);
        Radiance.Fill(canvas, beams, middle, reach, [_color, _color.Faded(.45f), _color.Faded(0)], [0, .55f, 1]);
    }
}
