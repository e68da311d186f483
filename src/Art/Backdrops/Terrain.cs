using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>
/// Bare ground of a tile: it fits itself at both ends, and reaches a little further, so that a tile made at any size is full
/// to its last pixel.
/// </summary>
static class Terrain
{
    const float Width = Backdrop.Width, End = Width + 8;

    /// <summary>Fills the land below a ridge; with a depth, only a strip of it with a soft lower edge.</summary>
    public static void Hill(Ink ink, Ridge ridge, float foot, float rise, SKColor color, float shift, float depth = 0)
    {
        var builder = new SKPathBuilder();
        float Top(float x) => foot - rise * ridge((x / Width + shift) % 1);
        builder.MoveTo(0, Top(0));
        for (float x = 8; x <= End; x += 8) builder.LineTo(x, Top(x));
        if (depth == 0)
        {
            builder.LineTo(End, foot + 200);
            builder.LineTo(0, foot + 200);
        }
        else
            for (float x = End; x >= 0; x -= 8) builder.LineTo(x, foot + depth * (.5f + .5f * Ridges.Billows(x / Width)));
        builder.Close();
        using var path = builder.Detach();
        ink.Canvas.DrawPath(path, Pens.Ramp(color.Lit(.14f), color.Shaded(.12f), foot - rise, foot + 60));
    }

    /// <summary>The ground in front of the road: it darkens towards the player, in soft patches.</summary>
    public static void Meadow(Ink ink, SKColor grass, float top)
    {
        ink.Canvas.DrawRect(0, top, End, 220, Pens.Ramp(grass.WithAlpha(0), grass.Shaded(.22f), top - 10, Backdrop.Height));
        for (int i = 0; i < 16; i++)
        {
            float y = top + 14 + i * 53 % 170, size = 70 + i * 37 % 90;
            var patch = i % 2 == 0 ? grass.Lit(.25f).WithAlpha(80) : grass.Shaded(.2f).WithAlpha(70);
            Pavings.Wrapped(i * 211 % Width, x => ink.Dot(x, y, size, size * .13f, patch));
        }
    }

    /// <summary>A road with a soft edge on both sides.</summary>
    public static void Ribbon(Ink ink, float top, float bottom, SKColor color)
    {
        var builder = new SKPathBuilder();
        builder.MoveTo(0, Edge(0, top));
        for (float x = 8; x <= End; x += 8) builder.LineTo(x, Edge(x, top));
        for (float x = End; x >= 0; x -= 8) builder.LineTo(x, Edge(x, bottom));
        builder.Close();
        using var path = builder.Detach();
        ink.Canvas.DrawPath(path, Pens.Ramp(color.Lit(.1f), color.Shaded(.06f), top, bottom));

        static float Edge(float x, float y) => y + 3 * MathF.Sin(x / Width * MathF.Tau * 9) + 2 * MathF.Sin(x / Width * MathF.Tau * 23 + 1);
    }
}
