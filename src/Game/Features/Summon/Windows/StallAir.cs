using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Dark air with a light in its middle, in which the best of a summon floats.</summary>
sealed class StallAir(SKColor color) : Control
{
    protected override void Paint(SKCanvas canvas)
    {
        var heart = new SKPoint(Size.Width / 2, Size.Height * .36f);
        float reach = Size.Height * .8f;
        Ramp.Fill(canvas, Bounds, 0, Colors.Mix(Style.PlumDeep, color, .35f), Style.PlumDeep);
        using var beams = Beams.Around(heart, reach, 16, .27f, .15f, turned: .4f);
        Radiance.Glow(canvas, beams, heart, reach, color.Lit(.3f).WithAlpha(120));
        Radiance.Glow(canvas, heart, reach * .55f, color.Lit(.7f).WithAlpha(210));
        canvas.DrawCircle(heart, reach * .27f, Pens.Stroke(color.Lit(.8f).WithAlpha(120), 4));
    }
}
