namespace Tarnwick.Engine;

public class TurnedTests
{
    const int Side = 96;

    /// <summary>What Skia draws itself, but for the edges, which are smooth here.</summary>
    [Theory]
    [InlineData(7, 1, 1, 48, 48)]
    [InlineData(90, 1, 1, 48, 48)]
    [InlineData(181, 1.4f, .6f, 40, 52)]
    [InlineData(-33, -1, 1, 48, 48)]
    [InlineData(20, 3, 3, 90, -30)]
    [InlineData(45, 1, 1, 400, 48)]
    public void A_turned_image_looks_as_Skia_draws_it(float degrees, float across, float down, float x, float y)
    {
        using var image = Paint(static canvas =>
        {
            canvas.Clear(SKColors.Teal);
            canvas.DrawCircle(22, 30, 14, Pens.Fill(SKColors.Orange.WithAlpha(140)));
            canvas.DrawRect(30, 4, 9, 50, Pens.Fill(SKColors.White));
        }, 60);
        using var ours = Paint(canvas =>
        {
            Turn(canvas);
            Turned.Draw(canvas, image, Pens.Fill(SKColors.White.WithAlpha(200)));
        });
        using var theirs = Paint(canvas =>
        {
            Turn(canvas);
            canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), Pens.Fill(SKColors.White.WithAlpha(200)));
        });
        using SKPixmap one = ours.PeekPixels(), other = theirs.PeekPixels();
        int differ = Enumerable.Range(0, Side * Side).Count(i => !IsNear(one.GetPixelColor(i % Side, i / Side), other.GetPixelColor(i % Side, i / Side)));
        Assert.InRange(differ, 0, Side * 4);

        void Turn(SKCanvas canvas)
        {
            canvas.Translate(x, y);
            canvas.RotateDegrees(degrees);
            canvas.Scale(across, down);
            canvas.Translate(-30, -30);
        }
    }

    /// <summary>On a thread that has drawn nothing yet, where no room is left over from other images.</summary>
    [Fact]
    public void What_only_touches_the_edge_draws_nothing()
    {
        Exception? failure = null;
        var thread = new Thread(() => failure = Record.Exception(static () =>
        {
            using var image = Paint(static canvas => canvas.Clear(SKColors.Teal), 60);
            using var drawn = Paint(canvas =>
            {
                canvas.SetMatrix(new SKMatrix(0, -1, Side + 1 + image.Height, 1, 0, 18, 0, 0, 1));
                Turned.Draw(canvas, image, Pens.Fill(SKColors.White));
                canvas.SetMatrix(SKMatrix.Identity);
                Ramp.Fill(canvas, SKRect.Create(Side, 18, 60, 60), 4, SKColors.Teal, SKColors.Orange);
            });
        }));
        thread.Start();
        thread.Join();
        Assert.Null(failure);
    }

    static bool IsNear(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) <= 6 && Math.Abs(one.Green - other.Green) <= 6 && Math.Abs(one.Blue - other.Blue) <= 6;

    static SKImage Paint(Action<SKCanvas> paint, int side = Side)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Bgra8888, SKAlphaType.Premul));
        paint(surface.Canvas);
        return surface.Snapshot();
    }
}
