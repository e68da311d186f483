using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>One of the twelve grades of forged items: what its ten items are made of and the crest that all of them carry.</summary>
sealed record ForgeGrade(int Number, Material Made, Action<Ink, Material> Crest)
{
    public static readonly ForgeGrade[] All =
    [
        new(0, Material.Of(0x9C97A8, 0xC2A98A, 0xD8D0C4, 0x8A6A50), Crests.Knot),
        new(1, Material.Of(0xE2DCD2, 0xA88A6A, 0xF6EEDC, 0x9A7A5C), Crests.Feather),
        new(2, Material.Of(0x78C25E, 0xB98A4E, 0xD8F08A, 0x7A5A38), Crests.Sprig),
        new(3, Material.Of(0x6FA4E6, 0xDDE8F7, 0x58E0E8, 0x3F5A9C), Crests.Wave),
        new(4, Material.Of(0xD07AD8, 0xFBE3FF, 0x8C5CF0, 0x7A3F8C), Crests.Crystals),
        new(5, Material.Of(0xD9A52E, 0xFFF0B8, 0x8A4E2A, 0x8A5A20), Crests.Honeycomb),
        new(6, Material.Of(0xEE8A5C, 0x6A4A6E, 0xFFD24A, 0x5A3A52), Crests.Flame),
        new(7, Material.Of(0x45A694, 0xF6C096, 0xFFD24A, 0x7A3E34), Crests.Horns),
        new(8, Material.Of(0xE8545C, 0xFFD9DE, 0xFF9AB8, 0x8A2A44), Crests.Rose),
        new(9, Material.Of(0xFFB02E, 0xFFF6D0, 0xF0563E, 0xB0542A), Crests.SunDisc),
        new(10, Material.Of(0xD8283A, 0x4A2A44, 0xFFC23A, 0x2E1A34), Crests.DarkCrown),
        new(11, Material.Of(0xDDFBFF, 0x35CDE0, 0xFFE27A, 0x2A7AB0), Crests.StarWings),
    ];

    static readonly uint[] Colours =
        [0x757984, 0xCECBC9, 0x6BBC50, 0x5C8FCE, 0xCC66CC, 0xCC9900, 0xDF7954, 0xC5785B, 0xE2514F, 0xED9400, 0xDD0601, 0x00F0FF];

    /// <summary>The colour that stands for the grade in lists, softened as on the theme's paper.</summary>
    public SKColor Colour => Colors.Mix(Colors.Hex(Colours[Number]), Colors.Hex(0x5A3A66), .14f).Lit(.14f);

    /// <summary>How elaborate the shapes are, 0 to 3.</summary>
    public int Craft => Number / 3;

    /// <summary>The crest about 26 * size wide, growing upwards from the point.</summary>
    public void DrawCrest(Ink ink, float x, float y, float size, float degrees = 0) => ink.Sized(x, y, degrees, size, () => Crest(ink, Made));
}
