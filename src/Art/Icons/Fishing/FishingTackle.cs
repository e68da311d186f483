using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Five rods, better ones with a finer reel, and the marks of the six rarities of fish.</summary>
static class FishingTackle
{
    public static readonly Material[] Rods =
    [
        Material.Of(0xB98A56, 0x8A6A4C, 0xD8D0C4), Material.Of(0x78C25E, 0xA86B3C, 0xF6E27A), Material.Of(0x58A8F0, 0xDDE8F7, 0xFF8A5C),
        Material.Of(0xA870F0, 0xFBE3FF, 0x5FE8E0), Material.Of(0xFFC23A, 0xFFF6D0, 0xF0566A),
    ];

    static readonly int[] RarityRanks = [0, 1, 2, 3, 4, 5];

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
    [
        .. Rods.Select((made, index) => KeyValuePair.Create<string, Action<Ink>>($"fishingRod_{index}", ink => Rod(ink, made, index))),
        .. RarityRanks.Select(rank => KeyValuePair.Create<string, Action<Ink>>($"fishRarity_{rank}", ink => RankMarks.Badge(ink, rank))),
    ];

    static void Rod(Ink ink, Material made, int tier)
    {
        ink.Stroke("M25,-26 Q31,-8 24,8", Colors.Ink, 1.8f);
        ink.Taper(made.Body, (-24, 25, 4.4f), (2, 2, 3), (26, -27, 1.2f));
        ink.Taper(made.Trim, (-26, 27, 4.6f), (-14, 16, 4.4f));
        Ornament.Gem(ink, -4, 13, 5.5f + tier * .6f, made.Gem);
        ink.Wire("M-4,13 L3,20", made.Trim, 2);
        ink.Shape("M24,6 C32,8 32,22 24,24 C16,22 16,8 24,6Z", Palette.Red);
        ink.Patch("M18.4,14 L29.6,14 C29.6,20 27,23 24,23 C21,23 18.4,20 18.4,14Z", Palette.Cream);
        if (tier >= 3) ink.Sparkle(-18, -14, .5f);
    }
}
