/*
 * Paints weapons with the hand at 0,0 and the business end towards negative y. Material colours
 * are fixed here, while the team's palette supplies the grips, gems and ribbons. Parts are painted
 * from back to front, so guards, knots and discs come late and hide the places where shaft and
 * blade meet.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Steel for those who stand in front.</summary>
static class WarriorWeapons
{
    static readonly SKColor Steel = Colors.Hex(0xDDEBF7), Gold = Colors.Hex(0xFFC845), Wood = Colors.Hex(0xA8683C);

    /// <summary>
    /// Builds the outline from half the blade's width at the guard and the height of its tip. With
    /// half 15 and length 150, the blade widens to 18 on either side at y -120, ends in a point at
    /// -150, and gets a guard reaching 34.5 to either side.
    /// </summary>
    public static void Sword(Ink ink, TeamPalette team, float half, float length)
    {
        ink.Taper(team.Main, (0, -4, 7), (0, 28, 7));
        ink.Oval(0, 34, 9, 9, Gold);
        ink.Shape($"M{-half},-14 L{-half * 1.2f},{-length + 30} L0,{-length} L{half * 1.2f},{-length + 30} L{half},-14Z", Steel);
        ink.Stroke($"M0,-22 L0,{-length + 34}", team.Gem.Lit(.2f), half * .45f);
        ink.Shape($"M{-half * 2.3f},-28 Q0,-12 {half * 2.3f},-28 L{half * 2},-8 Q0,4 {-half * 2},-8Z", Gold);
        ink.Oval(0, -14, 7, 7, team.Gem);
    }

    public static void Katana(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main.Shaded(.3f), (0, -4, 7), (-4, 36, 7));
        ink.Shape("M-9,-12 C-8,-70 -2,-130 20,-182 C20,-120 14,-64 9,-12Z", Steel);
        ink.Stroke("M0,-20 C1,-70 6,-120 16,-160", SKColors.White, 3);
        ink.Oval(0, -10, 17, 7, Gold);
        ink.Taper(team.Trim, (-4, 38, 4), (-16, 54, 5), (-12, 74, 0));
    }

    public static void Spear(Ink ink, TeamPalette team)
    {
        // The shaft ends at -130, just inside the head, whose lowest point is -128, so no gap
        // shows between them.
        ink.Taper(Wood, (0, 84, 6), (0, -130, 6));
        ink.Shape("M0,-214 C22,-176 20,-150 0,-128 C-20,-150 -22,-176 0,-214Z", Steel);
        ink.Stroke("M0,-196 L0,-146", team.Gem, 5);
        ink.Taper(team.Main, (0, -126, 9), (18, -108, 11), (34, -76, 0));
        ink.Oval(0, -126, 12, 8, Gold);
    }

    public static void Axe(Ink ink, TeamPalette team)
    {
        ink.Taper(Wood, (0, 44, 7), (0, -140, 7));
        ink.Shape("M6,-146 C34,-172 66,-160 74,-126 C76,-100 68,-78 56,-64 C46,-86 24,-96 6,-94Z", Steel);
        ink.Shape("M-6,-138 C-22,-150 -36,-144 -44,-132 C-34,-112 -20,-102 -6,-102Z", Steel.Shaded(.15f));
        // This disc sits over the inner edges of both blades, which stop 6 units from the middle
        // of the shaft.
        ink.Oval(0, -120, 13, 13, team.Main);
    }

    public static void Hammer(Ink ink, TeamPalette team)
    {
        ink.Taper(Wood, (0, 44, 7), (0, -120, 7));
        ink.Shape("M-56,-168 Q0,-182 56,-168 Q64,-138 56,-106 Q0,-94 -56,-106 Q-64,-138 -56,-168Z", team.Main);
        ink.Twice(() => ink.Shape("M40,-174 L62,-170 Q70,-138 62,-102 L40,-98Z", Gold));
        ink.At(0, -138, 0, .55f, () => Motifs.Star(ink, Gold));
    }
}
