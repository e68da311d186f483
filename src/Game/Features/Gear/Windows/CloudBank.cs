/*
 * Paints two rows of clouds and a haze along the lower edge. Painter hands the size to Paint,
 * which draws the fainter row first, the denser and lower one over it, and the haze last. Places
 * and scales come from GearSky.Chance, so the same size gives the same picture each time.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Clouds along the lower edge, which things float above.</summary>
sealed class CloudBank : Scenery
{
    const float Apart = 168;

    /// <summary>Warmer than the paper around it.</summary>
    static readonly SKColor Vapour = Colors.Mix(Style.Paper, Style.Coral, .16f);

    protected override string Subject => "";

    protected override Action<SKCanvas> Painter(SKSize size) => canvas => Paint(canvas, size);

    static void Paint(SKCanvas canvas, SKSize size)
    {
        var ink = new Ink(canvas) { Line = 0, Relief = 0 };
        // One step wider than the picture, so the right edge is covered too: a width of 1000 gives
        // 1168, and the last cloud starts from 6 * 168 = 1008.
        float ground = size.Height, end = size.Width + Apart;
        for (int i = 0; i * Apart < end; i++)
        {
            float x = i * Apart - 40 + GearSky.Chance(i, 8) * 60, y = ground - 190 + GearSky.Chance(i, 9) * 40;
            Cloud(ink, x, y, 1.1f + GearSky.Chance(i, 7) * .4f, Vapour.WithAlpha(92));
        }
        for (int i = 0; i * Apart < end; i++)
        {
            float x = i * Apart - 60 + GearSky.Chance(i, 18) * 50, y = ground - 96 + GearSky.Chance(i, 19) * 30;
            Cloud(ink, x, y, 1.5f + GearSky.Chance(i, 17) * .4f, Vapour.WithAlpha(168));
        }
        // Fades in over the lowest 90 units and hides the feet of the clouds.
        canvas.DrawRect(0, ground - 90, end, 90 + Apart, Pens.Ramp(Vapour.WithAlpha(0), Vapour.WithAlpha(235), ground - 90, ground));
    }

    static void Cloud(Ink ink, float x, float y, float scale, SKColor color) => ink.At(x, y, 0, scale, () =>
    {
        ink.Patch("M-92,46 C-120,40 -112,4 -82,8 C-84,-24 -42,-36 -26,-12 C-10,-44 44,-36 42,-4 C70,-18 104,0 92,24 C112,28 108,50 88,48Z", color);
        ink.Patch("M-78,12 C-80,-18 -42,-30 -26,-6 C-10,-36 40,-30 40,0 C20,-20 -6,-12 -18,8 C-38,-10 -62,-8 -78,12Z", Style.White.WithAlpha((byte)(color.Alpha * .45f)));
    });
}
