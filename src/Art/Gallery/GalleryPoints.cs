using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Gallery;

/// <summary>Points that jump up where something was hit, and what the player aims with.</summary>
public static class GalleryPoints
{
    const float Size = 66, Capital = 27, Weight = 7;

    public static Picture Of(int points) => Picture.Around(360, 140, canvas =>
    {
        using var path = Lettering.Path($"+{points}", Weight, 3);
        canvas.RotateDegrees(-5);
        canvas.Scale(Size / Capital);
        canvas.Translate(0, 1.6f);
        canvas.DrawPath(path, Pens.Stroke(Colors.Hex(0x6A1440), 9));
        canvas.Translate(0, -1.6f);
        canvas.DrawPath(path, Pens.Stroke(Colors.Hex(0x6A1440), 9));
        canvas.DrawPath(path, Pens.Ramp(Colors.Hex(0xFFF7B8), Colors.Hex(0xFF9A2E), -12, 12));
    });

    public static Picture Sight { get; } = Picture.Around(220, 220, static canvas =>
    {
        foreach (var (color, width) in new[] { (Colors.Hex(0x3A2140), 11f), (SKColors.White, 6) })
        {
            canvas.DrawCircle(0, 0, 66, Pens.Stroke(color, width));
            for (int i = 0; i < 4; i++)
            {
                canvas.RotateDegrees(90);
                canvas.DrawLine(0, -54, 0, -84, Pens.Stroke(color, width));
            }
        }
    });

    /// <summary>Where the cork leaves the gun.</summary>
    public static Picture Flash { get; } = Picture.Around(160, 160, static canvas =>
    {
        var ink = new Ink(canvas) { Line = 0 };
        ink.FlatMark(Marks.Spikes(9, 15, 8), 0, 0, 4.3f, Colors.Hex(0xFFC23A), 10);
        ink.FlatMark(Marks.Spikes(9, 15, 7), 0, 0, 2.7f, Colors.Hex(0xFFFBE0), 10);
    });
}
