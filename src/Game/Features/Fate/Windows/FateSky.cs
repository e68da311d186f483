/*
 * Paints the land in the last hour of the list, lays a dark veil over it that thins downwards, and
 * adds a pink glow behind the heart. Sketch fills the same bounds with plain dark.
 */
using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>A meadow at the hour of dreams. The heart is its only moon.</summary>
sealed class FateSky : Scenery
{
    const int Land = 11, Walked = 760;

    static readonly SKColor Dark = Colors.Hex(0x1E1348), Shine = Colors.Hex(0xFF9CC4, 150);

    protected override string Subject => "";

    protected override Action<SKCanvas> Painter(SKSize size) => canvas => Paint(canvas, size);

    protected override void Sketch(SKCanvas canvas) => canvas.DrawRect(Bounds, Pens.Fill(Dark));

    static void Paint(SKCanvas canvas, SKSize size)
    {
        // A copy, so the shared hour keeps its own heaven.
        var hour = Hour.All[^1] with { Heaven = Heaven.None };
        canvas.Save();
        // The larger ratio covers the whole canvas: with ratios of 2 and 1.5 it scales by 2, and
        // the surplus runs over the edge.
        canvas.Scale(Math.Max(size.Height / Backdrop.Height, size.Width / Backdrop.Width));
        new LayerPainter(Lands.All[Land], hour, Land, 0).Make().Draw(canvas, Walked);
        canvas.Restore();
        canvas.DrawRect(0, 0, size.Width, size.Height, Pens.Ramp(Dark.WithAlpha(170), Dark.WithAlpha(30), 0, size.Height));
        // The heart's sheet is reckoned from the bottom edge: at a height of 1000 the glow sits at
        // 1000 - 840 + 318 + 20 = 498.
        new Ink(canvas).Glow(size.Width / 2, size.Height - HeartCurve.Height + HeartCurve.MiddleY + 20, 560, Shine);
    }
}
