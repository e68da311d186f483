/*
 * Paints the sky behind a weapon or ring: a gradient, a glow, beams, a disc and scattered glints.
 * Show picks six colours for the item and asks for a new painting, as does a change of Heart.
 * Painter copies the current values into the function it returns, while Sketch paints only the
 * gradient. Chance scatters things in a repeatable way and serves other scenery as well.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>The sky that a thing floats in: in the colours of its rank, and for each EX thing one of its own.</summary>
sealed class GearSky : Scenery
{
    const int Stars = 40;

    /// <summary>Four colours from above to the horizon, then those of the disc behind the thing.</summary>
    static readonly uint[][] Ranks =
    [
        [0x4A3A5E, 0x8A6A7A, 0xC8A08A, 0xF0DCC0, 0xFFF6E0, 0xE8C8A0], [0x3A4664, 0x64808E, 0x9CBCB4, 0xE0F0E4, 0xFFFFFF, 0xC0D8CC],
        [0x2A4A6A, 0x3A8A86, 0x7CCC8A, 0xE4F6B4, 0xFFFFE0, 0xB4E48A], [0x3A3A8A, 0x4A74C0, 0x6AB4EC, 0xD0F0FA, 0xFFFFFF, 0x9AD4F6],
        [0x33206E, 0x7A48B4, 0xC07AE0, 0xFFC4EC, 0xFFF0FF, 0xD09AF4], [0x4B2A86, 0xA24A8E, 0xF58A6A, 0xFFD07A, 0xFFF7D2, 0xFFC765],
    ];

    /// <summary>
    /// The row is the item's distance from HandGear.FirstEx, so the order must follow the numbers
    /// of the EX things; the rings below work the same way.
    /// </summary>
    static readonly uint[][] ExWeapons =
    [
        [0x3A1030, 0x9A2440, 0xF0524A, 0xFFB36A, 0xFFE0A8, 0xFF6A4A], [0x1A0E3E, 0x43206E, 0xA83E8E, 0xFF9A8A, 0x2A1850, 0x6A3A96],
        [0x6A3E8E, 0xD88A5A, 0xFFC860, 0xFFF0BC, 0xFFFFF0, 0xFFD878], [0x0E1C3E, 0x1E4A8A, 0x3F9AC8, 0xA8F0F0, 0xE0FFFF, 0x5FD0E8],
    ];

    static readonly uint[][] ExRings =
    [
        [0x3E0E2E, 0xB8304A, 0xFF6A4E, 0xFFC46A, 0xFFF0A8, 0xFF8A4A], [0x160E3E, 0x3A2A86, 0x7A5AD0, 0xD0B0FF, 0xF4E8FF, 0xA88AF0],
        [0x14205A, 0x3A4AA0, 0x9A7AE0, 0xFFDC8A, 0xFFFBE0, 0xFFD45A], [0x0E3A4E, 0x2A8A9A, 0x6ADCD0, 0xE0FFF0, 0xFFFFFF, 0x7AE8E0],
    ];

    /// <summary>
    /// Paint reads indexes 0 to 5, so there must be six colours even before the first Show.
    /// </summary>
    SKColor[] _colors = [.. Enumerable.Repeat(SKColors.Black, 6)];

    /// <summary>Where the thing floats, as shares of the sky.</summary>
    public SKPoint Heart
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            PaintAnew();
        }
    } = new(.5f, .4f);

    /// <summary>Half the width of the disc behind it.</summary>
    public float Disc { get; init; } = 218;

    /// <summary>
    /// Names everything besides the size that the picture depends on. A new property that changes
    /// the picture belongs in here too.
    /// </summary>
    protected override string Subject => $"{string.Join("", _colors)}{Heart}{Disc}";

    public void Show(HandGear gear, int item)
    {
        // An EX item numbered FirstEx + 2 takes the third row of its kind; other items go by rank.
        uint[] colors = HandGear.IsEx(item) ? (gear == HandGear.Weapons ? ExWeapons : ExRings)[item - HandGear.FirstEx] : Ranks[GearKind.RankOf(item)];
        // Makes a new array instead of changing the old one, so a painter handed out earlier keeps
        // its colours.
        _colors = [.. colors.Select(static color => Colors.Hex(color))];
        PaintAnew();
    }

    protected override void Sketch(SKCanvas canvas) => PaintAir(canvas, Size, _colors);

    protected override Action<SKCanvas> Painter(SKSize size)
    {
        // Turns the shares into a point of this size: .5 and .4 of 1000 by 600 give 500 and 240.
        var (colors, heart, disc) = (_colors, new SKPoint(size.Width * Heart.X, size.Height * Heart.Y), Disc);
        return canvas => Paint(canvas, size, colors, heart, disc);
    }

    static void Paint(SKCanvas canvas, SKSize size, SKColor[] colors, SKPoint heart, float disc)
    {
        var (x, y) = (heart.X, heart.Y);
        PaintAir(canvas, size, colors);
        var light = colors[3].Lit(.4f);
        canvas.DrawCircle(x, y, disc * 3, Pens.Glow(light.WithAlpha(225), x, y, disc * 3));
        using (var beams = Beams.Around(heart, size.Width + size.Height, 18, .24f, .14f, turned: .3f)) canvas.DrawPath(beams, Pens.Fill(light.WithAlpha(46)));
        canvas.DrawCircle(x, y, disc + 8, Pens.Fill(light.Lit(.6f)));
        canvas.DrawCircle(x, y, disc, Pens.Ramp(colors[4], colors[5], y - disc, y + disc));
        canvas.DrawCircle(x, y, disc * 1.13f, Pens.Stroke(light.Lit(.5f).WithAlpha(120), 6));
        var ink = new Ink(canvas);
        // The glints stay in the upper 66 percent of the sky.
        for (int i = 0; i < Stars; i++) ink.Glint(Chance(i, 1) * size.Width, Chance(i, 2) * size.Height * .66f, 3 + Chance(i, 3) * 9, Style.Glare.WithAlpha(190));
    }

    /// <summary>
    /// The first four colours belong to the four stops, so both lists must have the same length.
    /// </summary>
    static void PaintAir(SKCanvas canvas, SKSize size, SKColor[] colors)
    {
        using var air = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height), colors[..4], [0, .34f, .68f, 1], SKShaderTileMode.Clamp), IsDither = true,
        };
        canvas.DrawPaint(air);
    }

    /// <summary>The same stars each time.</summary>
    internal static float Chance(int number, int row)
    {
        // Relies on whole numbers wrapping round when they overflow; checked arithmetic would
        // throw here.
        uint mixed = (uint)(number * 374761393 + row * 668265263 + 774711);
        mixed = (mixed ^ (mixed >> 13)) * 1274126177;
        // Keeps 24 bits and divides by 2 to the power of 24. A float holds 24 bits exactly, so the
        // result runs from 0 to just below 1 and never rounds up to 1.
        return ((mixed ^ (mixed >> 16)) & 0xFFFFFF) / (float)0x1000000;
    }
}
