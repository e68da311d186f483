/*
 * Paints five hand-held magical things straight onto an Ink, each method standing alone and
 * sharing only the fixed colours. The grip lies near 0,0 and y grows downward, so what rises from
 * the hand has negative y. Later calls cover earlier ones, which sets the order of the steps: a
 * glow is laid before the thing that shines.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Things that magic flows through.</summary>
static class WizardWeapons
{
    static readonly SKColor Steel = Colors.Hex(0xDDEBF7), Gold = Colors.Hex(0xFFC845), Wood = Colors.Hex(0xA8683C);

    public static void CrystalStaff(Ink ink, TeamPalette team)
    {
        ink.Taper(Wood, (0, 92, 6), (0, -124, 7));
        ink.Glow(0, -164, 70, team.Gem.WithAlpha(150));
        // The prong is given for one side and Twice adds the other; its last width of 0 brings it
        // to a point. It precedes the crystal, which therefore lies over it.
        ink.Twice(() => ink.Taper(Gold, (2, -118, 9), (32, -140, 8), (34, -178, 0)));
        ink.Shape("M0,-210 L20,-172 L0,-130 L-20,-172Z", team.Gem);
        ink.Patch("M0,-204 L6,-172 L0,-140 L-12,-172Z", SKColors.White.WithAlpha(120));
    }

    public static void MoonWand(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Second, (0, 36, 6), (0, -92, 6));
        ink.Glow(0, -128, 66, Gold.WithAlpha(120));
        ink.Shape("M16,-170 C-34,-178 -50,-126 -18,-100 C4,-84 34,-92 42,-112 C10,-106 -12,-140 16,-170Z", Gold);
        ink.At(22, -140, 10, .42f, () => Motifs.Star(ink, team.Gem));
    }

    public static void Orb(Ink ink, TeamPalette team)
    {
        ink.Glow(0, -50, 78, team.Gem.WithAlpha(170));
        ink.Oval(0, -50, 31, 31, team.Gem);
        ink.Dot(-10, -62, 9, 6, SKColors.White.WithAlpha(220));
        ink.Canvas.DrawOval(0, -50, 50, 15, Pens.Stroke(Ink.Outline(Gold), 9));
        // The same ellipse again, 4 wide over 9, leaves 2.5 of the outline showing along each
        // edge.
        ink.Canvas.DrawOval(0, -50, 50, 15, Pens.Stroke(Gold, 4));
    }

    public static void Book(Ink ink, TeamPalette team)
    {
        ink.Glow(0, -48, 90, team.Gem.WithAlpha(130));
        ink.Shape("M0,-18 L-58,-28 L-58,-92 L0,-80 L58,-92 L58,-28Z", team.Main);
        ink.Shape("M0,-26 Q-24,-42 -50,-36 L-50,-92 Q-24,-98 0,-82 Q24,-98 50,-92 L50,-36 Q24,-42 0,-26Z", Colors.Hex(0xFFF6E0));
        ink.Stroke("M0,-80 L0,-28 M12,-76 Q26,-84 40,-82 M12,-60 Q26,-68 40,-66 M-12,-76 Q-26,-84 -40,-82 M-12,-60 Q-26,-68 -40,-66", Colors.Hex(0xB98A66), 3);
    }

    public static void Fan(Ink ink, TeamPalette team)
    {
        ink.Shape("M0,6 L-74,-62 C-52,-116 52,-116 74,-62Z", team.Main);
        ink.Shape("M0,6 L-38,-28 C-26,-56 26,-56 38,-28Z", team.Second);
        ink.Stroke("M0,0 L-50,-82 M0,0 L-18,-98 M0,0 L18,-98 M0,0 L50,-82", Gold, 4);
        // The ribs start at 0,0, and this pin goes on last to hide where they meet.
        ink.Oval(0, 4, 8, 8, Gold);
    }
}
