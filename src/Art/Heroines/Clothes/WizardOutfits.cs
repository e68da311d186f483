/*
 * Paints four dresses onto an Ink in the colours of the TeamPalette passed in. Each dress is built
 * from back to front, skirt before bodice before gems, because a later shape covers an earlier
 * one. The coordinates sit in the path strings: x = 0 is the middle of the body and y grows
 * downwards, so shoulders lie near -140 and hems near -10.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

static class WizardOutfits
{
    public static void Robe(Ink ink, TeamPalette team)
    {
        // A Q curve gets only half way to its control point: the middle scallop starts at y = -12,
        // aims at 0 and turns at -6.
        ink.Shape("M-28,-138 C-38,-96 -66,-46 -78,-18 Q-56,-4 -30,-12 Q0,0 30,-12 Q56,-4 78,-18 C66,-46 38,-96 28,-138Z", team.Main);
        ink.Shape("M-12,-104 C-16,-70 -26,-36 -34,-12 Q0,0 34,-12 C26,-36 16,-70 12,-104Z", team.Second);
        ink.Stroke("M-70,-24 Q-52,-12 -36,-19 M70,-24 Q52,-12 36,-19 M-30,-20 Q0,-8 30,-20", team.Trim, 6);
        // The cape follows the robe so that it hides the top of the front panel, which starts at y
        // = -104.
        ink.Shape("M-40,-134 Q0,-154 40,-134 Q56,-112 54,-98 Q26,-84 0,-98 Q-26,-84 -54,-98 Q-56,-112 -40,-134Z", team.Main.Lit(.12f));
        ink.Stroke("M-48,-100 Q-26,-90 0,-103 Q26,-90 48,-100", team.Trim, 5);
        ink.Shape("M0,-128 L12,-114 L0,-98 L-12,-114Z", team.Gem);
    }

    public static void Frills(Ink ink, TeamPalette team)
    {
        // The lower tier goes first. Its top edge at y = -70 then vanishes under the upper tier,
        // which hangs to about -45.
        Tier(ink, "M-36,-70 L-80,-26 Q-60,-8 -40,-18 Q-20,-2 0,-12 Q20,-2 40,-18 Q60,-8 80,-26 L36,-70Z", "M-76,-24 Q-58,-10 -40,-20 Q-20,-4 0,-14 Q20,-4 40,-20 Q58,-10 76,-24", team.Main);
        Tier(ink, "M-28,-98 L-62,-56 Q-44,-40 -28,-50 Q-12,-36 0,-46 Q12,-36 28,-50 Q44,-40 62,-56 L28,-98Z", "M-58,-55 Q-42,-42 -28,-52 Q-12,-38 0,-48 Q12,-38 28,-52 Q42,-42 58,-55", team.Main.Lit(.16f));
        ink.Shape("M-32,-142 Q0,-152 32,-142 Q36,-114 27,-90 Q0,-82 -27,-90 Q-36,-114 -32,-142Z", team.Second);
        ink.Stroke("M-27,-92 Q0,-84 27,-92", team.Main.Shaded(.2f), 9);
        ink.At(0, -124, 0, .5f, () => Motifs.Bow(ink, team.Trim));
        ink.Dot(0, -124, 4, 4, team.Gem);
    }

    /// <summary>
    /// The hem is a separate path that runs a few units inside the lower edge of the cloth; reshape
    /// one and the other must follow.
    /// </summary>
    static void Tier(Ink ink, string cloth, string hem, SKColor color)
    {
        ink.Shape(cloth, color);
        ink.Beads(hem, SKColors.White, 8, 7);
    }

    /// <summary>A dancer's top, coins at the hip and a sheer skirt that is open in front.</summary>
    public static void Silks(Ink ink, TeamPalette team, SKColor skin)
    {
        // Twice adds the mirror image. The panel starts at x = 4 and its inner edge slants out to
        // 40, so the gap widens from 8 to 80.
        ink.Twice(() => ink.Shape("M4,-90 L30,-92 C56,-64 74,-36 80,-16 Q58,-10 40,-20 C34,-50 22,-70 4,-80Z", team.Trim.Lit(.1f)));
        ink.Shape("M-28,-142 Q0,-150 28,-142 Q32,-112 28,-80 L-28,-80 Q-32,-112 -28,-142Z", skin);
        ink.Shape("M-33,-138 Q-16,-130 0,-138 Q16,-130 33,-138 Q38,-118 28,-106 Q14,-102 0,-112 Q-14,-102 -28,-106 Q-38,-118 -33,-138Z", team.Main);
        ink.Stroke("M-28,-107 Q-14,-103 0,-112 Q14,-103 28,-107", Stuff.Gold, 5);
        ink.Shape("M-31,-92 Q0,-80 31,-92 L36,-72 L18,-64 L0,-48 L-18,-64 L-36,-72Z", team.Main);
        ink.Beads("M-34,-72 L-18,-64 L0,-49 L18,-64 L34,-72", Stuff.Gold, 8, 9);
        ink.Stroke("M-31,-91 Q0,-79 31,-91", Stuff.Gold, 6);
        ink.Shape("M0,-92 L8,-82 L0,-70 L-8,-82Z", team.Gem);
    }

    /// <summary>A dress of large petals with a collar of leaves.</summary>
    public static void Petals(Ink ink, TeamPalette team)
    {
        const string Petal = "M0,0 C-24,16 -24,56 0,74 C24,56 24,16 0,0Z";
        SKColor outer = team.Main, inner = team.Gem.Lit(.4f);
        // The outermost petals come first and the middle one ends on top. The angle has the
        // opposite sign to i, which swings each petal outwards: i = 2 starts at x = 18 and is
        // turned by -50 degrees.
        foreach (int i in (int[])[-2, 2, -1, 1, 0])
            ink.At(i * 9, -100, i * -25, 1.08f, () => ink.Shape(Petal, outer));
        // At scale .74 these reach about 55 units down against 80 for the outer ones, so the outer
        // tips still show.
        foreach (int i in (int[])[-2, 2, 0, -1, 1])
            ink.At(i * 8, -100, i * -19, .74f, () => ink.Shape(Petal, inner));
        ink.Shape("M-30,-142 Q0,-150 30,-142 Q36,-116 25,-90 Q0,-82 -25,-90 Q-36,-116 -30,-142Z", outer.Lit(.12f));
        ink.Stroke("M-25,-92 Q0,-84 25,-92", Stuff.Leaf, 8);
        // There is no 0 in this list, as the flower fills the middle.
        foreach (int i in (int[])[-2, 2, -1, 1])
            ink.At(i * 10, -138, 180 - i * 28, .62f, () => Motifs.Leaf(ink, Stuff.Leaf));
        ink.At(0, -128, 0, .6f, () => Motifs.Flower(ink, team.Gem));
    }
}
