namespace Tarnwick.Engine;

public class RadianceTests
{
    const int Wide = 160, Tall = 90;

    static readonly SKColor[] Sunset = [SKColors.White, SKColors.Gold.WithAlpha(200), SKColors.Indigo.WithAlpha(0)];

    static readonly float[] Stops = [0, .3f, .9f];

    static readonly SKRect Box = new(10, 8, 150, 70);

    public static readonly TheoryData<string> Kinds = ["around", "across", "down"];

    /// <summary>But for the noise that keeps stripes away.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_run_of_colours_looks_as_Skia_draws_it(string kind)
    {
        var heart = new SKPoint(60, 30);
        using var ours = Paint(canvas =>
        {
            if (kind == "around") Radiance.Fill(canvas, Box, heart, 70, Sunset, Stops);
            else if (kind == "across") Radiance.FillAcross(canvas, Box, 90, Sunset, Stops);
            else Ramp.Fill(canvas, Box, 0, Sunset, Stops);
        });
        using var theirs = Paint(canvas =>
        {
            using var shader = kind switch
            {
                "around" => SKShader.CreateRadialGradient(heart, 70, Sunset, Stops, SKShaderTileMode.Clamp),
                "across" => SKShader.CreateLinearGradient(Box.Location, new(Box.Left + 90, Box.Top), Sunset, Stops, SKShaderTileMode.Clamp),
                _ => SKShader.CreateLinearGradient(Box.Location, new(Box.Left, Box.Bottom), Sunset, Stops, SKShaderTileMode.Clamp),
            };
            using var paint = new SKPaint { Shader = shader, IsAntialias = true };
            canvas.DrawRect(Box, paint);
        });
        using SKPixmap one = ours.PeekPixels(), other = theirs.PeekPixels();
        for (int i = 0; i < Wide * Tall; i++)
            Assert.True(IsNear(one.GetPixelColor(i % Wide, i / Wide), other.GetPixelColor(i % Wide, i / Wide)), $"{i % Wide}, {i / Wide}");
    }

    static bool IsNear(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) <= 3 && Math.Abs(one.Green - other.Green) <= 3 && Math.Abs(one.Blue - other.Blue) <= 3;

    static SKImage Paint(Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Wide, Tall, SKColorType.Bgra8888, SKAlphaType.Opaque));
        surface.Canvas.Clear(SKColors.SteelBlue);
        surface.Canvas.Translate(3, 2);
        surface.Canvas.Scale(.5f);
        paint(surface.Canvas);
        return surface.Snapshot();
    }
}
