/*
 * Builds both looks of every grade once, wide and square, and hands them out by grade, so that
 * showing a new value only looks one up. The shine isn't part of a look: it is painted anew over
 * the ground on each paint, from the size at that moment.
 */
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Game.UI;

/// <summary>How a <see cref="RolledPlace"/> looks in each grade.</summary>
sealed record RolledLook(Surface Ground, Surface Chip)
{
    const int BeamStep = 150;

    public static readonly Surface
        Disc = new(Style.White, Style.Paper, 30),
        Kept = new(Style.Honey.Lit(.5f), Style.Honey.Lit(.2f), 16, Style.White, 3),
        Free = new(Style.White.WithAlpha(90), Style.White.WithAlpha(60), 16);

    /// <summary>
    /// A grade's number is its index here, which holds only while the grades count up from 0
    /// without gaps.
    /// </summary>
    static readonly RolledLook[]
        Wide = [.. Enum.GetValues<RolledGrade>().Select(static grade => Make(grade, isWide: true))],
        Square = [.. Enum.GetValues<RolledGrade>().Select(static grade => Make(grade, isWide: false))];

    public static RolledLook Of(RolledGrade grade, bool isWide) => (isWide ? Wide : Square)[(int)grade];

    /// <summary>A star behind a square value; beams across the best of the wide ones.</summary>
    public static void PaintShine(SKCanvas canvas, SKSize size, RolledGrade grade, bool isWide)
    {
        // With a count of 0 the loop draws nothing, so wide places below SR stay plain.
        if (isWide) PaintBeams(canvas, size, grade switch { RolledGrade.UR => 5, RolledGrade.SR => 3, _ => 0 });
        else
        {
            using var star = StarRow.Star(size.Width / 2, size.Height / 2, size.Height * .46f);
            canvas.DrawPath(star, Pens.Fill(Style.White.WithAlpha(80)));
        }
    }

    static void PaintBeams(SKCanvas canvas, SKSize size, int count)
    {
        // Centres the beams: 5 of them in a width of 900 take 750 and start at 75.
        float high = size.Height - 8, first = (size.Width - count * BeamStep) / 2;
        for (int i = 0; i < count; i++)
        {
            float x = first + i * BeamStep, wide = i % 2 == 0 ? 56 : 24;
            // Invariant, because a decimal comma would split one coordinate into two. The top edge
            // lies 60 further right, so the beam leans.
            using var beam = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x},{high} h{wide} L{x + wide + 60},3 h{-wide}Z"));
            canvas.DrawPath(beam, Pens.Fill(Style.White.WithAlpha(62)));
        }
    }

    static RolledLook Make(RolledGrade grade, bool isWide)
    {
        var color = Style.Of(grade);
        // Only the wide look uses it: N mixes with .7 and .26, the others with .54 and .1.
        float pale = grade == RolledGrade.N ? .5f : .34f;
        return isWide
            ? new(new(Mix(color, Style.White, pale + .2f), Mix(color, Style.White, pale - .24f), 18, Mix(color, Style.Plum, .14f), 3, Lip: 5),
                new(Mix(color, Style.Plum, .22f), Mix(color, Style.Plum, .36f), 14))
            : new(new(Mix(color, Style.White, .42f), Mix(color, Style.Plum, .06f), 16, Mix(color, Style.Plum, .16f), 4, Lip: 5),
                new(Mix(color, Style.Plum, .18f), Mix(color, Style.Plum, .3f), 10));
    }
}
