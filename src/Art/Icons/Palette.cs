namespace Tarnwick.Art.Icons;

/// <summary>The few colours from which all icons are made.</summary>
static class Palette
{
    public static readonly SKColor Gold = Colors.Hex(0xFFC23A), Cream = Colors.Hex(0xFFF3DA), Steel = Colors.Hex(0xCFDDEE),
        Wood = Colors.Hex(0xB5713F), Red = Colors.Hex(0xF0566A), Pink = Colors.Hex(0xFF93B4), Orange = Colors.Hex(0xFF8A3C),
        Green = Colors.Hex(0x58C07A), Teal = Colors.Hex(0x38C8C0), Blue = Colors.Hex(0x4FA8F0), Violet = Colors.Hex(0x9A6BE8),
        Dark = Colors.Hex(0x5A3E66),
        Sand = Colors.Hex(0xE9C08A), Night = Colors.Hex(0x5B4A8C), Lime = Colors.Hex(0xA8D84E);

    public const string Star = "M0,-13 L4,-4 L13,-4 L6,2 L8,11 L0,6 L-8,11 L-6,2 L-13,-4 L-4,-4Z";
}
