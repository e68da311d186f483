/*
 * Holds the fixed table of heroines, one HeroineLook to a row, where the position in the array is
 * the heroine's number. The static usings let rows write bare names such as Commander, Empire and
 * C; the other enums stay qualified, as several of them share names such as None. Rows are grouped
 * by rank: C from 0, R from 6, SR from 13 and UR from 24 to the end. The table is built once, when
 * the class is initialised, and holds data only.
 */
using static Tarnwick.Art.Heroines.HeroClass;
using static Tarnwick.Art.Heroines.Rank;
using static Tarnwick.Art.Heroines.Team;

namespace Tarnwick.Art.Heroines;

/// <summary>The heroines by their number, each set by hand.</summary>
public static class HeroineBook
{
    /// <summary>
    /// Add new rows at the end, since inserting or removing one renumbers all that follow; the
    /// numbers in the comments mark every tenth row. Arguments are positional up to Wear, and hair
    /// comes before eyes: both are plain uint, so swapping them still compiles. Later arguments may
    /// be left out, and a row that skips one must name those after it. Row 0 stops at Wear and so
    /// gets no back piece, a smile, fair skin and the usual dye; row 16 gives back and mood, then
    /// names Mark to pass over skin and dye. The readonly keyword protects the array reference, not
    /// its elements.
    /// </summary>
    public static readonly HeroineLook[] All =
    [
        // 0
        new(Commander, Empire, C, Cut.Ponytail, Fringe.Swept, 0xF6D27E, 0x4C74D8, Headgear.OfficerCap, Weapon.Rapier, Wear.Uniform),
        new(Warrior, East, C, Cut.Ponytail, Fringe.Spiky, 0x37304E, 0xE0453F, Headgear.Headband, Weapon.Katana, Wear.Kimono, Mood: Mood.Fang),
        new(Wizard, South, C, Cut.Bob, Fringe.Curtain, 0xC9A4F0, 0xF0A32E, Headgear.WitchHat, Weapon.CrystalStaff, Wear.Robe, Skin: Skins.Tan),
        new(Commander, Mercenary, C, Cut.LowTwins, Fringe.Spiky, 0xF2773C, 0x3FA36B, Headgear.Goggles, Weapon.Pistol, Wear.Jacket, Mood: Mood.Wink, Mark: Mark.Freckles),
        new(Warrior, OtherWorld, C, Cut.Short, Fringe.Wisps, 0xA9E06A, 0xE04FB4, Headgear.OniHorns, Weapon.Club, Wear.Tunic, Mood: Mood.Fang, Skin: Skins.Lilac),
        new(Warrior, Forest, C, Cut.Braids, Fringe.Parted, 0x9A5F36, 0x3F8F5A, Headgear.Bandana, Weapon.Axe, Wear.Tunic, Mood: Mood.Laugh, Mark: Mark.Freckles),
        new(Commander, Forest, R, Cut.OneBraid, Fringe.Swept, 0xBFE08A, 0x2E8F6B, Headgear.ElfEars, Weapon.Bow, Wear.Jacket, Mood: Mood.Calm),
        new(Wizard, East, R, Cut.Hime, Fringe.Blunt, 0x4A3A5E, 0x7A5AD0, Headgear.Kanzashi, Weapon.Talisman, Wear.Shrine, Mood: Mood.Sleepy),
        new(Wizard, South, R, Cut.Curls, Fringe.Parted, 0x3FA4E8, 0xE85C7C, Headgear.ShellCrown, Weapon.MoonWand, Wear.Silks),
        new(Warrior, Mercenary, R, Cut.Short, Fringe.Spiky, 0xD8383F, 0x5A86C8, Headgear.Headband, Weapon.Gauntlets, Wear.Shorts, Mood: Mood.Fang, Skin: Skins.Honey),

        // 10
        new(Warrior, Mercenary, R, Cut.Buns, Fringe.Back, 0x7B5344, 0xE8953A, Headgear.Goggles, Weapon.Hammer, Wear.Leathers, Mood: Mood.Laugh, Skin: Skins.Tan),
        new(Commander, Empire, R, Cut.Bob, Fringe.Blunt, 0xE8A25A, 0x3F8F5A, Headgear.Beret, Weapon.Banner, Wear.Uniform, Mood: Mood.Laugh, Dye: Dye.Light),
        new(Commander, OtherWorld, R, Cut.SideTail, Fringe.Heart, 0xF4EDF8, 0xE0405E, Headgear.TopHat, Weapon.Baton, Wear.Coat, Mood: Mood.Wink),
        new(Wizard, Forest, SR, Cut.Cloud, Fringe.Blunt, 0xF7D9B4, 0x8A5A3A, Headgear.MushroomCap, Weapon.BlossomStaff, Wear.Robe, Mood: Mood.Sleepy, Mark: Mark.Freckles),
        new(Commander, Forest, SR, Cut.Braids, Fringe.Swept, 0xF4C766, 0x45B36B, Headgear.Antlers, Weapon.Bow, Wear.Coat),
        new(Warrior, East, SR, Cut.Long, Fringe.Heart, 0xB23A48, 0xF2C23C, Headgear.Kabuto, Weapon.Greatsword, Wear.Plate, Mood: Mood.Stern),
        new(Wizard, East, SR, Cut.Hime, Fringe.Curtain, 0xF3EEFF, 0xE8485C, Headgear.FoxEars, Weapon.Fan, Wear.Shrine, Back.FoxTails, Mood.Calm, Mark: Mark.Paint),
        new(Commander, South, SR, Cut.TopKnot, Fringe.Back, 0x24596B, 0xF2C23C, Headgear.Tiara, Weapon.Whip, Wear.Silks, Back.Scarf, Mood.Wink, Skins.Brown),
        new(Wizard, South, SR, Cut.Wavy, Fringe.Parted, 0x6B3FA0, 0x46C8C0, Headgear.Veil, Weapon.Orb, Wear.Silks, Mood: Mood.Calm, Skin: Skins.Tan),
        new(Warrior, Mercenary, SR, Cut.Wavy, Fringe.Swept, 0x8C2F3C, 0x35B0A0, Headgear.Tricorn, Weapon.Anchor, Wear.Leathers, Mood: Mood.Fang, Mark: Mark.EyePatch),

        // 20
        new(Commander, East, SR, Cut.Long, Fringe.Back, 0x2F5A78, 0x7FB24A, Headgear.Plumes, Weapon.Flute, Wear.Haori, Mood: Mood.Calm, Mark: Mark.Glasses),
        new(Wizard, Empire, SR, Cut.OneBraid, Fringe.Blunt, 0xA65A3A, 0x4FA564, Headgear.Ribbon, Weapon.Book, Wear.Frills, Mark: Mark.Glasses),
        new(Commander, Empire, SR, Cut.Curls, Fringe.Parted, 0x5E3B2C, 0x3FA9F5, Headgear.FeatherHat, Weapon.Musket, Wear.Coat, Mood: Mood.Wink),
        new(Wizard, OtherWorld, SR, Cut.TwinTails, Fringe.Spiky, 0x5A45B0, 0xA9E84A, Headgear.WitchHat, Weapon.Broom, Wear.Frills, Mood: Mood.Cat, Dye: Dye.Dark),
        new(Warrior, Forest, UR, Cut.Mane, Fringe.Spiky, 0x8D93A8, 0xF0B52E, Headgear.WolfEars, Weapon.Claws, Wear.Wraps, Back.BushyTail, Mood.Fang, Skins.Honey, Mark: Mark.Paint),
        new(Commander, Mercenary, UR, Cut.Short, Fringe.OverEye, 0xE9E2D4, 0xC23B3B, Headgear.CowgirlHat, Weapon.Crossbow, Wear.Leathers, Back.Scarf, Mood.Stern, Dye: Dye.Wine, Mark: Mark.Scar),
        new(Wizard, South, UR, Cut.Wavy, Fringe.Curtain, 0x56D6CF, 0x3A6FE0, Headgear.ShellCrown, Weapon.Harp, Wear.Petals, Back.Crystals, Dye: Dye.Light),
        new(Wizard, Mercenary, UR, Cut.Cloud, Fringe.Spiky, 0x6FBF58, 0xB04FD8, Headgear.Goggles, Weapon.Flask, Wear.Robe, Back.Gears, Mood.Laugh, Dye: Dye.Light),
        new(Warrior, Empire, UR, Cut.TwinTails, Fringe.Parted, 0xFF9DBB, 0x3FA9F5, Headgear.WingedCirclet, Weapon.Longsword, Wear.Armour, Back.Feathers),
        new(Commander, Empire, UR, Cut.Long, Fringe.Swept, 0xDDE6F4, 0x4FA8D8, Headgear.Tricorn, Weapon.Rapier, Wear.Coat, Back.Ribbons, Mood.Stern, Dye: Dye.Light),

        // 30
        new(Warrior, OtherWorld, UR, Cut.Mane, Fringe.Back, 0xE2483A, 0xF7C83C, Headgear.Horns, Weapon.Greatsword, Wear.Plate, Back.DragonWings, Mood.Fang, Dye: Dye.Dark),
        new(Wizard, South, UR, Cut.Long, Fringe.Curtain, 0xFFF0C8, 0xF0932E, Headgear.Tiara, Weapon.SunStaff, Wear.Silks, Back.Sunwheel, Mood.Smile, Skins.Tan),
        new(Commander, OtherWorld, UR, Cut.Bob, Fringe.OverEye, 0xC22F4F, 0xF2E05A, Headgear.TopHat, Weapon.Whip, Wear.Uniform, Back.ThinTail, Mood.Cat, Dye: Dye.Dark),
        new(Warrior, Empire, UR, Cut.OneBraid, Fringe.Parted, 0xEDBE4A, 0x5A9BE0, Headgear.Helmet, Weapon.Hammer, Wear.Plate, Back.Ribbons, Mood.Stern),
        new(Warrior, Forest, UR, Cut.Buns, Fringe.Blunt, 0x6D4230, 0xD98A2E, Headgear.RoundEars, Weapon.Club, Wear.Tunic, Back.Blossoms, Mood.Laugh, Skins.Honey),
        new(Warrior, East, UR, Cut.SideTail, Fringe.OverEye, 0x6A4A8C, 0x7CF0A0, Headgear.Headband, Weapon.TwinBlades, Wear.Shorts, Back.Scarf, Mood.Stern, Dye: Dye.Dark, Mark: Mark.Mask),
        new(Warrior, OtherWorld, UR, Cut.Long, Fringe.Blunt, 0xE9E6F2, 0xC04FE0, Headgear.Hood, Weapon.Scythe, Wear.Leathers, Back.DarkFeathers, Mood.Sleepy, Skins.Pale, Dye.Dark),
        new(Warrior, East, UR, Cut.Long, Fringe.Blunt, 0x3D3658, 0xE8485C, Headgear.FoxMask, Weapon.Katana, Wear.Kimono, Back.Blossoms, Mood.Calm, Dye: Dye.Bright),
        new(Wizard, Mercenary, UR, Cut.Hime, Fringe.OverEye, 0x9FD8C8, 0x4A6FA8, Headgear.Hood, Weapon.Lantern, Wear.Robe, Back.Crystals, Mood.Sleepy, Skins.Pale, Dye.Dark),
        new(Commander, East, UR, Cut.Buns, Fringe.Heart, 0xD2384A, 0x3F9F6A, Headgear.Kanzashi, Weapon.Banner, Wear.Haori, Back.Ribbons, Mood.Laugh),

        // 40
        new(Wizard, Forest, UR, Cut.Wavy, Fringe.Heart, 0xF7A8D8, 0x3FB07A, Headgear.Flowers, Weapon.BlossomStaff, Wear.Petals, Back.FairyWings, Mood.Smile),
        new(Warrior, OtherWorld, UR, Cut.Bob, Fringe.Blunt, 0x35D8E8, 0xF04FB0, Headgear.Headphones, Weapon.Longsword, Wear.Shorts, Back.Gears, Mood.Stern, Skins.Pale, Dye.Light),
        new(Commander, South, UR, Cut.Curls, Fringe.Swept, 0xB5322F, 0x2FC0A8, Headgear.Tricorn, Weapon.Rapier, Wear.Coat, Back.Scarf, Mood.Wink, Skins.Brown),
        new(Warrior, Mercenary, UR, Cut.Braids, Fringe.Parted, 0xD6DCEA, 0x8A6FE0, Headgear.Helmet, Weapon.Spear, Wear.Armour, Back.DarkFeathers, Mood.Calm),
        new(Warrior, Forest, UR, Cut.Wavy, Fringe.OverEye, 0xC8264F, 0x4FB050, Headgear.RoseCrown, Weapon.Longsword, Wear.Armour, Back.Blossoms, Mood.Calm),
        new(Warrior, Mercenary, UR, Cut.Short, Fringe.Curtain, 0x2C2A3C, 0xB82F4F, Headgear.HornedHelm, Weapon.Greatsword, Wear.Plate, Back.Scarf, Mood.Stern, Skins.Pale, Dye.Dark),
        new(Warrior, OtherWorld, UR, Cut.Buns, Fringe.Spiky, 0xF46A9A, 0xF7E04A, Headgear.OniHorns, Weapon.Club, Wear.Kimono, Back.Ribbons, Mood.Fang, Skins.Rose),
        new(Wizard, East, UR, Cut.Ponytail, Fringe.Heart, 0xF28A2E, 0xC2324A, Headgear.FlameCrown, Weapon.Fan, Wear.Shrine, Back.Feathers, Mood.Fang, Dye: Dye.Bright),
        new(Commander, OtherWorld, UR, Cut.Bob, Fringe.Curtain, 0x8FE8C4, 0xC8873A, Headgear.ClockPin, Weapon.Parasol, Wear.Coat, Back.Gears, Mood.Calm, Mark: Mark.Monocle),
        new(Commander, Empire, UR, Cut.Wavy, Fringe.Parted, 0xFFD86A, 0x8A54E0, Headgear.Crown, Weapon.Baton, Wear.Frills, Back.Feathers, Mood.Smile, Dye: Dye.Light),

        // 50
        new(Wizard, South, UR, Cut.TopKnot, Fringe.Wisps, 0xA63FB8, 0xF7C83C, Headgear.Veil, Weapon.Lantern, Wear.Silks, Back.Scarf, Mood.Wink, Skins.Honey, Dye.Bright),
        new(Commander, East, UR, Cut.SideTail, Fringe.Blunt, 0x3F8F86, 0xE07A9A, Headgear.Butterfly, Weapon.Lute, Wear.Haori, Back.Blossoms, Mood.Sleepy, Dye: Dye.Light),
        new(Warrior, East, UR, Cut.Hime, Fringe.Back, 0x8F1F36, 0xF2B43C, Headgear.Crown, Weapon.Halberd, Wear.Plate, Back.Sunwheel, Mood.Stern, Dye: Dye.Dark),
        new(Wizard, OtherWorld, UR, Cut.Curls, Fringe.OverEye, 0xCDBBF5, 0xE04FB4, Headgear.Horns, Weapon.Book, Wear.Frills, Back.BatWings, Mood.Cat),
        new(Wizard, OtherWorld, UR, Cut.TwinTails, Fringe.Curtain, 0x3A4FB8, 0xF7E27A, Headgear.Halo, Weapon.MoonWand, Wear.Robe, Back.Crystals, Mood.Laugh, Mark: Mark.Star),
        new(Commander, OtherWorld, UR, Cut.Wavy, Fringe.Back, 0xF0E3EA, 0xD8203F, Headgear.RoseCrown, Weapon.Rapier, Wear.Coat, Back.BatWings, Mood.Fang, Skins.Pale, Dye.Dark),
        new(Warrior, OtherWorld, UR, Cut.LowTwins, Fringe.Parted, 0xF7E06A, 0x35B8D0, Headgear.JesterHat, Weapon.TwinBlades, Wear.Tunic, Back.None, Mood.Cat, Mark: Mark.Star),
        new(Warrior, South, UR, Cut.Mane, Fringe.Parted, 0xD98A35, 0x3FB8A0, Headgear.RoundEars, Weapon.Spear, Wear.Wraps, Back.ThinTail, Mood.Fang, Skins.Brown),
        new(Warrior, East, UR, Cut.Buns, Fringe.Wisps, 0xF5F2F0, 0x4A4468, Headgear.RoundEars, Weapon.Gauntlets, Wear.Kimono, Back.None, Mood.Sleepy, Dye: Dye.Dark),
        new(Commander, Mercenary, UR, Cut.Braids, Fringe.Curtain, 0xFFDF8F, 0x4A8FC8, Headgear.CowgirlHat, Weapon.Pistol, Wear.Jacket, Back.None, Mood.Wink, Dye: Dye.Bright, Mark: Mark.Freckles),

        // 60
        new(Commander, Forest, UR, Cut.Bob, Fringe.Spiky, 0xF5B82E, 0x5A3A2A, Headgear.Antennae, Weapon.Lance, Wear.Uniform, Back.FairyWings, Mood.Laugh, Dye: Dye.Bright),
        new(Warrior, Empire, UR, Cut.Ponytail, Fringe.Curtain, 0xB0613A, 0x4FA07A, Headgear.Laurel, Weapon.Trident, Wear.Wraps, Back.Scarf, Mood.Stern, Skins.Honey),
        new(Wizard, Empire, UR, Cut.Wavy, Fringe.Parted, 0xFFF1D8, 0x9A62D8, Headgear.Halo, Weapon.Bell, Wear.Frills, Back.Feathers, Mood.Calm, Dye: Dye.Light),
        new(Wizard, Empire, UR, Cut.Long, Fringe.Swept, 0x84BDF4, 0x3F6FD0, Headgear.IceCrown, Weapon.CrystalStaff, Wear.Robe, Back.Crystals, Mood.Stern, Skins.Pale, Dye.Light),
        new(Warrior, OtherWorld, UR, Cut.Hime, Fringe.Parted, 0x2E2440, 0x9A6FF0, Headgear.Halo, Weapon.Lance, Wear.Armour, Back.DarkFeathers, Mood.Calm, Skins.Pale, Dye.Light, Steel: 0xF0CE86),
        new(Warrior, Mercenary, UR, Cut.Braids, Fringe.Spiky, 0xEE8A4A, 0x4A9BD8, Headgear.HornedHelm, Weapon.Axe, Wear.Leathers, Back.None, Mood.Laugh, Mark: Mark.Paint),
        new(Wizard, OtherWorld, UR, Cut.Curls, Fringe.Blunt, 0x9A6FA0, 0x54C0E8, Headgear.Ribbon, Weapon.Doll, Wear.Frills, Back.Ribbons, Mood.Cat, Skins.Pale, Dye.Dark),
        new(Warrior, OtherWorld, UR, Cut.Ponytail, Fringe.Wisps, 0x8A1F4A, 0xF25A3C, Headgear.MoonPin, Weapon.Scythe, Wear.Kimono, Back.BatWings, Mood.Stern, Skins.Pale),
        new(Wizard, East, UR, Cut.LowTwins, Fringe.Curtain, 0xDDEBFA, 0x3E86D8, Headgear.BunnyEars, Weapon.Orb, Wear.Kimono, Back.Crystals, Mood.Smile, Dye: Dye.Light),
        new(Warrior, Forest, UR, Cut.Bob, Fringe.Wisps, 0x4FC070, 0xF2A03C, Headgear.FrogHood, Weapon.Spear, Wear.Tunic, Back.None, Mood.Cat),

        // 70
        new(Commander, Mercenary, UR, Cut.SideTail, Fringe.Parted, 0x6F4FD0, 0xF2B03C, Headgear.CatEars, Weapon.Whip, Wear.Uniform, Back.ThinTail, Mood.Cat, Dye: Dye.Bright),
        new(Wizard, East, UR, Cut.Hime, Fringe.Heart, 0xC9C2F0, 0xF2C85A, Headgear.MoonPin, Weapon.MoonWand, Wear.Kimono, Back.Ribbons, Mood.Calm, Dye: Dye.Dark),
        new(Commander, Mercenary, UR, Cut.Bob, Fringe.OverEye, 0x454B63, 0xD24A4A, Headgear.CatEars, Weapon.Rapier, Wear.Leathers, Back.ThinTail, Mood.Calm, Dye: Dye.Dark, Mark: Mark.Mask),
        new(Warrior, Mercenary, UR, Cut.LowTwins, Fringe.Blunt, 0xF7B9A0, 0x8A5A3A, Headgear.ChefHat, Weapon.FryingPan, Wear.Frills, Back.None, Mood.Laugh, Dye: Dye.Light),
        new(Wizard, South, UR, Cut.Long, Fringe.Wisps, 0x8FB4FF, 0xE86FD0, Headgear.Jellyfish, Weapon.Orb, Wear.Petals, Back.Ribbons, Mood.Sleepy, Skins.Pale),
        new(Warrior, East, UR, Cut.Short, Fringe.Heart, 0xF59A2E, 0x2F9A5A, Headgear.WolfEars, Weapon.Claws, Wear.Kimono, Back.ThinTail, Mood.Fang, Skins.Honey, Dye.Bright, Mark.Paint),
        new(Commander, Mercenary, UR, Cut.TwinTails, Fringe.Spiky, 0xF56FA0, 0x3FA8B8, Headgear.Goggles, Weapon.Cannon, Wear.Jacket, Back.Gears, Mood.Laugh),
        new(Commander, South, UR, Cut.Short, Fringe.Swept, 0xFFE27A, 0x2F8FD8, Headgear.SailorCap, Weapon.Cannon, Wear.Uniform, Back.Ribbons, Mood.Laugh, Skins.Tan, Dye.Light),
        new(Warrior, Mercenary, UR, Cut.Ponytail, Fringe.Curtain, 0xC23A2E, 0xF2D05A, Headgear.Bandana, Weapon.TwinBlades, Wear.Leathers, Back.Scarf, Mood.Wink, Skins.Tan, Dye.Bright),
        new(Commander, Forest, UR, Cut.Cloud, Fringe.Parted, 0x9C7048, 0xF7A51E, Headgear.Plumes, Weapon.Crossbow, Wear.Haori, Back.Feathers, Mood.Sleepy, Mark: Mark.Glasses),

        // 80
        new(Wizard, Mercenary, UR, Cut.Curls, Fringe.Swept, 0x3F3458, 0xF28A2E, Headgear.PumpkinHat, Weapon.Broom, Wear.Frills, Back.BatWings, Mood.Fang, Dye: Dye.Bright),
        new(Wizard, OtherWorld, UR, Cut.TopKnot, Fringe.OverEye, 0xE05FC8, 0x6FF0D8, Headgear.Veil, Weapon.Cards, Wear.Robe, Back.Sunwheel, Mood.Wink, Skins.Lilac, Dye.Dark),
        new(Warrior, Empire, UR, Cut.Bob, Fringe.Swept, 0xF4F4F0, 0x4FA07A, Headgear.Tiara, Weapon.Lance, Wear.Armour, Back.Blossoms, Mood.Calm, Dye: Dye.Light),
        new(Wizard, OtherWorld, UR, Cut.Cloud, Fringe.Curtain, 0xFFD3E6, 0x7A62D8, Headgear.RamHorns, Weapon.Bell, Wear.Petals, Back.None, Mood.Sleepy),
        new(Warrior, East, UR, Cut.TwinTails, Fringe.Heart, 0x2F6FB0, 0xF2D05A, Headgear.Headband, Weapon.Chakram, Wear.Wraps, Back.Scarf, Mood.Wink, Dye: Dye.Light),
        new(Commander, OtherWorld, UR, Cut.SideTail, Fringe.Swept, 0x8FE3F0, 0xF04FA0, Headgear.Headphones, Weapon.Microphone, Wear.Frills, Back.Ribbons, Mood.Wink, Dye: Dye.Bright, Mark: Mark.Star),
        new(Commander, Empire, UR, Cut.OneBraid, Fringe.Blunt, 0x9F3A34, 0x4F8FC8, Headgear.FurCap, Weapon.Musket, Wear.Uniform, Back.None, Mood.Stern),
        new(Warrior, Forest, UR, Cut.LowTwins, Fringe.Heart, 0x7FD05A, 0xE84A4A, Headgear.Butterfly, Weapon.TwinBlades, Wear.Petals, Back.FairyWings, Mood.Wink),
        new(Commander, Empire, UR, Cut.Curls, Fringe.Curtain, 0xB79AE0, 0x4FA8A0, Headgear.FeatherHat, Weapon.Parasol, Wear.Frills, Back.Ribbons, Mood.Calm, Dye: Dye.Light),
        new(Warrior, Empire, UR, Cut.Short, Fringe.Parted, 0xFFCF5A, 0x2F8FE0, Headgear.Halo, Weapon.Greatsword, Wear.Plate, Back.Feathers, Mood.Stern, Dye: Dye.Light),

        // 90
        new(Warrior, South, UR, Cut.Short, Fringe.Wisps, 0x4F7FA8, 0xF2C23C, Headgear.SharkHood, Weapon.Trident, Wear.Wraps, Back.None, Mood.Fang, Skins.Tan),
        new(Wizard, East, UR, Cut.Buns, Fringe.Curtain, 0x2F2F46, 0xD8506A, Headgear.Beret, Weapon.Brush, Wear.Haori, Back.Ribbons, Mood.Smile, Dye: Dye.Light, Mark: Mark.Glasses),
        new(Warrior, Mercenary, UR, Cut.Mane, Fringe.OverEye, 0xA58FB8, 0x6FF08A, Headgear.SkullPin, Weapon.Halberd, Wear.Leathers, Back.DarkFeathers, Mood.Fang, Skins.Pale),
        new(Warrior, Mercenary, UR, Cut.Long, Fringe.Wisps, 0x3F7F4F, 0xC8F04A, Headgear.None, Weapon.Scythe, Wear.Shorts, Back.BatWings, Mood.Cat, Skins.Pale),
        new(Commander, OtherWorld, UR, Cut.OneBraid, Fringe.Back, 0x6B2F8F, 0xFF6A3C, Headgear.Horns, Weapon.Banner, Wear.Plate, Back.DragonWings, Mood.Stern, Skins.Rose, Dye.Bright, Steel: 0x4C4668),
        new(Commander, Empire, UR, Cut.Bob, Fringe.Parted, 0x7FA8D8, 0x8F5A3A, Headgear.MaidBand, Weapon.Pistol, Wear.Frills, Back.Ribbons, Mood.Calm, Dye: Dye.Dark),
        new(Commander, OtherWorld, UR, Cut.Short, Fringe.Swept, 0xF2A0D0, 0x4FD0E8, Headgear.GlassDome, Weapon.Pistol, Wear.Uniform, Back.None, Mood.Laugh, Dye: Dye.Light),
        new(Warrior, Mercenary, UR, Cut.LowTwins, Fringe.Swept, 0xD8A83A, 0x6F8F3A, Headgear.MinerHelm, Weapon.Pickaxe, Wear.Tunic, Back.None, Mood.Laugh, Dye: Dye.Bright, Mark: Mark.Freckles),
        new(Wizard, Forest, UR, Cut.Mane, Fringe.Curtain, 0xE8742E, 0x7A4A2A, Headgear.FoxEars, Weapon.Lantern, Wear.Robe, Back.BushyTail, Mood.Cat),
        new(Warrior, East, UR, Cut.OneBraid, Fringe.OverEye, 0x7F8496, 0xF2683C, Headgear.StrawHat, Weapon.Katana, Wear.Haori, Back.Scarf, Mood.Stern, Mark: Mark.Scar),

        // 100
        new(Wizard, OtherWorld, UR, Cut.Hime, Fringe.Back, 0x3C3470, 0x50D8C8, Headgear.IceCrown, Weapon.Mirror, Wear.Silks, Back.Crystals, Mood.Calm, Skins.Lilac, Dye.Dark),
        new(Commander, Mercenary, UR, Cut.Wavy, Fringe.Spiky, 0x5FB88F, 0xD8783A, Headgear.FeatherHat, Weapon.Lute, Wear.Jacket, Back.Blossoms, Mood.Laugh, Skins.Honey),
        new(Commander, Forest, UR, Cut.Ponytail, Fringe.Wisps, 0xC2683A, 0x3F7F4F, Headgear.RoundEars, Weapon.Crossbow, Wear.Jacket, Back.BushyTail, Mood.Wink, Mark: Mark.Freckles),
        new(Warrior, Mercenary, UR, Cut.Mane, Fringe.Swept, 0xF2EDE4, 0x4F8FD0, Headgear.None, Weapon.Greatsword, Wear.Wraps, Back.Scarf, Mood.Stern, Skins.Brown, Mark: Mark.EyePatch),
        new(Wizard, South, UR, Cut.Braids, Fringe.Heart, 0xD8342E, 0xF7C83C, Headgear.Plumes, Weapon.FlameStaff, Wear.Shorts, Back.Feathers, Mood.Fang, Skins.Brown, Dye.Bright, Mark.Paint),
        new(Warrior, OtherWorld, UR, Cut.Curls, Fringe.Heart, 0xE8405A, 0x5FA0F0, Headgear.Crown, Weapon.Axe, Wear.Frills, Back.None, Mood.Cat, Dye: Dye.Light),
        new(Warrior, Mercenary, UR, Cut.Bob, Fringe.Curtain, 0x9FC8E0, 0x3F5FA8, Headgear.FurHood, Weapon.Spear, Wear.Tunic, Back.None, Mood.Smile, Dye: Dye.Frost),
        new(Wizard, East, UR, Cut.TwinTails, Fringe.Blunt, 0xF25A3C, 0x3F3F6F, Headgear.Butterfly, Weapon.Fan, Wear.Silks, Back.FairyWings, Mood.Cat, Dye: Dye.Light),
        new(Commander, Forest, UR, Cut.TopKnot, Fringe.Heart, 0x2FA89A, 0xE84F9A, Headgear.Plumes, Weapon.Flute, Wear.Petals, Back.FairyWings, Mood.Smile, Dye: Dye.Bright),
        new(Commander, Empire, UR, Cut.Bob, Fringe.Blunt, 0x2F3F78, 0x6FC8F0, Headgear.Beret, Weapon.Musket, Wear.Coat, Back.Scarf, Mood.Stern, Dye: Dye.Dark, Mark: Mark.Monocle),

        // 110
        new(Warrior, Empire, UR, Cut.Curls, Fringe.Blunt, 0xFFE49A, 0xE0506F, Headgear.Tiara, Weapon.Gauntlets, Wear.Frills, Back.None, Mood.Fang),
        new(Warrior, Mercenary, UR, Cut.SideTail, Fringe.Curtain, 0x2F8F9A, 0xF2E05A, Headgear.Hood, Weapon.Claws, Wear.Leathers, Back.None, Mood.Stern, Skins.Honey, Dye.Dark),
        new(Wizard, South, UR, Cut.Cloud, Fringe.Swept, 0x5F6FC8, 0x7FE0F0, Headgear.ShellCrown, Weapon.Parasol, Wear.Silks, Back.Crystals, Mood.Smile, Skins.Brown, Dye.Light),
        new(Warrior, Empire, UR, Cut.Long, Fringe.Spiky, 0xD84A2E, 0x3FB8A0, Headgear.DragonHelm, Weapon.Lance, Wear.Plate, Back.DragonWings, Mood.Fang),
        new(Commander, Empire, UR, Cut.LowTwins, Fringe.Curtain, 0x5F2F4F, 0xE8506F, Headgear.TopHat, Weapon.Cards, Wear.Uniform, Back.Blossoms, Mood.Wink, Dye: Dye.Dark),
        new(Warrior, East, UR, Cut.Ponytail, Fringe.Parted, 0xF7F4F2, 0xD8323F, Headgear.Kanzashi, Weapon.Halberd, Wear.Haori, Back.Feathers, Mood.Calm, Dye: Dye.Light, Mark: Mark.Paint),
    ];
}
