/*
 * Draws headgear in two passes, so that hair can be painted between them: Behind for parts the
 * hair should overlap, InFront for parts that lie over it. Both choose by the same Headgear value
 * and no value has a case in both, so a caller can run both passes for any headgear. Behind holds
 * its shapes inline, while InFront places or forwards to the drawing code in Jewels, Ears, Hats
 * and Motifs. A value without a case, such as None, draws nothing and raises no error.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>What a heroine wears on her head, in head coordinates.</summary>
public static class HeadgearArt
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);

    /// <summary>Parts that stick out from behind the hair.</summary>
    public static void Behind(Ink ink, Headgear headgear, TeamPalette team, SKColor hair)
    {
        // A case added here is overlapped by whatever is painted afterwards, so it suits only
        // parts that rise clear of the hair.
        switch (headgear)
        {
            case Headgear.Halo:
                // The halo is one ellipse stroked twice: a wide translucent band, alpha 90 of 255,
                // as the glow, then a narrow brighter ring over its middle. In the other order the
                // glow would tint the ring.
                ink.Canvas.DrawOval(0, -128, 78, 22, Pens.Stroke(Gold.WithAlpha(90), 22));
                ink.Canvas.DrawOval(0, -128, 78, 22, Pens.Stroke(Gold.Lit(.3f), 9));
                break;
            case Headgear.BunnyEars:
                ink.Twice(() =>
                {
                    // The outer ear takes the hair colour. The pink one over it is narrower and
                    // stops at y -200 rather than -214, which leaves a rim of hair colour all
                    // round.
                    ink.Taper(hair, (40, -90, 18), (52, -160, 25), (74, -214, 12));
                    ink.Taper(Colors.Hex(0xFFB9C8), (45, -110, 7), (55, -164, 11), (69, -200, 5));
                });
                break;
            case Headgear.Antlers:
                // A local declared in a case belongs to the whole switch block, so another case
                // can't declare its own horn.
                var horn = Colors.Hex(0xB98251);
                ink.Twice(() =>
                {
                    // The lower tine is drawn before the main beam, which covers its root near
                    // (66, -134); the upper tine comes after the beam and lies on it.
                    ink.Taper(horn, (66, -134, 7), (98, -146, 4));
                    ink.Taper(horn, (48, -92, 11), (64, -138, 9), (58, -184, 4));
                    ink.Taper(horn, (70, -158, 6), (96, -182, 3));
                });
                break;
        }
    }

    /// <summary>
    /// Cases that need no placing pass straight on to a drawing method. Ears take the hair colour,
    /// so they match the hairstyle.
    /// </summary>
    public static void InFront(Ink ink, Headgear headgear, TeamPalette team, SKColor hair)
    {
        switch (headgear)
        {
            case Headgear.Crown: Jewels.Crown(ink, team); break;
            // The bow is drawn around its own origin, so At has to carry it to the side of the
            // head.
            case Headgear.Ribbon: ink.At(64, -92, 24, 1, () => Motifs.Bow(ink, team.Trim)); break;
            case Headgear.CatEars: Ears.CatEars(ink, hair); break;
            case Headgear.WitchHat: Hats.WitchHat(ink, team); break;
            case Headgear.Horns: Ears.Horns(ink, team); break;
            case Headgear.Flowers: Jewels.Flowers(ink, team); break;
            case Headgear.OfficerCap: Hats.OfficerCap(ink, team); break;
            case Headgear.WingedCirclet: Jewels.WingedCirclet(ink, team); break;
            // Shifted, turned by 28 and shrunk to .8, so the mask sits at the side of the head and
            // not over the face.
            case Headgear.FoxMask: ink.At(74, -76, 28, .8f, () => Hats.FoxMask(ink, team)); break;
            case Headgear.Goggles: Hats.Goggles(ink, team); break;
            case Headgear.Beret: Hats.Beret(ink, team); break;
            case Headgear.Bandana: Hats.Bandana(ink, team); break;
            case Headgear.Kanzashi: Jewels.Kanzashi(ink, team); break;
            case Headgear.Tiara: Jewels.Tiara(ink, team); break;
        }
    }
}
