/*
 * Draws sword, helmet, gloves and body armour for a forged grade. ForgeItems lists the four
 * methods in its Slots and calls them with an ink and a ForgeGrade, from which they take the
 * colours through Made, the cut through Craft and the emblem through DrawCrest. Craft is Number /
 * 3, so grades 0 to 2 share the plainest cut and 9 to 11 the richest, and differ among themselves
 * in material and crest. No state is shared, and later strokes cover earlier ones.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Forged things of metal: for fighting and against it.</summary>
static class ForgeArms
{
    /// <summary>
    /// Indexed by Craft, so there must be an entry for 0 to 3: grade Number 7 gives 7 / 3 = 2 and
    /// takes the third blade. They stand upright with the tip at negative y, and Sword tilts them.
    /// </summary>
    static readonly string[] Blades =
    [
        "M-6,10 L-6,-24 L0,-33 L6,-24 L6,10Z",
        "M-6,10 C-8,-8 -4,-24 8,-36 C10,-20 8,-4 6,10Z",
        "M-6,10 L-9,-20 L-4,-26 L0,-38 L4,-26 L9,-20 L6,10Z",
        "M-7,10 L-5,0 L-10,-6 L-5,-12 L-9,-26 L0,-39 L9,-26 L5,-12 L10,-6 L5,0 L7,10Z",
    ];

    public static void Sword(Ink ink, ForgeGrade grade) => ink.At(2, -2, 45, .92f, () =>
    {
        var made = grade.Made;
        ink.Shape(Blades[grade.Craft], made.Body);
        // Craft 1 has the bent blade, so its gem line bends too; the straight line suits the
        // blades of 2 and 3, and craft 0 goes without.
        if (grade.Craft > 0) ink.Stroke(grade.Craft == 1 ? "M2,4 C1,-8 3,-18 6,-25" : "M0,4 L0,-26", made.Gem, 2.6f);
        ink.Taper(made.Grip, (0, 14, 4), (0, 33, 4));
        ink.Taper(made.Trim, (-14, 12, 3.6f), (0, 14, 4), (14, 12, 3.6f));
        grade.DrawCrest(ink, 0, 17, .72f);
    });

    public static void Helmet(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        // The crest comes first here, unlike in the other three methods, so that the helmet hides
        // its foot: the dome of craft 0 peaks at y -16.5, just above that foot at -15.
        grade.DrawCrest(ink, 0, -15, .92f);
        switch (grade.Craft)
        {
            case 0:
                ink.Shape("M-24,12 C-26,-26 26,-26 24,12Z", made.Body);
                ink.Shape("M-27,8 Q0,16 27,8 L26,19 Q0,27 -26,19Z", made.Trim);
                break;
            case 1:
                ink.Shape("M-24,18 C-30,-29 30,-29 24,18 L12,25 L9,5 L-9,5 L-12,25Z", made.Body);
                ink.Stroke("M-22,-1 L22,-1", made.Trim, 5);
                break;
            case 2:
                ink.Shape("M-23,4 C-28,-29 28,-29 23,4 L20,22 L6,29 L-6,29 L-20,22Z", made.Body);
                ink.Patch("M-17,1 L17,1 L15,8 L3,8 L2,22 L-2,22 L-3,8 L-15,8Z", Colors.Ink);
                ink.Stroke("M0,-19 L0,-3", made.Trim, 4.5f);
                break;
            default:
                ink.Twice(() => ink.Shape("M18,2 C26,-2 30,-10 31,-18 C24,-17 18,-12 16,-6Z", made.Trim));
                ink.Shape("M-22,4 C-27,-28 27,-28 22,4 L24,22 L10,30 L6,14 L-6,14 L-10,30 L-24,22Z", made.Body);
                ink.Patch("M-16,1 L-3,5 L-4,10 L-15,8Z M16,1 L3,5 L4,10 L15,8Z", Colors.Ink);
                ink.Stroke("M-20,-4 Q0,6 20,-4", made.Trim, 4);
                break;
        }
    }

    public static void Gloves(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        if (grade.Craft < 2) ink.Shape("M-17,20 L-17,-6 C-18,-27 17,-28 17,-7 L24,-13 C31,-7 24,8 16,12 L16,20Z", made.Body);
        else
        {
            ink.Shape("M-17,20 L-17,-8 L-15,-22 L-8,-24 L-6,-28 L2,-27 L4,-25 L11,-22 L14,-6 L23,-15 C31,-10 25,6 16,12 L16,20Z", made.Body);
            ink.Stroke("M-7,-22 L-7,-8 M3,-23 L3,-8", made.Body.Shaded(.5f), 2.4f);
            ink.Stroke("M-15,-4 Q-1,-10 13,-4", made.Trim, 4);
        }
        ink.Shape(grade.Craft == 0 ? "M-19,13 L18,13 L18,25 L-19,25Z" : "M-18,12 L17,12 L23,28 L-24,28Z", made.Trim);
        if (grade.Craft == 3) ink.Stroke("M-18,22 L17,22", made.Gem, 3);
        grade.DrawCrest(ink, -1, 16, .74f);
    }

    public static void Armour(Ink ink, ForgeGrade grade)
    {
        var made = grade.Made;
        string body = grade.Craft == 0
            ? "M-13,-25 Q0,-15 13,-25 L28,-16 L23,0 L17,-2 L18,27 L-18,27 L-17,-2 L-23,0 L-28,-16Z"
            : "M-14,-25 Q0,-12 14,-25 L21,-16 L17,2 L18,20 Q0,33 -18,20 L-17,2 L-21,-16Z";
        ink.Shape(body, made.Body);
        if (grade.Craft == 0) ink.Stroke("M-17,14 L17,14", made.Trim, 4);
        else ink.Stroke("M-15,14 Q0,21 15,14 M0,8 L0,24", made.Body.Shaded(.45f), 2.6f);
        // The test keeps craft 0 away from Pauldron, whose last arm takes any value but 1 and 2
        // and would return the richest plate.
        if (grade.Craft >= 1) ink.Twice(() => ink.Shape(Pauldron(grade.Craft), made.Trim));
        if (grade.Craft >= 2) ink.Stroke("M-13,-19 Q0,-6 13,-19", made.Trim, 4);
        grade.DrawCrest(ink, 0, 11, .84f);
    }

    static string Pauldron(int craft) => craft switch
    {
        1 => "M13,-24 C24,-28 31,-18 29,-6 L16,-9Z",
        2 => "M12,-24 C22,-32 33,-20 30,-3 L23,-8 L17,-4Z",
        _ => "M12,-23 C16,-30 24,-27 31,-31 C33,-20 32,-10 29,-1 L23,-7 L16,-3Z",
    };
}
