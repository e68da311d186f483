/*
 * Paints cat ears and horns for a head centred on 0,0. Only the side with positive x is written
 * out, and Ink.Twice adds its mirror image, so a change here alters both sides alike.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Ears and horns.</summary>
static class Ears
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);

    public static void CatEars(Ink ink, SKColor hair) => ink.Twice(() =>
    {
        ink.Shape("M36,-106 C52,-152 82,-172 94,-166 C108,-136 106,-96 92,-66Z", hair);
        ink.Patch("M58,-108 C66,-132 80,-148 88,-146 C94,-126 92,-104 86,-88Z", Colors.Hex(0xFFB0C2));
    });

    public static void Horns(Ink ink, TeamPalette team) => ink.Twice(() =>
    {
        // The third number falls from 17 to 0, which brings the horn to a point.
        ink.Taper(team.Second.Lit(.1f), (56, -92, 17), (88, -122, 14), (104, -160, 8), (92, -190, 0));
        ink.Stroke("M66,-110 L80,-98 M80,-128 L96,-116", team.Trim, 4);
    });
}
