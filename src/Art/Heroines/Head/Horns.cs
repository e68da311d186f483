/*
 * Draws pairs of horns, antennae and antlers, giving one side at positive x and leaving the pair
 * to Twice. Antlers are painted behind the hair and take no palette; the others are painted in
 * front and share the signature that HeadgearArt.InFront expects, used or not.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

static class Horns
{
    public static void Demon(Ink ink, TeamPalette team) => ink.Twice(() =>
    {
        ink.Taper(team.Second.Lit(.1f), (56, -92, 17), (88, -122, 14), (104, -160, 8), (92, -190, 0));
        ink.Stroke("M66,-110 L80,-98 M80,-128 L96,-116", team.Trim, 4);
    });

    public static void Ram(Ink ink, TeamPalette team) => ink.Twice(() =>
    {
        // The points curl outwards, down and back in, and the last keeps a thickness of 3, so the
        // horn ends blunt.
        ink.Taper(Stuff.Bone.Shaded(.15f), (58, -88, 17), (104, -116, 21), (144, -84, 20), (136, -34, 15), (104, -36, 10), (110, -60, 3));
        ink.Stroke("M86,-126 L90,-96 M114,-132 L110,-100 M140,-116 L124,-92 M162,-86 L128,-78 M156,-48 L128,-58", Stuff.Bone.Shaded(.6f), 3.5f);
    });

    public static void Oni(Ink ink, TeamPalette team) => ink.Twice(() =>
    {
        ink.Taper(team.Trim.Lit(.25f), (40, -88, 17), (50, -122, 12), (64, -162, 0));
        ink.Stroke("M32,-106 Q44,-100 56,-108 M40,-126 Q50,-122 60,-128", team.Trim.Shaded(.5f), 4);
    });

    public static void Antennae(Ink ink, TeamPalette team) => ink.Twice(() =>
    {
        ink.Wire("M18,-112 C22,-146 44,-164 68,-162", Stuff.Night.Lit(.2f), 5);
        // Covers the end of the wire at 68,-162.
        ink.Oval(74, -160, 13, 13, Stuff.Gold);
    });

    public static void Antlers(Ink ink)
    {
        var horn = Colors.Hex(0xB98251);
        ink.Twice(() =>
        {
            // This tine precedes the main beam, which then covers its root near 64,-138.
            ink.Taper(horn, (66, -134, 7), (98, -146, 4));
            ink.Taper(horn, (48, -92, 11), (64, -138, 9), (58, -184, 4));
            ink.Taper(horn, (70, -158, 6), (96, -182, 3));
        });
    }
}
