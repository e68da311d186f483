/*
 * Draws a pattern on a creature's trunk, fitted to its outline. Draw clips to the outline and
 * stretches a field of 100 by 100 over its bounds, then Inside paints the chosen marking in that
 * field. The colour comes from the caller, though some markings change its strength or brightness.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>What grows or lies on a hide.</summary>
public enum Marking { None, Spots, Stripes, Cap, Cracks, Stars, Patch }

/// <summary>Markings stay inside the outline of the trunk, whatever its shape.</summary>
public static class Markings
{
    public static void Draw(Ink ink, SKPath hide, Marking marking, SKColor color)
    {
        if (marking == Marking.None) return;
        ink.Canvas.Save();
        // Clips before the move and scale, because the outline is in the trunk's own coordinates.
        // Marks may run past the field's edge at 50 and are cut off here.
        ink.Canvas.ClipPath(hide, antialias: true);
        var box = hide.Bounds;
        ink.Canvas.Translate(box.MidX, box.MidY);
        // On a trunk 120 wide and 80 high, the spot at 30,-26 lands 36 to the right of the middle
        // and 20.8 above it.
        ink.Canvas.Scale(box.Width / 100, box.Height / 100);
        Inside(ink, marking, color);
        // Without this, the face and topping that follow would be clipped and stretched too.
        ink.Canvas.Restore();
    }

    static void Inside(Ink ink, Marking marking, SKColor color)
    {
        switch (marking)
        {
            case Marking.Spots:
                ink.Dot(30, -26, 9, 9, color);
                ink.Dot(42, 2, 6, 7, color);
                ink.Dot(-24, -38, 7, 6, color);
                ink.Dot(26, 30, 7, 6, color);
                ink.Dot(8, -42, 5, 5, color);
                ink.Dot(-42, 16, 5, 7, color);
                break;
            case Marking.Stripes:
                ink.Stroke("M-8,-56 L-4,-36 M10,-56 L14,-30 M28,-50 L30,-24 M56,-12 L34,-6 M56,10 L36,14 M54,30 L34,32 M-56,12 L-42,14 M-54,30 L-40,30", color, 7);
                break;
            case Marking.Cap:
                ink.Patch("M-60,-60 L60,-60 L60,-16 C50,-8 44,-24 34,-22 C26,-18 26,-4 16,-8 C8,-14 6,-26 -4,-26 C-14,-24 -14,-16 -22,-18 C-30,-20 -32,-28 -40,-24 C-48,-18 -54,-14 -60,-20Z", color);
                break;
            case Marking.Cracks:
                // A broad, faint stroke lies under a thin, bright one on the same path, so the two
                // strings must stay alike.
                ink.Stroke("M20,-54 L12,-36 L24,-24 L18,-12 M54,6 L38,8 L32,22 L40,34 M-52,20 L-38,24 L-32,40 M24,-24 L36,-22 M32,22 L22,28", color.WithAlpha(120), 9);
                ink.Stroke("M20,-54 L12,-36 L24,-24 L18,-12 M54,6 L38,8 L32,22 L40,34 M-52,20 L-38,24 L-32,40 M24,-24 L36,-22 M32,22 L22,28", color.Lit(.4f), 4);
                break;
            case Marking.Stars:
                // Four points with corners at .28 between them: size 9 at 28,-28 has its top at
                // 28,-37 and the next corner at 30.52,-30.52.
                foreach (var (x, y, size) in new[] { (28f, -28f, 9f), (40f, 14f, 7f), (-26f, -38f, 6f), (18f, 36f, 6f), (-40f, 26f, 5f), (4f, -44f, 4f) })
                    ink.Patch($"M{x},{y - size} L{x + size * .28f},{y - size * .28f} L{x + size},{y} L{x + size * .28f},{y + size * .28f} L{x},{y + size} L{x - size * .28f},{y + size * .28f} L{x - size},{y} L{x - size * .28f},{y - size * .28f}Z", color.Lit(.3f));
                break;
            case Marking.Patch:
                ink.Patch("M2,-60 C-6,-30 10,-8 30,-4 C40,0 44,20 60,22 L60,-60Z", color.WithAlpha(205));
                break;
        }
    }
}
