/*
 * Fixed colours that the weapon drawings read directly beside the team's palette, so metal, wood
 * or paper starts from the same colour whichever team holds the weapon.
 */
namespace Tarnwick.Art.Heroines;

/// <summary>Colours of what is not dyed: metal, wood, leather, bone.</summary>
public static class Stuff
{
    public static readonly SKColor
        Gold = Colors.Hex(0xFFC845), Steel = Colors.Hex(0xDDEBF7), Iron = Colors.Hex(0x6F6A86), Wood = Colors.Hex(0xA8683C),
        Leather = Colors.Hex(0x6A4450), Bone = Colors.Hex(0xFFF3DC), Paper = Colors.Hex(0xFFF6E0), Night = Colors.Hex(0x3E3456),
        Red = Colors.Hex(0xE8485C), Rosy = Colors.Hex(0xFFB0C2), Leaf = Colors.Hex(0x63B45A), Flame = Colors.Hex(0xFF8A35), Ice = Colors.Hex(0xBFE8FA);
}
