/*
 * Maps the listed names of materials to the actions that paint them. Some entries borrow a general
 * icon from Goods or a bait from Baits, others are drawn in place, and the plain tailoring signs
 * differ only in the colour given to Skein. NamedGoods takes the whole set into its own list.
 * Names are compared exactly, so EquipDust and equipDust are two entries with one picture.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>What is used up to grow, to forge, to sew and to fish, by its listed name.</summary>
static class Materials
{
    /// <summary>
    /// Builds a new dictionary at each reading, so keep the result if it is needed repeatedly.
    /// </summary>
    public static Dictionary<string, Action<Ink>> All => new()
    {
        ["EquipMaterial"] = Goods.All[Icon.Ore],
        ["EquipDust"] = Goods.All[Icon.Crystal],
        ["equipDust"] = Goods.All[Icon.Crystal],
        ["ClassEquipReinforce"] = ink =>
        {
            ink.Shape("M-28,10 L-17,-6 L19,-6 L28,10 L20,25 L-20,25Z", Steel);
            // The light top shares its upper corners with the outline above; move both together.
            ink.Patch("M-17,-6 L19,-6 L27,9 L-27,9Z", SKColors.White.WithAlpha(110));
            ink.Mark(Marks.Spark, 1, -8, 1.55f, Gold);
        },
        ["treeStone"] = ink =>
        {
            ink.Shape("M-27,10 L-22,-9 L-4,-19 L18,-14 L28,4 L22,22 L2,29 L-19,25Z", Green);
            ink.Patch("M-4,-19 L18,-14 L8,-3 L-12,-5Z", SKColors.White.WithAlpha(80));
            ink.Stroke("M-15,18 L-6,5 L4,12 L15,-1", Cream, 3.6f);
            // Drawn last and centred near the upper edge, so the leaf overlaps the stone's rim.
            ink.Mark(Marks.Leaf, -6, -20, .85f, Lime, -10);
        },
        ["slateStone"] = ink =>
        {
            ink.Shape("M-18,27 L-21,-16 L-8,-28 L14,-25 L21,-10 L18,27Z", Night.Lit(.3f));
            ink.Stroke("M-6,-14 L-6,16 M-6,-14 L7,-5 L-6,3 M-6,3 L8,16", Teal.Lit(.5f), 4);
        },
        ["orbSoul"] = ink =>
        {
            ink.Shape("M-10,-14 L10,-14 C28,0 30,28 12,28 L-12,28 C-30,28 -28,0 -10,-14Z", Night);
            ink.Shape("M-13,-26 L0,-20 L13,-26 L10,-12 L-10,-12Z", Night);
            // The cord covers the seam between the bag, which starts at -14, and its neck, which
            // ends at -12.
            ink.Stroke("M-12,-13 L12,-13", Gold, 5);
            ink.At(0, 9, 0, 1, () => ink.Patch(Marks.Star, Gold));
        },
        ["orbStone"] = ink => { ink.Oval(0, 0, 26, 26, Blue.Lit(.1f)); ink.Stroke("M-17,8 C-6,18 12,14 17,-2 C10,2 0,0 -2,-8", Cream, 4); ink.Dot(-10, -13, 7, 5, SKColors.White.WithAlpha(210)); },
        ["orbDust"] = ink => Tokens.Shards(ink, Blue.Lit(.1f)),
        ["BX_tailoring_sign_01"] = Skein(Pink),
        ["BX_tailoring_sign_02"] = Skein(Blue),
        ["BX_tailoring_sign_03"] = Skein(Gold),
        ["BX_tailoring_sign_04"] = ink =>
        {
            // The glow must come first, or it would veil the bow.
            ink.Glow(0, 0, 32, Pink.WithAlpha(190));
            ink.Twice(() => ink.Wire("M2,2 C8,-20 30,-20 27,-4 C25,8 10,8 2,2 M2,4 C8,12 10,20 17,26", Red, 4));
            // The knot hides where the two loops and ribbons start.
            ink.Oval(0, 2, 5.5f, 5.5f, Red);
            ink.Sparkle(0, -20, .62f);
        },
        ["food_01"] = Baits.Dough,
        ["food_02"] = Baits.Worm,
        ["food_03"] = Baits.Shrimp,
        ["food_04"] = Baits.GoldenFly,
        ["workpoint"] = ink =>
        {
            ink.Shape("M0,-30 C6,-14 24,-4 24,11 A24,19 0 0,1 -24,11 C-24,-4 -6,-14 0,-30Z", Blue);
            ink.At(0, 7, 0, 1.05f, () => ink.Patch(Marks.Bolt, Gold.Lit(.3f)));
        },
    };

    static Action<Ink> Skein(SKColor color) => ink =>
    {
        // The loose end starts 25 from the centre of a ball of radius 24, so it seems to leave its
        // edge. Drawn before the ball, it stays beneath it.
        ink.Wire("M18,14 Q30,16 24,27", color, 3);
        ink.Oval(-2, -1, 24, 24, color);
        // Threads take a lighter tone of the same colour, so one argument suffices for a skein.
        ink.Stroke("M-22,-6 Q-4,-22 16,-14 M-24,4 Q-2,-14 20,-6 M-20,13 Q0,-4 20,4 M-8,20 Q-14,0 0,-22", color.Lit(.6f), 3);
    };
}
