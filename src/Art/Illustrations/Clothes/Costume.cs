/*
 * Holds the wardrobe for large pictures and picks one outfit from it. For finds the cuts that
 * belong to the look's kind of clothes, chooses among them by the index, and then settles by rank
 * what hangs behind her. The result is an immutable record of five enum values, on which LegArt,
 * ShoulderArt and SkirtArt switch to decide what they draw. Tucked and Steel are derived from the
 * top alone, so they can't disagree with it.
 */
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>
/// A top decides more than the bodice: through Tucked and Steel it settles whether SkirtArt adds a
/// belt and hip plates, and Robe brings a mantle to the shoulder with any sleeve but Plate.
/// </summary>
public enum Top { Breastplate, Cuirass, Kimono, Corset, Uniform, Wrap, Robe, Jacket }

/// <summary>
/// SkirtArt draws a value it has no case for as Pleated, so a new skirt needs a case there. Shorts
/// change the legs too: LegArt puts leggings under them unless she wears sandals.
/// </summary>
public enum Skirt { Pleated, Frilled, Hakama, Gown, Petals, Wrapped, Bell, Shorts }

/// <summary>What hangs behind her.</summary>
public enum Tail { None, Coat, Train, Cloak, Ribbons }

public enum Sleeve { Plate, Puff, Bell, Kimono, Cuffed, Bare }

/// <summary>
/// Sandals are the fallback in LegArt, so a value added here without a case there comes out as
/// sandals.
/// </summary>
public enum Legwear { Greaves, Boots, Stockings, Geta, Sandals }

/// <summary>What she wears in a large picture: each kind of clothes comes in several cuts.</summary>
public sealed record Costume(Top Top, Skirt Skirt, Tail Tail, Sleeve Sleeve, Legwear Legs)
{
    /// <summary>
    /// A row must hold at least one cut, since For takes a remainder by its length. Shrine and
    /// Petals have two cuts, the others three; adding one changes the divisor and so re-dresses
    /// heroines who already use that row. The tail written here counts only from SR upwards.
    /// </summary>
    static readonly Dictionary<Wear, Costume[]> Wardrobe = new()
    {
        [Wear.Armour] =
        [
            new(Top.Breastplate, Skirt.Pleated, Tail.Train, Sleeve.Plate, Legwear.Greaves),
            new(Top.Breastplate, Skirt.Gown, Tail.Cloak, Sleeve.Plate, Legwear.Greaves),
            new(Top.Breastplate, Skirt.Bell, Tail.None, Sleeve.Plate, Legwear.Boots),
        ],
        [Wear.Plate] =
        [
            new(Top.Cuirass, Skirt.Shorts, Tail.Cloak, Sleeve.Plate, Legwear.Greaves),
            new(Top.Cuirass, Skirt.Pleated, Tail.Cloak, Sleeve.Plate, Legwear.Greaves),
            new(Top.Cuirass, Skirt.Wrapped, Tail.Train, Sleeve.Plate, Legwear.Greaves),
        ],
        [Wear.Kimono] =
        [
            new(Top.Kimono, Skirt.Hakama, Tail.Ribbons, Sleeve.Kimono, Legwear.Geta),
            new(Top.Kimono, Skirt.Gown, Tail.Ribbons, Sleeve.Kimono, Legwear.Geta),
            new(Top.Kimono, Skirt.Pleated, Tail.Ribbons, Sleeve.Kimono, Legwear.Stockings),
        ],
        [Wear.Tunic] =
        [
            new(Top.Corset, Skirt.Shorts, Tail.Cloak, Sleeve.Bare, Legwear.Boots),
            new(Top.Corset, Skirt.Wrapped, Tail.Ribbons, Sleeve.Puff, Legwear.Boots),
            new(Top.Corset, Skirt.Pleated, Tail.Cloak, Sleeve.Bare, Legwear.Boots),
        ],
        [Wear.Wraps] =
        [
            new(Top.Wrap, Skirt.Wrapped, Tail.Ribbons, Sleeve.Bare, Legwear.Sandals),
            new(Top.Wrap, Skirt.Shorts, Tail.Cloak, Sleeve.Bare, Legwear.Boots),
            new(Top.Wrap, Skirt.Shorts, Tail.Ribbons, Sleeve.Bare, Legwear.Sandals),
        ],
        [Wear.Leathers] =
        [
            new(Top.Jacket, Skirt.Shorts, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Corset, Skirt.Shorts, Tail.Cloak, Sleeve.Bare, Legwear.Boots),
            new(Top.Jacket, Skirt.Wrapped, Tail.None, Sleeve.Cuffed, Legwear.Boots),
        ],
        [Wear.Coat] =
        [
            new(Top.Uniform, Skirt.Pleated, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Jacket, Skirt.Shorts, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Uniform, Skirt.Gown, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
        ],
        [Wear.Jacket] =
        [
            new(Top.Jacket, Skirt.Pleated, Tail.None, Sleeve.Cuffed, Legwear.Stockings),
            new(Top.Jacket, Skirt.Shorts, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Jacket, Skirt.Petals, Tail.Cloak, Sleeve.Cuffed, Legwear.Boots),
        ],
        [Wear.Haori] =
        [
            new(Top.Kimono, Skirt.Hakama, Tail.Cloak, Sleeve.Kimono, Legwear.Geta),
            new(Top.Kimono, Skirt.Gown, Tail.Cloak, Sleeve.Kimono, Legwear.Geta),
            new(Top.Kimono, Skirt.Hakama, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
        ],
        [Wear.Uniform] =
        [
            new(Top.Uniform, Skirt.Pleated, Tail.Cloak, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Uniform, Skirt.Bell, Tail.None, Sleeve.Cuffed, Legwear.Stockings),
            new(Top.Uniform, Skirt.Shorts, Tail.Cloak, Sleeve.Cuffed, Legwear.Boots),
        ],
        [Wear.Frills] =
        [
            new(Top.Corset, Skirt.Frilled, Tail.Ribbons, Sleeve.Puff, Legwear.Stockings),
            new(Top.Corset, Skirt.Bell, Tail.Ribbons, Sleeve.Puff, Legwear.Stockings),
            new(Top.Robe, Skirt.Frilled, Tail.Train, Sleeve.Puff, Legwear.Stockings),
        ],
        [Wear.Robe] =
        [
            new(Top.Robe, Skirt.Gown, Tail.Cloak, Sleeve.Bell, Legwear.Boots),
            new(Top.Robe, Skirt.Bell, Tail.None, Sleeve.Bell, Legwear.Stockings),
            new(Top.Robe, Skirt.Pleated, Tail.Cloak, Sleeve.Bell, Legwear.Boots),
        ],
        [Wear.Shrine] =
        [
            new(Top.Kimono, Skirt.Hakama, Tail.Ribbons, Sleeve.Kimono, Legwear.Geta),
            new(Top.Kimono, Skirt.Frilled, Tail.Ribbons, Sleeve.Kimono, Legwear.Geta),
        ],
        [Wear.Silks] =
        [
            new(Top.Wrap, Skirt.Gown, Tail.Ribbons, Sleeve.Bell, Legwear.Sandals),
            new(Top.Wrap, Skirt.Wrapped, Tail.Cloak, Sleeve.Bare, Legwear.Sandals),
            new(Top.Wrap, Skirt.Frilled, Tail.Ribbons, Sleeve.Bell, Legwear.Sandals),
        ],
        [Wear.Petals] =
        [
            new(Top.Corset, Skirt.Petals, Tail.Ribbons, Sleeve.Puff, Legwear.Sandals),
            new(Top.Wrap, Skirt.Petals, Tail.Train, Sleeve.Bell, Legwear.Sandals),
        ],
    };

    /// <summary>The top is tucked into the skirt and a belt lies over both.</summary>
    public bool Tucked => Top is not (Top.Kimono or Top.Corset);

    /// <summary>
    /// Both steel tops also count as Tucked, so the hip plates that this calls for get a belt laid
    /// over their upper edge.
    /// </summary>
    public bool Steel => Top is Top.Breastplate or Top.Cuirass;

    /// <summary>
    /// The index must not be negative: -1 % 3 is -1 in C#, which lies outside the array. A Wear
    /// that has no row in the wardrobe makes the lookup throw.
    /// </summary>
    public static Costume For(HeroineLook look, int index)
    {
        var cuts = Wardrobe[look.Wear];
        // The added index / 7 shifts the cycle by one at each multiple of seven. With three cuts,
        // index 6 gives 6 % 3 = 0 and index 7 gives 8 % 3 = 2, passing over cut 1; with two cuts
        // both give 0.
        var costume = cuts[(index + index / 7) % cuts.Length];
        // The comparison needs Rank to be declared in rising order. An R heroine gets ribbons even
        // where the cut has no tail, and lower ranks get none; "with" makes a copy, so the shared
        // wardrobe entry keeps its own tail.
        return look.Rank >= Rank.SR ? costume : costume with { Tail = look.Rank == Rank.R ? Tail.Ribbons : Tail.None };
    }
}
