/*
 * Draws cloak, boots, ring, necklace, belt and charm for a forged grade, as the last six entries
 * of ForgeItems.Slots. Each method reads Craft, 0 to 3, to pick outlines and add parts, paints in
 * the colours of Made, and ends with DrawCrest so that the emblem lies on top. The methods share
 * no state and do not call one another.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Forged things to wear for show and luck.</summary>
static class ForgeWear
{
    public static void Cloak(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        string cut = grade.Craft switch
        {
            0 => "M-9,-18 L9,-18 C15,-2 21,12 23,24 Q0,30 -23,24 C-21,12 -15,-2 -9,-18Z",
            1 => "M-10,-18 L10,-18 C18,0 26,14 28,26 Q14,20 0,28 Q-14,20 -28,26 C-26,14 -18,0 -10,-18Z",
            2 => "M-11,-18 L11,-18 C20,0 27,12 29,25 L18,22 L10,29 L0,23 L-10,29 L-18,22 L-29,25 C-27,12 -20,0 -11,-18Z",
            _ => "M-12,-18 L12,-18 C22,-4 30,8 30,28 L19,18 L12,29 L0,17 L-12,29 L-19,18 L-30,28 C-30,8 -22,-4 -12,-18Z",
        };
        ink.Shape(cut, made.Body);
        ink.Stroke("M-5,-8 L-10,18 M5,-8 L10,18", made.Body.Shaded(.45f), 2.4f);
        if (grade.Craft >= 2) ink.Beads("M-13,-4 Q-19,10 -22,19 M13,-4 Q19,10 22,19", made.Gem, 3.2f, 6);
        // The collar comes after the cloak to cover its upper edge, which is at y -18 in all four
        // cuts.
        ink.Shape(grade.Craft >= 2 ? "M-20,-20 Q-12,-30 0,-24 Q12,-30 20,-20 Q14,-8 0,-12 Q-14,-8 -20,-20Z" : "M-14,-25 L14,-25 L13,-14 L-13,-14Z", made.Trim);
        grade.DrawCrest(ink, 0, -8, .7f);
    }

    public static void Boots(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        ink.Shape(grade.Craft switch
        {
            0 => "M-16,-8 L8,-8 L9,4 C26,6 29,14 27,23 L-17,23Z",
            1 => "M-16,-22 L8,-22 L9,4 C27,6 30,14 28,23 L-17,23Z",
            _ => "M-17,-20 L9,-20 L8,2 L20,5 L30,14 L29,23 L-17,23Z",
        }, made.Body);
        if (grade.Craft >= 2) ink.Stroke("M-14,-2 L7,-2 M-14,8 L10,8 M16,8 L14,18", made.Body.Shaded(.45f), 2.6f);
        ink.Shape("M-18,19 L30,19 L30,26 L-18,26Z", grade.Craft >= 2 ? made.Trim : made.Grip);
        // The cuff follows the height of the shaft: on the low boot of craft 0 it runs from y -13
        // to -3, on craft 1 from -26 to -16. The sums are whole numbers, which keeps a culture's
        // decimal comma out of the path text below.
        float top = grade.Craft == 0 ? -11 : -24;
        ink.Shape(grade.Craft >= 2
            ? $"M-21,{top - 4} L-4,{top + 3} L13,{top - 4} L12,{top + 10} L-20,{top + 10}Z"
            : $"M-19,{top - 2} L11,{top - 2} L11,{top + 8} L-19,{top + 8}Z", made.Trim);
        grade.DrawCrest(ink, -4, grade.Craft == 0 ? 13 : 6, .78f);
    }

    public static void Ring(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        // An arc whose ends coincide is left out in path syntax, so this one ends .01 beside its
        // start, and the large-arc flag sends it round a circle of radius 17 about 0,11. The round
        // pendant and the round buckle are made the same way.
        ink.Wire("M0,-6 A17,17 0 1,0 .01,-6Z", made.Body, 5.5f + grade.Craft * .8f);
        ink.Stroke("M-13,21 A17,17 0 0,1 -14,1", SKColors.White.WithAlpha(170), 2);
        if (grade.Craft >= 1) ink.Beads("M-14,20 A17,17 0 0,0 14,20", made.Gem, 3.4f, 8);
        if (grade.Craft >= 2) ink.Twice(() => ink.Shape("M4,-4 C10,-2 18,-6 22,-14 C14,-15 7,-12 4,-4Z", made.Trim));
        ink.Shape("M-11,-10 L11,-10 L8,0 L-8,0Z", made.Trim);
        grade.DrawCrest(ink, 0, -6, 1.02f);
    }

    public static void Necklace(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        // Shared by wire and beads, so that the beads sit on the chain; both also take width,
        // which is 3 at craft 0 and 6 at craft 3.
        const string chain = "M-23,-27 C-24,-4 -10,3 0,5 C10,3 24,-4 23,-27";
        float width = 3 + grade.Craft;
        ink.Wire(chain, grade.Craft == 0 ? made.Grip : made.Trim, width);
        if (grade.Craft >= 1) ink.Beads(chain, made.Body, width, grade.Craft >= 2 ? 8 : 6);
        // The pendant is painted over the chain's lowest point at 0,5 and hides where its two
        // sides meet.
        ink.Shape(grade.Craft >= 2 ? "M-15,3 L0,-2 L15,3 L13,18 L0,30 L-13,18Z" : "M0,1 A14,14 0 1,0 .01,1Z", made.Body);
        grade.DrawCrest(ink, 0, 22, .74f);
    }

    public static void Belt(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        ink.Shape("M-31,-7 Q0,1 31,-7 L31,10 Q0,18 -31,10Z", made.Grip);
        if (grade.Craft >= 1) ink.Stroke("M-28,-1 Q0,7 28,-1", made.Trim, 2.6f);
        // The side plates go on before the buckle, so that the buckle stays in front.
        if (grade.Craft >= 2) ink.Twice(() => ink.Shape("M17,-8 L26,-10 L27,13 L18,15Z", made.Body));
        ink.Shape(grade.Craft switch
        {
            0 => "M-12,-9 L12,-9 L12,17 L-12,17Z",
            1 => "M0,-13 A16,16 0 1,0 .01,-13Z",
            2 => "M-15,-10 L0,-16 L15,-10 L15,14 L0,22 L-15,14Z",
            _ => "M-12,-13 L0,-18 L12,-13 L18,3 L12,18 L0,24 L-12,18 L-18,3Z",
        }, made.Body);
        grade.DrawCrest(ink, 0, 13, .86f);
    }

    public static void Charm(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        ink.Wire("M0,-14 C-9,-31 9,-31 0,-14", made.Trim, 2.6f);
        // The tassels start at y 16, inside the body, and come before it so that it hides their
        // upper ends.
        if (grade.Craft >= 1) ink.Twice(() => ink.Taper(made.Gem, (9, 16, 2.4f), (12, 24, 2.6f), (11, 29, 3)));
        ink.Shape(grade.Craft switch
        {
            0 => "M-14,-12 L14,-12 L16,22 L-16,22Z",
            1 => "M-9,-15 L9,-15 L17,-6 L17,22 L-17,22 L-17,-6Z",
            2 => "M-8,-15 L8,-15 C14,-6 14,6 21,15 L21,21 L-21,21 L-21,15 C-14,6 -14,-6 -8,-15Z",
            _ => "M0,-17 L18,-7 L20,12 L0,25 L-20,12 L-18,-7Z",
        }, made.Body);
        if (grade.Craft <= 1) ink.Stroke("M-12,17 L12,17", made.Trim, 3);
        if (grade.Craft == 2) ink.Stroke("M-19,16 L19,16", made.Trim, 4);
        grade.DrawCrest(ink, 0, 13, .95f);
    }
}
