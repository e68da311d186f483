using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>What cards are dealt on: a warm light with beams that stand still, and stars towards the edges.</summary>
sealed class RevealSky : Control
{
    const int Stars = 46;

    protected override void Paint(SKCanvas canvas)
    {
        var heart = new SKPoint(Size.Width / 2, Size.Height * .44f);
        float reach = MathF.Sqrt(Size.Width * Size.Width + Size.Height * Size.Height) / 2 + 60;
        Radiance.Fill(canvas, Bounds, heart, reach, Style.SummonSky, [0, .18f, .44f, .78f, 1]);
        using (var beams = Beams.Around(heart, reach, 20, .27f, .17f, turned: .3f)) canvas.DrawPath(beams, Pens.Fill(Style.White.WithAlpha(44)));
        Ramp.Fill(canvas, new(0, Size.Height * .6f, Size.Width, Size.Height), 0, Style.PlumDeep.WithAlpha(0), Style.PlumDeep.WithAlpha(190));
        for (int i = 0; i < Stars; i++)
        {
            float x = i * .618f % 1 * Size.Width, y = i * .379f % 1 * Size.Height, size = 5 + i * 7 % 13;
            new Ink(canvas).Glint(x, y, size, Style.Ray);
        }
    }
}
