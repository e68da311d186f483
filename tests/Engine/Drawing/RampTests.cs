namespace Tarnwick.Engine;

public class RampTests
{
    /// <summary>Half transparent, at a size of its own, and partly outside the canvas.</summary>
    [Theory]
    [InlineData(255, 255, 1, 10)]
    [InlineData(40, 220, .7f, -12)]
    [InlineData(0, 130, 1.6f, 30)]
    public void A_ramp_looks_as_Skia_draws_it(byte top, byte bottom, float scale, float left)
    {
        SKColor from = SKColors.Coral.WithAlpha(top), to = SKColors.MidnightBlue.WithAlpha(bottom);
        var box = SKRect.Create(left, 8, 70, 60);
        using SKImage ours = Paint(canvas => Ramp.Fill(canvas, box, 12, from, to)), theirs = Paint(canvas => canvas.DrawRoundRect(box, 12, 12, Pens.Ramp(from, to, box.Top, box.Bottom)));
        using SKPixmap one = ours.PeekPixels(), other = theirs.PeekPixels();
        var (first, second) = (one.GetPixelSpan().ToArray(), other.GetPixelSpan().ToArray());
        Assert.InRange(first.Zip(second, static (a, b) => Math.Abs(a - b)).Max(), 0, 3);

        SKImage Paint(Action<SKCanvas> paint)
        {
            using var surface = SKSurface.Create(new SKImageInfo(100, 100, SKColorType.Bgra8888, SKAlphaType.Premul));
            surface.Canvas.Scale(scale);
            paint(surface.Canvas);
            return surface.Snapshot();
        }
    }
}
