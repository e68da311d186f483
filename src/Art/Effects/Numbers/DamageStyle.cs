namespace Tarnwick.Art.Effects;

/// <summary>How the numbers of one kind of hit look: a mightier kind is larger and warmer, so that it is felt before it is read.</summary>
sealed record DamageStyle(string Name, float Height, SKColor Top, SKColor Bottom, SKColor Edge, Burst? Behind)
{
    DamageStyle(string name, float height, uint top, uint bottom, uint edge, Burst? behind = null)
        : this(name, height, Colors.Hex(top), Colors.Hex(bottom), Colors.Hex(edge), behind) { }

    public static readonly DamageStyle[] All =
    [
        new("Dmg_Text", 25, 0xFFFFFF, 0xFFEBD0, 0x4A2F55),
        new("Skill_Dmg_text", 28, 0xE8FFF8, 0x5FDCE8, 0x1F4A78),
        new("Critical_Dmg_Text", 34, 0xFFF3A0, 0xFF9A2E, 0x8A2A2E),
        new("Super_critical_Dmg_text", 40, 0xFFF7B8, 0xFF4F6E, 0x6A1440, new(0xFFD15C, 0xFF7A4E, 12, .62f)),
        new("True_critical_Dmg_text", 42, 0xFFE8F6, 0xF848B0, 0x6A1460, new(0xFFC0E0, 0xF0589C, 14, .6f)),
        new("Extreme_critical_Dmg_text", 44, 0xF6E0FF, 0xA04CF0, 0x3E1470, new(0xE0B8FF, 0x9A5CE8, 10, .5f)),
        new("Transcendence_critical_Dmg_text", 46, 0xE0F4FF, 0x3C7CF0, 0x18286C, new(0xB0DCFF, 0x4C88F0, 16, .66f)),
        new("True_Transcendence_Critical_Dmg_Text", 48, 0xE8FFFC, 0x18B8C8, 0x0C3C58, new(0xA8FFF0, 0x28B0C8, 12, .48f)),
        new("Extreme_Transcendence_Critical_Dmg_Text", 50, 0xF8FFD0, 0x48C038, 0x14482C, new(0xD8F890, 0x48B858, 18, .64f)),
        new("Holy_Critical_Dmg_Text", 53, 0xFFFFFF, 0xFFC838, 0x8A5410, new(0xFFFBE0, 0xFFD868, 20, .42f)),
        new("Ruin_Critical_Dmg_Text", 56, 0xFFD860, 0xF02838, 0x2A0A24, new(0xE83048, 0x3A1038, 14, .44f)),
    ];
}

/// <summary>The star behind a number: its colours, how many points it has and how deep the gaps between them go.</summary>
sealed record Burst(uint Inner, uint Outer, int Points, float Gaps);
