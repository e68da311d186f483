/*
 * Draws the enlarged wings first and then the crystals over them, from a fixed table of places and
 * sizes.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What floats around a heroine of the highest rank: wings of light and a ring of crystals.</summary>
public static class Aura
{
    const float WingScale = 1.9f;

    static readonly Knot[] Crystals =
    [
        (-222, -706, 14), (-196, -800, 9), (-228, -366, 11), (-232, -226, 15),
        (216, -770, 11), (226, -330, 14), (234, -206, 10),
    ];

    public static void Draw(Ink ink, TeamPalette team)
    {
        // The scale widens outlines too, so a line of 3 is thinned to 1.58 and comes out as 3
        // again. It must be set back, or the crystals would get the thin line.
        float line = ink.Line;
        ink.Line = line / WingScale;
        ink.At(0, -400, 0, WingScale, () => RankOrnament.Wings(ink, team));
        ink.Line = line;
        foreach (var crystal in Crystals) Crystal(ink, crystal, team.Gem);
    }

    /// <summary>
    /// The shape is drawn for radius 10, so 14 scales it by 1.4. The tilt grows with the distance
    /// from the middle, -11.1 degrees at x -222, so the tops lean outward.
    /// </summary>
    static void Crystal(Ink ink, Knot at, SKColor color)
    {
        ink.Glow(at.X, at.Y, at.Radius * 3.4f, color.Lit(.5f).WithAlpha(170));
        ink.At(at.X, at.Y, at.X * .05f, at.Radius / 10, () =>
        {
            ink.Shape("M0,-18 L9,-4 L0,18 L-9,-4Z", color.Lit(.2f));
            ink.Patch("M0,-15 L3,-4 L0,12 L-5,-4Z", SKColors.White.WithAlpha(150));
        });
    }
}
