using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>Paints what hangs in the sky of one tile. Clouds differ from land to land.</summary>
public sealed class Sky(Ink ink, SKColor middle, SKColor low, SKColor light, int seed)
{
    public const float Width = 2560, Horizon = 620;

    readonly Random _dice = new(seed);

    SKColor Lit => Colors.Mix(light, SKColors.White, .55f);

    public Ink Ink => ink;

    public void Stars()
    {
        for (int i = 0; i < 150; i++)
        {
            float size = .8f + _dice.NextSingle() * 2.1f, y = _dice.Next(470);
            ink.Dot(_dice.Next((int)Width), y, size, size, SKColors.White.WithAlpha((byte)(230 - y * .3f)));
        }
        for (int i = 0; i < 9; i++) Sparkle(_dice.Next((int)Width), _dice.Next(340), 7 + _dice.Next(8));
    }

    void Sparkle(float x, float y, float size) =>
        ink.Patch($"M{x},{y - size} L{x + size * .16f},{y - size * .16f} L{x + size},{y} L{x + size * .16f},{y + size * .16f} L{x},{y + size} L{x - size * .16f},{y + size * .16f} L{x - size},{y} L{x - size * .16f},{y - size * .16f}Z", Lit.WithAlpha(210));

    public void Sun(float x, float y, float size)
    {
        ink.Glow(x, y, size * 5, light.WithAlpha(120));
        ink.Glow(x, y, size * 2.2f, light.WithAlpha(170));
        ink.Dot(x, y, size, size, Lit);
    }

    public void Moon(float x, float y, float size)
    {
        ink.Glow(x, y, size * 4, light.WithAlpha(90));
        ink.Dot(x, y, size, size, Lit);
        var crater = Colors.Mix(Lit, low, .35f);
        ink.Dot(x - size * .3f, y - size * .2f, size * .22f, size * .2f, crater);
        ink.Dot(x + size * .32f, y + size * .3f, size * .28f, size * .25f, crater);
        ink.Dot(x + size * .25f, y - size * .45f, size * .12f, size * .11f, crater);
    }

    /// <summary>Towering summer clouds with a flat foot.</summary>
    public void Heaps(int count, float size = 1, float top = 90, float bottom = 420)
    {
        for (int i = 0; i < count; i++)
        {
            float y = top + (bottom - top) * _dice.NextSingle();
            Everywhere((i + .2f + _dice.NextSingle() * .6f) * Width / count, x => Heap(x, y, size * (.5f + y / 520 * .8f), i));
        }
    }

    void Heap(float x, float y, float scale, int shape) => ink.At(x, y, 0, scale, () =>
    {
        (float X, float Y, float R)[] lobes = (shape % 3) switch
        {
            0 => [(-122, -26, 32), (-70, -44, 48), (0, -72, 62), (66, -46, 50), (122, -28, 34)],
            1 => [(-150, -19, 25), (-104, -36, 42), (-44, -40, 46), (24, -70, 60), (84, -36, 42), (132, -21, 27)],
            _ => [(-82, -26, 32), (-30, -50, 48), (30, -36, 42), (84, -22, 28)],
        };
        var shade = Colors.Mix(Colors.Mix(low, middle, .85f), SKColors.White, .6f);
        using var body = Lobes(lobes, 0, 1);
        ink.Canvas.DrawPath(body, Pens.Ramp(Lit, shade, -120, 8));
        using var inner = Lobes(lobes, 9, .74f);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(body, antialias: true);
        ink.Canvas.DrawPath(inner, Pens.Ramp(SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0), -124, -20));
        ink.Canvas.Restore();
    });

    static SKPath Lobes((float X, float Y, float R)[] lobes, float drop, float size)
    {
        var builder = new SKPathBuilder();
        foreach (var (x, y, r) in lobes) builder.AddOval(new SKRect(x - r * size, y - r * size + drop, x + r * size, y + r * size + drop));
        builder.AddRect(new SKRect(lobes[0].X, -30, lobes[^1].X, 6));
        return builder.Detach();
    }

    /// <summary>Long thin veils.</summary>
    public void Veils(int count, byte alpha = 150)
    {
        for (int i = 0; i < count; i++)
        {
            float y = 60 + _dice.Next(440), length = 180 + _dice.Next(320), width = 5 + _dice.Next(13);
            Everywhere(_dice.Next((int)Width), x =>
            {
                ink.Canvas.DrawPath(Taper.Path((x - length, y + 8, 0), (x - length * .3f, y, width), (x + length * .4f, y - 4, width * .7f), (x + length, y + 4, 0)), Pens.Fill(Lit.WithAlpha(alpha)));
                ink.Canvas.DrawPath(Taper.Path((x - length * .5f, y + 22, 0), (x, y + 20, width * .5f), (x + length * .8f, y + 24, 0)), Pens.Fill(Lit.WithAlpha((byte)(alpha * .7f))));
            });
        }
    }

    /// <summary>Scrolls of cloud, as on old painted screens.</summary>
    public void Scrolls(int count)
    {
        for (int i = 0; i < count; i++)
        {
            float y = 100 + _dice.Next(330), scale = .7f + _dice.NextSingle() * .7f;
            Everywhere((i + _dice.NextSingle() * .7f) * Width / count, x => ink.At(x, y, 0, scale, () =>
            {
                var body = Lit.WithAlpha(225);
                ink.Patch("M-190,0 C-196,-14 -170,-24 -140,-18 C-140,-52 -84,-62 -66,-36 C-54,-78 14,-78 24,-36 C44,-56 92,-48 90,-18 C130,-26 180,-14 190,0Z", body);
                ink.Stroke("M-66,-20 C-90,-24 -92,-46 -74,-46 C-62,-46 -62,-30 -74,-30 M24,-20 C-8,-22 -14,-56 8,-58 C26,-58 26,-36 10,-36 M90,-8 C66,-10 60,-34 76,-36 C90,-36 90,-22 78,-22", Colors.Mix(low, Lit, .3f), 5);
            }));
        }
    }

    /// <summary>Heavy banks that hang from above.</summary>
    public void Banks(SKColor color, float bottom = 210)
    {
        for (int row = 0; row < 3; row++)
        {
            float y = bottom - row * bottom * .33f;
            using var path = Edge(x => y + 26 - 66 * Ridges.Billows((x + row * .23f) % 1), toTop: true);
            ink.Canvas.DrawPath(path, Pens.Ramp(color.Shaded(.1f + .1f * row).WithAlpha(210), color.Lit(.12f).WithAlpha(170), 0, y + 20));
        }
    }

    public void Rain()
    {
        for (int i = 0; i < 260; i++)
        {
            float x = _dice.Next((int)Width), y = 130 + _dice.Next(470), length = 18 + _dice.Next(34);
            ink.Stroke($"M{x},{y} L{x - length * .24f},{y + length}", SKColors.White.WithAlpha((byte)_dice.Next(40, 100)), 2);
        }
    }

    public void Aurora()
    {
        SKColor[] colors = [Colors.Hex(0x7CF5D4), Colors.Hex(0xF59AE8), Colors.Hex(0x8AB8FF)];
        for (int band = 0; band < 3; band++)
            for (float x = 0; x < Width; x += 10)
            {
                float place = x / Width, y = 120 + band * 70 + 46 * MathF.Sin((place * 3 + band * .3f) * MathF.Tau) + 18 * MathF.Sin((place * 8 + band) * MathF.Tau);
                float height = 96 + 46 * MathF.Sin((place * 13 + band * .37f) * MathF.Tau);
                ink.Canvas.DrawRect(x, y - height, 10, height * 1.25f, Pens.Ramp(colors[band].WithAlpha(0), colors[band].WithAlpha(70), y - height, y + height * .25f));
            }
    }

    /// <summary>Light that falls in shafts from above.</summary>
    public void Shafts(SKColor color, int count = 9)
    {
        for (int i = 0; i < count; i++)
        {
            float width = 40 + _dice.Next(90), lean = 120 + _dice.Next(90), deep = 420 + _dice.Next(200);
            Everywhere((i + _dice.NextSingle() * .6f) * Width / count, x =>
            {
                using var shaft = SKPath.ParseSvgPathData($"M{x},0 L{x + width},0 L{x + width * 1.8f - lean},{deep} L{x - lean},{deep}Z");
                ink.Canvas.DrawPath(shaft, Pens.Ramp(color.WithAlpha(90), color.WithAlpha(0), 0, deep));
            });
        }
    }

    /// <summary>Rock or leaves that close the view above.</summary>
    public void Ceiling(Ridge ridge, float depth, SKColor color)
    {
        using var back = Edge(x => depth * (.35f + .65f * ridge((x + .37f) % 1)), toTop: true);
        ink.Canvas.DrawPath(back, Pens.Ramp(color.Lit(.05f), color.Lit(.24f), 0, depth));
        using var front = Edge(x => depth * .62f * ridge(x) + 14, toTop: true);
        ink.Canvas.DrawPath(front, Pens.Ramp(color.Shaded(.35f), color, 0, depth * .7f));
    }

    /// <summary>Small lights or flakes in the air.</summary>
    public void Motes(SKColor color, int count, float size, float top = 60)
    {
        for (int i = 0; i < count; i++)
        {
            float x = _dice.Next((int)Width), y = top + _dice.NextSingle() * (Horizon - top), r = size * (.5f + _dice.NextSingle());
            ink.Dot(x, y, r, r, color.WithAlpha((byte)_dice.Next(110, 230)));
        }
    }

    /// <summary>Draws something that hangs in the sky a few times.</summary>
    public void Scatter(Prop prop, int count, SKColor color, float top, float bottom, float scale)
    {
        for (int i = 0; i < count; i++)
        {
            float y = top + (bottom - top) * _dice.NextSingle(), size = scale * (.6f + .7f * _dice.NextSingle());
            Everywhere((i + .2f + _dice.NextSingle() * .6f) * Width / count, x => ink.At(x, y, 0, size, () => prop(ink, color)));
        }
    }

    /// <summary>What crosses an end of the tile appears at the other end too.</summary>
    static void Everywhere(float x, Action<float> draw)
    {
        draw(x);
        if (x < 620) draw(x + Width);
        if (x > Width - 620) draw(x - Width);
    }

    static SKPath Edge(Func<float, float> height, bool toTop)
    {
        var builder = new SKPathBuilder();
        builder.MoveTo(0, toTop ? 0 : Horizon);
        for (float x = 0; x <= Width; x += 8) builder.LineTo(x, height(x / Width % 1));
        builder.LineTo(Width, toTop ? 0 : Horizon);
        builder.Close();
        return builder.Detach();
    }
}
