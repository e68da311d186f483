using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Draws emblems at any size with the outline that the rest of the icon has.</summary>
static class MarkInk
{
    public static void Mark(this Ink ink, string mark, float x, float y, float size, SKColor color, float degrees = 0) =>
        ink.Sized(x, y, degrees, size, () => ink.Shape(mark, color));

    /// <summary>As <see cref="Ink.At"/>, but lines stay as wide as they are outside.</summary>
    public static void Sized(this Ink ink, float x, float y, float degrees, float size, Action draw)
    {
        float line = ink.Line, relief = ink.Relief;
        (ink.Line, ink.Relief) = (line / size, relief / size);
        ink.At(x, y, degrees, size, draw);
        (ink.Line, ink.Relief) = (line, relief);
    }

    public static void FlatMark(this Ink ink, string mark, float x, float y, float size, SKColor color, float degrees = 0) =>
        ink.At(x, y, degrees, size, () => ink.Patch(mark, color));

    public static void Write(this Ink ink, string text, float x, float y, float size, SKColor color, float weight = 5)
    {
        using var letters = Lettering.Path(text, weight, 1.5f);
        ink.At(x, y, 0, size, () => ink.Canvas.DrawPath(letters, Pens.Fill(color)));
    }

    public static void Sparkle(this Ink ink, float x, float y, float size) => ink.FlatMark(Marks.Spark, x, y, size, SKColors.White);
}
