/*
 * Holds four pictures that are made once: the float in three positions, and a sign on a jagged
 * star. Paint draws the whole float around 0, 0 with a lean, and the pictures clip or move the
 * canvas before they call it. In the water the clip cuts the float at y = 6, and a pale lens,
 * painted after Restore so that it is not clipped itself, lies over the cut.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Waters;

/// <summary>The float on its line, and the sign that something bites.</summary>
public static class Float
{
    /// <summary>Cut off where the water begins, at 0.</summary>
    public static Picture Swimming { get; } = Picture.Around(120, 160, static canvas =>
    {
        canvas.Save();
        canvas.ClipRect(new(-60, -80, 60, 6));
        Paint(canvas, 4);
        canvas.Restore();
        Waters.Lens(canvas, 0, 5, 34, 6, Colors.Hex(0xF4F2FF, 235));
    });

    /// <summary>It leans towards the pull and is half under.</summary>
    public static Picture Pulled { get; } = Picture.Around(120, 160, static canvas =>
    {
        canvas.Save();
        // Clipped before the canvas moves, so the float sinks by 14 while the waterline stays.
        canvas.ClipRect(new(-60, -80, 60, 6));
        canvas.Translate(0, 14);
        Paint(canvas, 18);
        canvas.Restore();
        Waters.Lens(canvas, 0, 5, 40, 7, Colors.Hex(0xF4F2FF, 235));
    });

    /// <summary>Around the ring that the line is tied to.</summary>
    public static Picture Hanging { get; } = Picture.Around(120, 160, static canvas =>
    {
        // The wire on top ends at -42 * 1.25 = -52.5, which this brings close to 0.
        canvas.Translate(0, 50);
        Paint(canvas, 0);
    });

    public static Picture Bite { get; } = Picture.Around(280, 280, static canvas =>
    {
        var ink = new Ink(canvas) { Line = 3.4f, Relief = 0 };
        ink.Glow(0, 0, 130, Colors.Hex(0xFFE9A0, 170));
        // From back to front, each smaller than the last; the dark one lies 3 lower, like a
        // shadow.
        Burst(canvas, 3, 62, Colors.Ink);
        Burst(canvas, 0, 55, Palette.Red);
        Burst(canvas, 0, 43, Colors.Hex(0xFFE45C));
        using var sign = Lettering.Path("!", 7);
        ink.At(0, 0, 6, 1.9f, () =>
        {
            ink.Line = 2.6f;
            ink.Shape(sign, SKColors.White);
        });
    });

    static void Paint(SKCanvas canvas, float lean)
    {
        var ink = new Ink(canvas) { Line = 3.4f, Relief = 5 };
        ink.At(0, 0, lean, 1.25f, () =>
        {
            ink.Wire("M0,-24 L0,-42", Colors.Hex(0xFFF0D8), 3);
            ink.Oval(0, -6, 18, 20, Colors.Hex(0xFFF6E6));
            ink.Shape("M-18,-8 C-17,-32 17,-32 18,-8 Q0,-2 -18,-8Z", Palette.Red);
            ink.Stroke("M-9,-19 Q-5,-24 1,-24", SKColors.White.WithAlpha(220), 3.5f);
        });
    }

    static void Burst(SKCanvas canvas, float y, float reach, SKColor color)
    {
        const int Corners = 22;
        var corners = new SKPoint[Corners];
        for (int i = 0; i < Corners; i++)
        {
            // Odd corners are the notches, even ones the tips: with a reach of 55 they begin at
            // 55, 38.5, 49.5, 38.5. Corners has to be even, or two tips would meet where the star
            // closes.
            float away = reach * (i % 2 == 1 ? .7f : i % 4 == 0 ? 1 : .9f);
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Corners + .1f);
            corners[i] = new(cos * away, y + sin * away);
        }
        var builder = new SKPathBuilder();
        builder.AddPoly(corners, true);
        using var path = builder.Detach();
        canvas.DrawPath(path, Pens.Stroke(color, 5));
        canvas.DrawPath(path, Pens.Fill(color));
    }
}
