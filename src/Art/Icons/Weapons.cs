/*
 * Pairs a shape from Arms with a material for each weapon and yields actions that paint them,
 * named by position. All gives the weapon with a halo behind and sparkles in front, Bare the
 * weapon alone with its rank. Both end in the same Draw overload, so the weapon itself looks alike
 * in each. The rank is never stored: it is the position divided by four.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>The 28 weapons, four to a rank: each rank has its own metal and more ornament than the one before.</summary>
static class Weapons
{
    /// <summary>
    /// Shape takes the material and the rank, so one shape from Arms can serve several weapons and
    /// vary with both. The keys handed out come from the position and not from Name.
    /// </summary>
    sealed record Look(string Name, Action<Ink, Material, int> Shape, Material Material);

    /// <summary>
    /// Static fields are set in the order they are written, so the materials must stay above Looks,
    /// which reads them while it is built.
    /// </summary>
    static readonly Material
        Wood = Material.Of(0xC98B56, 0xA86B3C, 0x8CCB5E, 0x8A5634),
        Stone = Material.Of(0xB4ADC0, 0xC98B56, 0xE8DCC8, 0xA86B3C),
        Iron = Material.Of(0xC9D3E0, 0x9AA5BA, 0xE8604E, 0xA86B3C),
        Bronze = Material.Of(0xE0A35C, 0xB9743C, 0x4FC98C, 0x6A7F3C),
        Leaf = Material.Of(0x7ACB72, 0xD9A94E, 0xFFE27A, 0x8A5634),
        Frost = Material.Of(0x8FD8F5, 0xF2F7FF, 0x3F8FE8, 0x3A62B0),
        Tide = Material.Of(0x5FB4EE, 0xFFD267, 0x3BE0D0, 0x34509A),
        Amethyst = Material.Of(0xC08CF5, 0xF6E3FF, 0xFF7FC2, 0x5E3A9A),
        Night = Material.Of(0x8E7BEA, 0xFFD267, 0x8CF2FF, 0x3C2C7A),
        Sun = Material.Of(0xFFD04E, 0xFFF3C4, 0xF04E5E, 0xC24A3C),
        Dragon = Material.Of(0xFFB03A, 0xE8503E, 0x4FE0C0, 0x7A2E3A),
        Blood = Material.Of(0xF2506A, 0xFFCB52, 0xFFF0B0, 0x5A1E3A),
        Void = Material.Of(0x7A4FE0, 0xFF7FD6, 0x8CFFF0, 0x2E1E5A),
        Heaven = Material.Of(0xFFF4DC, 0xFFC23A, 0x5FD0FF, 0xC98A3C),
        Storm = Material.Of(0x3FD0E8, 0xFFF08A, 0xFFFFFF, 0x1E4A8A);

    /// <summary>
    /// Position decides both key and rank, by whole division: 0 to 3 are rank 0, 4 to 7 rank 1, and
    /// the last, 27, is rank 6. A weapon put in the middle would rename those after it and push
    /// some into the next rank. The hunting bow changes just Body on a copy, so the other iron
    /// weapons keep their colour.
    /// </summary>
    static readonly Look[] Looks =
    [
        new("Training stick", Arms.Club, Wood), new("Wooden sword", Arms.Sword, Wood), new("Twig bow", Arms.Bow, Wood), new("Stone axe", Arms.Axe, Stone),
        new("Iron sword", Arms.Sword, Iron), new("Iron spear", Arms.Spear, Iron), new("Hunting bow", Arms.Bow, Iron with { Body = Colors.Hex(0xB5713F) }), new("Iron hammer", Arms.Hammer, Iron),
        new("Bronze axe", Arms.Axe, Bronze), new("Leaf blade", Arms.Broad, Leaf), new("Forest bow", Arms.Bow, Leaf), new("Bronze staff", Arms.Staff, Bronze),
        new("Frost katana", Arms.Katana, Frost), new("Tide trident", Arms.Trident, Tide), new("Frost bow", Arms.Bow, Frost), new("Tide staff", Arms.Staff, Tide),
        new("Amethyst greatsword", Arms.Broad, Amethyst), new("Night scythe", Arms.Scythe, Night), new("Amethyst bow", Arms.Bow, Amethyst), new("Night hammer", Arms.Hammer, Night),
        new("Sun sword", Arms.Sword, Sun), new("Dragon axe", Arms.Axe, Dragon), new("Dragon spear", Arms.Spear, Dragon), new("Sun staff", Arms.Staff, Sun),
        new("Blood greatsword", Arms.Broad, Blood), new("Void scythe", Arms.Scythe, Void), new("Heaven's bow", Arms.Bow, Heaven), new("Storm trident", Arms.Trident, Storm),
    ];

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        Looks.Select((look, index) => KeyValuePair.Create<string, Action<Ink>>($"Gun_{index}", ink => Draw(ink, look, index / 4)));

    /// <summary>The weapons without the light around them.</summary>
    public static IEnumerable<(string Name, int Rank, Action<Ink> Draw)> Bare =>
        Looks.Select((look, index) => ($"Gun_{index}", index / 4, (Action<Ink>)(ink => Draw(ink, look.Shape, look.Material, index / 4))));

    /// <summary>
    /// The halo has to come first to lie behind the weapon, and the sparkles last to lie on it.
    /// They stay outside the turn and scale that the other overload applies.
    /// </summary>
    static void Draw(Ink ink, Look look, int rank)
    {
        Ornament.Halo(ink, look.Material, rank);
        Draw(ink, look.Shape, look.Material, rank);
        Ornament.Sparkles(ink, rank);
    }

    /// <summary>
    /// Shapes are drawn upright; this sets them on the diagonal and shrinks them to .92.
    /// </summary>
    static void Draw(Ink ink, Action<Ink, Material, int> shape, Material material, int rank) => ink.At(0, 0, 45, .92f, () => shape(ink, material, rank));
}
