/*
 * Draws broad hats in head coordinates, where y grows downward and the top of a hat is negative.
 * Each method paints back to front, so a brim hides the foot of a crown and bands or ornaments
 * come after the shapes they sit on. Large outlines are path strings with fixed numbers, while
 * colours come from the TeamPalette, from Stuff or from literals. Some hats are drawn inside
 * Ink.At, which moves or tilts all their parts together; moving a single part means changing its
 * own numbers.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Hats that change the outline of a head.</summary>
static class WideHats
{
    /// <summary>
    /// The surrounding At lowers the whole hat by 14, so the corners written at y -78 land at -64.
    /// </summary>
    public static void Tricorn(Ink ink, TeamPalette team) => ink.At(0, 14, 0, 1, () =>
    {
        const string Brim = "M-136,-78 C-118,-112 -92,-148 -62,-150 C-20,-176 20,-176 62,-150 C92,-148 118,-112 136,-78 C72,-110 40,-98 0,-72 C-40,-98 -72,-110 -136,-78Z";
        // Drawn before the brim so that the brim covers the foot of the feather.
        ink.At(-70, -132, -58, 1, () => Motifs.Feather(ink, team.Trim.Lit(.2f)));
        ink.Shape(Brim, team.Main.Shaded(.25f));
        ink.Stroke("M-128,-80 C-70,-104 -40,-90 0,-66 C40,-90 70,-104 128,-80", Stuff.Gold, 7);
        ink.At(0, -120, 0, .8f, () => Motifs.Skull(ink));
    });

    /// <summary>
    /// Crown and brim share one colour, so the band between them is what separates the two.
    /// </summary>
    public static void FeatherHat(Ink ink, TeamPalette team)
    {
        ink.Shape("M-66,-92 C-78,-150 -30,-164 8,-162 C54,-162 80,-138 72,-92Z", team.Main);
        ink.Shape("M-146,-58 C-100,-112 90,-126 146,-96 C96,-58 -40,-46 -146,-58Z", team.Main);
        ink.Stroke("M-66,-94 C-20,-80 30,-82 70,-100", team.Second, 12);
        // The plume starts narrow at the band, swells to 24 and ends in a point of width 0 on the
        // far side.
        ink.Taper(SKColors.White, (56, -100, 7), (20, -160, 22), (-60, -186, 24), (-128, -160, 17), (-150, -112, 0));
        ink.Stroke("M50,-108 C20,-152 -60,-176 -130,-140", Colors.Hex(0xC9BAD6), 3.5f);
        // The gem comes last because it covers the place where the plume's root meets the band.
        ink.Oval(58, -98, 12, 12, team.Gem);
    }

    /// <summary>
    /// The local origin is the middle of the brim, so the tilt of 9 turns the hat about the place
    /// where it meets the head. Shift the hat through the At arguments and the parts stay aligned.
    /// </summary>
    public static void TopHat(Ink ink, TeamPalette team) => ink.At(14, -92, 9, 1, () =>
    {
        ink.Shape("M-56,-4 C-58,-40 -66,-76 -68,-102 Q0,-116 68,-102 C66,-76 58,-40 56,-4Z", team.Main.Shaded(.3f));
        // The brim follows the crown in the same shade and overlaps its foot at y -4, which hides
        // the join.
        ink.Shape("M-94,0 C-60,-24 60,-24 94,0 C70,22 -70,22 -94,0Z", team.Main.Shaded(.3f));
        ink.Stroke("M-56,-16 Q0,-2 56,-16", team.Trim, 14);
        ink.At(38, -22, 20, .62f, () => Motifs.Rose(ink, team.Gem));
    });

    /// <summary>
    /// The brim is drawn over the crown, whose foot at y -82 falls between the brim's upper edge at
    /// -96 and lower edge at -46 in the middle. The brim's ends rise to -104, which gives the
    /// turned-up sides.
    /// </summary>
    public static void Cowgirl(Ink ink, TeamPalette team)
    {
        var felt = team.Trim.Shaded(.12f);
        ink.Shape("M-70,-82 C-78,-136 -58,-170 -28,-166 Q0,-150 28,-166 C58,-170 78,-136 70,-82Z", felt);
        ink.Shape("M-152,-104 C-112,-62 -60,-96 0,-96 C60,-96 112,-62 152,-104 C136,-50 60,-46 0,-46 C-60,-46 -136,-50 -152,-104Z", felt);
        ink.Stroke("M-70,-96 Q0,-110 70,-96", Stuff.Leather, 11);
        ink.At(0, -104, 0, .52f, () => Motifs.Star(ink, Stuff.Gold));
    }

    public static void Straw(Ink ink, TeamPalette team)
    {
        var straw = Colors.Hex(0xEBC374);
        ink.Shape("M-156,-44 C-96,-92 -40,-150 0,-176 C40,-150 96,-92 156,-44 C70,-74 -70,-74 -156,-44Z", straw);
        // One path with five separate lines, each started again by M at the peak, so the weave
        // fans out from a single point.
        ink.Stroke("M0,-168 L-112,-62 M0,-168 L-62,-70 M0,-168 L-12,-74 M0,-168 L38,-72 M0,-168 L88,-66", straw.Shaded(.4f), 3.5f);
        // The band follows the straw lines in order to cross over them.
        ink.Stroke("M-76,-116 C-30,-100 30,-100 76,-116", team.Trim, 9);
    }

    /// <summary>
    /// The outer two horns are mirror images in different colours. The middle one is drawn after
    /// them and covers their inner roots.
    /// </summary>
    public static void Jester(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main, (-40, -84, 36), (-96, -140, 28), (-150, -104, 13), (-158, -72, 3));
        ink.Taper(team.Trim, (40, -84, 36), (96, -140, 28), (150, -104, 13), (158, -72, 3));
        ink.Taper(team.Gem, (0, -84, 40), (4, -140, 25), (-12, -176, 8));
        // The jagged collar hides the roots of all three horns, which start at y -84, so it has to
        // follow them.
        ink.Shape("M-100,-40 C-60,-84 60,-84 100,-40 L94,-64 L70,-52 L60,-82 L30,-66 L0,-92 L-30,-66 L-60,-82 L-70,-52 L-94,-64Z", SKColors.White);
        // A bell for each horn tip, placed a few units beyond it: the left horn ends at y -72 and
        // its bell is at -66. The cast is needed because a collection expression has no type of
        // its own for foreach to use.
        foreach (var (x, y) in ((float, float)[])[(-158, -66), (158, -66), (-14, -180)]) ink.Oval(x, y, 13, 13, Stuff.Gold);
    }

    public static void Mushroom(Ink ink, TeamPalette team)
    {
        ink.Shape("M-144,-52 C-150,-146 -72,-196 0,-196 C72,-196 150,-146 144,-52 C80,-86 -80,-86 -144,-52Z", Stuff.Red);
        ink.Stroke("M-134,-60 C-76,-90 76,-90 134,-60", Stuff.Paper, 9);
        // Spots are given as x, y and size and flattened to 86% in height, so 20 becomes 17.2. The
        // one nearest the rim, at x 112, is among the smallest.
        foreach (var (x, y, size) in ((float, float, float)[])[(-84, -118, 20), (-14, -152, 25), (64, -116, 23), (112, -88, 11), (-32, -100, 11)])
            ink.Dot(x, y, size, size * .86f, Stuff.Paper);
    }

    /// <summary>
    /// The origin lies at brim level, so the tilt of -8 turns hat, face and brim as one piece.
    /// </summary>
    public static void Pumpkin(Ink ink, TeamPalette team) => ink.At(0, -92, -8, 1, () =>
    {
        var orange = Colors.Hex(0xF58A2E);
        // The stem goes first, so that the body drawn after it covers its foot.
        ink.Taper(Stuff.Leaf, (0, -88, 9), (10, -106, 7));
        // The darker side lobes precede the middle one, which overlaps their inner edges and
        // leaves them as ribs.
        ink.Twice(() => ink.Oval(56, -40, 40, 46, orange.Shaded(.14f)));
        ink.Oval(0, -42, 52, 52, orange);
        // One eye is given and Twice supplies the pair; the mouth below is a single path already
        // symmetrical about x 0.
        ink.Twice(() => ink.Patch("M16,-48 L42,-44 L24,-64Z", Colors.Hex(0xFFE06A)));
        ink.Patch("M-42,-28 L-22,-20 L-8,-28 L8,-20 L22,-28 L42,-28 Q0,14 -42,-28Z", Colors.Hex(0xFFE06A));
        // Drawn last to cover the underside of the pumpkin.
        ink.Shape("M-104,14 C-60,-22 60,-22 104,14 C60,28 -60,28 -104,14Z", team.Second.Shaded(.1f));
    });
}
