/*
 * Paints the heart twice: dim as a whole, then bright in a layer of its own, of which only a soft
 * band along the thread is kept. Setting Level to a new value asks for a new painting. HeartCurve
 * gives both the outline and the thread, so the light follows the same line.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>A moon like a heart. It shines where the thread has been.</summary>
sealed class HeartMoon : Scenery
{
    const float Top = 90, Bottom = 600, Wide = 230, Softness = 42;

    /// <summary>
    /// Offsets from the middle of HeartCurve, with the radius across; the height is .86 of it.
    /// </summary>
    static readonly (float X, float Y, float Radius)[] Craters =
    [
        (-262, -96, 44), (-150, -168, 26), (-196, 60, 34), (250, -60, 50), (150, -190, 30), (170, 74, 38), (-60, 170, 30), (60, 216, 22), (300, -150, 22),
        (-320, -10, 20), (30, 110, 18),
    ];

    public int Level
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            PaintAnew();
        }
    }

    /// <summary>
    /// The level is the only thing besides the size that changes the picture.
    /// </summary>
    protected override string Subject => $"{Level}";

    protected override Action<SKCanvas> Painter(SKSize size)
    {
        // Copied, so that the painter keeps the level it was made for even if Level changes before
        // it runs.
        int level = Level;
        return canvas => Paint(canvas, level);
    }

    static void Paint(SKCanvas canvas, int level)
    {
        using var heart = HeartCurve.Whole();
        PaintHeart(canvas, heart, Colors.Hex(0xB184DA, 225), Colors.Hex(0x8452B4, 225), Colors.Hex(0x6E4A9C, 90));
        using var lit = new SKPaint();
        // The bright heart needs its own layer, as the mask would otherwise wipe away the dim
        // heart below too.
        canvas.SaveLayer(lit);
        PaintHeart(canvas, heart, Colors.Hex(0xFFF8E6), Colors.Hex(0xFFA9C4), Colors.Hex(0xF58FB4, 110));
        // A complete thread needs no mask: the whole heart shines.
        if (level < FateGrowth.FullLevel) KeepAlong(canvas, level);
        canvas.Restore();
    }

    static void PaintHeart(SKCanvas canvas, SKPath heart, SKColor top, SKColor bottom, SKColor craters)
    {
        canvas.DrawPath(heart, Pens.Ramp(top, bottom, Top, Bottom));
        canvas.Save();
        // Keeps craters near the edge inside the heart. The clip ends with Restore, before
        // anything else is drawn.
        canvas.ClipPath(heart, antialias: true);
        foreach (var (x, y, radius) in Craters)
            canvas.DrawOval(HeartCurve.MiddleX + x, HeartCurve.MiddleY + y, radius, radius * .86f, Pens.Fill(craters));
        canvas.Restore();
    }

    /// <summary>Leaves of the layer only what lies near the thread.</summary>
    static void KeepAlong(SKCanvas canvas, int level)
    {
        // DstIn keeps what is already there only as far as the mask is opaque. The mask is drawn
        // in a layer so that it also acts where the stroke leaves nothing; drawn directly, the
        // stroke would not clear what lies outside it.
        using var mask = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.SaveLayer(mask);
        using var spun = HeartCurve.To(level);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Softness);
        using var light = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Wide, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
            Color = SKColors.White, MaskFilter = soft,
        };
        canvas.DrawPath(spun, light);
        canvas.Restore();
    }
}
