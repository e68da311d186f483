using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>What precious things have more of: light around them, wings, sparkles. Ranks run from 0 to 6.</summary>
static class Ornament
{
    public static void Halo(Ink ink, Material material, int rank)
    {
        if (rank < 4) return;
        ink.Glow(0, 0, 32, material.Gem.WithAlpha((byte)(rank == 6 ? 235 : 150)));
        if (rank < 6) return;
        for (int ray = 0; ray < 8; ray++)
            ink.At(0, 0, ray * 45 + 22, 1, () => ink.Patch("M-4,-12 L0,-31 L4,-12Z", material.Trim.WithAlpha(170)));
    }

    public static void Sparkles(Ink ink, int rank)
    {
        if (rank >= 3) ink.Sparkle(-20, -19, .5f);
        if (rank >= 5) ink.Sparkle(21, 14, .42f);
        if (rank >= 6) ink.Sparkle(-9, -27, .3f);
    }

    /// <summary>A pair of wings around 0,0.</summary>
    public static void Wings(Ink ink, SKColor color, float size) => ink.Sized(0, 0, 0, size, () => ink.Twice(() =>
        ink.Shape("M3,4 C8,-10 20,-14 30,-12 C28,-6 24,-3 21,-2 C24,-1 24,1 23,3 C19,5 16,5 14,6 C10,10 5,9 3,4Z", color)));

    public static void Gem(Ink ink, float x, float y, float radius, SKColor color)
    {
        ink.Oval(x, y, radius, radius, color);
        ink.Dot(x - radius * .3f, y - radius * .35f, radius * .34f, radius * .28f, SKColors.White.WithAlpha(220));
    }
}
