/*
 * Paints the neck and whatever covers the chest, chosen by Costume.Top. Neck has to come before
 * Draw, since its skin runs down to y = -602 and would otherwise cover the necklines. The closed
 * tops share one body outline, Sides, joined to one of three necklines, and add their panels, trim
 * and gem over it. Kimono serves both its own costume and the layer under Haori, and its cloth
 * colour is passed in. Ink.Twice mirrors pieces written for one side.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What covers the chest. Shoulders are at y = -632, the waist at -526.</summary>
static class TopArt
{
    /// <summary>
    /// An open path from the left shoulder down, across the hips and up to 55,-632. It must be
    /// followed by Heart, High or Open, which start from that point, lead back to -55,-632 and
    /// close the shape.
    /// </summary>
    const string Sides = "M-55,-632 C-58,-606 -52,-586 -44,-566 C-37,-548 -34,-538 -34,-526 C-34,-510 -42,-494 -50,-480 Q0,-464 50,-480 C42,-494 34,-510 34,-526 C34,-538 37,-548 44,-566 C52,-586 58,-606 55,-632 ";
    const string Heart = "Q28,-643 0,-614 Q-28,-643 -55,-632Z";
    const string High = "C42,-650 25,-656 15,-676 Q0,-666 -15,-676 C-25,-656 -42,-650 -55,-632Z";
    /// <summary>
    /// The notch falls to y = -600, where High stays up near the throat at about -671.
    /// </summary>
    const string Open = "C44,-650 28,-656 17,-670 L2,-600 L-17,-670 C-28,-656 -44,-650 -55,-632Z";

    public static void Neck(Ink ink, Sitter she)
    {
        var skin = she.Skin;
        // Corset and Wrap leave the shoulders bare, so their skin spreads past x = 58; the other
        // tops need only 44, which stays under the cloth.
        ink.Shape(she.Costume.Top is Top.Corset or Top.Wrap
            ? "M-13,-712 L-14,-672 C-24,-655 -42,-650 -58,-643 C-67,-636 -66,-620 -60,-602 L60,-602 C66,-620 67,-636 58,-643 C42,-650 24,-655 14,-672 L13,-712Z"
            : "M-13,-712 L-14,-672 C-22,-656 -34,-652 -44,-646 L-44,-602 L44,-602 L44,-646 C34,-652 22,-656 14,-672 L13,-712Z", skin);
        ink.Patch("M-13,-700 L13,-700 L14,-676 Q2,-664 -14,-684Z", skin.Shaded(.5f).WithAlpha(150));
        ink.Stroke("M-36,-642 Q-20,-638 -9,-630 M36,-642 Q20,-638 9,-630", skin.Shaded(.55f).WithAlpha(170), 2.4f);
    }

    public static void Draw(Ink ink, Sitter she)
    {
        switch (she.Costume.Top)
        {
            case Top.Breastplate: Breastplate(ink, she); break;
            case Top.Cuirass: Cuirass(ink, she); break;
            // Taking the colour from SleeveArt keeps body and sleeves alike, including the white
            // of Wear.Shrine.
            case Top.Kimono: Kimono(ink, she, SleeveArt.Cloth(she)); break;
            case Top.Haori: Haori(ink, she); break;
            case Top.Corset: Corset(ink, she); break;
            case Top.Uniform: Uniform(ink, she); break;
            case Top.Wrap: Wrap(ink, she); break;
            case Top.Robe: Robe(ink, she); break;
            default: Jacket(ink, she); break;
        }
    }

    static void Breastplate(Ink ink, Sitter she)
    {
        ink.Shape(Sides + High, she.Cloth(she.Dyes.Main));
        ink.Shape("M-57,-624 C-64,-588 -50,-562 -38,-548 Q0,-524 38,-548 C50,-562 64,-588 57,-624 Q28,-640 0,-608 Q-28,-640 -57,-624Z", she.Steel);
        // Follows the upper and lower edges of the steel shape above, within a unit; change them
        // together.
        ink.Stroke("M-56,-623 Q-28,-639 0,-608 Q28,-639 56,-623 M-38,-549 Q0,-525 38,-549", she.Metal, 4.6f);
        ink.Stroke("M0,-604 L0,-534 M-30,-544 Q-24,-576 -46,-604 M30,-544 Q24,-576 46,-604", she.Steel.Shaded(.45f).WithAlpha(170), 2.2f);
        if (she.Rich) ink.Stroke("M-45,-606 C-30,-616 -17,-600 -24,-584 C-32,-576 -40,-585 -34,-593 M45,-606 C30,-616 17,-600 24,-584 C32,-576 40,-585 34,-593", she.Metal.Shaded(.1f), 3.2f);
        // At size 1.1 the gem reaches from about -601 to -554, just below the rim's dip at -608.
        Gem(ink, she, 0, -578, 1.1f);
        ink.Stroke("M-15,-676 Q0,-665 15,-676", she.Metal, 5);
    }

    static void Cuirass(Ink ink, Sitter she)
    {
        ink.Shape(Sides + High, she.Steel);
        ink.Shape("M-36,-546 Q0,-520 36,-546 L35,-524 Q0,-500 -35,-524Z M-35,-520 Q0,-496 35,-520 L44,-490 Q0,-468 -44,-490Z", she.Steel.Shaded(.08f));
        ink.Shape("M-20,-664 Q0,-650 20,-664 L28,-590 L0,-552 L-28,-590Z", she.Dyes.Main);
        ink.Stroke("M-20,-662 L-28,-590 L0,-552 L28,-590 L20,-662", she.Metal, 4);
        ink.Stroke("M-52,-600 Q-44,-560 -8,-548 M52,-600 Q44,-560 8,-548 M-36,-545 Q0,-519 36,-545", she.Metal, 3.4f);
        // The collar plate rises to -688, above the neckline's -676, and covers the lower neck.
        ink.Shape("M-18,-688 Q0,-674 18,-688 L24,-660 Q0,-642 -24,-660Z", she.Steel.Lit(.1f));
        ink.Stroke("M-24,-660 Q0,-642 24,-660", she.Metal, 4);
        Gem(ink, she, 0, -600, 1.15f);
    }

    /// <summary>An open coat over a kimono of the second colour.</summary>
    static void Haori(Ink ink, Sitter she)
    {
        // The kimono goes first, as the coat stands open and shows it down the middle.
        Kimono(ink, she, she.Dyes.Second);
        var cloth = she.Dyes.Main;
        ink.Twice(() =>
        {
            // The coat falls to about y = -305, far below the waist, and paints over whatever is
            // already there.
            ink.Shape("M19,-674 C30,-656 46,-650 56,-634 C62,-600 50,-560 50,-520 C62,-470 88,-400 102,-318 Q74,-300 46,-312 C42,-420 30,-560 19,-674Z", cloth);
            ink.Stroke("M64,-470 C76,-420 84,-370 84,-312", cloth.Shaded(.5f).WithAlpha(150), 3);
            ink.Stroke("M20,-668 C30,-560 42,-420 47,-313", she.Accent, 7);
            ink.Stroke("M47,-315 Q74,-303 101,-320", she.Metal, 4);
        });
        // The cord joins the two fronts, so it has to follow them.
        ink.Stroke("M-30,-566 Q0,-548 30,-566", Ink.Outline(she.Metal), 7);
        ink.Stroke("M-30,-566 Q0,-548 30,-566", she.Metal, 3.6f);
        ink.Oval(0, -556, 6, 6, she.Dyes.Gem);
    }

    static void Kimono(Ink ink, Sitter she, SKColor cloth)
    {
        ink.Shape(Sides + Open, cloth);
        Collar(ink, "M-18,-669 C-10,-630 8,-590 26,-556", she.Dyes.Trim);
        // This band is drawn second and crosses over the first. Its colour avoids the cloth's:
        // under a haori the cloth is Dyes.Second, so the band takes Dyes.Main.
        Collar(ink, "M18,-669 C10,-624 -10,-586 -30,-556", cloth == she.Dyes.Second ? she.Dyes.Main : she.Dyes.Second);
        ink.Stroke("M23,-666 C15,-622 -5,-582 -25,-554", she.Metal, 2.6f);
        // The sash hides the lower ends of both collar bands, which stop at -556, inside it.
        ink.Shape("M-42,-570 Q0,-558 42,-570 L36,-526 L40,-504 Q0,-490 -40,-504 L-36,-526Z", she.Dyes.Trim);
        ink.Stroke("M-40,-556 Q0,-544 40,-556 M-38,-514 Q0,-500 38,-514", she.Dyes.Trim.Shaded(.4f), 2.6f);
        ink.Stroke("M-38,-536 Q0,-522 38,-536", Ink.Outline(she.Metal), 9);
        ink.Stroke("M-38,-536 Q0,-522 38,-536", she.Metal, 5);
        ink.At(0, -530, 0, .34f, () => Motifs.Flower(ink, she.Dyes.Gem));
        ink.Taper(she.Metal, (4, -524, 2), (12, -500, 3), (10, -478, 4));
    }

    static void Collar(Ink ink, string line, SKColor color)
    {
        // A wide stroke under a narrower one: 19 against 14 leaves an outline of 2.5 on either
        // side.
        ink.Stroke(line, Ink.Outline(color), 19);
        ink.Stroke(line, color, 14);
    }

    static void Corset(Ink ink, Sitter she)
    {
        ink.Shape(Sides + Heart, SKColors.White.Shaded(.04f));
        ink.Beads("M-54,-633 Q-28,-644 0,-617 Q28,-644 54,-633", SKColors.White, 11, 8);
        // The bodice starts 30 units below the white neckline at the middle (-584 against -614),
        // so a strip of white with its beads stays in view.
        ink.Shape("M-46,-594 Q-24,-606 0,-584 Q24,-606 46,-594 C46,-568 34,-548 34,-526 C34,-510 42,-494 50,-480 L0,-456 L-50,-480 C-42,-494 -34,-510 -34,-526 C-34,-548 -46,-568 -46,-594Z", she.Cloth(she.Dyes.Main));
        ink.Stroke("M-28,-596 C-26,-560 -20,-540 -24,-474 M28,-596 C26,-560 20,-540 24,-474", she.Cloth(she.Dyes.Main).Shaded(.45f), 2.4f);
        // Four crosses, each 18 wide and 12 high, set 24 apart from -576 to -504.
        ink.Stroke("M-9,-576 L9,-564 M9,-576 L-9,-564 M-9,-552 L9,-540 M9,-552 L-9,-540 M-9,-528 L9,-516 M9,-528 L-9,-516 M-9,-504 L9,-492 M9,-504 L-9,-492", she.Metal, 3);
        ink.At(0, -594, 0, .36f, () => Motifs.Bow(ink, she.Dyes.Trim));
    }

    static void Uniform(Ink ink, Sitter she)
    {
        ink.Shape(Sides + High, she.Dyes.Main);
        ink.Shape("M-30,-640 Q0,-626 30,-640 L20,-500 Q0,-492 -20,-500Z", she.Dyes.Second);
        ink.Stroke("M-30,-639 L-20,-500 M30,-639 L20,-500", she.Metal, 3.4f);
        for (int row = 0; row < 5; row++)
        {
            // Rows run from -614 to -514, and x shrinks from 19 to 11.8 because the front panel
            // narrows downward, from 30 at its top to 20 at its foot. The buttons sit on the ends
            // of each braid.
            float y = -614 + row * 25, x = 19 - row * 1.8f;
            ink.Stroke($"M{-x},{y} Q0,{y + 7} {x},{y}", she.Metal.Shaded(.12f), 3);
            ink.Twice(() => ink.Oval(x, y, 3.8f, 3.8f, she.Metal));
        }
        // The collar covers the top of the panel and its braid, so it follows them.
        ink.Shape("M-17,-682 Q0,-670 17,-682 L22,-660 Q0,-644 -22,-660Z", she.Dyes.Main.Shaded(.2f));
        ink.Stroke("M-22,-660 Q0,-644 22,-660", she.Metal, 3.4f);
        if (she.Rich) ink.Stroke("M-54,-626 C-40,-580 -16,-590 -14,-626 M-56,-620 C-44,-560 -8,-572 -8,-622", she.Metal, 3.2f);
        Gem(ink, she, 0, -652, .62f);
    }

    static void Wrap(Ink ink, Sitter she)
    {
        ink.Shape("M-42,-566 C-36,-546 -33,-538 -33,-526 C-33,-510 -42,-494 -50,-480 L50,-480 C42,-494 33,-510 33,-526 C33,-538 36,-546 42,-566Z", she.Accent);
        ink.Stroke("M-36,-542 Q0,-530 36,-542 M-33,-526 Q0,-514 33,-526", she.Accent.Shaded(.45f).WithAlpha(170), 2.6f);
        ink.Shape("M-14,-668 C-36,-640 -58,-620 -54,-594 C-50,-572 -44,-558 -38,-550 Q10,-546 44,-566 C22,-590 -6,-620 -14,-668Z", she.Cloth(she.Dyes.Second));
        // The same numbers as the panel before with the sign of x changed. Twice will not do,
        // because the colours differ and this panel must lie over the other.
        ink.Shape("M14,-668 C36,-640 58,-620 54,-594 C50,-572 44,-558 38,-550 Q-10,-546 -44,-566 C-22,-590 6,-620 14,-668Z", she.Cloth(she.Dyes.Main));
        ink.Stroke("M12,-662 C4,-620 -20,-588 -42,-568 M-38,-552 Q0,-546 38,-552", she.Metal, 3.4f);
        ink.Beads("M-36,-545 Q0,-539 36,-545", she.Metal, 7, 9);
        // The neck ring hides the points where the two panels meet the throat.
        ink.Stroke("M-16,-672 Q0,-656 16,-672", Ink.Outline(she.Metal), 13);
        ink.Stroke("M-16,-672 Q0,-656 16,-672", she.Metal, 8);
        Gem(ink, she, 0, -652, .8f);
    }

    static void Robe(Ink ink, Sitter she)
    {
        ink.Shape(Sides + High, she.Dyes.Second);
        ink.Stroke("M0,-600 L0,-478 M-20,-600 Q-14,-540 -22,-476 M20,-600 Q14,-540 22,-476", she.Dyes.Second.Shaded(.4f).WithAlpha(170), 2.4f);
        // The cape reaches x = 84 on both sides, past the body's 55, and its scallops cover the
        // upper ends of the robe's folds.
        ink.Shape("M-17,-674 C-30,-654 -70,-650 -84,-604 Q-66,-578 -44,-588 Q-22,-562 0,-580 Q22,-562 44,-588 Q66,-578 84,-604 C70,-650 30,-654 17,-674 Q0,-660 -17,-674Z", she.Dyes.Main);
        // Runs 9 units above the cape's scallops, for example -589 against -580 at the middle;
        // reshape both together.
        ink.Stroke("M-81,-609 Q-65,-587 -43,-597 Q-21,-571 0,-589 Q21,-571 43,-597 Q65,-587 81,-609", she.Metal, 3.6f);
        if (she.Rich) ink.Twice(() => ink.At(50, -620, 12, .3f, () => Motifs.Star(ink, she.Metal)));
        // The bow goes under the gem, which takes the place of its knot.
        ink.At(0, -652, 0, .56f, () => Motifs.Bow(ink, she.Dyes.Trim));
        Gem(ink, she, 0, -650, .7f);
    }

    static void Jacket(Ink ink, Sitter she)
    {
        ink.Shape(Sides + Open, she.Dyes.Second);
        // The tie is painted before the jacket, so the fronts can overlap its edges.
        ink.Shape("M-7,-626 L7,-626 L4,-612 L9,-548 L0,-536 L-9,-548 L-4,-612Z", she.Dyes.Gem);
        ink.Twice(() =>
        {
            ink.Shape("M17,-672 C28,-656 44,-650 56,-632 C59,-606 53,-586 46,-566 C40,-550 37,-538 39,-520 L19,-512 C13,-560 15,-610 5,-640Z", she.Dyes.Main);
            // The lapel lies over the front and is lighter, to stand apart from it.
            ink.Shape("M17,-676 L36,-654 L30,-630 L36,-624 L12,-592 L3,-640Z", she.Dyes.Main.Lit(.16f));
            ink.Stroke("M12,-592 Q14,-550 19,-514", she.Metal, 3);
            ink.Oval(25, -566, 3.4f, 3.4f, she.Metal);
            ink.Oval(25, -542, 3.4f, 3.4f, she.Metal);
        });
        // The knot comes after the lapels, which reach in to x = 3 and would cover it. It overlaps
        // the top of the tie by 6 units, so no gap shows.
        ink.Shape("M-6,-640 L6,-640 L8,-626 L0,-620 L-8,-626Z", she.Dyes.Gem.Shaded(.15f));
    }

    /// <summary>
    /// Three layers around 0,0: metal setting, stone, and a glint of white at two thirds strength.
    /// At size 1 the setting is 30 wide and 43 high, so .62 gives about 19 by 27.
    /// </summary>
    public static void Gem(Ink ink, Sitter she, float x, float y, float size) => ink.At(x, y, 0, size, () =>
    {
        ink.Shape("M0,-21 L15,0 L0,22 L-15,0Z", she.Metal);
        ink.Shape("M0,-13 L9,0 L0,14 L-9,0Z", she.Dyes.Gem);
        ink.Patch("M0,-11 L3,0 L0,8 L-6,0Z", SKColors.White.WithAlpha(170));
    });
}
