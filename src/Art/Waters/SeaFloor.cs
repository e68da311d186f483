/*
 * Paints an underwater scene from one row of Colours: a ramp of water, shafts of light, a glow,
 * sand, three plants and bubbles, each over the last. Places follow the width and height of the
 * canvas. Nothing is kept between calls and the bubbles come from a fixed seed, so they lie in the
 * same pattern each time.
 */
using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Backdrops.Scenery;
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Waters;

/// <summary>Where a fish is at home: light from above, sand, and what grows there.</summary>
public static class SeaFloor
{
    /// <summary>Above, below, light, ground, and three plants; first the home of those who live everywhere.</summary>
    static readonly uint[][] Colours =
    [
        [0x7ED0E8, 0x24608C, 0xF0FCFF, 0x1C4668, 0x3E90A8, 0xE08CA0, 0xF0B070],
        [0x9CE0C0, 0x23707C, 0xFCFFE0, 0x1C5460, 0x58B070, 0xF0A0B8, 0xF6D070],
        [0x8E8AE6, 0x232A70, 0xF0ECFF, 0x1A1F58, 0x3E4FA8, 0x7A5CC0, 0x9A6CD0],
        [0xFFC0DC, 0x3CA0BC, 0xFFFFFF, 0x3488A8, 0x70D8C0, 0xFF90C0, 0xFFC878],
        [0x3C2468, 0x0C0824, 0x8CF4DC, 0x08061C, 0x2C6878, 0x8048B8, 0x38D8C0],
    ];

    /// <summary>
    /// X is a share of the width, while Width is in units of the canvas.
    /// </summary>
    static readonly (float X, float Width, byte Strength)[] Shafts = [(.34f, 60, 60), (.52f, 110, 90), (.74f, 80, 80), (.9f, 50, 50)];

    public static void Paint(int water, SKCanvas canvas, SKSize size)
    {
        // Row 0 is the common home, so the numbers are one ahead of those in Waters: the night is
        // 3 there and 4 here.
        uint[] colours = Colours[water];
        SKColor Of(int part, byte strength = 255) => Colors.Hex(colours[part], strength);
        float w = size.Width, h = size.Height;
        canvas.DrawRect(0, 0, w, h, Pens.Ramp(Of(0), Of(1), 0, h));
        var ink = new Ink(canvas) { Line = 0, Relief = 0 };
        foreach (var (at, wide, strength) in Shafts)
        {
            float x = at * w;
            // Leans to the left and widens: 60 at the top becomes 60 * 1.7 - 70 + 90 = 122 at the
            // bottom.
            using var shaft = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x},0 L{x + wide},0 L{x + wide * 1.7f - 70},{h} L{x - 90},{h}Z"));
            canvas.DrawPath(shaft, Pens.Ramp(Of(2, strength), Of(2, 0), 0, h));
        }
        ink.Glow(w * .72f, h * .48f, 190, Of(2, 110));
        ink.Patch(FormattableString.Invariant($"M0,{h} L0,{h - 34} C90,{h - 66} 170,{h - 20} 270,{h - 30} C380,{h - 42} 470,{h - 14} 560,{h - 34} C640,{h - 52} 690,{h - 40} {w},{h - 54} L{w},{h}Z"), Of(3));
        ink.Relief = 3;
        void Stand(Prop prop, float x, float above, float size, SKColor color) => ink.At(x, h - above, 0, size, () => prop(ink, color));
        Stand(Seabed.Kelp, w - 40, 30, .7f, Of(4));
        Stand(Seabed.FanCoral, w * .53f, 18, .5f, Of(5));
        Stand(Seabed.Coral, w * .87f, 24, .5f, Of(6));
        var dice = new Random(3);
        // Three draws for each bubble, in the order x, y, radius; one more in between would move
        // those that follow.
        for (int i = 0; i < 26; i++) canvas.DrawCircle(dice.NextSingle() * w, dice.NextSingle() * h, 2 + dice.NextSingle() * 6, Pens.Stroke(Of(2, 120), 2));
    }
}
