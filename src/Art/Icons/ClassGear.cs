/*
 * Pairs the names of class books and necklaces with their drawing actions, for tiers 0 to 23.
 * Dividing a tier by 4 gives the rank, which picks the material and the amount of ornament, and
 * the remainder gives the place within the rank, which varies colour or pendant. Book and Necklace
 * both lay the halo first and the sparkles last, and share Cover for the varied colour. The tables
 * must keep their lengths, since they are indexed without a check.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Books and necklaces of the classes: 24 tiers each, four to a rank.</summary>
static class ClassGear
{
    /// <summary>
    /// Six entries, one per rank, because tier / 4 runs from 0 to 5.
    /// </summary>
    static readonly Material[] Ranks =
    [
        Material.Of(0xB98A62, 0xE0C09A, 0xE8DCC8), Material.Of(0x8FA39A, 0xC9D3E0, 0xE8604E), Material.Of(0x5FB474, 0xE0A35C, 0xFFE27A),
        Material.Of(0x4C94E0, 0xCFE6FF, 0x3BE0D0), Material.Of(0x9A62E0, 0xF0D8FF, 0xFF8AC8), Material.Of(0xE8484E, 0xFFD04E, 0x5FE0FF),
    ];

    /// <summary>
    /// Indexed by the tier itself, so it needs 24 entries, and four in a row belong to one rank.
    /// </summary>
    static readonly string[] Emblems =
    [
        Marks.Paw, Marks.Leaf, Marks.Drop, Marks.Flag, Marks.Ring, Marks.Sword, Marks.Hat, Marks.Gem,
        Marks.Clover, Marks.Heart, Marks.Arrow, Marks.Blossom, Marks.Moon, Marks.Bolt, Marks.Note, Marks.Star,
        Marks.Skull, Marks.Spark, Marks.Crown, Marks.Wolf, Marks.Sun, Marks.Burst, Marks.Moon, Marks.Crown,
    ];

    /// <summary>
    /// One shape for each place within a rank. The circle ends at .01 instead of 0 because an arc
    /// that ends exactly where it starts is not drawn.
    /// </summary>
    static readonly string[] Pendants =
    [
        "M0,-11 A11,11 0 1,0 .01,-11Z", "M0,-14 L11,0 L0,14 L-11,0Z", "M0,-14 C4,-6 11,-1 11,5 A11,9 0 0,1 -11,5 C-11,-1 -4,-6 0,-14Z", Marks.Heart,
    ];

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        Enumerable.Range(0, 24).SelectMany(tier => new KeyValuePair<string, Action<Ink>>[]
        {
            new($"ClassWeapon_{tier}", ink => Book(ink, tier)),
            new($"ClassAccessory_{tier}", ink => Necklace(ink, tier)),
        });

    static void Book(Ink ink, int tier)
    {
        int rank = tier / 4;
        var made = Ranks[rank];
        Ornament.Halo(ink, made, rank);
        // Even and odd tiers lean opposite ways. Halo and sparkles stay outside this block and so
        // do not lean along.
        ink.Sized(0, 0, tier % 2 == 0 ? -5 : 5, .96f, () =>
        {
            if (rank >= 2) ink.Shape("M8,18 L18,18 L18,32 L13,27 L8,32Z", made.Gem);
            ink.Shape("M-20,-27 L19,-27 L23,-22 L23,25 L-17,25 Q-23,24 -22,17Z", Cover(tier));
            ink.Patch("M-17,17 L20,17 L20,22 L-17,22Z", Palette.Cream);
            if (rank >= 1) Corners(ink, made, rank);
            if (rank >= 4) ink.Stroke("M-12,-21 L14,-21 L17,-18 L17,9 L14,12 L-12,12", made.Trim, 2.2f);
            ink.FlatMark(Emblems[tier], 2, -5, rank >= 3 ? 1.02f : .9f, made.Trim);
            // Set over the middle of the emblem, so it has to come after it.
            if (rank >= 5) Ornament.Gem(ink, 2, -5, 4, made.Gem);
        });
        Ornament.Sparkles(ink, rank);
    }

    /// <summary>Within a rank the colour of the covers wanders, so that neighbours differ.</summary>
    static SKColor Cover(int tier)
    {
        var color = Ranks[tier / 4].Body;
        // Tier 14, for example, is rank 3 and place 2, and gets that rank's body colour mixed with
        // its gem.
        return (tier % 4) switch
        {
            0 => color,
            1 => color.Shaded(.28f),
            2 => Colors.Mix(color, Ranks[tier / 4].Gem, .36f),
            _ => Colors.Mix(color.Shaded(.2f), Colors.Hex(0x3B3A8C), .4f),
        };
    }

    static void Corners(Ink ink, Material made, int rank)
    {
        ink.Patch("M12,-27 L19,-27 L23,-22 L23,-15Z M23,8 L23,16 L15,16Z", made.Trim);
        if (rank >= 2) ink.Stroke("M-16,-25 L-16,15", made.Trim, 2.6f);
        if (rank >= 3) ink.Shape("M19,-8 L28,-8 L28,1 L19,1Z", made.Trim);
    }

    static void Necklace(Ink ink, int tier)
    {
        int rank = tier / 4, place = tier % 4;
        var made = Ranks[rank];
        Ornament.Halo(ink, made, rank);
        string chain = "M-22,-27 C-24,-2 -10,4 0,6 C10,4 24,-2 22,-27";
        ink.Stroke(chain, Ink.Outline(made.Trim), 4.5f + rank * .4f + ink.Line);
        // The same chain, narrower by 1 + ink.Line, leaves half of that as an outline on either
        // side.
        ink.Stroke(chain, made.Trim, 3.5f + rank * .4f);
        if (rank >= 1) ink.Beads(chain, rank >= 3 ? made.Gem : made.Trim.Shaded(.35f), 3.4f, rank >= 3 ? 9 : 6);
        if (rank >= 5) ink.At(0, 11, 0, 1, () => Ornament.Wings(ink, made.Trim, .82f));
        else if (rank >= 3) ink.Twice(() => ink.Shape("M6,6 C12,2 20,2 22,10 C16,16 10,16 6,14Z", made.Trim));
        ink.Mark(Pendants[place], 0, 15, .98f + rank * .03f, made.Trim);
        // The smaller copy leaves the trim visible as a rim. Places 0 and 2 are filled with the
        // gem's colour, 1 and 3 with the shade from Cover.
        ink.Mark(Pendants[place], 0, 15, .56f + rank * .03f, place % 2 == 0 ? made.Gem : Cover(tier));
        ink.Dot(-3, 11, 2.4f, 1.8f, SKColors.White.WithAlpha(220));
        Ornament.Sparkles(ink, rank >= 4 ? rank : 0);
    }
}
