/*
 * Paints staffs, wands and other things on a rod, held at 0,0 with the head towards negative y.
 * The usual path is rod, glow, head, then highlights, so the glow lies over the end of the rod yet
 * behind the head. Long staffs reach down to 82, while wands such as the baton stop much sooner.
 * The methods share no state, but the parts of a head depend on one another's coordinates and
 * should be moved together.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Rods that magic flows through, and other things on a stick.</summary>
static class Staffs
{
    public static void Crystal(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood, (0, 82, 6), (0, -124, 7));
        ink.Glow(0, -164, 70, team.Gem.WithAlpha(150));
        // The holder goes on before the crystal, which then covers its inner parts and seems to
        // sit in it.
        ink.Twice(() => ink.Taper(Stuff.Gold, (2, -118, 9), (32, -140, 8), (34, -178, 0)));
        ink.Shape("M0,-214 L22,-172 L0,-128 L-22,-172Z", team.Gem);
        ink.Patch("M0,-206 L6,-172 L0,-138 L-13,-172Z", SKColors.White.WithAlpha(130));
    }

    public static void MoonWand(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Second, (0, 36, 6), (0, -92, 6));
        ink.Glow(0, -128, 66, Stuff.Gold.WithAlpha(120));
        // The moon is set 4 to the right of the glow's centre, and the small star is painted after
        // it so that it lies on top.
        ink.At(4, -126, 0, 1.15f, () => Motifs.Moon(ink, Stuff.Gold));
        ink.At(24, -142, 10, .46f, () => Motifs.Star(ink, team.Gem));
    }

    public static void Sun(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Gold.Shaded(.25f), (0, 82, 6), (0, -116, 7));
        ink.Glow(0, -158, 72, Colors.Hex(0xFFD95A, 170));
        // Eight rays stand 45 degrees apart, gold for even i and flame for odd, so the colours
        // alternate right round the circle. The action reads i when it runs, so At has to run it
        // within the same pass; after the loop i would be 8 and all the rays gold.
        for (int i = 0; i < 8; i++) ink.At(0, -158, i * 45, 1, () => ink.Shape("M-11,-34 L0,-62 L11,-34Z", i % 2 == 0 ? Stuff.Gold : Stuff.Flame));
        // With a radius of 35 the disc covers the middle of the rays' bases, which lie 34 from the
        // centre, and must come after them.
        ink.Oval(0, -158, 35, 35, Stuff.Gold);
        ink.Oval(0, -158, 18, 18, team.Gem);
        ink.Dot(-6, -164, 5, 4, SKColors.White);
    }

    public static void Flame(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood.Shaded(.3f), (0, 82, 6), (0, -108, 8));
        ink.Shape("M-24,-128 L24,-128 L13,-98 L-13,-98Z", Stuff.Gold);
        ink.Glow(0, -160, 84, Stuff.Flame.WithAlpha(150));
        ink.Shape("M-26,-122 C-50,-150 -26,-172 -22,-192 C-12,-184 -8,-178 -6,-170 C-4,-192 6,-208 18,-226 C22,-196 52,-164 28,-122 Q0,-112 -26,-122Z", Stuff.Flame);
        // The inner flame starts at -126, a little above the outer one's foot, and stays inside
        // it, so an orange edge is left all round.
        ink.Patch("M-13,-126 C-26,-144 -12,-156 -8,-166 C-2,-160 0,-156 2,-150 C6,-166 10,-176 16,-186 C20,-164 30,-146 14,-126Z", Colors.Hex(0xFFE06A));
    }

    public static void Blossom(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood, (0, 82, 6), (0, -100, 7), (20, -160, 8), (-18, -184, 6), (-26, -150, 3));
        // The leaves come before the glow and the flowers, which are meant to lie over them.
        ink.At(18, -112, 60, .8f, () => Motifs.Leaf(ink, Stuff.Leaf));
        ink.At(-8, -92, -60, .8f, () => Motifs.Leaf(ink, Stuff.Leaf));
        ink.Glow(0, -150, 64, Stuff.Rosy.WithAlpha(150));
        ink.At(-4, -148, 0, 1.35f, () => Motifs.Flower(ink, Stuff.Rosy));
        ink.At(28, -170, 30, .85f, () => Motifs.Flower(ink, SKColors.White));
    }

    public static void Broom(Ink ink, TeamPalette team)
    {
        var straw = Colors.Hex(0xEBB45A);
        ink.Taper(Stuff.Wood.Shaded(.2f), (0, 82, 6), (0, -100, 7));
        ink.Shape("M-12,-104 L12,-104 C34,-134 40,-170 34,-206 L18,-194 L8,-212 L-4,-196 L-18,-210 L-34,-198 C-40,-166 -32,-132 -12,-104Z", straw);
        ink.Stroke("M-6,-116 L-16,-186 M2,-116 L4,-190 M8,-116 L22,-180", straw.Shaded(.5f), 3);
        // The band covers the place where the straw starts at y -104 and the strands begin at
        // -116.
        ink.Taper(team.Trim, (-16, -112, 7), (16, -112, 7));
    }

    public static void Lantern(Ink ink, TeamPalette team)
    {
        // The rod bends over to the right and ends at 54,-148, right above the peak of the
        // lantern's roof, so the light hangs beside the staff and not on it.
        ink.Taper(Stuff.Wood.Shaded(.2f), (0, 82, 6), (0, -116, 7), (18, -158, 7), (54, -148, 4));
        ink.Glow(56, -92, 70, Colors.Hex(0xFFE27A, 190));
        ink.Shape("M36,-120 L76,-120 L84,-74 L28,-74Z", Colors.Hex(0xFFE68A));
        ink.Stroke("M56,-118 L56,-76", Stuff.Gold.Shaded(.3f), 5);
        // Roof and base come after the bright pane because they overlap its top and bottom edges
        // by 2.
        ink.Shape("M28,-122 L56,-144 L84,-122Z", team.Main);
        ink.Shape("M24,-76 L88,-76 L80,-62 L32,-62Z", team.Main);
        ink.Dot(46, -96, 8, 12, SKColors.White.WithAlpha(210));
    }

    public static void Parasol(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood, (0, 62, 6), (0, -170, 5));
        ink.Shape("M-96,-104 C-88,-160 -44,-188 0,-188 C44,-188 88,-160 96,-104 Q72,-122 48,-108 Q24,-124 0,-108 Q-24,-124 -48,-108 Q-72,-122 -96,-104Z", team.Main);
        // The light panel follows the scallops of the canopy but stops at -111 where they reach
        // -108, which keeps a thin hem in the main colour.
        ink.Patch("M-48,-111 C-40,-150 -20,-176 0,-184 C20,-176 40,-150 48,-111 Q24,-124 0,-111 Q-24,-124 -48,-111Z", team.Second);
        ink.Stroke("M0,-184 L0,-110 M0,-186 C-28,-172 -44,-144 -48,-110 M0,-186 C28,-172 44,-144 48,-110", team.Main.Shaded(.5f), 3);
        // The beads repeat the wave of the hem, so a change to the canopy's lower edge must be
        // made here too.
        ink.Beads("M-92,-104 Q-72,-118 -48,-106 Q-24,-120 0,-106 Q24,-120 48,-106 Q72,-118 92,-104", SKColors.White, 8, 8);
        // The tip starts at -186, just inside the canopy's top at -188, and is painted last to
        // hide where the ribs meet.
        ink.Taper(Stuff.Gold, (0, -186, 6), (0, -204, 3));
    }

    public static void Brush(Ink ink, TeamPalette team)
    {
        ink.Taper(Colors.Hex(0xD9A65C), (0, 78, 8), (0, -104, 9));
        ink.Stroke("M-8,-40 L8,-40 M-8,20 L8,20", Stuff.Wood, 4);
        ink.Shape("M-18,-100 L18,-100 C34,-140 22,-164 6,-206 C-10,-176 -34,-146 -18,-100Z", Stuff.Bone);
        // The dark part stays within the tuft and begins at about -138, so the hairs below it stay
        // pale as if only the end had been dipped.
        ink.Patch("M-22,-138 Q-4,-128 8,-142 Q20,-148 24,-138 C22,-158 16,-180 6,-202 C-6,-178 -20,-160 -22,-138Z", Stuff.Night);
        // The band hides both the end of the handle at -104 and the foot of the tuft at -100.
        ink.Taper(team.Main, (-15, -102, 7), (15, -102, 7));
    }

    public static void Baton(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main, (0, 30, 7), (0, -92, 7));
        // The gold collar spans -86 to -98 and so covers the rod's end at -92, under the star.
        ink.Taper(Stuff.Gold, (0, -86, 10), (0, -98, 10));
        ink.Glow(0, -128, 64, Stuff.Gold.WithAlpha(120));
        ink.At(0, -128, 0, 1, () => Motifs.Star(ink, Stuff.Gold));
        ink.Oval(0, 32, 9, 8, team.Gem);
    }
}
