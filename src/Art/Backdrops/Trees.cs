using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>Trees and what stands for them elsewhere.</summary>
public static class Trees
{
    public static void Round(Ink ink, SKColor color)
    {
        ink.Taper(Colors.Mix(color, Colors.Hex(0x8A5A48), .65f), (0, 4, 13), (2, -60, 9));
        ink.Shape("M-60,-54 C-96,-62 -88,-112 -58,-114 C-62,-160 -8,-176 10,-150 C40,-172 82,-146 68,-112 C98,-100 88,-56 56,-54 Q0,-40 -60,-54Z", color);
        ink.Patch("M-50,-118 C-50,-148 -14,-160 2,-144 C-18,-142 -32,-132 -50,-118Z", color.Lit(.45f).WithAlpha(150));
    }

    public static void Pine(Ink ink, SKColor color)
    {
        ink.Taper(color.Shaded(.5f), (0, 4, 10), (0, -40, 8));
        ink.Shape("M-66,-26 Q0,-6 66,-26 L34,-78 L-34,-78Z", color.Shaded(.1f));
        ink.Shape("M-54,-70 Q0,-50 54,-70 L26,-122 L-26,-122Z", color);
        ink.Shape("M-40,-114 Q0,-98 40,-114 L0,-196Z", color.Lit(.08f));
    }

    public static void SnowPine(Ink ink, SKColor color)
    {
        Pine(ink, color);
        ink.Patch("M0,-196 L24,-146 L8,-152 L-4,-138 L-18,-150 L-26,-142Z M-26,-122 L26,-122 L36,-104 L16,-110 L0,-98 L-16,-110 L-36,-102Z M-34,-78 L34,-78 L46,-60 L20,-66 L0,-52 L-22,-66 L-46,-58Z", SKColors.White.WithAlpha(225));
    }

    public static void Palm(Ink ink, SKColor color)
    {
        ink.Taper(Colors.Mix(color, Colors.Hex(0x9A5E40), .6f), (0, 4, 11), (10, -70, 8), (30, -140, 7));
        var leaf = Colors.Mix(color, Colors.Hex(0x5AA070), .72f);
        float[] angles = [-165, -130, -85, -45, -10, 25];
        foreach (float angle in angles)
            ink.At(30, -142, angle, 1, () => ink.Taper(leaf, (0, 0, 6), (38, -10, 13), (84, 14, 0)));
    }

    public static void Bare(Ink ink, SKColor color)
    {
        ink.Taper(color, (0, 4, 15), (-6, -70, 10), (10, -130, 6), (-4, -176, 0));
        ink.Taper(color, (-4, -66, 8), (-42, -104, 6), (-50, -146, 0));
        ink.Taper(color, (6, -92, 7), (42, -122, 5), (64, -160, 0));
    }

    public static void Kelp(Ink ink, SKColor color)
    {
        for (int i = -1; i <= 1; i++)
            ink.Taper(color.Lit(.1f), (i * 22, 4, 8), (i * 22 + 16, -60, 11), (i * 22 - 12, -120, 10), (i * 22 + 10, -176 + i * 20, 0));
    }

    public static void Coral(Ink ink, SKColor color)
    {
        var pink = Colors.Mix(color, Colors.Hex(0xFF7F9C), .62f);
        ink.Taper(pink, (0, 4, 15), (0, -50, 13), (-26, -96, 12), (-22, -136, 10));
        ink.Taper(pink, (0, -46, 12), (30, -80, 11), (32, -128, 10));
        ink.Taper(pink, (-20, -82, 9), (-52, -96, 9), (-58, -122, 8));
        ink.Taper(pink, (30, -84, 9), (58, -94, 9), (62, -112, 8));
    }
}
