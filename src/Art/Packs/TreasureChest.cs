/*
 * Paints a chest, shut or open, in one of four colourings. Paint looks up the colours and lays the
 * shadow at full size, then works in a small space that is enlarged six times. There the lid, or
 * the hollow with its coins, goes first and the front last, so that the rim hides the lower edge
 * of what stands behind it.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Packs;

/// <summary>A large chest for one's eyes alone: its lines are finer than those of the icons. It stands on 0,144 and is 390 wide.</summary>
public static class TreasureChest
{
    /// <summary>
    /// The shapes are drawn in small units: the front ends at 24, and 24 * 6 = 144 is the ground.
    /// </summary>
    const float Size = 6;

    static readonly (uint Body, uint Trim, uint Gem)[] Worths =
        [(0xB5713F, 0xCFDDEE, 0xE8604E), (0x4FA8F0, 0xF2F7FF, 0xFFC23A), (0x9A6BE8, 0xFFC23A, 0x4FE8E0), (0xF0566A, 0xFFC23A, 0xFFFFFF)];

    /// <summary>
    /// Painted in this order: the last five lie a little lower and cover parts of the first six.
    /// </summary>
    static readonly (float X, float Y)[] Coins =
        [(-19, -3), (-12, -7), (-4, -9), (5, -10), (13, -7), (20, -3), (-15, -1), (-7, -4), (1, -5), (9, -4), (16, -1)];

    /// <param name="worth">0 to 3, as the boxes that it stands for.</param>
    public static void Paint(Ink ink, int worth, bool isOpen)
    {
        SKColor body = Colors.Hex(Worths[worth].Body), trim = Colors.Hex(Worths[worth].Trim), gem = Colors.Hex(Worths[worth].Gem);
        ink.Canvas.DrawOval(0, 142, 236, 24, Pens.Fill(Colors.Hex(0x2A1A48, 120)));
        ink.At(0, 0, 0, Size, () =>
        {
            (ink.Line, ink.Relief) = (.8f, 1.5f);
            if (isOpen) PaintInside(ink, body);
            else PaintLid(ink, body, trim);
            PaintFront(ink, body, trim, gem);
        });
    }

    /// <summary>
    /// The coins get a thinner line and less relief. The last line puts back the values that Paint
    /// chose, because PaintFront goes on with the same ink.
    /// </summary>
    static void PaintInside(Ink ink, SKColor body)
    {
        ink.Shape("M-28,-2 C-33,-34 33,-34 28,-2Z", body.Shaded(.12f));
        // Its top is at about -21.5 and that of the shape behind it at -26, so a border stays in
        // sight around the hollow.
        ink.Shape("M-24,-2 C-28,-28 28,-28 24,-2Z", body.Shaded(.7f));
        ink.Glow(0, -8, 30, Colors.Hex(0xFFF0B0));
        (ink.Line, ink.Relief) = (.6f, .9f);
        foreach (var (x, y) in Coins)
        {
            ink.Oval(x, y, 5.6f, 4.2f, Colors.Hex(0xFFC83E));
            ink.Dot(x, y, 2.8f, 2, Colors.Hex(0xFFE9A0));
        }
        (ink.Line, ink.Relief) = (.8f, 1.5f);
    }

    static void PaintLid(Ink ink, SKColor body, SKColor trim)
    {
        ink.Shape("M-29,0 C-33,-27 33,-27 29,0Z", body.Lit(.06f));
        ink.Shape("M-21,-15.5 Q-17,-18 -13,-19 L-12,0 L-20,0Z", trim);
        ink.Shape("M21,-15.5 Q17,-18 13,-19 L12,0 L20,0Z", trim);
    }

    static void PaintFront(Ink ink, SKColor body, SKColor trim, SKColor gem)
    {
        ink.Shape("M-29,0 L29,0 L25,24 L-25,24Z", body);
        ink.Stroke("M-27,8.5 L27,8.5 M-26,16.5 L26,16.5", body.Shaded(.35f).WithAlpha(130), .7f);
        ink.Shape("M-20,0 L-13,0 L-12,24 L-18,24Z", trim);
        ink.Shape("M20,0 L13,0 L12,24 L18,24Z", trim);
        // Hides the seam at 0, where the straps of lid and front differ by a unit.
        ink.Shape("M-31,-2.5 L31,-2.5 L30.4,3.5 L-30.4,3.5Z", trim);
        ink.Beads("M-28,.5 L28,.5", trim.Shaded(.35f), 1.3f, 4.7f);
        ink.Shape("M-7,-4 L7,-4 L8,8 L0,15 L-8,8Z", trim.Lit(.12f));
        ink.Shape("M0,-1 L4.6,3.4 L0,9.4 L-4.6,3.4Z", gem);
        ink.Patch("M0,0 L3,3 L0,4Z", SKColors.White.WithAlpha(180));
    }
}
