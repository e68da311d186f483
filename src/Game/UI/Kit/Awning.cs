using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>The striped roof of a stall, as wide as its place.</summary>
public sealed class Awning : Control
{
    const float Stripe = 72, Hem = 24;

    readonly SKColor _color;

    public Awning(SKColor color, float height = 70)
    {
        _color = color;
        Height = height;
    }

    protected override SKRect Painted => SKRect.Inflate(Bounds, 0, Hem);

    protected override void Paint(SKCanvas canvas)
    {
        var ink = new Ink(canvas) { Line = 3.5f, Relief = 6, Ramps = true };
        int stripes = Math.Max(2, (int)MathF.Round(Size.Width / Stripe));
        float each = (Size.Width + 16) / stripes, straight = Size.Height - Hem;
        for (int i = 0; i < stripes; i++)
        {
            float x = -8 + i * each;
            using var outline = new SKPathBuilder();
            outline.MoveTo(x, -10);
            outline.LineTo(x + each, -10);
            outline.LineTo(x + each, straight);
            outline.ArcTo(new SKRect(x, straight - Hem, x + each, straight + Hem), 0, 180, false);
            outline.Close();
            using var cloth = outline.Detach();
            ink.Shape(cloth, i % 2 == 0 ? _color.Lit(.1f) : Style.PaperDeep.Lit(.5f));
        }
        Ramp.Fill(canvas, SKRect.Create(Size.Width, Hem), 0, Style.PlumDeep.WithAlpha(90), Style.PlumDeep.WithAlpha(0));
    }
}
