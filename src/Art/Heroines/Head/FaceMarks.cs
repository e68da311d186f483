/*
 * Draws one mark on a face by picking a case and laying strokes and shapes on the given ink, later
 * pieces covering earlier ones. Paired pieces are given at positive x and drawn through Twice;
 * one-sided or uneven ones are written out in full. Ring is the lens that both kinds of eyewear
 * share. A mark without a case draws nothing.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Glasses, patches and paint, in the coordinates of a face.</summary>
static class FaceMarks
{
    public static void Draw(Ink ink, Mark mark, TeamPalette team)
    {
        switch (mark)
        {
            case Mark.Glasses:
                ink.Twice(() => Ring(ink, 37, 22, 30, Stuff.Leather));
                // The bridge spans -9 to 9 because each lens, centred 37 out with radius 30, stops
                // 7 short of the middle. The arms end at 84 and -92, so they can't go through
                // Twice.
                ink.Stroke("M-9,18 Q0,12 9,18 M66,16 L84,8 M-66,16 L-92,8", Stuff.Leather, 5);
                break;
            case Mark.Monocle:
                Ring(ink, 37, 22, 30, Stuff.Gold);
                ink.Stroke("M60,42 C72,62 74,80 66,96", Stuff.Gold, 3.5f);
                break;
            case Mark.EyePatch:
                ink.Stroke("M-92,-20 L80,-34", Stuff.Night, 8);
                ink.Shape("M-64,-10 Q-38,-20 -12,-10 C-10,26 -24,48 -38,50 C-54,48 -66,26 -64,-10Z", Stuff.Night);
                ink.At(-38, 14, 0, .36f, () => Motifs.Star(ink, team.Gem));
                break;
            case Mark.Freckles:
                ink.Twice(() =>
                {
                    ink.Dot(50, 44, 3, 2.6f, Colors.Hex(0xB4603C, 190));
                    ink.Dot(60, 50, 3, 2.6f, Colors.Hex(0xB4603C, 190));
                    ink.Dot(68, 43, 3, 2.6f, Colors.Hex(0xB4603C, 190));
                });
                break;
            case Mark.Scar:
                ink.Stroke("M-66,40 L-38,64 M-60,54 L-52,44 M-50,62 L-43,53", Colors.Hex(0xB4503C), 4);
                break;
            case Mark.Paint:
                ink.Twice(() => ink.Stroke("M50,46 L74,40 M52,56 L74,52", team.Trim.Shaded(.2f), 5.5f));
                break;
            case Mark.Mask:
                ink.Shape("M-84,38 Q-40,48 0,42 Q40,48 76,38 C66,70 34,90 -3,92 C-42,88 -72,68 -84,38Z", team.Main.Shaded(.25f));
                ink.Stroke("M-64,62 Q-30,60 -2,56 Q30,60 56,62", team.Main.Shaded(.7f), 3.5f);
                break;
            case Mark.Star:
                ink.At(54, 50, 10, .34f, () => Motifs.Star(ink, team.Gem.Lit(.2f)));
                break;
        }
    }

    static void Ring(Ink ink, float x, float y, float radius, SKColor color)
    {
        ink.Dot(x, y, radius, radius, SKColors.White.WithAlpha(46));
        // Both circles share a radius, so the outline, 8 wide, shows 2 units on either side of the
        // colour, 4 wide. In the other order it would hide the colour.
        ink.Canvas.DrawCircle(x, y, radius, Pens.Stroke(Ink.Outline(color), 8));
        ink.Canvas.DrawCircle(x, y, radius, Pens.Stroke(color, 4));
    }
}
