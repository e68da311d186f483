/*
 * Draws one small emblem around 0,0 in the frame the ink has at that moment, picked by the team
 * alone.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The sign of a team that circles its heroines as they arrive, and falls with them. It is some 50 high.</summary>
static class ArrivalSign
{
    public static void Draw(Ink ink, Team team)
    {
        // A team without a case of its own, such as OtherWorld, falls to the star, so none is left
        // without a sign.
        switch (team)
        {
            case Team.Forest:
                // Both leaves are set at 0,12 and turned 58 degrees apart; the smaller one comes
                // second and lies over the first.
                ink.At(0, 12, -24, .9f, () => Motifs.Leaf(ink, Colors.Hex(0x8EDC6A)));
                ink.At(0, 12, 34, .7f, () => Motifs.Leaf(ink, Colors.Hex(0xC6F08A)));
                break;
            case Team.East: ink.At(0, 0, 0, 1.15f, () => Motifs.Flower(ink, Colors.Hex(0xFFC0D2))); break;
            case Team.South:
                ink.Shape("M0,22 C-30,8 -28,-18 0,-24 C28,-18 30,8 0,22Z", Colors.Hex(0xFFD9C0));
                ink.Stroke("M0,18 L0,-16 M-3,17 L-15,-10 M3,17 L15,-10", Colors.Hex(0xF08A7A), 2.6f);
                break;
            case Team.Mercenary:
                // This outline runs from y -30 to about 21. The inner patch must follow it, or it
                // would be covered.
                ink.Shape("M0,-30 C8,-14 20,-4 18,10 C15,25 -15,25 -18,10 C-19,0 -9,-6 0,-30Z", Colors.Hex(0xFF9A3E));
                ink.Patch("M0,-10 C5,-2 10,4 8,12 C6,19 -6,19 -8,12 C-9,5 -3,2 0,-10Z", Colors.Hex(0xFFEFA0));
                break;
            case Team.Empire:
                ink.Shape("M-24,16 L-29,-15 L-12,0 L0,-25 L12,0 L29,-15 L24,16Z", Colors.Hex(0xFFD45E));
                ink.Dot(0, 7, 4.5f, 4.5f, Colors.Hex(0xF0506A));
                break;
            default: ink.At(0, 0, -14, .72f, () => Motifs.Star(ink, Colors.Hex(0xFFE27A))); break;
        }
    }
}
