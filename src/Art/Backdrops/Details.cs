/*
 * Draws small props that fit the Prop delegate, each around 0,0 with y negative upwards, so that
 * the caller places them by moving the ink.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>Small things at the roadside.</summary>
public static class Details
{
    public static void Flowers(Ink ink, SKColor color)
    {
        // Only the stems take the ground's colour; the heads sit two or three above their tips.
        ink.Stroke("M-14,0 L-18,-14 M-4,0 L-4,-20 M8,0 L12,-15", color.Shaded(.3f), 4);
        ink.Dot(-18, -17, 6, 6, SKColors.White);
        ink.Dot(-4, -23, 7, 7, Colors.Hex(0xFF9DB8));
        ink.Dot(13, -17, 5, 5, Colors.Hex(0xFFE27A));
    }

    public static void GlowCaps(Ink ink, SKColor color)
    {
        // The glow comes first, to stay behind the cap.
        ink.Glow(0, -14, 34, Colors.Hex(0x7CF0E0, 130));
        ink.Taper(SKColors.White.WithAlpha(220), (0, 0, 4), (0, -12, 4));
        ink.Patch("M-15,-10 C-16,-30 16,-30 15,-10Z", Colors.Hex(0x86F2E2));
        ink.Stroke("M18,0 L22,-12 M26,0 L27,-9", color.Lit(.1f), 4);
    }

    public static void Pebbles(Ink ink, SKColor color)
    {
        // Reaches from -15 to 3, so the stone sinks a little into the ground.
        ink.Oval(0, -6, 17, 9, color.Shaded(.22f));
        ink.Oval(20, -4, 9, 6, color.Shaded(.3f));
    }

    public static void IceShards(Ink ink, SKColor color)
    {
        ink.Shape("M-14,0 L-8,-26 L2,0Z", Colors.Hex(0xA8DCF8));
        ink.Shape("M0,0 L10,-18 L18,0Z", Colors.Hex(0xC4EBFF));
    }

    public static void Embers(Ink ink, SKColor color)
    {
        // The colour passed in is ignored, as for ice shards and shells.
        ink.Glow(0, -4, 34, Colors.Hex(0xFF8A3C, 150));
        ink.Stroke("M-22,-2 L-8,-6 L4,0 L20,-5", Colors.Hex(0xFFB04A), 5);
    }

    public static void Shells(Ink ink, SKColor color)
    {
        ink.Shape("M0,0 L-17,-12 C-14,-32 14,-32 17,-12Z", Colors.Hex(0xFFB6C2));
        ink.Stroke("M0,-2 L-8,-20 M0,-2 L0,-23 M0,-2 L8,-20", Colors.Hex(0xE58A9C), 2.5f);
    }
}
