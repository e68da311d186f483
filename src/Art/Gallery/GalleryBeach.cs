using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Gallery;

/// <summary>A toy sea behind a stall: paper clouds on strings, a low sun, waves of painted wood.</summary>
public static class GalleryBeach
{
    /// <summary>How far a wave repeats itself.</summary>
    public const float WaveLength = 104;

    /// <summary>From the farthest to the nearest: where each begins above the foot of the place.</summary>
    public static readonly (float AboveFoot, float Height, SKColor Color)[] Waves =
        [(280, 120, Colors.Hex(0x7FCDE6)), (226, 130, Colors.Hex(0x4FB2DC)), (164, 150, Colors.Hex(0x3A93CB))];

    /// <summary>Where the counter begins above the foot.</summary>
    public const float Counter = 102;

    /// <summary>How deep a trough is; crests reach half as far up.</summary>
    public const float Crest = 30;

    const float SunFromRight = 420, SunAboveFoot = 410;

    static readonly (float Across, float Down, float Size)[] Clouds = [(.25f, 250, 1.1f), (.54f, 196, .8f), (.89f, 262, 1.05f)];

    public static void PaintSky(Ink ink, SKSize size)
    {
        SKColor[] morning = [Colors.Hex(0x6CC4F0), Colors.Hex(0xBFE8F4), Colors.Hex(0xFFF0D2)];
        using (var air = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height - 270), morning, SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = air, IsDither = true })
            ink.Canvas.DrawRect(SKRect.Create(size), paint);
        float x = size.Width - SunFromRight, y = size.Height - SunAboveFoot;
        ink.Glow(x, y, 420, Colors.Hex(0xFFF0B0, 190));
        ink.Dot(x, y, 74, 74, Colors.Hex(0xFFFDF0));
        foreach (var (across, down, cloud) in Clouds) PaintCloud(ink, size.Width * across, down, cloud);
    }

    public static void PaintWave(Ink ink, SKSize size, SKColor color)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(-WaveLength, size.Height);
        outline.LineTo(-WaveLength, 0);
        for (float x = -WaveLength; x < size.Width + WaveLength; x += WaveLength)
        {
            outline.CubicTo(x + WaveLength * .2f, Crest, x + WaveLength * .62f, Crest, x + WaveLength * .74f, 4);
            outline.CubicTo(x + WaveLength * .78f, -Crest / 2, x + WaveLength * .96f, -Crest / 2, x + WaveLength, 0);
        }
        outline.LineTo(size.Width + 2 * WaveLength, size.Height);
        outline.Close();
        using var wave = outline.Detach();
        ink.Canvas.Save();
        ink.Canvas.Translate(0, -5);
        ink.Canvas.DrawPath(wave, Pens.Fill(Colors.Hex(0xFFFFFF, 190)));
        ink.Canvas.Restore();
        ink.Line = 0;
        ink.Shape(wave, color);
    }

    /// <summary>Around the foot of its mast.</summary>
    public static void PaintBoat(Ink ink)
    {
        ink.Stroke("M0,0 L0,-104", Colors.Hex(0x8A5A48), 6);
        ink.Shape("M6,-100 Q58,-60 60,-22 L6,-18Z", Colors.Hex(0xFFF6E4));
        ink.Shape("M-6,-92 Q-40,-56 -44,-22 L-6,-18Z", Colors.Hex(0xF4697A));
        ink.Shape("M-60,-12 L66,-12 Q54,24 38,28 L-36,28 Q-52,22 -60,-12Z", Colors.Hex(0xC8824A));
    }

    public static void PaintCounter(Ink ink, SKSize size)
    {
        ink.Canvas.DrawRect(0, 30, size.Width, size.Height, Pens.Ramp(Colors.Hex(0xC08048), Colors.Hex(0xA9683A), 30, size.Height));
        for (float x = 60; x < size.Width; x += 120) ink.Canvas.DrawLine(x, 54, x, size.Height, Pens.Stroke(Colors.Hex(0x9A5C33), 4));
        ink.Shape(FormattableString.Invariant($"M-20,0 L{size.Width + 20},0 L{size.Width + 20},38 L-20,38Z"), Colors.Hex(0xE9AE6C));
    }

    static void PaintCloud(Ink ink, float x, float y, float size)
    {
        foreach (float thread in (ReadOnlySpan<float>)[-40, 44]) ink.Canvas.DrawLine(x + thread, 0, x + thread, y - 18, Pens.Stroke(Colors.Hex(0xFFFFFF, 150), 2));
        ink.At(x, y, 0, size, () =>
        {
            ink.Line = 0;
            ink.Shape("M-96,24 C-120,-6 -84,-34 -58,-22 C-50,-62 8,-64 18,-30 C44,-52 92,-30 78,-4 C104,2 98,26 82,26Z", SKColors.White);
        });
    }
}
