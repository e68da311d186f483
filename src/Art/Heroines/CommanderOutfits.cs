/*
 * Paints two uniforms, a long coat and a short jacket with a skirt, in team colours with shared
 * Leather for belts and straps. Both start with the lower garments and end at the collar, so each
 * belt can cover the seam where chest and skirt meet.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

static class CommanderOutfits
{
    static readonly SKColor Leather = Colors.Hex(0x5A3A48);

    public static void Coat(Ink ink, TeamPalette team)
    {
        ink.Shape("M-32,-138 C-50,-92 -66,-50 -74,-24 Q-46,-10 -22,-24 L22,-24 Q46,-10 74,-24 C66,-50 50,-92 32,-138Z", team.Main);
        ink.Shape("M-24,-92 L-42,-44 Q0,-34 42,-44 L24,-92Z", team.Second);
        ink.Stroke("M-12,-84 L-20,-44 M12,-84 L20,-44 M0,-84 L0,-42", team.Second.Shaded(.4f), 3);
        // The chest piece reaches below y = -84 at its sides and so hides the top edge of the
        // pleated skirt at -92.
        ink.Shape("M-34,-140 Q0,-152 34,-140 Q38,-112 30,-88 Q0,-80 -30,-88 Q-38,-112 -34,-140Z", team.Main);
        ink.Shape("M-16,-146 L0,-118 L16,-146 L8,-86 L-8,-86Z", team.Second);
        ink.Stroke("M-30,-94 Q0,-86 30,-94", Leather, 9);
        // The belt curve runs from -94 towards -86 and is at -90 in the middle, which is where the
        // buckle sits.
        ink.Dot(0, -90, 7, 6, Outfit.Gold);
        ink.Twice(() => ink.Dot(19, -114, 4, 4, Outfit.Gold));
        ink.Twice(() => ink.Dot(17, -102, 4, 4, Outfit.Gold));
        ink.Shape("M0,-134 L-12,-142 L-12,-124Z M0,-134 L12,-142 L12,-124Z", team.Trim);
    }

    public static void Jacket(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-96 L-60,-40 Q-30,-26 0,-34 Q30,-26 60,-40 L28,-96Z", team.Trim.Shaded(.08f));
        ink.Stroke("M-10,-84 L-18,-36 M10,-84 L18,-36 M-20,-84 L-40,-40 M20,-84 L40,-40", team.Trim.Shaded(.5f), 3);
        ink.Shape("M-33,-142 Q0,-152 33,-142 Q36,-112 28,-88 L-28,-88 Q-36,-112 -33,-142Z", team.Second);
        // The mirrored fronts start 12 units from the middle, which leaves a strip of the blouse
        // in view.
        ink.Twice(() => ink.Shape("M12,-146 L34,-141 Q42,-116 36,-92 L16,-98Z", team.Main));
        ink.Stroke("M-30,-136 L24,-92", Leather, 8);
        ink.Dot(-4, -114, 5, 5, Outfit.Gold);
        ink.Stroke("M-29,-90 Q0,-82 29,-90", Leather, 9);
        ink.Shape("M-12,-140 L12,-140 L4,-126 L8,-106 L0,-98 L-8,-106 L-4,-126Z", team.Gem);
    }
}
