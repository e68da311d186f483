/*
 * Defines the choices that make up a heroine's look and the record that joins them. Each enum
 * covers one feature, and HeroineLook takes one value of each along with hair, eye and skin
 * colours as 0xRRGGBB numbers. The optional parameters let a look state only what differs from the
 * defaults. Being a record, it compares by value, so two looks with equal fields are equal, and a
 * variant can be made using a with expression.
 */
namespace Tarnwick.Art.Heroines;

/// <summary>
/// HeroineBook imports the members of this enum, Team and Rank by bare name, so a name shared
/// between them would become ambiguous there.
/// </summary>
public enum HeroClass { Warrior, Commander, Wizard }

public enum Team { Empire, East, Forest, South, Mercenary, OtherWorld }

/// <summary>
/// Numbered upward from C = 0 to UR = 3, so comparing values follows this order.
/// </summary>
public enum Rank { C, R, SR, UR }

public enum Cut
{
    /// <summary>
    /// Values are numbered by position, so adding a cut at the end leaves the existing numbers
    /// unchanged.
    /// </summary>
    Long, Wavy, TwinTails, LowTwins, Ponytail, Braids, Bob, Buns, Curls, Short,
    SideTail, TopKnot, Mane, OneBraid, Cloud, Hime,
}

public enum Fringe { Parted, Blunt, Swept, Spiky, Curtain, OverEye, Back, Wisps, Heart }

public enum Mood { Smile, Laugh, Cat, Calm, Stern, Sleepy, Wink, Fang }

public enum Headgear
{
    /// <summary>
    /// None stands first and is therefore 0, the value of an unset Headgear. A new name here draws
    /// nothing until a drawing switch has a case for it.
    /// </summary>
    None, Crown, Ribbon, CatEars, WitchHat, Horns, Halo, Flowers, OfficerCap,
    WingedCirclet, FoxMask, Antlers, Goggles, Beret, Bandana, Kanzashi, BunnyEars, Tiara,
    Headband, ElfEars, WolfEars, FoxEars, RoundEars, RamHorns, OniHorns, Antennae,
    Helmet, HornedHelm, Kabuto, DragonHelm, MinerHelm, Hood, FurHood, FrogHood, SharkHood,
    Tricorn, FeatherHat, TopHat, CowgirlHat, StrawHat, SailorCap, FurCap, ChefHat, JesterHat,
    MushroomCap, PumpkinHat, Jellyfish, GlassDome, Headphones, MaidBand, Veil,
    ShellCrown, FlameCrown, IceCrown, Laurel, RoseCrown, MoonPin, SkullPin, ClockPin, Butterfly, Plumes,
}

public enum Weapon
{
    Longsword, Greatsword, Katana, Spear, Axe, Hammer,
    Rapier, Pistol, Banner, Bow, Baton,
    CrystalStaff, MoonWand, Orb, Book, Fan,
    Scythe, TwinBlades, Gauntlets, Halberd, Claws, Club, Anchor, Trident, FryingPan, Pickaxe, Chakram, Lance,
    Musket, Crossbow, Cannon, Whip, Lute, Parasol, Flute, Microphone,
    SunStaff, FlameStaff, BlossomStaff, Broom, Lantern, Talisman, Flask, Mirror, Cards, Bell, Brush, Harp, Doll,
}

/// <summary>The cut of her clothes.</summary>
public enum Wear
{
    Armour, Plate, Kimono, Tunic, Wraps, Shorts, Leathers,
    Coat, Jacket, Haori, Uniform,
    Frills, Robe, Shrine, Silks, Petals,
}

/// <summary>How she wears the colours of her team.</summary>
public enum Dye { Usual, Light, Dark, Bright, Wine, Frost }

/// <summary>What rises behind her besides the cape of her rank.</summary>
public enum Back
{
    /// <summary>
    /// None is both the zero value and the default in HeroineLook, so a row that omits Back gets
    /// nothing behind her from this enum.
    /// </summary>
    None, Feathers, DarkFeathers, FairyWings, BatWings, DragonWings,
    Crystals, Sunwheel, Scarf, FoxTails, BushyTail, ThinTail, Gears, Blossoms, Ribbons,
}

/// <summary>What she wears or has on her face.</summary>
public enum Mark { None, Glasses, EyePatch, Freckles, Scar, Paint, Monocle, Mask, Star }

/// <summary>All that makes one heroine look like herself. Every picture of her is drawn from it.</summary>
public sealed record HeroineLook(
    HeroClass Class, Team Team, Rank Rank,
    Cut Cut, Fringe Fringe, uint Hair, uint Eyes,
    Headgear Headgear, Weapon Weapon, Wear Wear, Back Back = Back.None,
    Mood Mood = Mood.Smile, uint Skin = Skins.Fair, Dye Dye = Dye.Usual, Mark Mark = Mark.None,
    uint? Steel = null);

/// <summary>
/// Named skin colours as plain numbers, so a look may also use a colour that isn't listed.
/// </summary>
public static class Skins
{
    /// <summary>
    /// These have to be const, because Fair is the default of an optional parameter, which must be
    /// a compile-time constant. They carry no alpha digits.
    /// </summary>
    public const uint Fair = 0xFFE6D4, Pale = 0xFBEAF2, Honey = 0xF3CBA2, Tan = 0xE2AC84, Brown = 0xB97A56, Lilac = 0xE4D2F6, Rose = 0xFFC3BC;
}
