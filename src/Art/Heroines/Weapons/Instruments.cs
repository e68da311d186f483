/*
 * Paints musical instruments with the hand at 0,0 and the long side upright. The lute's body, the
 * flute's end and the bell's pole also reach below the hand. Painting order does the joining: what
 * lies behind, such as a neck or the harp's strings, goes first, and frames, bands and gems cover
 * the loose ends. The methods are independent of each other and leave any turning to the caller.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>What sounds.</summary>
static class Instruments
{
    public static void Lute(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood.Shaded(.3f), (0, 0, 9), (0, -116, 8));
        ink.Shape("M-14,-112 L14,-112 L18,-150 L-18,-150Z", team.Main);
        ink.Twice(() => ink.Dot(20, -126, 5, 4, Stuff.Gold));
        ink.Twice(() => ink.Dot(21, -140, 5, 4, Stuff.Gold));
        // The body goes over the lower end of the neck but under the sound hole and the strings,
        // which have to run across both.
        ink.Shape("M0,-44 C30,-40 52,-8 46,26 C40,56 18,66 0,66 C-18,66 -40,56 -46,26 C-52,-8 -30,-40 0,-44Z", Stuff.Wood.Lit(.2f));
        ink.Dot(0, 8, 15, 15, Stuff.Leather);
        ink.Stroke("M-5,50 L-5,-140 M5,50 L5,-140", SKColors.White.WithAlpha(220), 2.5f);
        // The bridge lies at y 46, just above the lower ends of the strings at 50.
        ink.Taper(team.Trim, (-18, 46, 5), (18, 46, 5));
    }

    public static void Flute(Ink ink, TeamPalette team)
    {
        ink.Taper(Colors.Hex(0xA9CC62), (0, 62, 9), (0, -104, 9));
        ink.Stroke("M-8,-70 L8,-70 M-8,26 L8,26", Colors.Hex(0x5B7F34), 5);
        // The finger holes fall at y -50, -33, -16 and 1, between the two rings at -70 and 26.
        for (int i = 0; i < 4; i++) ink.Dot(0, -50 + i * 17, 3.6f, 4.4f, Stuff.Night);
        ink.Oval(0, -104, 11, 6, Stuff.Gold);
        ink.Taper(team.Trim, (4, 58, 5), (22, 74, 8), (18, 110, 0));
    }

    public static void Harp(Ink ink, TeamPalette team)
    {
        // The strings come before the frame so that the frame and crossbar cover their ends.
        ink.Stroke("M-22,-18 L-30,-104 M-8,-12 L-10,-112 M6,-12 L10,-112 M20,-18 L30,-104", SKColors.White, 3);
        ink.Twice(() => ink.Taper(Stuff.Gold, (0, 8, 11), (36, -10, 12), (44, -62, 10), (32, -110, 9), (58, -138, 5), (70, -120, 3)));
        ink.Taper(Stuff.Gold, (-40, -104, 7), (40, -104, 7));
        ink.Oval(0, 4, 11, 11, team.Gem);
    }

    public static void Bell(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood, (0, 82, 6), (0, -120, 7), (14, -168, 8), (52, -166, 7), (58, -138, 4));
        // The ribbon starts at y -96, behind the bell, and so must be painted before it.
        ink.Taper(team.Trim, (58, -96, 6), (44, -60, 9), (52, -26, 0));
        ink.Shape("M58,-146 C82,-144 84,-120 86,-100 L98,-84 Q58,-72 18,-84 L30,-100 C32,-120 34,-144 58,-146Z", Stuff.Gold);
        ink.Oval(58, -76, 9, 8, Stuff.Gold.Shaded(.3f));
        ink.Stroke("M32,-98 Q58,-90 84,-98", team.Main, 5);
    }

    public static void Microphone(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main, (0, 34, 7), (0, -44, 9));
        ink.Oval(0, -46, 14, 8, Stuff.Gold);
        ink.Oval(0, -72, 25, 26, Stuff.Steel);
        // Two sets of slanted lines cross to make the mesh. They are partly see-through, so the
        // steel of the head still shows.
        ink.Stroke("M-20,-84 L20,-58 M-22,-66 L10,-50 M-10,-94 L22,-72 M20,-84 L-20,-58 M22,-66 L-10,-50 M10,-94 L-22,-72", Stuff.Iron.WithAlpha(150), 2.5f);
        ink.At(0, -20, 0, .5f, () => Motifs.Heart(ink, team.Gem));
        ink.Taper(team.Trim, (0, 36, 4), (-22, 58, 7), (-14, 92, 0));
    }
}
