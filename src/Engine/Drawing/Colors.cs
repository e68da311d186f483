namespace Tarnwick.Engine;

/// <summary>Small steps from one colour to another. Shadows turn violet and lights turn warm, never grey.</summary>
public static class Colors
{
    public static readonly SKColor Ink = Hex(0x3A2140);

    public static SKColor Hex(uint rgb, byte alpha = 255) =>
        new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, alpha);

    public static SKColor Mix(SKColor from, SKColor to, float amount) => new(
        (byte)(from.Red + (to.Red - from.Red) * amount),
        (byte)(from.Green + (to.Green - from.Green) * amount),
        (byte)(from.Blue + (to.Blue - from.Blue) * amount),
        (byte)(from.Alpha + (to.Alpha - from.Alpha) * amount));

    public static SKColor Lit(this SKColor color, float amount) =>
        Mix(color, new SKColor(255, 250, 232, color.Alpha), amount);

    public static SKColor Shaded(this SKColor color, float amount) =>
        Mix(color, new SKColor((byte)(color.Red * .60f), (byte)(color.Green * .30f), (byte)(color.Blue * .48f), color.Alpha), amount);

    public static SKColor Faded(this SKColor color, float alpha) =>
        color.WithAlpha((byte)(color.Alpha * alpha));
}
