/*
 * Paints headgear in the coordinates of a head centred on 0,0, so it has to be called after the
 * hair that it covers. Each method orders its parts so that brims, bands and cloth hide the raw
 * ends of what was painted before them. Main colours come from the team, while badges use the
 * fixed Gold.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Headgear that is worn over the hair.</summary>
static class Hats
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);

    public static void WitchHat(Ink ink, TeamPalette team)
    {
        ink.Shape("M-68,-86 C-44,-148 -14,-206 62,-206 C36,-176 54,-124 68,-86 C24,-70 -24,-70 -68,-86Z", team.Main);
        // The upper edge of the brim arches to about y = -99, above the foot of the crown at -86,
        // and so closes the crown.
        ink.Shape("M-132,-62 C-76,-112 76,-112 132,-62 C70,-42 -70,-42 -132,-62Z", team.Main);
        ink.Stroke("M-66,-94 C-22,-78 22,-78 66,-94", team.Trim, 13);
        ink.At(30, -88, 0, .5f, () => Motifs.Star(ink, Gold));
    }

    public static void OfficerCap(Ink ink, TeamPalette team)
    {
        ink.Shape("M-98,-92 C-112,-150 -50,-166 0,-162 C60,-166 116,-150 100,-92 C50,-112 -50,-112 -98,-92Z", team.Main);
        ink.Shape("M-90,-96 C-50,-116 50,-116 90,-96 L88,-74 C50,-92 -50,-92 -88,-74Z", team.Second);
        // The peak has a fixed dark colour, whatever the team.
        ink.Shape("M-82,-76 C-46,-94 46,-94 82,-76 C64,-52 -64,-52 -82,-76Z", Colors.Hex(0x4A3558));
        ink.At(0, -124, 0, .62f, () => Motifs.Star(ink, Gold));
    }

    public static void Beret(Ink ink, TeamPalette team)
    {
        // The stalk goes first, so the cloth hides its root.
        ink.Taper(team.Main, (-26, -148, 5), (-30, -166, 4));
        ink.Shape("M-104,-72 C-138,-124 -70,-158 -16,-152 C50,-154 96,-124 86,-84 C30,-112 -50,-108 -104,-72Z", team.Main);
        ink.At(56, -100, 12, .42f, () => Motifs.Star(ink, Gold));
    }

    public static void Bandana(Ink ink, TeamPalette team)
    {
        // The two tails hang on one side only, so they are not mirrored; the cloth painted next
        // covers their knot.
        ink.Taper(team.Main, (-92, -40, 8), (-132, -30, 12), (-150, 4, 0));
        ink.Taper(team.Main, (-92, -40, 8), (-126, -56, 12), (-158, -44, 0));
        ink.Shape("M-102,-30 C-96,-92 -44,-112 0,-112 C44,-112 96,-92 102,-30 C60,-74 -60,-74 -102,-30Z", team.Main);
        ink.Twice(() => ink.Dot(48, -82, 6, 6, team.Second));
        ink.Dot(0, -92, 6, 6, team.Second);
    }

    public static void Goggles(Ink ink, TeamPalette team)
    {
        // The same curve twice, 20 wide and then 12, leaves a dark rim of 4 on either side of the
        // strap.
        ink.Stroke("M-98,-48 C-50,-92 50,-92 98,-48", Colors.Ink, 20);
        ink.Stroke("M-98,-48 C-50,-92 50,-92 98,-48", team.Trim.Shaded(.3f), 12);
        ink.Twice(() =>
        {
            ink.Oval(32, -80, 29, 25, team.Trim);
            ink.Oval(32, -80, 19, 16, team.Gem);
            // Being inside Twice, the glint is mirrored too and lies on the inner side of both
            // lenses.
            ink.Dot(26, -86, 7, 4, SKColors.White.WithAlpha(200));
        });
    }

    public static void FoxMask(Ink ink, TeamPalette team)
    {
        ink.Shape("M0,44 C-30,34 -48,4 -46,-20 L-54,-56 L-22,-38 Q0,-44 22,-38 L54,-56 L46,-20 C48,4 30,34 0,44Z", SKColors.White);
        ink.Stroke("M-32,-10 Q-20,-18 -10,-4 M32,-10 Q20,-18 10,-4", Colors.Ink, 5);
        // Only the ear patches are mirrored by Twice; the eyes above have both sides in their
        // path.
        ink.Twice(() => ink.Patch("M44,-46 L28,-34 L40,-24Z", Colors.Hex(0xE8485C)));
        ink.Stroke("M0,-32 L0,-16", Colors.Hex(0xE8485C), 6);
        ink.Dot(0, 30, 5, 4, Colors.Ink);
    }
}
