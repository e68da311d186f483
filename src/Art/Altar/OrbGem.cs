using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Altar;

/// <summary>A sun or a moon in its golden socket: lit, the next one to be lit, or dark.</summary>
public static class OrbGem
{
    /// <summary>How far its light reaches from the middle.</summary>
    public const float Reach = 70;

    public static void Paint(Ink ink, bool isSun, bool isLit, bool isNext)
    {
        var color = isSun ? OrbAltar.Sun : OrbAltar.Moon;
        string mark = isSun ? Marks.Sun : Marks.Moon;
        if (isLit) ink.Glow(0, 0, Reach, color.Lit(.4f).WithAlpha(200));
        ink.Oval(0, 0, 35, 35, OrbAltar.Gold);
        if (isLit)
        {
            ink.Oval(0, 0, 26, 26, color);
            ink.FlatMark(mark, 0, 0, 1.25f, SKColors.White.WithAlpha(240));
            ink.Dot(-10, -13, 8, 5, SKColors.White.WithAlpha(200));
            return;
        }
        ink.Dot(0, 0, 27, 27, OrbAltar.Hollow);
        ink.FlatMark(mark, 0, 0, 1.2f, color.WithAlpha((byte)(isNext ? 190 : 70)));
        if (isNext) ink.Canvas.DrawCircle(0, 0, 44, Pens.Stroke(Colors.Hex(0xFFF3B0), 4.4f));
    }

    /// <summary>A round button with the sign of a side.</summary>
    public static void PaintSign(Ink ink, bool isSun, float radius)
    {
        ink.Oval(0, 0, radius, radius, isSun ? OrbAltar.Sun : OrbAltar.Moon);
        ink.FlatMark(isSun ? Marks.Sun : Marks.Moon, 0, 0, radius / 21, SKColors.White);
    }
}
