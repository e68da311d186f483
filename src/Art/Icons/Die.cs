/*
 * Builds a Picture of a die in one colour with its grade written on the front. Paint lays the
 * whole body first, then the lighter top and darker side, then the front and the text.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>A die that shows a grade. It is about 140 wide around the middle of its front.</summary>
public static class Die
{
    /// <summary>
    /// Engine.Picture is spelled out because plain Picture would mean this method here.
    /// </summary>
    public static Picture Picture(SKColor color, string grade) =>
        Engine.Picture.Around(150, 160, canvas => Paint(new Ink(canvas) { Line = 4, Relief = 7 }, color, grade));

    static void Paint(Ink ink, SKColor color, string grade)
    {
        var front = SKRect.Create(-45, -40, 88, 85);
        ink.Shape("M-50,-26 Q-50,-40 -40,-50 L-24,-70 Q-18,-78 -6,-78 L56,-78 Q68,-78 68,-66 L68,6 Q68,16 60,24 L46,42 Q40,50 30,50 L-38,50 Q-50,50 -50,38Z", color);
        ink.Patch("M-44,-42 L-24,-66 Q-20,-72 -10,-72 L54,-72 Q62,-72 62,-68 L42,-42Z", color.Lit(.72f));
        ink.Patch("M46,-38 L64,-62 L64,6 Q64,12 58,20 L46,36Z", color.Shaded(.3f));
        ink.Canvas.DrawRoundRect(front, 14, 14, Pens.Ramp(color.Lit(.42f), color.Shaded(.04f), front.Top, front.Bottom));
        ink.Canvas.DrawRoundRect(front, 14, 14, Pens.Stroke(SKColors.White.WithAlpha(150), 3));
        // A grade of two or more characters is written smaller to fit the front. The grade must
        // not be null, as its length is read.
        ink.Write(grade, -1, 3, grade.Length > 1 ? 1.75f : 2.4f, SKColors.White, 7);
    }
}
