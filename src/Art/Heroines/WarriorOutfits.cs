/*
 * Paints the dress of a figure's body onto the given ink, roughly centred on x = 0, with y growing
 * downwards. The methods keep no state and don't call one another. They paint from back to front:
 * skirt, torso, then belt and ornaments. That order matters, because the torso hangs a few units
 * over the top of the skirt and hides the seam.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

static class WarriorOutfits
{
    public static void Armour(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-98 C-42,-76 -58,-56 -66,-42 Q-46,-30 -24,-38 Q0,-28 24,-38 Q46,-30 66,-42 C58,-56 42,-76 28,-98Z", team.Second);
        ink.Stroke("M-58,-46 Q-44,-38 -24,-46 Q0,-36 24,-46 Q44,-38 58,-46", team.Main, 5);
        ink.Twice(() => ink.Shape("M10,-98 L34,-96 Q56,-74 60,-54 Q40,-48 26,-56 Q12,-76 10,-98Z", Outfit.Steel));
        ink.Shape("M-33,-142 Q0,-152 33,-142 Q40,-116 28,-92 Q0,-84 -28,-92 Q-40,-116 -33,-142Z", team.Main);
        ink.Shape("M-30,-128 Q0,-112 30,-128 Q32,-108 24,-100 Q0,-92 -24,-100 Q-32,-108 -30,-128Z", Outfit.Steel);
        // The belt runs along the lower edge of the torso, nearly the same curve, so a change to
        // one must be made in the other.
        ink.Stroke("M-28,-93 Q0,-84 28,-93", Outfit.Gold, 7);
        ink.Shape("M0,-126 L10,-114 L0,-100 L-10,-114Z", team.Gem);
    }

    public static void Kimono(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-98 L-60,-26 Q-30,-14 -4,-24 L0,-60 L4,-24 Q30,-14 60,-26 L28,-98Z", team.Main);
        ink.Stroke("M-14,-80 L-28,-28 M14,-80 L28,-28 M-22,-84 L-44,-32 M22,-84 L44,-32", team.Main.Shaded(.45f), 3);
        ink.Shape("M-34,-142 Q0,-152 34,-142 Q40,-114 30,-90 L-30,-90 Q-40,-114 -34,-142Z", team.Second);
        ink.Stroke("M-16,-146 L12,-96 M16,-146 L-4,-112", team.Trim, 8);
        ink.Shape("M-33,-104 Q0,-96 33,-104 L32,-82 Q0,-74 -32,-82Z", team.Trim);
        ink.Stroke("M-32,-92 Q0,-84 32,-92", Outfit.Gold, 4);
        ink.Oval(0, -88, 7, 7, team.Gem);
    }

    public static void Tunic(Ink ink, TeamPalette team)
    {
        ink.Shape("M-30,-100 L-58,-44 L-42,-50 L-34,-34 L-18,-48 L0,-30 L18,-48 L34,-34 L42,-50 L58,-44 L30,-100Z", team.Main);
        ink.Shape("M-34,-142 Q0,-152 34,-142 Q38,-114 29,-90 Q0,-82 -29,-90 Q-38,-114 -34,-142Z", team.Main.Lit(.1f));
        ink.Stroke("M0,-136 L0,-96 M-7,-126 L7,-118 M-7,-114 L7,-106", team.Second, 4);
        ink.Stroke("M-30,-94 Q0,-86 30,-94", team.Trim.Shaded(.2f), 10);
        ink.Oval(0, -90, 9, 8, Outfit.Gold);
        // Both rows share a path and a last argument of 13, so the beads line up. The larger row
        // goes first in the outline colour and is left showing as a rim around the smaller one.
        ink.Beads("M-36,-136 Q0,-122 36,-136", Ink.Outline(team.Second), 22, 13);
        ink.Beads("M-36,-136 Q0,-122 36,-136", team.Second, 16, 13);
    }
}
