/*
 * Holds a table from icon to an action that paints that icon on a given Ink, in coordinates
 * centred on 0,0. Building the table paints nothing: Line and Written take their path or text at
 * once and return a closure, and the other entries are lambdas or the method FilmStrip. The
 * painting happens when a caller looks up an icon and invokes the action. Within an action the
 * order of calls matters, since what is painted later covers what is already there. No state is
 * kept between drawings, so an action can be run again and again.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Marks on windows and controls: white with the common outline, so that they read on paper and on colour.</summary>
static class Signs
{
    /// <summary>
    /// Info and Alert share this width, so that the two round signs keep the same weight.
    /// </summary>
    const float Pen = 7;

    /// <summary>
    /// Speaker serves both Sound and SoundOff and ends at x -3, while Cross starts at x 9, so the
    /// cross stands beside the speaker and not on it. Notes holds just the stems and the upper
    /// beam; MusicNotes adds the rest.
    /// </summary>
    const string
        Speaker = "M-28,-9 L-17,-9 L-3,-22 L-3,22 L-17,9 L-28,9Z",
        Cross = "M9,-9 L25,9 M25,-9 L9,9",
        Notes = "M-12,17 L-12,-18 L16,-24 L16,10";

    /// <summary>
    /// The entries are set through the indexer, so a second entry for the same icon would silently
    /// replace the first instead of throwing. An icon without an entry throws when it is looked up
    /// by index.
    /// </summary>
    public static readonly Dictionary<Icon, Action<Ink>> All = new()
    {
        [Icon.Close] = Line("M-17,-17 L17,17 M17,-17 L-17,17", 9),
        [Icon.Plus] = Line("M0,-19 L0,19 M-19,0 L19,0", 9),
        [Icon.Minus] = Line("M-19,0 L19,0", 9),
        [Icon.Check] = Line("M-20,2 L-6,16 L20,-14", 9),
        [Icon.Left] = Line("M9,-19 L-10,0 L9,19", 9),
        [Icon.Right] = Line("M-9,-19 L10,0 L-9,19", 9),
        [Icon.Up] = Line("M-19,9 L0,-10 L19,9", 9),
        [Icon.Down] = Line("M-19,-9 L0,10 L19,-9", 9),
        [Icon.Better] = ink => ink.Mark(Marks.Arrow, 0, 0, 1.9f, Green),
        [Icon.Worse] = ink => ink.Mark(Marks.Arrow, 0, 0, 1.9f, Red, 180),
        [Icon.Swap] = ink => { ink.Wire("M-24,-9 L16,-9 M24,9 L-16,9", SKColors.White, 6); ink.Shape("M13,-21 L28,-9 L13,3Z M-13,21 L-28,9 L-13,-3Z", SKColors.White); },
        [Icon.Search] = ink => { ink.Wire("M10,10 L23,23", Wood, 8); ink.Oval(-5, -5, 20, 20, Steel); ink.Dot(-5, -5, 13, 13, Blue.Lit(.6f)); ink.Stroke("M-13,-7 Q-11,-14 -4,-14", SKColors.White, 3.4f); },
        [Icon.Edit] = ink => ink.At(0, 0, 45, 1, () =>
        {
            // The pencil is drawn upright with its point at y 34, and the enclosing At turns it by
            // 45. The gold outline already includes the point, so the two patches below just
            // recolour parts of it.
            ink.Shape("M-8,-26 L8,-26 L8,18 L0,34 L-8,18Z", Gold);
            ink.Patch("M-8,18 L8,18 L0,34Z", Cream);
            // The lead must end on the slanting edges of the point. These narrow from 8 at y 18 to
            // 0 at y 34, so at y 28 the half width is 8 * 6 / 16 = 3, hence -3 and 3.
            ink.Patch("M-3,28 L3,28 L0,34Z", Dark);
            // Starts at y -22, four units inside the body, and is one unit wider on each side, so
            // that it covers the body's top edge.
            ink.Shape("M-9,-34 L9,-34 L9,-22 L-9,-22Z", Pink);
        }),
        [Icon.Trash] = ink => { ink.Wire("M-8,-22 Q0,-30 8,-22", Steel, 4); ink.Shape("M-19,-12 L19,-12 L15,28 L-15,28Z", Steel); ink.Stroke("M-7,-4 L-5,20 M7,-4 L5,20", Dark, 3.6f); ink.Taper(Steel, (-23, -17, 4.5f), (23, -17, 4.5f)); },
        [Icon.Copy] = ink => { ink.Shape("M-24,-26 L10,-26 L10,12 L-24,12Z", Steel); ink.Shape("M-10,-12 L24,-12 L24,26 L-10,26Z", Cream); ink.Stroke("M-2,0 L16,0 M-2,9 L16,9", Wood, 3.6f); },
        [Icon.Question] = Written("?", 1.7f),
        [Icon.Info] = ink => { ink.Oval(0, 0, 27, 27, Blue); ink.Stroke("M0,-1 L0,14", SKColors.White, Pen); ink.Dot(0, -13, 4.4f, 4.4f, SKColors.White); },
        [Icon.Alert] = ink => { ink.Oval(0, 0, 27, 27, Red); ink.Stroke("M0,-15 L0,3", SKColors.White, Pen); ink.Dot(0, 14, 4.4f, 4.4f, SKColors.White); },
        [Icon.Sound] = ink => { ink.Shape(Speaker, SKColors.White); ink.Wire("M8,-10 Q14,0 8,10 M17,-19 Q29,0 17,19", SKColors.White, 4.4f); },
        [Icon.SoundOff] = ink => { ink.Shape(Speaker, Steel.Shaded(.2f)); ink.Wire(Cross, Red, 5); },
        [Icon.Music] = ink => MusicNotes(ink, SKColors.White),
        [Icon.MusicOff] = ink => { MusicNotes(ink, Steel.Shaded(.2f)); ink.Wire("M-24,24 L24,-24", Red, 5); },
        [Icon.Play] = ink => ink.Shape("M-14,-24 L24,0 L-14,24Z", SKColors.White),
        [Icon.Pause] = ink => ink.Twice(() => ink.Shape("M5,-22 L17,-22 L17,22 L5,22Z", SKColors.White)),
        [Icon.Skip] = ink => { ink.Shape("M-26,-20 L-2,0 L-26,20Z", SKColors.White); ink.Shape("M-4,-20 L20,0 L-4,20Z", SKColors.White); ink.Shape("M19,-20 L27,-20 L27,20 L19,20Z", SKColors.White); },
        [Icon.Clock] = ink => { ink.Oval(0, 0, 27, 27, Gold); ink.Dot(0, 0, 20, 20, Cream); ink.Stroke("M0,-13 L0,0 L9,6", Dark, 5); },
        [Icon.Chat] = ink => { ink.Shape("M-22,-22 L22,-22 Q29,-22 29,-15 L29,7 Q29,14 22,14 L0,14 L-13,27 L-12,14 L-22,14 Q-29,14 -29,7 L-29,-15 Q-29,-22 -22,-22Z", SKColors.White); foreach (int x in new[] { -14, 0, 14 }) ink.Dot(x, -4, 4, 4, Violet); },
        [Icon.Send] = ink => { ink.Shape("M-28,-3 L28,-26 L12,27 L-2,10Z", Blue); ink.Patch("M28,-26 L-2,10 L-28,-3Z", Blue.Lit(.55f)); },
        [Icon.Globe] = ink => { ink.Oval(0, 0, 27, 27, Blue); ink.Stroke("M-25,0 L25,0 M0,-25 L0,25 M-9,-24 Q-22,0 -9,24 M9,-24 Q22,0 9,24 M-21,-13 Q0,-6 21,-13 M-21,13 Q0,6 21,13", SKColors.White.WithAlpha(210), 2.6f); },
        [Icon.Eye] = ink => { ink.Shape("M-30,0 C-18,-24 18,-24 30,0 C18,24 -18,24 -30,0Z", SKColors.White); ink.Dot(0, 0, 12, 12, Violet); ink.Dot(0, 0, 5.5f, 5.5f, Colors.Ink); ink.Dot(-4, -5, 3, 3, SKColors.White); },
        [Icon.Expand] = Line("M-4,-20 L-20,-20 L-20,-4 M-20,-20 L-6,-6 M4,20 L20,20 L20,4 M20,20 L6,6", 6),
        [Icon.Shrink] = Line("M-22,-6 L-6,-6 L-6,-22 M-6,-6 L-21,-21 M22,6 L6,6 L6,22 M6,6 L21,21", 6),
        [Icon.Exit] = ink => { ink.Shape("M-25,-28 L8,-28 L8,28 L-25,28Z", Wood); ink.Dot(1, 2, 3, 3, Gold); ink.Wire("M6,0 L20,0", SKColors.White, 6); ink.Shape("M17,-11 L30,0 L17,11Z", SKColors.White); },
        [Icon.Star] = ink => ink.Mark(Marks.Star, 0, 1, 2.15f, Gold),
        [Icon.StarOff] = ink => ink.Mark(Marks.Star, 0, 1, 2.15f, Dark.Lit(.35f)),
        [Icon.Link] = ink => ink.At(0, 0, -45, 1, () => { ink.Wire("M-2,-8 L-18,-8 C-30,-8 -30,8 -18,8 L-8,8", Steel, 5); ink.Wire("M2,8 L18,8 C30,8 30,-8 18,-8 L8,-8", SKColors.White, 5); }),
        [Icon.Full] = Line("M-22,-10 L-22,-22 L-10,-22 M22,-10 L22,-22 L10,-22 M-22,10 L-22,22 L-10,22 M22,10 L22,22 L10,22", 6),
        [Icon.Taken] = ink => { ink.Dot(0, 0, 30, 30, SKColors.White); ink.Dot(0, 0, 26, 26, Green); ink.Stroke("M-12,1 L-3,10 L13,-8", SKColors.White, 7.5f); },
        [Icon.Ad] = FilmStrip,
        [Icon.Unlocked] = ink => { ink.Wire("M-13,0 L-13,-14 C-13,-32 13,-32 13,-16", Steel, 6); ink.Shape("M-21,-1 L21,-1 L19,27 L-19,27Z", Gold.Lit(.4f)); },
    };

    /// <summary>Watch this first. Its holes are lit, so that it reads on colour and in the dark.</summary>
    static void FilmStrip(Ink ink)
    {
        // The strip is 60 by 46 and comes first, because the holes and the triangle lie on it.
        ink.Shape("M-27,-23 L27,-23 Q30,-23 30,-20 L30,20 Q30,23 27,23 L-27,23 Q-30,23 -30,20 L-30,-20 Q-30,-23 -27,-23Z", Dark);
        // Gives x -21, -7, 7 and 21, four holes in each of the two rows. A hole is a stroke 4 long
        // and 5 wide.
        for (int x = -21; x <= 21; x += 14)
            foreach (int y in new[] { -17, 17 }) ink.Stroke($"M{x - 2},{y} L{x + 2},{y}", SKColors.White, 5);
        // The triangle keeps between y -13 and 13. The holes reach inward to 17 - 2.5 = 14.5, so a
        // larger triangle would soon run into them.
        ink.Patch("M-8,-11 Q-8,-13 -6,-12 L12,-1.6 Q14,0 12,1.6 L-6,12 Q-8,13 -8,11Z", Gold.Lit(.3f));
    }

    /// <summary>
    /// For signs made of lines alone. The path and the width are captured here, and the wire is
    /// drawn when the returned action is called.
    /// </summary>
    static Action<Ink> Line(string svg, float width) => ink => ink.Wire(svg, SKColors.White, width);

    /// <summary>
    /// Turns text into a sign by way of its letter outlines, which are then painted like any other
    /// shape.
    /// </summary>
    static Action<Ink> Written(string text, float size) => ink =>
    {
        // The outlines are made anew for each drawing and released when it ends. The lambda below
        // uses them, so it has to run before this method returns.
        using var letters = Lettering.Path(text, 5.5f);
        ink.Sized(0, 0, 0, size, () => ink.Shape(letters, SKColors.White));
    };

    /// <summary>
    /// Music and MusicOff differ in the colour passed here; the caller adds the red bar afterwards
    /// so that it crosses the notes.
    /// </summary>
    static void MusicNotes(Ink ink, SKColor color)
    {
        ink.Wire(Notes, color, 4.4f);
        // The second beam runs parallel to the one in Notes, six units lower: -12 to -18 against
        // -18 to -24.
        ink.Stroke("M-12,-12 L16,-18", color, 7);
        // Each head sits 5 to the left of the foot of its stem, at x -12 and 16. With a radius of
        // 7.5 it overlaps the stem, so move both together.
        ink.Oval(-17, 18, 7.5f, 6.5f, color);
        ink.Oval(11, 11, 7.5f, 6.5f, color);
    }
}
