/*
 * Paints three kinds of wings, giving the shapes for positive x and handing them to ink.Twice.
 * Feathered builds two rows of feathers along a curve computed in Feather, then covers their roots
 * with the wing's arm. Fairy and Bat use fixed outlines, with membranes first and veins or bones
 * on top.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

static class Wings
{
    public static void Feathered(Ink ink, SKColor feather) => ink.Twice(() =>
    {
        // Relief is a setting of the shared ink; it is restored before the short feathers, which
        // are painted with it.
        float relief = ink.Relief;
        ink.Relief = 0; // the long feathers lie in the shade of the others, and relief is half of their painting time
        // Counting down paints from the tip to the shoulder, so inner feathers overlap outer ones.
        // The tip feather is 208 long and shaded by .03, the innermost 128 long and shaded by .15.
        for (int i = 8; i >= 0; i--) Feather(ink, feather.Shaded(.15f - i * .015f), i / 8f, 128 + i * 10, 20);
        ink.Relief = relief;
        for (int i = 6; i >= 0; i--) Feather(ink, feather.Shaded(.03f), .04f + i / 6.6f, 62 + i * 6, 16);
        ink.Taper(feather, (26, -596, 12), (62, -700, 15), (112, -778, 14), (158, -822, 12), (196, -846, 7));
    });

    /// <summary>A feather that hangs from the wing's arm: way 0 at the shoulder, 1 at the tip.</summary>
    static void Feather(Ink ink, SKColor color, float way, float length, float thick)
    {
        // The curve has to match the arm that Feathered paints: way 0 gives (26,-596) and way 1
        // gives (196,-846), the arm's first and last knots.
        float x = 26 + 70 * way + 100 * way * way, y = -596 - 420 * way + 170 * way * way;
        // With y downwards, 86 degrees lets the shoulder feather hang almost straight down, while
        // 44 degrees spreads the one at the tip outwards.
        float angle = (86 - 42 * way) * MathF.PI / 180, dx = MathF.Cos(angle) * length, dy = MathF.Sin(angle) * length;
        ink.Lock(color, (x, y, thick * .6f), (x + dx * .5f, y + dy * .5f, thick), (x + dx * .82f, y + dy * .84f, thick * .8f), (x + dx * 1.04f, y + dy, 0));
    }

    public static void Fairy(Ink ink, Sitter she) => ink.Twice(() =>
    {
        var gauze = she.Dyes.Gem.Lit(.5f);
        ink.Shape("M24,-576 C60,-500 130,-430 196,-446 C230,-466 214,-540 150,-580Z", gauze.Shaded(.08f));
        ink.Shape("M24,-590 C60,-720 170,-852 248,-832 C284,-786 246,-630 150,-580 C100,-560 50,-570 24,-590Z", gauze);
        ink.Stroke("M30,-590 C90,-660 160,-740 224,-800 M36,-588 C100,-620 170,-660 244,-706 M34,-580 C90,-560 150,-520 196,-474", she.Dyes.Gem.Shaded(.25f).WithAlpha(150), 3.4f);
        ink.Dot(214, -774, 13, 17, SKColors.White.WithAlpha(200));
        ink.Dot(222, -708, 9, 12, SKColors.White.WithAlpha(180));
        ink.Dot(186, -474, 8, 9, SKColors.White.WithAlpha(180));
    });

    public static void Bat(Ink ink, SKColor hide, SKColor web) => ink.Twice(() =>
    {
        // The web comes first, as the bones below are laid over its upper edge and along the lines
        // to its points.
        ink.Shape("M30,-600 C80,-700 130,-790 196,-842 C236,-800 262,-720 272,-628 C246,-650 226,-650 206,-628 C196,-600 190,-570 188,-536 C166,-562 146,-564 124,-546 C104,-524 92,-504 84,-480 C72,-520 50,-560 30,-600Z", web.Shaded(.1f));
        ink.Stroke("M196,-838 C210,-760 212,-690 207,-632 M190,-830 C180,-740 150,-640 126,-550 M186,-826 C150,-740 110,-640 84,-486", hide, 7);
        ink.Taper(hide, (26, -590, 12), (84, -690, 11), (140, -780, 10), (198, -846, 8), (214, -884, 0));
        ink.Taper(hide, (196, -842, 8), (244, -770, 7), (273, -626, 0));
    });
}
