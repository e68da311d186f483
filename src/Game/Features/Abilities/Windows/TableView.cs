using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>The table with its cloth and the tray for the dice.</summary>
/// <param name="covered">Its middle lies left of this.</param>
sealed class TableView(float covered) : Scenery
{
    /// <summary>The tray's middle above the picture's foot.</summary>
    public const float Tray = 140;

    protected override string Subject => $"{covered}";

    protected override Action<SKCanvas> Painter(SKSize size) => canvas => Paint(new Ink(canvas) { Line = 4, Relief = 8 }, (size.Width - covered) / 2, size.Height - Tray, size);

    static void Paint(Ink ink, float x, float y, SKSize size)
    {
        float below = size.Height + 40;
        float far = size.Width + 60, edge = y - 52, middle = y - 94;
        ink.Shape(FormattableString.Invariant($"M-60,{edge} C60,{middle} {far - 120},{middle} {far},{edge} L{far + 20},{below} L-80,{below}Z"), Hex(0x9A4A78));
        for (int i = -3; i <= 3; i++)
            ink.Patch(FormattableString.Invariant($"M{x + i * 84},{y - 18 + Math.Abs(i) * 6} q20,80 6,190 l24,0 q10,-110 -6,-192Z"), Hex(0x6E2F60, 110));
        ink.Oval(x, y + 6, 236, 82, Hex(0xB5713F));
        (ink.Line, ink.Relief) = (3, 0);
        ink.Oval(x, y, 212, 66, Hex(0x2C6A5C));
        ink.Canvas.DrawOval(x, y + 6, 196, 56, Pens.Ramp(Hex(0x2E8A72), Hex(0x56C09A), y - 50, y + 62));
        ink.Canvas.DrawOval(x, y, 170, 46, Pens.Stroke(SKColors.White.WithAlpha(60), 3));
    }
}
