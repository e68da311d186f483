using System.Globalization;
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Rhythm;

/// <summary>Large digits of a combo, to be put side by side. All edges go first, so that none covers its neighbour.</summary>
public static class RhythmDigits
{
    public const float Height = 74;

    const float Weight = 5.4f, Edge = 9, Gap = 3.4f, Scale = Height / 25.4f;

    public static Picture Face(int digit) => Of(digit, static (canvas, path) =>
        canvas.DrawPath(path, Pens.Ramp(Colors.Hex(0xFFC24A), Colors.Hex(0xFF5E6A), -12, 12)));

    public static Picture Around(int digit) => Of(digit, static (canvas, path) =>
    {
        canvas.DrawPath(path, Pens.Stroke(Colors.Hex(0x5A1E58), Edge));
        canvas.Translate(0, 1.6f);
        canvas.DrawPath(path, Pens.Stroke(Colors.Hex(0x5A1E58), Edge));
    });

    /// <summary>From its middle to both sides.</summary>
    public static float Width(int digit) => Lettering.Advance(Sign(digit), Weight, Gap) * Scale;

    static char Sign(int digit) => (char)('0' + digit);

    static Picture Of(int digit, Action<SKCanvas, SKPath> paint) => Picture.Around(80, 112, canvas =>
    {
        using var path = Lettering.Path(digit.ToString(CultureInfo.InvariantCulture), Weight);
        canvas.Scale(Scale);
        paint(canvas, path);
    });
}
