/*
 * Builds the list of named pictures for anvils, hammers, set tokens and grade grounds. All joins
 * four sequences and makes its entries anew on each read; painting happens later, when an entry's
 * action is called with an ink, using the material and index it was made with. Anvil and Hammer
 * share Metals, and their make, counted from 0, switches on more parts as it rises, while the
 * names count from 1.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Anvils in seven makes, ten hammers, the marks of the six sets and the grounds of the twelve grades.</summary>
static class ForgeTools
{
    static readonly Material[] Metals =
    [
        Material.Of(0xA8A0B0, 0xB5713F, 0xE8DCC8), Material.Of(0xC9D3E0, 0x9AA5BA, 0xE8604E), Material.Of(0xD9945C, 0xFFE0B0, 0x4FC98C),
        Material.Of(0x6CC47E, 0xF2E28A, 0xFFF6D0), Material.Of(0x5FA8F0, 0xE4F2FF, 0x3BE0D0), Material.Of(0xA870F0, 0xFBE3FF, 0xFF8AC8),
        Material.Of(0xFFC23A, 0xFFF6D0, 0xF0566A), Material.Of(0xFF8A4E, 0x6A3A5E, 0xFFE27A), Material.Of(0xE8344E, 0xFFC23A, 0xFFFFFF), Material.Of(0xDDFBFF, 0x35CDE0, 0xFFE27A),
    ];

    /// <summary>
    /// Indices into Metals, one for each anvil: the fourth anvil has make 3 but metal 4.
    /// </summary>
    static readonly int[] AnvilMetals = [0, 1, 2, 4, 5, 6, 8];

    static readonly (string Mark, uint Color)[] Sets =
        [(Marks.Ring, 0x4FA8EC), (Marks.Hat, 0xA870F0), (Marks.Bolt, 0xF2B030), (Marks.Sword, 0x35C0B8), (Marks.Skull, 0xE8485C), (Marks.Leaf, 0x5FB85C)];

    /// <summary>
    /// Anvil and set names have a fixed 0 before the number, which suits up to nine entries; the
    /// hammers need the :00 format, as their last number is 10.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
    [
        .. AnvilMetals.SelectMany((metal, index) => new KeyValuePair<string, Action<Ink>>[]
        {
            new($"BX_random_box_icon_anvil_0{index + 1}", ink => Anvil(ink, Metals[metal], index)),
            new($"BX_random_box_icon_anvil_s_0{index + 1}", ink => Anvil(ink, Metals[metal], index)),
        }),
        .. Metals.Select((made, index) => Named($"BX_random_box_icon_hammer_{index + 1:00}", ink => Hammer(ink, made, index))),
        .. Sets.Select((set, index) => Named($"BX_random_box_set_icon_0{index + 1}", ink => Tokens.Plaque(ink, Colors.Hex(set.Color), set.Mark))),
        .. ForgeGrade.All.Select(grade => Named($"BX_ui_random_box_bg_{grade.Number + 1:00}", ink => RankMarks.Ground(ink, grade.Colour, grade.Number / 2))),
    ];

    /// <summary>
    /// Gives the lambda its delegate type, so that Select can infer what it returns; a bare
    /// new(...) there would not compile.
    /// </summary>
    static KeyValuePair<string, Action<Ink>> Named(string name, Action<Ink> paint) => new(name, paint);

    static void Anvil(Ink ink, Material made, int make)
    {
        if (make >= 4) ink.Glow(0, 0, 32, made.Gem.WithAlpha(140));
        ink.Shape("M-17,15 L21,15 L26,28 L-22,28Z", made.Body.Shaded(.2f));
        ink.Shape(make < 3
            ? "M-31,-14 L-11,-13 L-11,-18 L27,-18 L27,-5 Q13,-4 13,5 Q13,13 18,18 L-14,18 Q-8,12 -9,3 Q-25,0 -31,-14Z"
            : "M-32,-19 Q-22,-12 -11,-13 L-11,-18 L30,-20 L26,-4 Q13,-3 13,5 Q13,13 18,18 L-14,18 Q-8,12 -9,4 Q-28,2 -32,-19Z", made.Body);
        ink.Stroke("M-6,-12 L22,-12", made.Trim, 4);
        if (make >= 1) ink.Stroke("M-12,22 L17,22", made.Trim, 3);
        if (make >= 2) Ornament.Gem(ink, 2, 5, 3.6f + make * .3f, made.Gem);
        // At makes the gem's centre 0,0, and the pieces start at x 8, clear of the largest gem
        // size, 3.6 + 6 * .3 = 5.4.
        if (make >= 5) ink.At(2, 5, 0, 1, () => ink.Twice(() => ink.Patch("M8,-1 L20,-7 L15,1 L20,7Z", made.Trim)));
        if (make >= 4) ink.Sparkle(-18, -24, .5f);
    }

    static void Hammer(Ink ink, Material made, int make) => ink.At(0, 0, 40, 1, () =>
    {
        ink.Taper(made.Grip, (0, 33, 4), (0, -10, 4));
        // Wings come after the handle and before the head, so that the head lies over them.
        if (make >= 6) ink.At(0, -16, 0, 1, () => Ornament.Wings(ink, made.Trim, .98f));
        // Makes 0 and 1 share the first head, 2 and 3 the second, 4 and 5 the third, and 6 to 9
        // the last.
        ink.Shape((make / 2) switch
        {
            0 => "M-17,-27 L17,-27 L17,-8 L-17,-8Z",
            1 => "M-20,-28 L14,-28 L22,-17 L14,-7 L-20,-7Z",
            2 => "M-21,-30 L-13,-27 L13,-27 L21,-30 L21,-5 L13,-8 L-13,-8 L-21,-5Z",
            _ => "M-21,-28 L-14,-32 L0,-27 L14,-32 L21,-28 L23,-17 L21,-6 L14,-3 L0,-8 L-14,-3 L-21,-6 L-23,-17Z",
        }, made.Body);
        ink.Patch("M-13,-26 L-8,-26 L-8,-9 L-13,-9Z M13,-26 L8,-26 L8,-9 L13,-9Z", made.Trim);
        if (make >= 2) Ornament.Gem(ink, 0, -17, 3.2f + make * .25f, made.Gem);
    });
}
