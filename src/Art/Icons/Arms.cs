/*
 * Draws one weapon per public method from an Ink, a Material for the colours and a rank that
 * switches details on at thresholds. Sword and Broad finish with the shared Hilt, Axe builds on
 * Blade, and Bow ends with Arrow. The methods hold no state and do not check the rank. Steps run
 * from back to front, since each shape covers what was drawn before it, so moving a line changes
 * what is hidden.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Shapes of weapons, upright around 0,0 and about 76 long. The rank (0 to 6) adds to each.</summary>
static class Arms
{
    /// <summary>
    /// Rank is not read here, so a club looks the same at 0 and at 6; only the material changes it.
    /// </summary>
    public static void Club(Ink ink, Material made, int rank)
    {
        ink.Taper(made.Body, (0, 34, 4), (-1, 8, 5), (2, -16, 8), (0, -31, 9));
        ink.Stroke("M-3,-26 Q0,-18 -2,-10 M4,-22 L4,-14", made.Trim.Shaded(.2f), 2.5f);
        ink.At(8, -16, 50, .8f, () => ink.Shape("M0,0 C-8,-6 -6,-16 2,-18 C8,-12 8,-4 0,0Z", made.Gem));
    }

    public static void Sword(Ink ink, Material made, int rank)
    {
        // Half the width of the blade: 5.5 at rank 0 and 8.5 at rank 6, while the point stays at y
        // -39.
        float half = 5.5f + rank * .5f;
        ink.Shape($"M{-half},12 L{-half},-27 L0,-39 L{half},-27 L{half},12Z", made.Body);
        // Rank 0 has no groove, ranks 1 and 2 a thin darker one, and from 3 on it is wider and in
        // the gem's colour.
        if (rank > 0) ink.Stroke("M0,-27 L0,6", rank > 2 ? made.Gem : made.Body.Shaded(.3f), rank > 2 ? 3.2f : 2);
        Hilt(ink, made, rank);
    }

    public static void Broad(Ink ink, Material made, int rank)
    {
        ink.Shape("M-7,12 L-10,-4 L-6,-8 L-11,-24 L0,-40 L11,-24 L6,-8 L10,-4 L7,12Z", made.Body);
        // The gem's colour arrives at rank 4 here, one rank later than in the groove of Sword.
        ink.Patch("M0,-33 L4,-20 L0,6 L-4,-20Z", rank > 3 ? made.Gem : made.Body.Lit(.5f));
        Hilt(ink, made, rank);
    }

    /// <summary>
    /// Brings its own grip and guard instead of calling Hilt, and does not read the rank.
    /// </summary>
    public static void Katana(Ink ink, Material made, int rank)
    {
        ink.Shape("M-4,14 C-5,-6 -2,-24 8,-39 C9,-22 6,-4 5,14Z", made.Body);
        ink.Stroke("M2,10 C2,-6 4,-18 7,-28", made.Trim, 2.2f);
        ink.Taper(made.Grip, (0, 17, 4.2f), (-2, 35, 4.2f));
        ink.Stroke("M-3,22 L3,25 M-4,28 L2,31", made.Trim, 2);
        ink.Shape("M-11,11 L11,11 L11,17 L-11,17Z", made.Gem);
    }

    /// <summary>
    /// Must be called after the blade is drawn, because the guard has to cover the blade's foot at
    /// y 12.
    /// </summary>
    static void Hilt(Ink ink, Material made, int rank)
    {
        ink.Taper(made.Grip, (0, 16, 4), (0, 31, 4));
        // The highest threshold is tested first, or rank 5 would stop at the curved guard. Below 3
        // the bar gains 1.5 on each side per rank, so it reaches x 15 at rank 2.
        if (rank >= 5) ink.At(0, 14, 0, 1, () => Ornament.Wings(ink, made.Trim, .74f));
        else if (rank >= 3) ink.Shape("M-18,6 Q-12,14 0,11 Q12,14 18,6 Q17,20 0,19 Q-17,20 -18,6Z", made.Trim);
        else ink.Taper(made.Trim, (-12 - rank * 1.5f, 13, 4), (12 + rank * 1.5f, 13, 4));
        if (rank > 0) Ornament.Gem(ink, 0, 14, 3 + rank * .45f, made.Gem);
        if (rank > 1) Ornament.Gem(ink, 0, 34, 3.4f, made.Trim);
    }

    public static void Axe(Ink ink, Material made, int rank)
    {
        ink.Taper(made.Grip, (0, 36, 4), (0, -30, 4));
        // From rank 2 the blade stands on both sides of the shaft. Below that there is one blade,
        // and a short stub on the left balances it.
        if (rank >= 2) ink.Twice(() => Blade(ink, made, rank));
        else
        {
            Blade(ink, made, rank);
            ink.Shape("M-3,-24 L-13,-21 L-13,-9 L-3,-6Z", made.Body);
        }
        if (rank > 0) Ornament.Gem(ink, 0, -15, 3.5f + rank * .5f, made.Gem);
        if (rank >= 4) ink.Shape("M0,-40 L5,-30 L0,-25 L-5,-30Z", made.Trim);
    }

    static void Blade(Ink ink, Material made, int rank)
    {
        // From rank 4 the blade is longer, running from y -38 to 8 instead of -35 to 5.
        ink.Shape(rank >= 4
            ? "M3,-25 C10,-26 16,-32 20,-38 C26,-24 26,-6 18,8 C16,0 10,-5 3,-6Z"
            : "M3,-25 C12,-27 17,-31 20,-35 C26,-22 25,-8 18,5 C15,-1 10,-5 3,-6Z", made.Body);
        if (rank >= 2) ink.Stroke("M19,-28 C22,-20 21,-10 18,-3", made.Body.Lit(.7f), 2.4f);
    }

    public static void Hammer(Ink ink, Material made, int rank)
    {
        ink.Taper(made.Grip, (0, 36, 4), (0, -14, 4));
        ink.Shape("M-21,-33 L-13,-30 L13,-30 L21,-33 L23,-20 L21,-7 L13,-10 L-13,-10 L-21,-7 L-23,-20Z", made.Body);
        ink.Patch("M-12,-29 L-7,-29 L-7,-11 L-12,-11Z M12,-29 L7,-29 L7,-11 L12,-11Z", made.Trim);
        if (rank >= 3) ink.FlatMark(Marks.Bolt, 0, -20, .6f, made.Gem);
        if (rank >= 4) ink.Shape("M0,-42 L5,-31 L-5,-31Z", made.Trim);
        Ornament.Gem(ink, 0, 35, 3.5f, made.Trim);
    }

    public static void Spear(Ink ink, Material made, int rank)
    {
        ink.Taper(made.Grip, (0, 40, 3.4f), (0, -14, 3.4f));
        // Wings come before the blade so that the blade lies over them.
        if (rank >= 4) ink.At(0, -12, 0, 1, () => Ornament.Wings(ink, made.Trim, .62f));
        ink.Shape("M0,-43 L9,-22 L5,-10 L-5,-10 L-9,-22Z", made.Body);
        ink.Patch("M0,-36 L3,-22 L0,-13Z", made.Body.Lit(.6f));
        ink.Shape("M-4,-8 L4,-8 L10,8 L3,3 L0,10 L-3,3 L-10,8Z", made.Gem);
    }

    public static void Trident(Ink ink, Material made, int rank)
    {
        ink.Taper(made.Grip, (0, 40, 3.4f), (0, -8, 3.4f));
        ink.Shape("M-4,-6 C-17,-8 -19,-18 -18,-36 L-11,-24 L-11,-19 Q-9,-15 -4,-15 L-4,-28 L0,-42 L4,-28 L4,-15 Q9,-15 11,-19 L11,-24 L18,-36 C19,-18 17,-8 4,-6Z", made.Body);
        Ornament.Gem(ink, 0, -8, 5 + rank * .3f, made.Gem);
        ink.Stroke("M-3,12 L3,15 M-3,20 L3,23", made.Trim, 2.5f);
    }

    public static void Scythe(Ink ink, Material made, int rank)
    {
        ink.Taper(made.Grip, (4, 40, 3.6f), (0, 6, 3.6f), (6, -30, 3.6f));
        ink.Shape("M9,-36 C-8,-46 -38,-34 -34,10 C-30,-10 -16,-22 8,-21Z", made.Body);
        ink.Stroke("M-29,-9 C-25,-24 -12,-32 3,-31", made.Body.Lit(.65f), 2.6f);
        Ornament.Gem(ink, 8, -28, 5.5f, made.Gem);
        ink.Taper(made.Trim, (-2, 10, 4.6f), (-1, 16, 4.6f));
        if (rank >= 6) ink.Stroke("M-33,2 C-30,-12 -18,-23 2,-23", made.Trim, 2);
    }

    /// <summary>
    /// Drawn lying down, with the string on the left and the arrow along x, and then turned by -90
    /// as a whole, so that the arrow points up like the other weapons.
    /// </summary>
    public static void Bow(Ink ink, Material made, int rank) => ink.At(0, -2, -90, .94f, () =>
    {
        ink.Stroke("M-12,-31 L-17,0 L-12,31", Colors.Ink, 2.2f);
        ink.Taper(made.Body, (-14, -33, 2), (7, -20, 4.6f), (9, 0, 5), (7, 20, 4.6f), (-14, 33, 2));
        // The 90 here cancels the -90 of the whole bow and keeps the wings upright. Their size
        // runs from .62 at rank 3 to .74 at rank 6.
        if (rank >= 3) ink.At(11, 0, 90, 1, () => Ornament.Wings(ink, made.Trim, .5f + rank * .04f));
        ink.Taper(made.Grip, (9, -6, 5), (9, 6, 5));
        if (rank >= 1) Ornament.Gem(ink, 9, 0, 3 + rank * .4f, made.Gem);
        Arrow(ink, made, rank);
    });

    static void Arrow(Ink ink, Material made, int rank)
    {
        // Head and shaft take the gem's colour together at rank 4; the feathers have it at lower
        // ranks too.
        var point = rank >= 4 ? made.Gem : Palette.Steel;
        ink.Wire("M-20,0 L22,0", rank >= 4 ? made.Gem : made.Trim, 2);
        ink.Shape("M34,0 L21,-6 L24,0 L21,6Z", point);
        ink.Shape("M-26,-6 L-18,-6 L-13,0 L-18,6 L-26,6 L-21,0Z", made.Gem);
    }

    public static void Staff(Ink ink, Material made, int rank)
    {
        ink.Taper(made.Grip, (0, 40, 3.6f), (0, -6, 3.8f));
        if (rank >= 5) ink.At(0, -14, 0, 1, () => Ornament.Wings(ink, made.Trim, .7f));
        ink.Wire("M0,-2 C-20,-8 -16,-34 -4,-37 M0,-2 C20,-8 16,-34 4,-37", made.Body, 3.4f);
        // The gem follows the two curved arms so that it sits in front of them.
        ink.Shape("M0,-31 L8,-19 L0,-7 L-8,-19Z", made.Gem);
        ink.Patch("M0,-28 L-5,-19 L0,-16Z", SKColors.White.WithAlpha(190));
        ink.Stroke("M-3,10 L3,13 M-3,18 L3,21", made.Trim, 2.6f);
    }
}
