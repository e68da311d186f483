using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Waters;

/// <summary>A water as one sees it from the shore: its air, its sea, and the road that its one great light throws.</summary>
/// <param name="Air">From above down to the horizon.</param>
/// <param name="Sea">From the horizon to one's feet.</param>
/// <param name="Hollow">The dark side of the waves; <paramref name="Crest"/> is the bright one.</param>
sealed record WaterLook(uint[] Air, uint[] Sea, uint Haze, uint Hollow, uint Crest, uint Road)
{
    static readonly float[] AirStops = [0, .4f, .78f, 1], SeaStops = [0, .1f, .36f, .72f, 1];

    /// <summary>What hangs in the sky and stands at the far shore; it is told the width.</summary>
    public required Action<Ink, float> Far { get; init; }

    public void Paint(SKCanvas canvas, SKSize size)
    {
        Ramp(canvas, Air, AirStops, new(0, 0, size.Width, Waters.Horizon + 8));
        Far(new Ink(canvas) { Line = 0, Relief = 0 }, size.Width);
        canvas.DrawRect(0, Waters.Horizon - 46, size.Width, 54, Pens.Ramp(Colors.Hex(Haze, 0), Colors.Hex(Haze, 150), Waters.Horizon - 46, Waters.Horizon + 6));
        Ramp(canvas, Sea, SeaStops, new(0, Waters.Horizon, size.Width, size.Height));
        PaintWaves(canvas, size);
        PaintRoad(canvas, size.Height);
        // what floats near the foot stays readable
        var deep = Colors.Hex(Sea[^1]).Shaded(.3f);
        canvas.DrawRect(0, size.Height - 260, size.Width, 260, Pens.Ramp(deep.WithAlpha(0), deep.WithAlpha(150), size.Height - 260, size.Height));
    }

    static void Ramp(SKCanvas canvas, uint[] colors, float[] stops, SKRect box)
    {
        SKColor[] ramp = [.. colors.Select(static color => Colors.Hex(color))];
        using var shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), ramp, stops, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(box, paint);
    }

    /// <summary>Larger towards the player.</summary>
    void PaintWaves(SKCanvas canvas, SKSize size)
    {
        var dice = new Random(5);
        float reach = size.Height - Waters.Horizon;
        for (int i = 0; i < size.Width / 5.4f; i++)
        {
            float near = dice.NextSingle();
            near = near * near * .98f + .01f;
            float x = dice.NextSingle() * (size.Width + 200) - 100, wide = 16 + near * 150 * (.5f + dice.NextSingle());
            var color = i % 3 == 0 ? Colors.Hex(Hollow, (byte)(40 + 60 * near)) : Colors.Hex(Crest, (byte)(70 - 34 * near));
            Waters.Lens(canvas, x, Waters.Horizon + 6 + near * reach, wide, .8f + near * 6, color);
        }
    }

    void PaintRoad(SKCanvas canvas, float height)
    {
        const int Glints = 300;
        var dice = new Random(9);
        for (int i = 0; i < Glints; i++)
        {
            float near = MathF.Pow((float)i / Glints, 1.5f), reach = 26 + 150 * near;
            float x = Waters.LightX + (dice.NextSingle() + dice.NextSingle() - 1) * reach, wide = (10 + 46 * near) * (.5f + dice.NextSingle());
            var color = Colors.Hex(i % 4 == 0 ? 0xFFFFFF : Road, (byte)(215 - 135 * near));
            Waters.Lens(canvas, x, Waters.Horizon + 5 + near * (height - Waters.Horizon - 40), wide, 1.2f + 4.4f * near, color);
        }
        canvas.DrawRect(Waters.LightX - 400, Waters.Horizon, 800, 300, Pens.Glow(Colors.Hex(Road, 90), Waters.LightX, Waters.Horizon + 10, 300));
    }
}
