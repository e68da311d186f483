using Tarnwick.Art.Monsters.Plans;
using static Tarnwick.Art.Monsters.Marking;
using static Tarnwick.Art.Monsters.Mood;

namespace Tarnwick.Art.Monsters;

/// <summary>Who lives where: twelve creatures an area, by the name of the area's folder.</summary>
public static class Casts
{
    public static readonly IReadOnlyDictionary<string, Creature[]> Areas = new Dictionary<string, Creature[]>
    {
        ["field"] =
        [
            new(Soft.Blob, 0x5CC8F0, 0x78D060, Sly, None, Topping.Leaf),
            new(Upright.Hopper, 0xF2E2CC, 0xFFA8B8),
            new(Winged.Chick, 0xFFC83E, 0xF2784A, Fierce, None, Topping.Feather, 0xF2784A),
            new(Winged.Bee, 0xFFCB3D, 0x4A3550),
            new(Rooted.Bulb, 0xFF9238, 0x5CB860, Grin),
            new(Spirits.Scarecrow, 0x5A86C8, 0xC8884A, Sly),
            new(Beasts.Ram, 0xFFF8EA, 0x6E5468, Sleepy),
            new(Upright.Mole, 0x8A6A78, 0xFFA0A8, Sly, None, Topping.Helmet, 0xE8A03C),
            new(Soft.Worm, 0x9ADB5A, 0xFFE27A, Goofy),
            new(Rooted.Bloom, 0xFF7FA6, 0x5CB060, Fierce),
            new(Beasts.Boar, 0xA8704E, 0x6A4040, Fierce),
            new(Beasts.Hedgehog, 0xB07A52, 0xFBE3C0, Pout),
        ],
        ["forest"] =
        [
            new(Rooted.Mushroom, 0xF0605E, 0xFFF2DC),
            new(Winged.Owl, 0x9A7048, 0xFFB43C, Sweet),
            new(Rooted.Stump, 0xA8744A, 0x7CC85C, Sly),
            new(Rooted.Treant, 0x8A6048, 0x58A868, Pout),
            new(Beasts.Wolf, 0x7F8CB8, 0xF3EEFF, Fierce),
            new(Winged.Moth, 0xF2E4C0, 0x8A78D8, Sweet),
            new(Shelled.Beetle, 0x3CA890, 0x5A4468, Sly),
            new(Upright.Bear, 0x9A6848, 0xF0D0A0, Fierce),
            new(Spirits.Hood, 0x6A4AA8, 0x7CF0C8, Hollow),
            new(Winged.Bat, 0x7C58C0, 0xF2A0C8, Fierce),
            new(Beasts.Cat, 0x4A4468, 0xC0B0E0, Sly),
            new(Soft.Snail, 0x78B85C, 0xF7E2B0, Sleepy, Spots),
        ],
        ["desert"] =
        [
            new(Rooted.Cactus, 0x6CC06A, 0xFF8CB0, Fierce),
            new(Shelled.Scorpion, 0xE07A4A, 0x8A3A50, Fierce),
            new(Beasts.Lizard, 0xE8B04A, 0x4AB0A0, Sly),
            new(Soft.Snake, 0xB8C850, 0xF2784A, Sly, Stripes),
            new(Spirits.Mummy, 0xF4E6C4, 0x3CC8C8, Hollow),
            new(Things.Urn, 0xD87A4A, 0x3C9AB8, Sly),
            new(Winged.Crow, 0x6A5468, 0xFFB84A, Fierce, None, Topping.Bone),
            new(Beasts.Turtle, 0xD89A58, 0x9CB868, Sleepy, None, Topping.Flower, 0xFF8CB0),
            new(Spirits.Whirl, 0xF2C878, 0xC88A4A, Grin),
            new(Soft.Ghost, 0x4AA8D8, 0xFFC845, Grin, None, Topping.Feather, 0xE8486A),
            new(Spirits.Skull, 0xFBEBC8, 0xB06A4A, Hollow, None, Topping.Horns),
            new(Soft.Drop, 0xF0B860, 0xE89A4A, Sleepy, Spots),
        ],
        ["snow"] =
        [
            new(Spirits.Snowman, 0xF2F8FF, 0xE8486A, Sly, None, Topping.Bucket, 0x4A78C0),
            new(Upright.Penguin, 0x3E5A9A, 0xFFB03C, Sly),
            new(Upright.Yeti, 0xE8F2FF, 0x8AB4E0, Grin, None, Topping.Horns),
            new(Beasts.Wolf, 0xDCE8F8, 0x9CC0E8, Fierce, Patch),
            new(Winged.Owl, 0xEAF0FA, 0xFFB84A, Sleepy, Spots),
            new(Shelled.Crystal, 0x9ADCF8, 0x6AB0EC, Sly),
            new(Soft.Puff, 0xF4FAFF, 0x7AA8E0, Pout, None, Topping.Cap, 0xE8486A),
            new(Beasts.Boar, 0x8A6A7E, 0x6A4A64, Sly, Cap),
            new(Soft.Drop, 0x7CC8F4, 0xB8E8FF, Sly, Cap),
            new(Beasts.Cat, 0xC8D4EC, 0x7A8AB8, Sly, Spots, Topping.Snow),
            new(Winged.Moth, 0xF4FAFF, 0x86C4F0, Sweet),
            new(Shelled.Golem, 0x86A8D8, 0xC8ECFF, Fierce, Cap, Topping.Gem, 0xA8E4FF),
        ],
        ["volcano"] =
        [
            new(Spirits.Flame, 0xFF6A3C, 0xFFD24A, Fierce),
            new(Shelled.Golem, 0x6A4A5E, 0xFF8A3C, Fierce, Cracks),
            new(Beasts.Lizard, 0xE8483C, 0xFFC23C, Fierce),
            new(Winged.Drake, 0xD8404A, 0xFFD9A0, Fierce),
            new(Spirits.Imp, 0xE0506A, 0x5A2A4A, Grin),
            new(Winged.Bat, 0x5A3A4E, 0xFF7A3C, Fierce, Cracks),
            new(Spirits.Skull, 0xF6D8B8, 0xB83A3A, Hollow, None, Topping.Horns),
            new(Shelled.Beetle, 0x7A3048, 0x3E2440, Sly, Cracks, Topping.Horn),
            new(Things.Candle, 0xF8E0C8, 0xFF7A3C, Sleepy),
            new(Soft.Blob, 0x7A3444, 0xFF9A3C, Grin, Cracks, Topping.Horns),
            new(Soft.Worm, 0xFF8A3C, 0x8A3048, Fierce, Stripes),
            new(Beasts.Turtle, 0x5A4054, 0xE87A4A, Fierce, Cracks, Topping.Gem, 0xFF9A3C),
        ],
        ["sea"] =
        [
            new(Soft.Jelly, 0xF58CC0, 0xFFE38A, Sweet),
            new(Shelled.Crab, 0xF2704A, 0xFFD9A8, Sly),
            new(Swimmers.Angler, 0x3F78C0, 0xFFE070, Fierce),
            new(Swimmers.Octopus, 0xB06AD8, 0xFFC0E0, Pout),
            new(Swimmers.Urchin, 0x5A3E8A, 0xF07AA8, Fierce),
            new(Swimmers.Shark, 0x6A9AC8, 0xF2F8FF, Fierce),
            new(Swimmers.Seahorse, 0xFFB84A, 0xF0785A, Sweet),
            new(Shelled.Hermit, 0xF2C8A0, 0xE8605A, Pout),
            new(Winged.Ray, 0x3CA0B8, 0xBCF0E8, Sly, Spots),
            new(Swimmers.Piranha, 0x4ABE8A, 0xF0684A, Fierce),
            new(Beasts.Turtle, 0x3C9A7A, 0xB8DC8A, Sweet, None, Topping.Pearl),
            new(Things.Chest, 0x4A8A90, 0xF0C860, Sly, Spots),
        ],
        ["swamp"] =
        [
            new(Upright.Frog, 0x7ABE4A, 0xF6EEB0, Sly),
            new(Soft.Leech, 0x8A4A7A, 0xE88AA8, Goofy),
            new(Rooted.Pitcher, 0xA8C84A, 0xD85A7A, Sly),
            new(Soft.Snail, 0x7A5A8A, 0xB8C878, Pout, Stripes),
            new(Rooted.Mushroom, 0x6A9A8A, 0xE8E0B8, Sleepy, Spots),
            new(Soft.Ghost, 0xA8F0C0, 0x4AA890, Hollow),
            new(Winged.Bee, 0x9AA85A, 0x4A3A4E, Fierce),
            new(Beasts.Lizard, 0x5A8A5A, 0xC8D07A, Fierce, Spots),
            new(Spirits.Hood, 0x5A6A48, 0xC87AD8, Hollow, None, Topping.Antlers),
            new(Rooted.Bulb, 0x9A5A9A, 0x7AB85A, Grin),
            new(Soft.Blob, 0x8AB83C, 0x5A4A38, Goofy, Spots, Topping.Bone),
            new(Upright.Mole, 0x6A7A5A, 0xE8A87A, Sly, Cap),
        ],
        ["sky"] =
        [
            new(Soft.Puff, 0xFFFFFF, 0x8AB8F0, Sleepy),
            new(Spirits.Whirl, 0xB8E4F8, 0x7AB8F0, Sly),
            new(Winged.Ray, 0x8A9AF0, 0xFFE0F0, Sweet, Stars),
            new(Winged.Crow, 0xF2F6FF, 0xFFB03C, Fierce),
            new(Winged.Drake, 0x6AC8E8, 0xFFF0C8, Sly),
            new(Beasts.Ram, 0xFFE4F0, 0x9A7AC0, Sweet, None, Topping.Halo),
            new(Winged.Owl, 0x7A8AE0, 0xFFD24A, Sly, Stars),
            new(Soft.Jelly, 0xFFB46A, 0xFF7A8A, Goofy, Stripes),
            new(Things.Windup, 0xF0B84A, 0x8A6A58, Sly, None, Topping.Goggles, 0x8A5A48),
            new(Things.Lantern, 0xFF8A6A, 0xFFD87A, Sweet),
            new(Winged.Chick, 0x7AD0F0, 0xFFA84A, Fierce, None, Topping.Goggles, 0xB8704A),
            new(Upright.Hopper, 0xFFF4D8, 0xFFC24A, Sly, None, Topping.Star),
        ],
        ["cave"] =
        [
            new(Shelled.Crystal, 0xB07AF0, 0x6ADCE8, Sly),
            new(Winged.Bat, 0x4A6AB0, 0x8AE8E0, Fierce),
            new(Upright.Mole, 0x6A5A8A, 0xFFA8C0, Sly, None, Topping.Goggles, 0xD89A3C),
            new(Soft.Worm, 0x6AE0C8, 0xB8A0F0, Sleepy),
            new(Shelled.Golem, 0x8A84A8, 0x6FE0C8, Pout, None, Topping.Gem, 0x6FE0C8),
            new(Spirits.Gazer, 0xD86AA0, 0x7A4AA8, Cyclops),
            new(Beasts.Hedgehog, 0x7AB8F0, 0xE8E0F8, Sly),
            new(Shelled.Scorpion, 0x7A5AC8, 0x6AF0D8, Fierce),
            new(Soft.Snail, 0xE8A03C, 0xB8B0D8, Sly, Stars, Topping.Gem, 0xFF7AA8),
            new(Shelled.Beetle, 0xF0C040, 0x5A4878, Sly, Spots),
            new(Rooted.Mushroom, 0x5AB8E8, 0xD8F4F0, Sweet),
            new(Things.Chest, 0x9A6AB8, 0xFFD24A, Fierce),
        ],
        ["ruin"] =
        [
            new(Shelled.Armor, 0x9AA4C0, 0xD8485A, Hollow),
            new(Spirits.Skull, 0xF6F0E0, 0x8A7A6A, Hollow, None, Topping.Helmet, 0xB8704A),
            new(Things.Tome, 0x9A3E5A, 0xFFC845, Grin),
            new(Things.Urn, 0x6A9A9A, 0xF0D8A0, Pout),
            new(Shelled.Golem, 0xA8A08A, 0x7AB85A, Sleepy, Spots, Topping.Leaf),
            new(Soft.Ghost, 0xCDBBF8, 0x8C68D8, Pout, None, Topping.Crown, 0x8C68D8),
            new(Things.Candle, 0xE8E0F0, 0x6AB8FF, Pout),
            new(Things.Cube, 0xB8B0A0, 0x6A8A5A, Sly),
            new(Rooted.Bramble, 0x7A9A5A, 0x5A7A4A, Fierce, None, Topping.Flower, 0xE87AA0),
            new(Things.Chest, 0xB5713F, 0xFFC845, Sly),
            new(Soft.Snake, 0x7A9A8A, 0xE8C86A, Sly, Spots),
            new(Spirits.Gazer, 0x8AA86A, 0x6A7A4A, Cyclops, Cap),
        ],
        ["sweets"] =
        [
            new(Sweets.Cupcake, 0xFF9EC4, 0x8AD0F0, Sweet),
            new(Sweets.Ginger, 0xC8824A, 0xE8486A, Sly),
            new(Sweets.Donut, 0xF58CB8, 0xFFF4C0, Sly),
            new(Sweets.Gummy, 0x6AD878, 0xFFF0A0, Grin),
            new(Sweets.Cone, 0xB8F0D8, 0x8A5A48, Goofy),
            new(Sweets.Lolly, 0xF06A7A, 0xFFF0E0, Sly),
            new(Soft.Blob, 0xFFD88A, 0xB06A38, Sleepy, Cap, Topping.Flower, 0xE8486A),
            new(Soft.Worm, 0xFF7A9A, 0x7AD8F0, Goofy),
            new(Winged.Chick, 0xFFF0B0, 0xFF9AB8, Sweet, None, Topping.Bow, 0xFF7AA8),
            new(Rooted.Mushroom, 0xB89AF0, 0xFFF0D8, Sweet),
            new(Soft.Snail, 0x8A5A48, 0xFFE8C8, Sly, None, Topping.Snow),
            new(Things.Cube, 0xFFC0D0, 0xFF7A9A, Pout, Cap),
        ],
        ["temple"] =
        [
            new(Things.Lantern, 0xE8483C, 0xFFC845, Grin),
            new(Things.Mask, 0xF8F0E0, 0xD83A4A, Fierce, None, Topping.Horns),
            new(Things.Totem, 0x5AA08A, 0xC88A58, Fierce),
            new(Upright.Monkey, 0xB8784A, 0xFFE0B8, Grin, None, Topping.Crown, 0xE8483C),
            new(Upright.Bear, 0xF8F6F2, 0x4A4258, Sly, None, Topping.Leaf),
            new(Beasts.Cat, 0xFFF8EA, 0xF0A04A, Sweet, Patch, Topping.Bow, 0xE8483C),
            new(Swimmers.Piranha, 0xFFF4EC, 0xF0683C, Sly, Patch),
            new(Things.Urn, 0x4A78B8, 0xFFF0D0, Sleepy),
            new(Winged.Crow, 0xFAFAFF, 0xD8484A, Pout, None, Topping.Feather, 0xD8484A),
            new(Winged.Drake, 0x3CA878, 0xFFD87A, Fierce, None, Topping.Antlers),
            new(Spirits.Hood, 0xE88A3C, 0xFFE08A, Hollow, None, Topping.Bow, 0xB83A4A),
            new(Upright.Frog, 0xE8B83C, 0xFFF4C8, Pout, Spots, Topping.Crown, 0x3CA878),
        ],
        ["madfield"] =
        [
            new(Spirits.Gazer, 0x8A5AD8, 0xF07AD0, Cyclops),
            new(Spirits.Imp, 0x6A48C0, 0x3CE0C0, Grin),
            new(Spirits.Scarecrow, 0x7A3E8A, 0x3E2A58, Grin),
            new(Rooted.Bloom, 0x7A4AD0, 0x4A9A8A, Grin),
            new(Upright.Hopper, 0xE08AD8, 0x6AF0D8, Grin, Patch, Topping.Cap, 0x4A3A78),
            new(Swimmers.Octopus, 0x3CA8A0, 0xF07AD0, Fierce, Stars),
            new(Things.Mask, 0x3E2E5E, 0xE86FD0, Hollow),
            new(Spirits.Whirl, 0xB85AC8, 0x5A3A8A, Fierce),
            new(Soft.Leech, 0xE85A9A, 0x6AF0E0, Grin),
            new(Things.Windup, 0xA86AD0, 0x7AE0C8, Goofy),
            new(Spirits.Flame, 0x8A4AF0, 0xF0A0F8, Sly),
            new(Rooted.Bramble, 0x4A3A6A, 0xB84A9A, Fierce, Stars, Topping.Horn),
        ],
    };

    /// <summary>Guards of the tower, the captain of a stage and the targets of the side modes, by their folder.</summary>
    public static readonly IReadOnlyDictionary<string, Creature[]> Others = new Dictionary<string, Creature[]>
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
