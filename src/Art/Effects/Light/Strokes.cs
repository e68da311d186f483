namespace Tarnwick.Art.Effects;

/// <summary>What all effects are put together from: flat shapes with a white heart and a coloured edge, as one hand draws them.</summary>
static class Strokes
{
    /// <summary>Part of a blade's way: an arc that is thickest in its middle. Angles are in degrees, 0 to the right, clockwise.</summary>
    public static void Crescent(SKCanvas canvas, float x, float y, float radius, float from, float to, float thick, Tint tint, float alpha = 1)
    {
        Arc(canvas, x, y, radius, from, to, thick, tint.Edge.Faded(.75f * alpha));
        Arc(canvas, x, y, radius + thick * .1f, from + 3, to - 3, thick * .72f, tint.Main.Faded(alpha));
        Arc(canvas, x, y, radius + thick * .18f, from + 7, to - 5, thick * .4f, tint.Heart.Faded(alpha));
    }

    static void Arc(SKCanvas canvas, float x, float y, float radius, float from, float to, float thick, SKColor color)
    {
        if (to - from < 2) return;
        const int steps = 18;
        var points = new SKPoint[steps * 2 + 2];
        for (int i = 0; i <= steps; i++)
        {
            float part = i / (float)steps, angle = (from + (to - from) * part) * MathF.PI / 180;
            float half = thick * .5f * MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(part, .72f)));
            var (sin, cos) = MathF.SinCos(angle);
            points[i] = new(x + cos * (radius + half), y + sin * (radius + half));
            points[^(i + 1)] = new(x + cos * (radius - half), y + sin * (radius - half));
        }
        Fill(canvas, points, color);
    }

    /// <summary>A thrust: a blade of light along a line, sharp at both ends and thickest near its tip.</summary>
    public static void Lance(SKCanvas canvas, float x, float y, float length, float thick, float degrees, Tint tint, float alpha = 1)
    {
        if (length < 4) return;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        foreach (var (part, color) in new[] { (1f, tint.Edge.Faded(.75f * alpha)), (.66f, tint.Main.Faded(alpha)), (.34f, tint.Heart.Faded(alpha)) })
        {
            float start = length * (1 - part) * .5f, end = length * (.5f + part * .5f), widest = length * .72f, half = thick * part / 2;
            Fill(canvas, [new(start, 0), new(widest, -half), new(end, 0), new(widest, half)], color);
        }
        canvas.Restore();
    }

    /// <summary>A star of impact with long and short points.</summary>
    public static void Burst(SKCanvas canvas, float x, float y, float radius, int points, float turn, Tint tint, float alpha = 1)
    {
        if (radius < 1) return;
        Spikes(canvas, x, y, radius, points, turn, tint.Edge.Faded(.8f * alpha));
        Spikes(canvas, x, y, radius * .78f, points, turn, tint.Main.Faded(alpha));
        Spikes(canvas, x, y, radius * .5f, points, turn, tint.Heart.Faded(alpha));
    }

    static void Spikes(SKCanvas canvas, float x, float y, float radius, int points, float turn, SKColor color)
    {
        var corners = new SKPoint[points * 2];
        for (int i = 0; i < corners.Length; i++)
        {
            float away = i % 2 == 1 ? radius * .3f : i % 4 == 0 ? radius : radius * .66f;
            var (sin, cos) = MathF.SinCos(MathF.PI * i / points + turn * MathF.PI / 180);
            corners[i] = new(x + cos * away, y + sin * away);
        }
        Fill(canvas, corners, color);
    }

    public static void Ring(SKCanvas canvas, float x, float y, float radiusX, float radiusY, float width, Tint tint, float alpha = 1)
    {
        if (radiusX < 1 || width < .3f) return;
        canvas.DrawOval(x, y, radiusX, radiusY, Pens.Stroke(tint.Edge.Faded(.7f * alpha), width));
        canvas.DrawOval(x, y, radiusX, radiusY, Pens.Stroke(tint.Heart.Faded(alpha), width * .42f));
    }

    public static void Glow(SKCanvas canvas, float x, float y, float radius, SKColor color, float alpha = 1)
    {
        if (radius > 1) canvas.DrawCircle(x, y, radius, Pens.Glow(color.Faded(alpha), x, y, radius));
    }

    /// <summary>Lightning between two points; another seed is another way.</summary>
    public static void Zigzag(SKCanvas canvas, SKPoint from, SKPoint to, int seed, float width, Tint tint, float alpha = 1)
    {
        const int bends = 6;
        var line = new SKPoint[bends + 1];
        var along = to - from;
        for (int i = 0; i <= bends; i++)
        {
            float part = i / (float)bends, aside = i is 0 or bends ? 0 : (Noise(seed, i) - .5f) * .26f;
            line[i] = new(from.X + along.X * part - along.Y * aside, from.Y + along.Y * part + along.X * aside);
        }
        var builder = new SKPathBuilder();
        builder.AddPoly(line, false);
        using var path = builder.Detach();
        canvas.DrawPath(path, Pens.Stroke(tint.Edge.Faded(.7f * alpha), width));
        canvas.DrawPath(path, Pens.Stroke(tint.Main.Faded(alpha), width * .62f));
        canvas.DrawPath(path, Pens.Stroke(tint.Heart.Faded(alpha), width * .3f));
    }

    /// <summary>A column of light that stands on the ground.</summary>
    public static void Pillar(SKCanvas canvas, float x, float bottom, float width, float height, Tint tint, float alpha = 1)
    {
        foreach (var (part, color) in new[] { (1f, tint.Edge.Faded(.45f * alpha)), (.64f, tint.Main.Faded(.75f * alpha)), (.28f, tint.Heart.Faded(alpha)) })
        {
            float half = width * part / 2;
            var column = new SKRect(x - half, bottom - height, x + half, bottom);
            canvas.DrawRect(column, Pens.Ramp(color.WithAlpha(0), color, column.Top, column.Top + height * .5f));
            canvas.DrawOval(x, bottom, half, half * .28f, Pens.Fill(color));
        }
    }

    /// <summary>A sign on the ground: two rings, a star between them and dots that turn.</summary>
    public static void Circle(SKCanvas canvas, float x, float y, float radius, float turn, Tint tint, float alpha = 1, float flat = .3f)
    {
        if (radius < 4) return;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, flat);
        canvas.DrawCircle(0, 0, radius, Pens.Fill(tint.Main.Faded(.28f * alpha)));
        canvas.RotateDegrees(turn);
        Ring(canvas, 0, 0, radius, radius, 9, tint, alpha);
        Ring(canvas, 0, 0, radius * .72f, radius * .72f, 5, tint, alpha);
        for (int corner = 0; corner < 3; corner++)
        {
            canvas.DrawRect(SKRect.Create(-radius * .5f, -radius * .5f, radius, radius), Pens.Stroke(tint.Heart.Faded(.8f * alpha), 4));
            canvas.RotateDegrees(30);
        }
        for (int dot = 0; dot < 8; dot++)
        {
            canvas.DrawCircle(radius * .86f, 0, radius * .05f, Pens.Fill(tint.Heart.Faded(alpha)));
            canvas.RotateDegrees(45);
        }
        canvas.Restore();
    }

    /// <summary>Beams from a point, drawn as one shape that fades outwards.</summary>
    public static void Rays(SKCanvas canvas, float x, float y, float reach, int count, float turn, SKColor color)
    {
        var builder = new SKPathBuilder();
        for (int i = 0; i < count; i++)
        {
            float angle = (turn + 360f * i / count) * MathF.PI / 180, half = MathF.PI / count * (i % 2 == 0 ? .55f : .3f);
            builder.AddPoly([new(x, y), Around(x, y, angle - half, reach), Around(x, y, angle + half, reach)], true);
        }
        using var path = builder.Detach();
        canvas.DrawPath(path, Pens.Glow(color, x, y, reach));
    }

    static SKPoint Around(float x, float y, float angle, float away) => new(x + MathF.Cos(angle) * away, y + MathF.Sin(angle) * away);

    static void Fill(SKCanvas canvas, SKPoint[] corners, SKColor color)
    {
        var builder = new SKPathBuilder();
        builder.AddPoly(corners, true);
        using var path = builder.Detach();
        canvas.DrawPath(path, Pens.Fill(color));
    }

    /// <summary>A number from 0 to 1 that is always the same for the same question, so that films repeat exactly.</summary>
    public static float Noise(int seed, int number)
    {
        uint x = (uint)(seed * 374761393 + number * 668265263 + 974711);
        x = (x ^ (x >> 13)) * 1274126177;
        return ((x ^ (x >> 16)) & 0xFFFFFF) / (float)0x1000000;
    }
}
