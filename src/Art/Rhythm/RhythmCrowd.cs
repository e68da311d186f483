/*
 * Paints one of two interleaved rows of listeners along the width it is given. Calling Paint with
 * row 0 and with row 1 gives the whole crowd, and each row can then be moved by itself. Places
 * come from a seed for each listener, so they don't change between calls.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Rhythm;

/// <summary>Who came to listen: dark heads with ears and horns, some with a stick of light.</summary>
public static class RhythmCrowd
{
    /// <summary>Every other one jumps with the others of his row.</summary>
    public const int Rows = 2;

    public const float Height = 130;

    const float Apart = 72, RoadHalf = 330;

    static readonly SKColor Dark = Colors.Hex(0x24123F);

    public static void Paint(Ink ink, SKSize size, int row)
    {
        float middle = size.Width / 2;
        // Two more than fit, so that the crowd runs past the right edge: a width of 1840 gives 27,
        // the last at about 1852.
        int count = (int)(size.Width / Apart) + 2;
        for (int i = row; i < count; i += Rows)
        {
            // Seeded by the listener's number. The order of the calls to Next matters too: another
            // one in between would move everyone.
            var dice = new Random(i);
            float x = i * Apart - 20 + dice.Next(-12, 12), y = 96 - dice.Next(24);
            // nobody hides the notes
            bool isBeforeRoad = MathF.Abs(x - middle) < RoadHalf;
            if (isBeforeRoad) y += 16;
            // Only even numbers divide by 4, so the sticks are all in row 0. The head is painted
            // afterwards and may cover the lower end.
            if (i % 4 == 0 && !isBeforeRoad) PaintStick(ink, x + 26, y - 24, dice.Next(-16, 17), (x < middle ? RhythmRoad.Blue : RhythmRoad.Pink).Lit(.4f));
            ink.At(x, y, 0, 1, () => PaintHead(ink, i % 3));
        }
    }

    static void PaintHead(Ink ink, int kind)
    {
        ink.Patch("M-44,90 L-44,40 C-46,-44 46,-44 44,40 L44,90Z", Dark);
        if (kind == 0) ink.Patch("M-34,-10 L-30,-52 L-6,-22Z M34,-10 L30,-52 L6,-22Z", Dark);
        if (kind == 1) ink.Stroke("M-12,-14 Q-18,-44 -30,-48 M12,-14 Q18,-44 30,-48", Dark, 9);
    }

    static void PaintStick(Ink ink, float x, float y, float lean, SKColor color) => ink.At(x, y, lean, 1, () =>
    {
        ink.Glow(0, -44, 44, color.WithAlpha(150));
        ink.Stroke("M0,6 L0,-26", Dark, 8);
        ink.Stroke("M0,-30 L0,-62", color, 10);
    });
}
