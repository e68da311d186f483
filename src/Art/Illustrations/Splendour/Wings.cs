using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

static class Wings
{
    public static void Feathered(Ink ink, SKColor feather, SKColor arm) => ink.Twice(() =>
    {
        for (int i = 0; i < 7; i++)
        {
            float angle = (34 - i * 17) * MathF.PI / 180, length = 170 + i * 18;
            float x = 60 + MathF.Cos(angle) * length, y = -620 + MathF.Sin(angle) * length;
            ink.Lock(feather.Shaded(.16f - i * .02f), (60, -616, 12), (60 + (x - 60) * .55f, -634 + (y + 620) * .42f, 25), (60 + (x - 60) * .86f, -624 + (y + 620) * .8f, 18), (x, y, 0));
        }
        for (int i = 0; i < 4; i++)
            ink.Lock(feather, (50, -610, 12), (98 + i * 10, -612 - i * 36, 21), (146 + i * 14, -586 - i * 52, 0));
        ink.Taper(arm, (30, -596, 10), (96, -668, 11), (160, -742, 8), (188, -808, 0));
    });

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
        ink.Shape("M30,-600 C80,-700 130,-790 196,-842 C236,-800 262,-720 272,-628 C246,-650 226,-650 206,-628 C196,-600 190,-570 188,-536 C166,-562 146,-564 124,-546 C104,-524 92,-504 84,-480 C72,-520 50,-560 30,-600Z", web.Shaded(.1f));
        ink.Stroke("M196,-838 C210,-760 212,-690 207,-632 M190,-830 C180,-740 150,-640 126,-550 M186,-826 C150,-740 110,-640 84,-486", hide, 7);
        ink.Taper(hide, (26, -590, 12), (84, -690, 11), (140, -780, 10), (198, -846, 8), (214, -884, 0));
        ink.Taper(hide, (196, -842, 8), (244, -770, 7), (273, -626, 0));
    });
}
