/*
 * Lists frames and backings by name, each with the action that paints it. Two white ones and the
 * laurel stand alone, while grades 8 to 11 get a window from Frame and a ground full of rays from
 * Backing, in the colours of ForgeGrade.All. The rounded outlines come from Box, so that they fit
 * one another.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>
/// Frames and backings of forged items. Up to grade 7 they are white and take the colour of the grade;
/// the four highest grades have frames of their own, ever richer at the corners.
/// </summary>
static class GradeFrames
{
    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
    [
        new("BX_ui_main_icon_deco_01", ink => ink.Canvas.DrawRoundRect(Box(1.8f), Pens.Stroke(SKColors.White, 3.6f))),
        new("BX_ui_main_bg_14", ink => ink.Canvas.DrawRoundRect(Box(0), Pens.Fill(SKColors.White))),
        new("BX_ui_main_icon_deco_01_01", Laurel),
        .. Enumerable.Range(8, 4).SelectMany(grade => new KeyValuePair<string, Action<Ink>>[]
        {
            new($"BX_ui_random_box_window_{grade:00}", ink => Frame(ink, ForgeGrade.All[grade])),
            new($"BX_ui_random_box_bg_deco_{grade:00}", ink => Backing(ink, ForgeGrade.All[grade])),
        }),
    ];

    /// <summary>
    /// Half the side is 31 - inwards. A stroke is centred on its path, so Box(1.8f) with a stroke
    /// of 3.6 ends exactly at 31.
    /// </summary>
    static SKRoundRect Box(float inwards) => new(new SKRect(-31 + inwards, -31 + inwards, 31 - inwards, 31 - inwards), 11 - inwards / 2);

    static void Frame(Ink ink, ForgeGrade grade)
    {
        var box = Box(4);
        ink.Canvas.DrawRoundRect(box, Pens.Stroke(Ink.Outline(grade.Colour), 6));
        ink.Canvas.DrawRoundRect(box, Pens.Stroke(grade.Made.Trim, 3));
        // Gives .3 for grade 8 and .39 for grade 11.
        float size = .3f + (grade.Number - 8) * .03f;
        foreach (int side in new[] { -1, 1 })
        {
            grade.DrawCrest(ink, side * 22, -19, size, side * 30);
            Ornament.Gem(ink, side * 25, 25, 3, grade.Made.Gem);
        }
    }

    static void Backing(Ink ink, ForgeGrade grade)
    {
        // The rays are 50 long and run past the box, so they are clipped; Restore lifts the clip
        // for whatever is drawn afterwards.
        ink.Canvas.Save();
        ink.Canvas.ClipRoundRect(Box(0), antialias: true);
        ink.Canvas.DrawColor(grade.Colour.Lit(.66f));
        for (int ray = 0; ray < 10; ray++)
            ink.At(0, 4, ray * 36, 1, () => ink.Patch("M0,0 L-7,-50 L7,-50Z", grade.Colour.Lit(.4f)));
        ink.Glow(0, 4, 28, SKColors.White.WithAlpha(230));
        ink.Canvas.Restore();
    }

    static void Laurel(Ink ink) => ink.Twice(() =>
    {
        // The leaves stand 25 from the centre at 160, 130, 100, 70 and 40 degrees, which keeps the
        // wreath open at the top.
        for (int leaf = 0; leaf < 5; leaf++)
            ink.At(0, 2, 160 - leaf * 30, 1, () => ink.At(0, -25, 62, 1, () => ink.Shape("M0,-8 C6,-4 6,4 0,8 C-6,4 -6,-4 0,-8Z", Palette.Gold)));
    });
}
