/*
 * Yields named actions that paint the marks of teams, classes and ranked classes. Colours and
 * marks come from the lists in Marks, whose order gives the number in the name; Shield, Round and
 * Emblem each supply a frame for them.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Marks of the teams ("0t" to "5t"), the classes ("0c" to "2c") and the classes by rank ("warrior2" to "wizard5").</summary>
static class TeamMarks
{
    /// <summary>
    /// Indexed by the same number as Marks.Classes, so the two must keep the same order.
    /// </summary>
    static readonly string[] ClassNames = ["warrior", "commander", "wizard"];

    /// <summary>
    /// The second argument of Range is a count: Range(2, 4) gives ranks 2, 3, 4 and 5, so three
    /// classes make twelve emblems. The list is built anew on each read.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
    [
        .. Marks.Teams.Select((team, index) => KeyValuePair.Create<string, Action<Ink>>($"{index}t", ink => Shield(ink, team.Color, team.Mark))),
        .. Marks.Classes.Select((kind, index) => KeyValuePair.Create<string, Action<Ink>>($"{index}c", ink => Round(ink, kind.Color, kind.Mark))),
        .. from kind in Enumerable.Range(0, 3)
           from rank in Enumerable.Range(2, 4)
           select KeyValuePair.Create<string, Action<Ink>>($"{ClassNames[kind]}{rank}", ink => Emblem(ink, kind, rank)),
    ];

    static void Shield(Ink ink, SKColor color, string mark)
    {
        ink.Shape("M0,-30 L26,-22 C27,4 19,21 0,31 C-19,21 -27,4 -26,-22Z", Palette.Cream);
        ink.Patch("M0,-24 L20,-18 C21,3 15,17 0,25 C-15,17 -21,3 -20,-18Z", color);
        ink.FlatMark(mark, 0, -1, 1.12f, SKColors.White);
    }

    static void Round(Ink ink, SKColor color, string mark)
    {
        ink.Oval(0, 0, 28, 28, Palette.Cream);
        ink.Dot(0, 0, 22.5f, 22.5f, color);
        ink.FlatMark(mark, 0, 0, 1.3f, SKColors.White);
    }

    /// <summary>Ranks are counted as in the names: C 2, R 3, SR 4, UR 5.</summary>
    static void Emblem(Ink ink, int kind, int rank)
    {
        // Rank 2 takes the colour of number 1; the other ranks use their own number.
        var metal = RankMarks.Color(rank == 2 ? 1 : rank);
        // The wings come before the plate, which hides their roots. The plate then shrinks to .78
        // to leave them room.
        if (rank >= 4) ink.At(0, -2, 0, 1, () => Ornament.Wings(ink, metal.Lit(.5f), 1.02f));
        ink.Sized(0, 2, 0, rank >= 4 ? .78f : .9f, () =>
        {
            ink.Shape("M0,-29 L25,-15 L25,14 L0,29 L-25,14 L-25,-15Z", metal);
            ink.Patch("M0,-21 L18,-11 L18,10 L0,21 L-18,10 L-18,-11Z", Marks.Classes[kind].Color);
            ink.FlatMark(Marks.Classes[kind].Mark, 0, 0, 1.15f, SKColors.White);
        });
        // Outside the scaled block, so it keeps its size. The plate's top is at 2 - 29 * .78,
        // about -20.6, and the crown sits on it.
        if (rank == 5) ink.Mark(Marks.Crown, 0, -24, .66f, Palette.Gold);
    }
}
