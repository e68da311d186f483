using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>The 28 rings, four to a rank: the rank gives metal and setting, the place in it the cut of the stone.</summary>
static class Rings
{
    static readonly string[] Cuts =
    [
        "M-9,-10 L9,-10 L14,-2 L0,13 L-14,-2Z",
        "M0,-13 A12.5,12.5 0 1,0 .01,-13Z",
        "M0,-14 C4,-6 12,-2 12,5 A12,9.5 0 0,1 -12,5 C-12,-2 -4,-6 0,-14Z",
        "M0,13 C-25,-3 -11,-18 0,-7 C11,-18 25,-3 0,13Z",
        "M-8,-12 L8,-12 L12,-8 L12,8 L8,12 L-8,12 L-12,8 L-12,-8Z",
        "M0,-14 L12,-7 L12,7 L0,14 L-12,7 L-12,-7Z",
        Marks.Star, Marks.Moon,
    ];

    /// <summary>Metal of a rank; then the four stones of it and how each is cut.</summary>
    static readonly (uint Metal, uint Fittings, (uint Stone, int Cut)[] Stones)[] Ranks =
    [
        (0xC08A5A, 0x9A6A42, [(0xA8D08A, 2), (0xE8DCC8, 1), (0x9FB4C8, 5), (0xE8A86A, 4)]),
        (0xC9D3E0, 0x9AA5BA, [(0xE8604E, 1), (0x58A8E8, 4), (0x6CC07A, 0), (0xF2C24A, 5)]),
        (0xE0A35C, 0xB9743C, [(0x4FC98C, 0), (0x48C0D8, 2), (0xF08A3C, 4), (0xE86A9A, 3)]),
        (0xBFD8F5, 0x6F9CE0, [(0x3F8FE8, 0), (0x38C8C0, 5), (0xF2F7FF, 7), (0x6A7CF0, 2)]),
        (0xE3C8FF, 0xA870F0, [(0xFF7FC2, 3), (0x9A6BE8, 0), (0x8CF2FF, 6), (0xFF8A5C, 4)]),
        (0xFFD04E, 0xFFF0B8, [(0xF04E5E, 0), (0x3FD08C, 4), (0x4FB4FF, 2), (0xFFFFFF, 6)]),
        (0xFF8A5C, 0xFFE27A, [(0xFF4E7A, 3), (0x8C5CF0, 7), (0xFFE27A, 6), (0x4FE8F0, 5)]),
    ];

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        from index in Enumerable.Range(0, 28)
        select KeyValuePair.Create<string, Action<Ink>>($"Ring_{index}", ink => Draw(ink, index / 4, index % 4));

    /// <summary>The rings without the light around them.</summary>
    public static IEnumerable<(string Name, int Rank, Action<Ink> Draw)> Bare =>
        from index in Enumerable.Range(0, 28)
        select ($"Ring_{index}", index / 4, (Action<Ink>)(ink => Draw(ink, MaterialOf(index / 4, index % 4), index / 4, index % 4)));

    static void Draw(Ink ink, int rank, int place)
    {
        var made = MaterialOf(rank, place);
        Ornament.Halo(ink, made, rank);
        Draw(ink, made, rank, place);
        Ornament.Sparkles(ink, rank);
    }

    static Material MaterialOf(int rank, int place) => Material.Of(Ranks[rank].Metal, Ranks[rank].Fittings, Ranks[rank].Stones[place].Stone);

    static void Draw(Ink ink, Material made, int rank, int place)
    {
        Band(ink, made, rank, place);
        Setting(ink, made, rank);
        float size = .72f + rank * .06f;
        ink.Mark(Cuts[Ranks[rank].Stones[place].Cut], 0, -14, size, made.Gem);
        ink.At(-4 * size, -14 - 5 * size, 0, size, () => ink.Dot(0, 0, 3.4f, 2.4f, SKColors.White.WithAlpha(220)));
    }

    static void Band(Ink ink, Material made, int rank, int place)
    {
        float width = 5 + rank * .5f;
        ink.Wire("M0,-7 A17,17 0 1,0 .01,-7Z", made.Body, width);
        ink.Stroke("M-13,20 A17,17 0 0,1 -14,0", SKColors.White.WithAlpha(170), 2);
        if (place == 1) ink.Beads("M0,-7 A17,17 0 1,0 .01,-7Z", made.Trim.Shaded(.25f), 3, 7);
        if (place == 2) ink.Stroke("M-12,22 L-8,18 M-4,28 L-2,23 M5,28 L4,23 M13,21 L9,17", made.Trim.Shaded(.4f), 2.4f);
        if (place == 3) ink.Stroke("M0,-7 A17,17 0 1,0 .01,-7Z", made.Trim, 1.8f);
    }

    static void Setting(Ink ink, Material made, int rank)
    {
        if (rank >= 5) ink.At(0, -8, 0, 1, () => Ornament.Wings(ink, made.Trim, .95f));
        else if (rank >= 3) ink.Twice(() => ink.Shape("M4,-4 C10,-4 19,-8 20,-18 C12,-18 6,-14 4,-4Z", made.Trim));
        else if (rank >= 1) ink.Shape("M-10,-10 L10,-10 L7,-1 L-7,-1Z", made.Trim);
        if (rank >= 2) ink.Twice(() => Ornament.Gem(ink, 15.5f, 3, 2.6f + rank * .15f, made.Gem));
    }
}
