/*
 * Draws small ornaments around 0,0 at a fixed size; the caller places, turns and scales them with
 * Ink.At, as Jewels does with its flowers. Each takes its main colour from the caller, except the
 * skull, and derives darker tones from it. Details are painted after the shape they lie on, so the
 * order of calls matters.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Small shapes that return on clothes, hats and weapons.</summary>
public static class Motifs
{
    public static void Star(Ink ink, SKColor color) =>
        ink.Shape("M0,-34 L10,-11 L34,-10 L15,6 L22,30 L0,16 L-22,30 L-15,6 L-34,-10 L-10,-11Z", color);

    public static void Bow(Ink ink, SKColor color)
    {
        // The ribbon ends come first and darker, so that the loops and then the knot cover their
        // upper ends.
        ink.Shape("M0,4 C-18,26 -26,42 -40,44 L-28,22 C-18,10 -10,6 0,0Z M0,4 C14,26 20,40 36,46 L28,22 C18,10 10,6 0,0Z", color.Shaded(.15f));
        ink.Twice(() => ink.Shape("M4,0 C18,-32 50,-34 54,-18 C58,0 52,20 42,22 C28,22 14,12 4,0Z", color));
        ink.Oval(0, 0, 11, 12, color.Shaded(.1f));
    }

    public static void Flower(Ink ink, SKColor color)
    {
        const string Petals = "M0,-20 C10,-20 12,-10 8,-6 C16,-10 22,0 16,8 C12,14 6,10 4,6 C8,16 0,22 -6,18 C-12,14 -8,8 -5,5 C-12,10 -22,6 -20,-4 C-18,-12 -10,-8 -6,-5 C-12,-12 -8,-20 0,-20Z";
        ink.Shape(Petals, color);
        // Covers the middle, where the petals run together, and stays gold whatever colour the
        // petals have.
        ink.Dot(0, 0, 6, 6, Stuff.Gold);
    }

    public static void Rose(Ink ink, SKColor color)
    {
        ink.Shape("M0,-24 C16,-26 26,-12 24,2 C22,18 10,24 0,24 C-10,24 -22,18 -24,2 C-26,-12 -16,-26 0,-24Z", color);
        ink.Stroke("M-14,-8 C-6,-18 12,-16 12,-4 C12,8 -6,10 -6,0 C-6,-6 4,-8 5,-2 M-20,4 C-14,18 14,18 20,2", color.Shaded(.6f), 3);
    }

    public static void Leaf(Ink ink, SKColor color)
    {
        // Grows upwards from a stem near 0,0, so turning it with At swings the tip and leaves the
        // root in place.
        ink.Shape("M0,8 C-16,-2 -14,-26 0,-38 C14,-26 16,-2 0,8Z", color);
        ink.Stroke("M0,2 L0,-24", color.Shaded(.5f), 2.5f);
    }

    public static void Heart(Ink ink, SKColor color) =>
        ink.Shape("M0,30 C-40,4 -34,-28 -14,-28 C-6,-28 0,-22 0,-14 C0,-22 6,-28 14,-28 C34,-28 40,4 0,30Z", color);

    public static void Moon(Ink ink, SKColor color) =>
        ink.Shape("M14,-38 C-30,-42 -44,4 -14,26 C8,40 34,28 40,10 C10,18 -12,-12 14,-38Z", color);

    public static void Feather(Ink ink, SKColor color)
    {
        // The third number of each point is the width: it swells to 14 and ends at 0 in a tip. The
        // root is at 0,0.
        ink.Taper(color, (0, 0, 5), (-3, -34, 14), (-2, -68, 12), (8, -98, 0));
        ink.Stroke("M0,-4 C-4,-30 -3,-60 5,-84 M-2,-30 L-11,-40 M-2,-46 L8,-58", color.Shaded(.45f), 2.5f);
    }

    public static void Butterfly(Ink ink, SKColor color, SKColor spot)
    {
        ink.Twice(() =>
        {
            // Lower wing first, so the upper one overlaps it; the body comes last, over the seam
            // between both sides.
            ink.Shape("M3,2 C14,4 36,16 32,32 C22,42 6,26 3,2Z", color.Shaded(.2f));
            ink.Shape("M3,0 C6,-28 40,-46 52,-30 C56,-8 28,10 3,0Z", color);
            ink.Dot(34, -20, 8, 7, spot);
        });
        ink.Taper(Stuff.Night, (0, -12, 4), (0, 16, 4));
    }

    public static void Skull(Ink ink)
    {
        ink.Shape("M-26,-6 C-28,-38 28,-38 26,-6 C26,6 18,10 15,12 L13,24 L-13,24 L-15,12 C-18,10 -26,6 -26,-6Z", Stuff.Bone);
        // One eye is given on the right, and Twice adds its mirror image.
        ink.Twice(() => ink.Dot(11, -5, 7, 8, Stuff.Night));
        ink.Stroke("M0,6 L0,9 M-5,16 L-5,23 M5,16 L5,23", Stuff.Night, 2.5f);
    }
}
