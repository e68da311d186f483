/*
 * Adds clouds to the sky in four styles: heaps, veils, scrolls and banks. They use the colours and
 * the random generator of the class, so their place among the other calls affects the picture;
 * only Banks draws no random numbers. Heaps, veils and scrolls are repeated at the tile's ends
 * through Everywhere, while Banks builds a closed outline with Edge.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>Clouds: each land has its own.</summary>
public sealed partial class Sky
{
    /// <summary>Towering summer clouds with a flat foot.</summary>
    public void Heaps(int count, float size = 1, float top = 90, float bottom = 420)
    {
        for (int i = 0; i < count; i++)
        {
            float y = top + (bottom - top) * _dice.NextSingle();
            // Clouds grow as they come lower: with size 1 the scale is about .64 at y 90 and 1.15
            // at y 420. The index picks one of three outlines in turn.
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
        // The inner lobes are smaller but sit 9 lower, so a small one can pass the outline: with R
        // 25 it reaches 27.5 below its centre. The clip holds them inside, and Restore lifts it
        // again.
        ink.Canvas.ClipPath(body, antialias: true);
        ink.Canvas.DrawPath(inner, Pens.Ramp(SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0), -124, -20));
        ink.Canvas.Restore();
    });

    static SKPath Lobes((float X, float Y, float R)[] lobes, float drop, float size)
    {
        var builder = new SKPathBuilder();
        foreach (var (x, y, r) in lobes) builder.AddOval(new SKRect(x - r * size, y - r * size + drop, x + r * size, y + r * size + drop));
        // The flat foot runs from the centre of the first lobe to that of the last, so lobes must
        // be listed from left to right and there must be at least one. Drop and size do not move
        // it.
        builder.AddRect(new SKRect(lobes[0].X, -30, lobes[^1].X, 6));
        return builder.Detach();
    }

    /// <summary>Long thin veils.</summary>
    public void Veils(int count, byte alpha = 150)
    {
        var veil = Colors.Mix(light, SKColors.White, .85f);
        for (int i = 0; i < count; i++)
        {
            // Length counts to each side of x and stays below 500, within the 620 that Everywhere
            // can carry over the seam.
            float y = 60 + _dice.Next(440), length = 180 + _dice.Next(320), width = 5 + _dice.Next(13);
            Everywhere(_dice.Next((int)Width), x =>
            {
                using var upper = Taper.Path((x - length, y + 8, 0), (x - length * .3f, y, width), (x + length * .4f, y - 4, width * .7f), (x + length, y + 4, 0));
                using var lower = Taper.Path((x - length * .5f, y + 22, 0), (x, y + 20, width * .5f), (x + length * .8f, y + 24, 0));
                ink.Canvas.DrawPath(upper, Pens.Fill(veil.WithAlpha(alpha)));
                ink.Canvas.DrawPath(lower, Pens.Fill(veil.WithAlpha((byte)(alpha * .7f))));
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
                // The curls are lines on top of the body, so they have to follow it.
                ink.Stroke("M-66,-20 C-90,-24 -92,-46 -74,-46 C-62,-46 -62,-30 -74,-30 M24,-20 C-8,-22 -14,-56 8,-58 C26,-58 26,-36 10,-36 M90,-8 C66,-10 60,-34 76,-36 C90,-36 90,-22 78,-22", Colors.Mix(low, Lit, .3f), 5);
            }));
        }
    }

    /// <summary>Heavy banks that hang from above.</summary>
    public void Banks(SKColor color, float bottom = 210)
    {
        for (int row = 0; row < 3; row++)
        {
            // With bottom 210 the rows hang at about 210, 141 and 71. The lowest goes first, so
            // the darker, higher rows lie over it. Each row reads the billows .23 further on,
            // which keeps the outlines from running parallel.
            float y = bottom - row * bottom * .33f;
            using var path = Edge(x => y + 26 - 66 * Ridges.Billows((x + row * .23f) % 1), toTop: true);
            ink.Canvas.DrawPath(path, Pens.Ramp(color.Shaded(.1f + .1f * row).WithAlpha(210), color.Lit(.12f).WithAlpha(170), 0, y + 20));
        }
    }
}
