/*
 * Paints the backdrop from back to front: the sky, the stars, a warm glow and a tent on either
 * side.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>The fair behind the wheel, on a warm night.</summary>
sealed class FairGround : Control
{
    const int Stars = 70;

    static readonly SKColor[] Night = [Colors.Hex(0x2E2466), Colors.Hex(0x6A3E98), Colors.Hex(0xD96A8E)];

    protected override void Paint(SKCanvas canvas)
    {
        Ramp.Fill(canvas, Bounds, 0, Night, [0, .55f, 1]);
        var ink = new Ink(canvas) { Line = 3.5f, Relief = 6 };
        // The fixed seed gives the same stars at each painting; another call to random in the loop
        // would move them all.
        var random = new Random(3);
        for (int i = 0; i < Stars; i++)
        {
            float x = random.NextSingle() * Size.Width, y = random.NextSingle() * 420;
            ink.Dot(x, y, 1.6f, 1.6f, SKColors.White.WithAlpha((byte)random.Next(90, 230)));
        }
        Radiance.Glow(canvas, new(376, 370), 560, Colors.Hex(0xFFC860, 150));
        // A tent's origin is the middle of its foot, so the added 18 sets that foot below the
        // lower edge.
        ink.At(60, Size.Height + 18, 0, 1.3f, () => PaintTent(ink, Style.Coral));
        ink.At(716, Size.Height + 34, 0, 1.3f, () => PaintTent(ink, Style.Sky));
    }

    static void PaintTent(Ink ink, SKColor color)
    {
        ink.Shape("M-90,0 L-80,-90 L80,-90 L90,0Z", color.Lit(.75f));
        // Stripes lean in with the walls: the one at 60 runs from 45–75 at the foot to 41–67 at
        // the top. Invariant text keeps decimal commas out of the path.
        foreach (int stripe in (ReadOnlySpan<int>)[-60, 0, 60])
            ink.Patch(FormattableString.Invariant($"M{stripe - 15},0 L{stripe * .9f - 13},-88 L{stripe * .9f + 13},-88 L{stripe + 15},0Z"), color);
        ink.Shape("M-96,-84 Q-30,-110 0,-170 Q30,-110 96,-84 Q80,-66 64,-84 Q48,-66 32,-84 Q16,-66 0,-84 Q-16,-66 -32,-84 Q-48,-66 -64,-84 Q-80,-66 -96,-84Z", color);
    }
}
