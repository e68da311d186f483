/*
 * Builds hands from tapered strokes, each a list of knots (x, y, radius), with the palm first and
 * the fingers after it. Whole joins them into one path and paints it, and creases are stroked on
 * top. Free draws a loose hand, while Behind and Around are the two halves of a gripping one,
 * drawn before and after the handle. The caller places and turns the canvas first, as the shapes
 * know only their own frame.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Hands of one piece: palm and fingers melt into one outline. The wrist is at 0,0, fingers point to +y, the thumb to +x.</summary>
static class Hands
{
    static readonly Knot[][] Open =
    [
        [(0, -2, 8), (0, 8, 11), (0, 17, 11)],
        [(-8, 16, 4.6f), (-13, 30, 4), (-15, 38, 3.2f)], [(-3, 18, 4.8f), (-4, 34, 4.3f), (-5, 44, 3.4f)],
        [(3, 18, 4.8f), (5, 34, 4.3f), (6, 43, 3.4f)], [(8, 15, 4.6f), (13, 28, 4), (16, 35, 3.2f)],
        [(6, 4, 5.5f), (16, 9, 4.8f), (22, 17, 3.6f)],
    ];

    static readonly Knot[][] Relaxed =
    [
        [(0, -2, 8), (-1, 8, 10.5f), (-1, 16, 10)],
        [(-7, 15, 4.8f), (-9, 27, 4.4f), (-5, 36, 3.4f)], [(-2, 17, 5), (-3, 31, 4.6f), (1, 41, 3.6f)],
        [(4, 16, 4.8f), (5, 28, 4.4f), (7, 36, 3.4f)], [(7, 3, 5), (14, 12, 4.6f), (13, 22, 3.6f)],
    ];

    /// <summary>
    /// One finger runs on to y 46 while its neighbours stop at 24 and 27, and the thumb folds back
    /// across the palm to x 0.
    /// </summary>
    static readonly Knot[][] Point =
    [
        [(0, -2, 8), (0, 8, 12), (0, 17, 12)],
        [(-7, 16, 5.5f), (-8, 24, 5)], [(-1, 18, 5.5f), (-1, 27, 5)],
        [(6, 16, 5), (7, 32, 4.4f), (8, 46, 3.4f)], [(7, 6, 5.5f), (9, 15, 5), (0, 20, 4)],
    ];

    static readonly Knot[][] Fist =
    [
        [(0, -2, 8), (0, 8, 13), (0, 16, 13)],
        [(-9, 17, 5.5f), (-9, 23, 5)], [(-3, 19, 5.5f), (-3, 26, 5)], [(3, 19, 5.5f), (3, 26, 5)], [(9, 17, 5.5f), (9, 22, 5)],
        [(9, 6, 5.5f), (8, 14, 5), (-4, 16, 4.4f)],
    ];

    public static void Free(Ink ink, HandForm form, SKColor color)
    {
        // Palm and Hidden have no case, so they draw nothing.
        switch (form)
        {
            case HandForm.Open:
                Whole(ink, Open, color);
                ink.Stroke("M-6,20 L-6,25 M0,21 L0,27 M6,20 L7,25", Crease(color), 1.8f);
                break;
            case HandForm.Relaxed:
                Whole(ink, Relaxed, color);
                ink.Stroke("M-5,20 L-6,30 M1,20 L1,32", Crease(color), 1.8f);
                break;
            case HandForm.Point:
                Whole(ink, Point, color);
                ink.Stroke("M-5,18 L-5,27 M2,18 L2,27 M9,14 Q6,21 -3,22", Crease(color), 1.8f);
                break;
            // Grip looks like a fist when there is no handle to close around; ArmArt draws a real
            // grip with Behind and Around.
            case HandForm.Fist or HandForm.Grip:
                Whole(ink, Fist, color);
                ink.Stroke("M-6,20 L-6,27 M0,21 L0,29 M6,20 L6,27 M9,18 Q4,21 -7,20", Crease(color), 1.8f);
                break;
        }
    }

    /// <summary>An open hand, palm up, seen from the side; what it carries stands on 0,0.</summary>
    public static void Tray(Ink ink, SKColor color, float outward)
    {
        ink.Canvas.Save();
        // The fingers are drawn towards +x; -1 mirrors them for the arm at the viewer's left. Save
        // and Restore keep the mirroring away from whatever is drawn next.
        ink.Canvas.Scale(outward, 1);
        Whole(ink, [[(-12, 9, 8), (0, 9, 9), (10, 7, 7)], [(8, 8, 5), (22, 5, 4.2f), (32, -4, 3)], [(8, 5, 5), (20, 0, 4), (28, -8, 3)], [(-6, 6, 5), (-2, -4, 4.4f), (6, -9, 3.4f)]], color);
        ink.Stroke("M14,5 Q22,2 27,-4 M-2,6 Q4,4 6,-2", Crease(color), 1.8f);
        ink.Canvas.Restore();
    }

    /// <summary>The palm behind a handle that runs through 0,0 from top to bottom.</summary>
    public static void Behind(Ink ink, SKPoint wrist, SKColor color) =>
        Whole(ink, [[(wrist.X, wrist.Y, 8.5f), (wrist.X * .5f, wrist.Y * .5f, 11), (0, 0, 13)], [(0, -9, 8), (0, 9, 8)]], color);

    /// <summary>The fingers that close around the handle; the knuckles are on the side away from the wrist.</summary>
    /// <param name="shoots">The first finger lies on a trigger.</param>
    public static void Around(Ink ink, float side, SKColor color, bool shoots = false)
    {
        ink.Canvas.Save();
        ink.Canvas.Scale(side, 1);
        // With shoots the first finger ends at x 21 instead of 10 and gets thinner, while the
        // other three stay closed.
        Whole(ink,
        [
            shoots ? [(-8, -11, 5), (8, -12.5f, 5), (21, -11, 3.8f)] : [(-8, -11, 5), (4, -12, 5.8f), (10, -11, 5)], [(-8, -3.5f, 5), (5, -4, 6), (11, -3, 5)],
            [(-8, 4, 5), (5, 4, 5.8f), (10.5f, 4.5f, 5)], [(-7, 11, 4.6f), (3, 11.5f, 5.2f), (8, 11.5f, 4.4f)],
        ], color);
        // Each crease runs between two neighbouring fingers: those at y -3.5 and 4 have theirs at
        // .5.
        ink.Stroke("M-6,-7.5 L13,-7.5 M-6,.5 L13,.5 M-6,8 L11,8", Crease(color), 1.8f);
        // The thumb stays out of the union and comes last, so it lies over the fingers and their
        // creases.
        ink.Taper(color, (-11, -2, 5), (-6, -13, 5), (3, -18, 4));
        ink.Canvas.Restore();
    }

    static SKColor Crease(SKColor color) => Ink.Outline(color).WithAlpha(190);

    /// <summary>
    /// There must be at least one part, since the first is taken without a check. With just one the
    /// loop is skipped.
    /// </summary>
    static void Whole(Ink ink, Knot[][] parts, SKColor color)
    {
        var whole = Taper.Path(parts[0]);
        for (int i = 1; i < parts.Length; i++)
        {
            using var part = Taper.Path(parts[i]);
            // Op makes a new path, so the previous sum is disposed before the new one takes its
            // place.
            var joined = whole.Op(part, SKPathOp.Union);
            whole.Dispose();
            whole = joined;
        }
        // Painted only when all parts are joined; painted one by one, their outlines would cross
        // the palm.
        ink.Shape(whole, color);
        whole.Dispose();
    }
}
