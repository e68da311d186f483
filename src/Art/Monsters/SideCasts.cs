using Tarnwick.Art.Monsters.Plans;
using static Tarnwick.Art.Monsters.Marking;
using static Tarnwick.Art.Monsters.Mood;

namespace Tarnwick.Art.Monsters;

/// <summary>Who is met outside the areas.</summary>
public static class SideCasts
{
    /// <summary>Guards of the tower, the captain of a stage and the targets of the side modes, by their folder.</summary>
    public static readonly IReadOnlyDictionary<string, Creature[]> All = new Dictionary<string, Creature[]>
    {
        ["soultower"] =
        [
            new(Shelled.Armor, 0x5A6AC0, 0x6AE8F0, Hollow, Stars),
            new(Soft.Ghost, 0x8AD8F8, 0x5A7AE0, Hollow, None, Topping.Crown, 0x6A8AF0),
            new(Spirits.Skull, 0xE0F0FF, 0x5A6AB8, Hollow, None, Topping.Halo),
            new(Things.Candle, 0xC8D0F8, 0x6AE0FF, Sleepy),
            new(Spirits.Gazer, 0x6A7AE8, 0x8AF0F0, Cyclops, Stars),
            new(Spirits.Hood, 0x3E4A9A, 0x8AF0F0, Hollow, Stars),
            new(Things.Tome, 0x4A5AB8, 0xA8F0F0, Hollow),
            new(Things.Mask, 0xD8E8FF, 0x6A7AE8, Hollow, None, Topping.Halo),
            new(Beasts.Wolf, 0x6A8AE0, 0xC8F4FF, Fierce, Stars),
            new(Shelled.Golem, 0x6A7AB8, 0x8AF0F8, Hollow, None, Topping.Gem, 0x8AF0F8),
            new(Things.Lantern, 0x7AC8F0, 0x4A5AA8, Hollow),
            new(Winged.Drake, 0x7A8AF0, 0xD0F0FF, Fierce, Stars, Topping.Halo),
        ],
        ["elite"] = [new(Chiefs.Warlord, 0x8ABE5A, 0xD8404A, Fierce)],
        ["treasure"] = [new(Chiefs.Hoard, 0xB5613F, 0xFFC845, Sly)],
        ["mine"] =
        [
            new(Chiefs.Ore, 0x8A84A0, 0xFFC23C, Pout),
            new(Chiefs.Ore, 0x7A8AA8, 0x4FD8C8, Fierce),
            new(Chiefs.Ore, 0x947C90, 0xF0608A, Sleepy),
        ],
        ["trials"] =
        [
            new(Chiefs.Dummy, 0xE8C088, 0xE0485A, Sly),
            new(Things.Totem, 0xB0A8B8, 0xD8A04A, Fierce),
            new(Shelled.Armor, 0xC8A868, 0x4A78C8, Hollow),
            new(Shelled.Golem, 0xC0A888, 0xF0D070, Pout, Cracks, Topping.Crown, 0xE0485A),
        ],
        ["cube"] =
        [
            new(Things.Cube, 0xE8485A, 0xFFF6E8, Fierce),
            new(Things.Cube, 0x6A58C8, 0xFFE070, Grin),
        ],
    };

    /// <summary>What is left of the treasure chest when its time is up.</summary>
    public static readonly Creature OpenedTreasure = new(Chiefs.OpenHoard, 0xB5613F, 0xFFC845, Sleepy);
}
