using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Rhythm;

/// <summary>The way that the notes come down from the moon, 920 from the left of a field of 1840 by 840.</summary>
public static class RhythmRoad
{
    public const float Middle = 920, Far = 306, Near = 716;

    /// <summary>From the middle to where the next note is hit.</summary>
    public const float Pad = 126;

    const float Foot = 850, HalfFar = 34, HalfNear = 330;

    /// <summary>From each note to the one behind it.</summary>
    static readonly float[] Gaps = [95, 75, 60, 48, 41, 35, 30, 26];

    public static readonly SKColor Blue = Colors.Hex(0x46B4F4), Pink = Colors.Hex(0xFF6E97), Gold = Colors.Hex(0xFFC93A);

    /// <param name="place">0 is hit next; between two numbers it is on its way.</param>
    public static (float Y, float Size) At(float place)
    {
        float y = Near;
        for (int i = 0; i < Gaps.Length && place > 0; i++, place--) y -= Gaps[i] * Math.Min(1, place);
        return (y, .94f * MathF.Pow(.2f + .8f * (y - 254) / (Near - 254), 1.25f));
    }

    /// <summary>How far its lane lies from the middle there.</summary>
    public static float Aside(float y) => 20 + (Pad - 18) * (y - Far) / (Near - Far);

    public static void Paint(Ink ink)
    {
        var canvas = ink.Canvas;
        Lane(canvas, HalfFar, HalfNear, Pens.Ramp(Colors.Hex(0xFFF2D0, 120), Colors.Hex(0x2A1550, 225), Far, 560), both: true);
        Lane(canvas, -HalfFar, -HalfNear, Pens.Ramp(Blue.WithAlpha(0), Blue.WithAlpha(120), Far, 820));
        Lane(canvas, HalfFar, HalfNear, Pens.Ramp(Pink.WithAlpha(0), Pink.WithAlpha(105), Far, 820));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            canvas.DrawLine(Middle + side * HalfFar, Far, Middle + side * HalfNear, Foot, Pens.Stroke(Colors.Hex(0xFFF4DC), 7));
        canvas.DrawLine(Middle, Far, Middle, Foot, Pens.Stroke(Colors.Hex(0xFFFFFF, 120), 3));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            canvas.DrawOval(Middle + side * Pad, Near, 100, 66, Pens.Fill(Colors.Hex(0x1C0E3C, 150)));
            canvas.DrawOval(Middle + side * Pad, Near, 100, 66, Pens.Stroke(SKColors.White, 7));
        }
    }

    static void Lane(SKCanvas canvas, float far, float near, SKPaint paint, bool both = false)
    {
        var outline = new SKPathBuilder();
        outline.MoveTo(Middle + (both ? -far : 0), Far);
        outline.LineTo(Middle + far, Far);
        outline.LineTo(Middle + near, Foot);
        outline.LineTo(Middle + (both ? -near : 0), Foot);
        outline.Close();
        using var lane = outline.Detach();
        canvas.DrawPath(lane, paint);
    }
}
