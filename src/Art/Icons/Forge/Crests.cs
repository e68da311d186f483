/*
 * Paints twelve small ornaments in the colours of whatever material is handed in. ForgeGrade.All
 * stores each method as the Crest of a grade, and DrawCrest calls it through ink.Sized with a
 * place, tilt and size, so the paths here stay in plain units with negative y upwards. Nothing is
 * kept between calls; within a method a later call paints over an earlier one, so the order
 * decides what lies in front.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>The crests of the twelve grades. Each grows upwards from 0,0, about 26 wide and 18 high.</summary>
static class Crests
{
    public static void Knot(Ink ink, Material made)
    {
        ink.Twice(() => ink.Shape("M0,-4 C5,-14 15,-12 13,-5 C12,0 5,0 0,-4Z", made.Trim));
        ink.Oval(0, -4, 4, 4, made.Trim);
    }

    public static void Feather(Ink ink, Material made)
    {
        ink.Shape("M-3,0 C-8,-12 2,-22 15,-20 C14,-10 8,-2 -3,0Z", made.Gem);
        ink.Stroke("M-1,-2 L10,-15", made.Trim, 2);
    }

    public static void Sprig(Ink ink, Material made)
    {
        // The side leaves are shaded and come first, so that the upright leaf in the plain gem
        // colour stands in front of them.
        ink.Twice(() => ink.Shape("M0,-1 C2,-10 10,-14 17,-12 C16,-4 9,1 0,-1Z", made.Gem.Shaded(.12f)));
        ink.Shape("M0,0 C-7,-6 -5,-17 0,-21 C5,-17 7,-6 0,0Z", made.Gem);
    }

    public static void Wave(Ink ink, Material made) =>
        ink.Shape("M-14,0 C-14,-14 0,-22 13,-17 C6,-16 3,-12 6,-9 C9,-6 13,-7 14,-9 C15,-3 11,0 6,0Z", made.Gem);

    public static void Crystals(Ink ink, Material made)
    {
        ink.Twice(() => ink.Shape("M3,0 L8,-14 L14,-10 L11,0Z", made.Gem.Lit(.2f)));
        ink.Shape("M-5,0 L-6,-14 L0,-22 L6,-14 L5,0Z", made.Gem);
    }

    public static void Honeycomb(Ink ink, Material made)
    {
        ink.Twice(() => ink.Shape("M4,-1 L4,-8 L10,-12 L16,-8 L16,-1 L10,3Z", made.Trim));
        ink.Shape("M0,-20 L7,-16 L7,-8 L0,-4 L-7,-8 L-7,-16Z", made.Gem.Lit(.25f));
    }

    public static void Flame(Ink ink, Material made)
    {
        // The tip is at y -25, so at size .92, as on a helmet, the flame stands 23 high.
        ink.Shape("M0,0 C-14,0 -14,-10 -9,-14 C-8,-10 -6,-10 -5,-12 C-5,-18 0,-20 2,-25 C4,-18 12,-14 12,-7 C12,-2 7,0 0,0Z", made.Gem.Shaded(.1f));
        ink.Patch("M0,-2 C-6,-2 -5,-8 0,-13 C5,-8 6,-2 0,-2Z", SKColors.White.WithAlpha(200));
    }

    public static void Horns(Ink ink, Material made) => ink.Twice(() => ink.Taper(made.Trim, (5, -2, 4.5f), (14, -8, 3.5f), (14, -20, 0)));

    public static void Rose(Ink ink, Material made)
    {
        // The leaves keep the palette's green whatever the material is; blossom and curl follow
        // the grade.
        ink.Twice(() => ink.Shape("M5,-3 C12,-8 18,-6 20,-2 C15,3 9,3 5,-3Z", Palette.Green));
        ink.Oval(0, -9, 9.5f, 9, made.Gem);
        ink.Stroke("M-4,-9 C-4,-15 5,-14 4,-8 C3,-4 -3,-5 -1,-8", made.Body.Shaded(.3f), 2.2f);
    }

    public static void SunDisc(Ink ink, Material made)
    {
        ink.Mark(Marks.Burst, 0, -10, .92f, made.Trim);
        ink.Dot(0, -10, 4.5f, 4.5f, made.Gem);
    }

    public static void DarkCrown(Ink ink, Material made)
    {
        ink.Shape("M-10,0 L-16,-17 L-6,-10 L0,-24 L6,-10 L16,-17 L10,0Z", made.Trim);
        ink.Dot(0, -7, 3.4f, 4.4f, made.Gem);
    }

    public static void StarWings(Ink ink, Material made)
    {
        // At puts the wings' own 0,0 at y -6, and the star is painted last, over them.
        ink.At(0, -6, 0, 1, () => Ornament.Wings(ink, made.Trim.Lit(.35f), .62f));
        ink.Mark(Marks.Star, 0, -10, .8f, made.Gem);
    }
}
