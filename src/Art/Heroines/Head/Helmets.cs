/*
 * Draws helmets from back to front: plumes, horns or guards first, then the shell over their
 * roots, then trim and stones. Plumed, Horned and Kabuto share one shell and one rim, while the
 * others bring their own outlines. HeadgearArt.InFront picks one method, and each draws its whole
 * helmet in a single call.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Headgear for those who expect blows.</summary>
static class Helmets
{
    const string Dome = "M-106,-18 C-118,-148 118,-148 106,-18 L92,-42 C56,-82 -56,-82 -92,-42Z";
    /// <summary>
    /// Follows the lower edge of the dome: at the middle the rim is at y -69 and the edge at -72,
    /// so a wire 8 wide covers it. Change both together.
    /// </summary>
    const string Rim = "M-98,-36 C-58,-80 58,-80 98,-36";

    public static void Plumed(Ink ink, TeamPalette team)
    {
        // Drawn before the dome so that the steel lies over the foot of the plume.
        ink.Taper(team.Main, (30, -122, 8), (10, -176, 24), (-70, -182, 28), (-138, -126, 22), (-146, -50, 0));
        ink.Shape(Dome, Stuff.Steel);
        ink.Stroke("M0,-120 L0,-74", Stuff.Steel.Shaded(.4f), 5);
        ink.Wire(Rim, Stuff.Gold, 8);
        ink.Twice(() => ink.Shape("M84,-46 L112,-26 C114,10 106,30 92,44 C88,10 88,-20 84,-46Z", Stuff.Steel));
        ink.Shape("M0,-98 L13,-78 L0,-58 L-13,-78Z", team.Gem);
    }

    public static void Horned(Ink ink, TeamPalette team)
    {
        ink.Twice(() =>
        {
            // The horns begin at the side of the dome, which is drawn next and overlaps their
            // thick ends.
            ink.Taper(Stuff.Bone, (84, -76, 22), (130, -88, 19), (158, -126, 12), (150, -172, 0));
            ink.Stroke("M112,-106 L116,-72 M134,-108 L146,-82", Stuff.Bone.Shaded(.5f), 4);
        });
        ink.Shape(Dome, Stuff.Iron.Lit(.2f));
        ink.Wire(Rim, Stuff.Gold, 8);
        ink.Stroke("M0,-116 L0,-76", Stuff.Gold, 8);
        ink.Twice(() => ink.Dot(48, -78, 5, 5, Stuff.Gold.Lit(.4f)));
    }

    public static void Kabuto(Ink ink, TeamPalette team)
    {
        ink.Twice(() => ink.Shape("M74,-92 L132,-74 L128,-18 L98,-8Z", team.Trim.Shaded(.1f)));
        ink.Shape(Dome, team.Main.Shaded(.2f));
        ink.Stroke("M-40,-114 L-46,-74 M0,-120 L0,-78 M40,-114 L46,-74", team.Main.Shaded(.6f), 4);
        ink.Wire(Rim, Stuff.Gold, 7);
        // The two points of the crest rise to y -222, which the 240 listed in HeadgearArt has to
        // cover. The stone comes last because it sits where the two halves join.
        ink.Shape("M-10,-86 C-66,-112 -100,-164 -92,-222 C-74,-166 -38,-136 0,-126 C38,-136 74,-166 92,-222 C100,-164 66,-112 10,-86Z", Stuff.Gold);
        ink.Oval(0, -98, 15, 15, team.Gem);
    }

    public static void Dragon(Ink ink, TeamPalette team)
    {
        ink.Twice(() => ink.Taper(Stuff.Gold, (60, -104, 17), (104, -142, 13), (152, -160, 0)));
        ink.Shape("M-108,-10 C-124,-150 124,-150 108,-10 L94,-40 C60,-84 -60,-84 -94,-40Z", team.Main);
        ink.Twice(() =>
        {
            ink.Oval(52, -104, 19, 19, Stuff.Gold.Lit(.3f));
            ink.Dot(54, -102, 5, 13, Stuff.Night);
            ink.Dot(13, -90, 4, 5, team.Main.Shaded(.8f));
        });
        // Seven teeth hang along the front edge, and the squared term lifts the middle ones to
        // follow its arch. The middle tooth runs from y -68 to -46; the outer ones, at x -78 and
        // 78, run from about -37 to -14.
        for (int i = -3; i <= 3; i++)
            ink.Shape($"M{i * 26 - 10},{-68 + i * i * 3.4f} L{i * 26},{-46 + i * i * 3.6f} L{i * 26 + 10},{-68 + i * i * 3.4f}Z", Stuff.Bone);
        ink.Taper(Stuff.Gold, (0, -124, 12), (-6, -150, 8), (-18, -172, 0));
    }

    public static void Miner(Ink ink, TeamPalette team)
    {
        var shell = Colors.Hex(0xFFC233);
        ink.Shape("M-100,-52 C-104,-146 104,-146 100,-52Z", shell);
        ink.Shape("M-122,-50 C-60,-84 60,-84 122,-50 C60,-40 -60,-40 -122,-50Z", shell);
        // The glow goes under the lamp, so it spreads over the shell but leaves the lamp's edge
        // sharp.
        ink.Glow(0, -92, 62, Colors.Hex(0xFFFBD0, 210));
        ink.Oval(0, -92, 25, 25, Stuff.Iron);
        ink.Oval(0, -92, 17, 17, Colors.Hex(0xFFFBD0));
    }

    public static void GlassDome(Ink ink, TeamPalette team)
    {
        // The fill has an alpha of only 24 because it lies over the face, which must stay visible.
        ink.Canvas.DrawOval(0, -8, 132, 130, Pens.Fill(team.Gem.Lit(.5f).WithAlpha(24)));
        ink.Canvas.DrawOval(0, -8, 132, 130, Pens.Stroke(Ink.Outline(team.Second), 13));
        ink.Canvas.DrawOval(0, -8, 132, 130, Pens.Stroke(SKColors.White, 6));
        ink.Stroke("M-104,-56 C-88,-94 -62,-112 -38,-120", SKColors.White.WithAlpha(220), 13);
        ink.Stroke("M-112,-26 L-110,-34", SKColors.White.WithAlpha(220), 13);
        // The collar hides the bottom of the glass: the dome ends at y 122, and the collar covers
        // 109 to 131 at the middle.
        ink.Shape("M-78,90 Q0,128 78,90 L84,112 Q0,150 -84,112Z", team.Second.Lit(.1f));
        ink.Wire("M104,-92 L130,-134", Stuff.Steel, 5);
        ink.Oval(134, -140, 12, 12, Stuff.Red);
    }
}
