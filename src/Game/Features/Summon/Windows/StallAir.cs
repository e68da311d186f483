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
        canvas.DrawRect(Bounds, Pens.Ramp(Colors.Mix(Style.PlumDeep, color, .35f), Style.PlumDeep, 0, Size.Height));
        using var beams = Beams.Around(heart, reach, 16, .27f, .15f, turned: .4f);
        canvas.DrawPath(beams, Pens.Glow(color.Lit(.3f).WithAlpha(120), heart.X, heart.Y, reach));
        canvas.DrawCircle(heart, reach * .55f, Pens.Glow(color.Lit(.7f).WithAlpha(210), heart.X, heart.Y, reach * .55f));
        canvas.DrawCircle(heart, reach * .27f, Pens.Stroke(color.Lit(.8f).WithAlpha(120), 4));
    }
}
