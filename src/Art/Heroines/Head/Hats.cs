/*
 * Draws the closer-fitting hats in head coordinates, where the crown of a hat lies at negative y.
 * Each method builds one hat from back to front: loose ends or puffs, the body, then bands, brims
 * and badges that cover the seams. They share the signature that HeadgearArt.InFront expects and
 * keep no state. The sailor cap is the one hat in two parts, as its ribbons are drawn separately
 * from behind the hair.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Hats and caps that sit close.</summary>
static class Hats
{
    public static void Witch(Ink ink, TeamPalette team)
    {
        ink.Shape("M-68,-86 C-44,-148 -14,-206 62,-206 C36,-176 54,-124 68,-86 C24,-70 -24,-70 -68,-86Z", team.Main);
        ink.Shape("M-132,-62 C-76,-112 76,-112 132,-62 C70,-42 -70,-42 -132,-62Z", team.Main);
        // The band has to follow the brim: at the middle it lies at y -82, and the brim covers
        // about -99 to -47 there.
        ink.Stroke("M-66,-94 C-22,-78 22,-78 66,-94", team.Trim, 13);
        ink.At(30, -88, 0, .6f, () => Motifs.Star(ink, Stuff.Gold));
    }

    public static void OfficerCap(Ink ink, TeamPalette team)
    {
        ink.Shape("M-98,-92 C-112,-150 -50,-166 0,-162 C60,-166 116,-150 100,-92 C50,-112 -50,-112 -98,-92Z", team.Main);
        ink.Shape("M-90,-96 C-50,-116 50,-116 90,-96 L88,-74 C50,-92 -50,-92 -88,-74Z", team.Second);
        ink.Shape("M-82,-76 C-46,-94 46,-94 82,-76 C64,-52 -64,-52 -82,-76Z", Colors.Hex(0x4A3558));
        ink.At(0, -124, 0, .62f, () => Motifs.Star(ink, Stuff.Gold));
    }

    public static void Beret(Ink ink, TeamPalette team)
    {
        // The stalk goes first so that the body covers its foot.
        ink.Taper(team.Main, (-26, -148, 5), (-30, -166, 4));
        ink.Shape("M-104,-72 C-138,-124 -70,-158 -16,-152 C50,-154 96,-124 86,-84 C30,-112 -50,-108 -104,-72Z", team.Main);
        ink.At(56, -100, 12, .5f, () => Motifs.Star(ink, Stuff.Gold));
    }

    public static void Bandana(Ink ink, TeamPalette team)
    {
        // Both tails start at the same point beside the head, and the cloth drawn after them
        // covers the place where they meet.
        ink.Taper(team.Main, (-92, -40, 8), (-132, -30, 12), (-150, 4, 0));
        ink.Taper(team.Main, (-92, -40, 8), (-126, -56, 12), (-158, -44, 0));
        ink.Shape("M-102,-30 C-100,-96 -48,-128 0,-128 C48,-128 100,-96 102,-30 C60,-74 -60,-74 -102,-30Z", team.Main);
        ink.Twice(() => ink.Dot(48, -86, 7, 7, team.Second));
        ink.Dot(0, -98, 7, 7, team.Second);
    }

    /// <summary>
    /// HeadgearArt.Behind calls this before the cap is drawn. Both ribbons start at -70,-84, within
    /// the band of SailorCap, which hides their upper ends.
    /// </summary>
    public static void SailorRibbons(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Second, (-70, -84, 8), (-128, -76, 12), (-168, -36, 0));
        ink.Taper(team.Second, (-70, -84, 8), (-122, -96, 12), (-172, -84, 0));
    }

    public static void SailorCap(Ink ink, TeamPalette team)
    {
        ink.Shape("M-92,-100 C-120,-142 -50,-160 0,-160 C50,-160 120,-142 92,-100 C40,-118 -40,-118 -92,-100Z", SKColors.White);
        ink.Shape("M-88,-104 C-46,-126 46,-126 88,-104 L84,-72 C46,-94 -46,-94 -84,-72Z", team.Second);
        // The stripe keeps inside the band: at the middle it lies at y -103.5, between the band's
        // edges at -120.5 and -88.5.
        ink.Stroke("M-80,-90 C-44,-108 44,-108 80,-90", SKColors.White, 5);
        ink.Oval(0, -158, 13, 11, team.Trim);
    }

    public static void Chef(Ink ink, TeamPalette team)
    {
        ink.Oval(-50, -150, 40, 36, SKColors.White);
        ink.Oval(50, -150, 40, 36, SKColors.White);
        ink.Shape("M-66,-92 C-72,-130 -64,-196 0,-196 C64,-196 72,-130 66,-92Z", SKColors.White);
        // The pleats start at about y -105 so that the band, whose upper edge is near -116 at the
        // middle, covers their lower ends.
        ink.Stroke("M-30,-104 L-34,-140 M0,-106 L0,-148 M30,-104 L34,-140", Colors.Hex(0xC9BAD6), 4);
        ink.Shape("M-72,-106 C-40,-120 40,-120 72,-106 L70,-72 C40,-90 -40,-90 -70,-72Z", team.Trim);
    }

    public static void FurCap(Ink ink, TeamPalette team)
    {
        ink.Shape("M-86,-68 C-112,-160 -72,-224 0,-224 C72,-224 112,-160 86,-68 C50,-92 -50,-92 -86,-68Z", Stuff.Night);
        ink.Stroke("M-60,-150 L-64,-130 M-30,-190 L-34,-168 M10,-200 L8,-178 M44,-176 L44,-154 M66,-130 L68,-108 M-74,-108 L-76,-90 M-20,-140 L-22,-124 M24,-138 L24,-120", Stuff.Night.Lit(.3f), 5);
        // The tail is drawn over the fur, not behind it, and is the only piece in a team colour.
        ink.Taper(team.Main, (70, -130, 10), (98, -178, 13), (86, -212, 0));
        ink.At(0, -118, 0, .85f, () => Motifs.Star(ink, Stuff.Gold));
    }
}
