/*
 * Chooses what is painted behind her. Draw looks up her Back in a table of painters from Wings,
 * Signs and Tails; a Back without an entry gives a halo at rank UR and nothing at other ranks.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What rises behind her.</summary>
static class WingArt
{
    /// <summary>
    /// Painters that need colours chosen for them are wrapped in a lambda; the others already take
    /// an Ink and a Sitter.
    /// </summary>
    static readonly Dictionary<Back, Action<Ink, Sitter>> All = new()
    {
        [Back.Feathers] = (ink, she) => Wings.Feathered(ink, Colors.Mix(SKColors.White, she.Dyes.Gem, .12f)),
        [Back.DarkFeathers] = (ink, she) => Wings.Feathered(ink, she.Own.Feathers ?? Colors.Hex(0x4A3F66)),
        [Back.FairyWings] = Wings.Fairy,
        [Back.BatWings] = (ink, she) => Wings.Bat(ink, Colors.Hex(0x3F3058), she.Dyes.Trim),
        [Back.DragonWings] = (ink, she) => Wings.Bat(ink, Colors.Hex(0xA8323A), Colors.Hex(0xF2A04A)),
        [Back.Crystals] = Signs.Crystals,
        [Back.Sunwheel] = Signs.Sunwheel,
        [Back.Gears] = Signs.Gears,
        [Back.Blossoms] = Signs.Blossoms,
        [Back.Ribbons] = Signs.Ribbons,
        [Back.Scarf] = Signs.Scarf,
        [Back.FoxTails] = Tails.Fox,
        [Back.BushyTail] = Tails.Bushy,
        [Back.ThinTail] = Tails.Thin,
    };

    public static void Draw(Ink ink, Sitter she)
    {
        // Strands belongs to the shared ink, so the old value is kept and put back for the layers
        // that follow.
        int strands = ink.Strands;
        ink.Strands = 1;
        if (All.TryGetValue(she.Look.Back, out var draw)) draw(ink, she);
        else if (she.Look.Rank == Rank.UR) Signs.Halo(ink, she);
        ink.Strands = strands;
    }
}
