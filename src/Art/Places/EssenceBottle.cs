/*
 * Paints a bottle with as much liquid as its share says. Paint draws the glass, clips to its
 * outline, lets Fill pour the liquid, and lifts the clip before face, shine and cork go on top.
 * Colour and outline depend on the land alone; the world's full number only moves the bubbles.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Places;

/// <summary>A world's essence in its bottle: the land gives the liquid its colour, the bottles' shapes take turns.</summary>
public static class EssenceBottle
{
    /// <summary>
    /// The level is Bottom - Room * full: 50 when almost empty, 8 at a half, and -34 when full,
    /// which is about where the neck begins.
    /// </summary>
    const float Bottom = 50, Room = 84;
    const int Bubbles = 7;

    static readonly uint[] Liquids =
        [0x6CCB5C, 0x4A78D0, 0xF0A83C, 0x6FC4F4, 0xF05A42, 0x2CB4C0, 0x86B04A, 0x7F9CFA, 0x9668E8, 0xA49CB8, 0xFF7FB2, 0xE0504E, 0xA850D0];

    static readonly string[] Shapes =
    [
        "M-15,-62 L15,-62 L15,-34 C52,-22 56,44 22,56 L-22,56 C-56,44 -52,-22 -15,-34Z",
        "M-14,-62 L14,-62 L14,-38 L46,-14 L46,40 Q46,56 30,56 L-30,56 Q-46,56 -46,40 L-46,-14 L-14,-38Z",
        "M-14,-62 L14,-62 L14,-36 L46,38 Q52,56 34,56 L-34,56 Q-52,56 -46,38 L-14,-36Z",
    ];

    static readonly SKColor Glass = Colors.Hex(0xF4F0FF), Cork = Colors.Hex(0xB5713F), GoldenCork = Colors.Hex(0xFFC845), Eye = Colors.Hex(0x3B2446);

    public static SKColor Colour(int world) => Colors.Hex(Liquids[world % Liquids.Length]);

    /// <summary>Around 0,0, where it is about 100 wide and 140 high.</summary>
    /// <param name="full">The share of the bottle that is filled.</param>
    /// <param name="isAwake">It has a face.</param>
    public static void Paint(Ink ink, int world, float full, bool isAwake = false, bool hasGoldenCork = false)
    {
        // The first remainder gives the land, so the same land keeps its bottle: world 13 is land
        // 0 and gets shape 0, while 13 % 3 alone would give 1.
        string shape = Shapes[world % Liquids.Length % Shapes.Length];
        (ink.Line, ink.Relief) = (3.4f, 0);
        ink.Shape(shape, Glass);
        using (var glass = SKPath.ParseSvgPathData(shape))
        {
            ink.Canvas.Save();
            ink.Canvas.ClipPath(glass, antialias: true);
            // The glass ends at 56, below Bottom, so a share of 0 would still show a strip of
            // liquid if it weren't skipped.
            if (full > 0) Fill(ink.Canvas, Colour(world), Bottom - Room * full, world);
            // The clip cuts off the outer half of this stroke, which leaves 4.5 of shine along the
            // inside.
            ink.Canvas.DrawPath(glass, Pens.Stroke(SKColors.White.WithAlpha(110), 9));
            ink.Canvas.Restore();
        }
        if (isAwake) PaintFace(ink);
        ink.Stroke("M-32,0 Q-36,18 -30,34", SKColors.White.WithAlpha(210), 6);
        ink.Relief = 4;
        ink.Shape("M-19,-66 L19,-66 L19,-56 L-19,-56Z", Colors.Hex(0xCFE0F0));
        ink.Shape("M-14,-82 L14,-82 L12,-66 L-12,-66Z", hasGoldenCork ? GoldenCork : Cork);
    }

    static void Fill(SKCanvas canvas, SKColor color, float level, int world)
    {
        // Invariant, because a decimal comma would split a number in two for the path's parser.
        // Each T mirrors the bend before it, so the surface swings 4.5 up, down and up again.
        using var liquid = SKPath.ParseSvgPathData(FormattableString.Invariant($"M-60,70 L-60,{level} Q-40,{level - 9} -20,{level} T20,{level} T60,{level} L60,70Z"));
        canvas.DrawPath(liquid, Pens.Ramp(color.Lit(.35f), color.Shaded(.08f), level - 6, 56));
        canvas.DrawOval(0, level + 1, 60, 4, Pens.Fill(SKColors.White.WithAlpha(90)));
        for (int i = 0; i < Bubbles; i++)
        {
            // Scattered by remainders instead of chance, so a world shows the same bubbles in each
            // picture. Across runs from -38 to 37, down from 0 to just below 1.
            float across = (i * 29 + world * 17) % 76 - 38, down = (i * 37 + world * 11) % 48 / 48f;
            canvas.DrawCircle(across, level + 12 + down * (48 - level), 1.6f + i % 3, Pens.Fill(SKColors.White.WithAlpha(130)));
        }
    }

    static void PaintFace(Ink ink)
    {
        ink.Twice(() =>
        {
            ink.Dot(13, 18, 5, 6.5f, Eye);
            ink.Dot(24, 27, 6, 3.6f, Colors.Hex(0xFF5A8A, 120));
        });
        // Not mirrored like the eyes: both glints lie 1.5 to the left of their eye, as from one
        // light.
        ink.Dot(-14.5f, 15.5f, 1.8f, 2.2f, SKColors.White);
        ink.Dot(11.5f, 15.5f, 1.8f, 2.2f, SKColors.White);
        ink.Stroke("M-6,26 Q0,33 6,26", Eye, 3);
    }
}
