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
        AssertAlike(
            SKMatrix.CreateScale(scale, scale),
            canvas => Ramp.Fill(canvas, box, 12, from, to),
            canvas => canvas.DrawRoundRect(box, 12, 12, Pens.Ramp(from, to, box.Top, box.Bottom)));
    }

    [Theory]
    [InlineData(.7f, 5)]
    [InlineData(-1.3f, 90)]
    public void A_shape_looks_as_Skia_draws_it_even_mirrored(float across, float left)
    {
        using var leaf = SKPath.ParseSvgPathData("M-20,40 C0,-10 50,0 60,30 C50,90 10,80 -20,40Z");
        AssertAlike(
            new SKMatrix(across, 0, left, 0, 1.2f, 6, 0, 0, 1),
            canvas => Ramp.Fill(canvas, leaf, SKColors.Coral, SKColors.MidnightBlue),
            canvas => canvas.DrawPath(leaf, Pens.Ramp(SKColors.Coral, SKColors.MidnightBlue, leaf.Bounds.Top, leaf.Bounds.Bottom)));
    }

    /// <summary>But for the noise that keeps stripes away.</summary>
    static void AssertAlike(SKMatrix place, Action<SKCanvas> ours, Action<SKCanvas> theirs)
    {
        using SKImage first = Paint(ours), second = Paint(theirs);
        using SKPixmap one = first.PeekPixels(), other = second.PeekPixels();
        Assert.InRange(one.GetPixelSpan().ToArray().Zip(other.GetPixelSpan().ToArray(), static (a, b) => Math.Abs(a - b)).Max(), 0, 3);

        SKImage Paint(Action<SKCanvas> paint)
        {
            using var surface = SKSurface.Create(new SKImageInfo(100, 100, SKColorType.Bgra8888, SKAlphaType.Premul));
            surface.Canvas.SetMatrix(place);
            paint(surface.Canvas);
            return surface.Snapshot();
        }
    }
}
