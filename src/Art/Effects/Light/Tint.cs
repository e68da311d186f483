namespace Tarnwick.Art.Effects;

/// <summary>The colours of one light, from its white heart outwards, and the shape of the sparks that fly off.</summary>
sealed record Tint(SKColor Heart, SKColor Main, SKColor Edge, string Spark)
{
    public static Tint Of(uint main, uint edge, string? spark = null, uint heart = 0xFFFFFF) =>
        new(Colors.Hex(heart), Colors.Hex(main), Colors.Hex(edge), spark ?? Icons.Marks.Spark);

    public static readonly Tint
        Gold = Of(0xFFE27A, 0xFFA63A), Red = Of(0xFF8A7A, 0xF0405A), Blue = Of(0x8CDCFF, 0x3F8CF0), Green = Of(0xB8F08A, 0x3FB870),
        Violet = Of(0xD8A8FF, 0x8A50E8), Pink = Of(0xFFB8DC, 0xF05FA8), Cyan = Of(0xA8FFF4, 0x28C4C8), White = Of(0xFFFBE8, 0xFFE0A0);
}
