using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>The seven ranks of gear and skills; heroines have C, R, SR and UR of them.</summary>
static class RankMarks
{
    public static readonly string[] Names = ["N", "C", "UC", "R", "SR", "UR", "EX"];

    static readonly uint[] Shades = [0xB89C8A, 0x9CAFA6, 0x6CC47E, 0x4FA8EC, 0xA870F0, 0xFFB52E, 0xF4566E];

    public static SKColor Color(int rank) => Colors.Hex(Shades[rank]);
}
