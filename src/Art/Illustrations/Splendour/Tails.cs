/*
 * Paints tails that spring from about (0,-470), behind her hips. Fox and Bushy pass tips and
 * thickness to Brush, which shapes the fur and whitens its end; Thin lays out its own knots and
 * adds a tuft and a bow.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Tails of those who are partly beasts; they follow the hair's colour.</summary>
static class Tails
{
    public static void Fox(Ink ink, Sitter she)
    {
        (float X, float Y)[] tips = [(-236, -480), (-262, -640), (-200, -790), (200, -790), (262, -640), (236, -480)];
        foreach (var (x, y) in tips) Brush(ink, she.Hair, x, y, 38);
    }

    public static void Bushy(Ink ink, Sitter she) => Brush(ink, she.Hair, -250, -560, 56);

    static void Brush(Ink ink, SKColor fur, float x, float y, float thick)
    {
        // The two middle knots are shares of the way to the tip, so a tail bends outwards before
        // it rises: the tip (-200,-790) with thickness 38 gives (-100,-504) and (-184,-606.4).
        Knot[] spine = [(0, -470, 8), (x * .5f, -440 + (y + 470) * .2f, thick * .6f), (x * .92f, -440 + (y + 470) * .52f, thick), (x, y, 0)];
        ink.Lock(fur.Shaded(.06f), spine);
        using var tail = Taper.Path(spine);
        ink.Canvas.Save();
        // The white glows are far wider than the tail, and the clip keeps them on the fur; Restore
        // lifts it for whatever is drawn next.
        ink.Canvas.ClipPath(tail, antialias: true);
        ink.Glow(x, y, thick * 4.4f, SKColors.White);
        ink.Glow(x, y, thick * 3, SKColors.White);
        ink.Canvas.Restore();
    }

    public static void Thin(Ink ink, Sitter she)
    {
        ink.Taper(she.Hair.Shaded(.1f), (0, -470, 8), (-110, -400, 10), (-186, -440, 10), (-196, -540, 9), (-240, -600, 8));
        ink.Lock(she.Hair.Shaded(.1f), (-226, -580, 10), (-250, -620, 19), (-238, -676, 0));
        ink.At(-196, -530, -80, .5f, () => Heroines.Motifs.Bow(ink, she.Accent));
    }
}
