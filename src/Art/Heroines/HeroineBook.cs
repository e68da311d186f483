namespace Tarnwick.Art.Heroines;

/// <summary>The heroines by description. Twenty-four are set by hand, the rest are mixed from the same parts.</summary>
public static class HeroineBook
{
    public static readonly HeroineLook[] Named =
    [
        new("Rosalind", HeroClass.Warrior, Team.Empire, Rank.UR, Cut.TwinTails, Fringe.Parted, 0xFF9DBB, 0x3FA9F5, Headgear.WingedCirclet, Weapon.Longsword),
        new("Hanae", HeroClass.Warrior, Team.East, Rank.UR, Cut.Long, Fringe.Blunt, 0x4A4468, 0xE8485C, Headgear.FoxMask, Weapon.Katana, Mood.Calm),
        new("Linnea", HeroClass.Commander, Team.Forest, Rank.SR, Cut.Braids, Fringe.Swept, 0xF4C766, 0x45B36B, Headgear.Antlers, Weapon.Bow),
        new("Zahira", HeroClass.Wizard, Team.South, Rank.UR, Cut.Wavy, Fringe.Curtain, 0x5B3A4A, 0xF0A32E, Headgear.Tiara, Weapon.Orb, Mood.Calm, 0xE2AC84),
        new("Greta", HeroClass.Warrior, Team.Mercenary, Rank.R, Cut.Short, Fringe.Spiky, 0xE8703A, 0x6DAF4A, Headgear.Bandana, Weapon.Axe, Mood.Laugh),
        new("Nyxa", HeroClass.Wizard, Team.OtherWorld, Rank.UR, Cut.Curls, Fringe.OverEye, 0xCDBBF5, 0xE04FB4, Headgear.Horns, Weapon.Book, Mood.Cat),

        new("Beatrix", HeroClass.Commander, Team.Empire, Rank.SR, Cut.Ponytail, Fringe.Swept, 0xF6DC9A, 0x4C74D8, Headgear.OfficerCap, Weapon.Rapier),
        new("Suzu", HeroClass.Wizard, Team.East, Rank.R, Cut.Buns, Fringe.Blunt, 0x8A5A4A, 0x7A5AD0, Headgear.Kanzashi, Weapon.Fan, Mood.Laugh),
        new("Wren", HeroClass.Warrior, Team.Forest, Rank.R, Cut.Bob, Fringe.Parted, 0x7CC48A, 0xC87A2E, Headgear.Flowers, Weapon.Spear),
        new("Marisol", HeroClass.Commander, Team.South, Rank.SR, Cut.LowTwins, Fringe.Curtain, 0xF2654F, 0x17A398, Headgear.Goggles, Weapon.Pistol, Mood.Smile, 0xEDBE98),
        new("Tilda", HeroClass.Wizard, Team.Mercenary, Rank.C, Cut.Bob, Fringe.Spiky, 0xB9A7A0, 0x5A86C8, Headgear.WitchHat, Weapon.CrystalStaff),
        new("Vesper", HeroClass.Warrior, Team.OtherWorld, Rank.SR, Cut.Ponytail, Fringe.OverEye, 0x5C4FA8, 0xF2C23C, Headgear.BunnyEars, Weapon.Greatsword, Mood.Calm),

        new("Odette", HeroClass.Wizard, Team.Empire, Rank.UR, Cut.Wavy, Fringe.Parted, 0xFFF1D8, 0x9A62D8, Headgear.Halo, Weapon.MoonWand),
        new("Kaede", HeroClass.Commander, Team.East, Rank.SR, Cut.Ponytail, Fringe.Spiky, 0xC2404E, 0x4E7A52, Headgear.None, Weapon.Banner),
        new("Fern", HeroClass.Wizard, Team.Forest, Rank.SR, Cut.LowTwins, Fringe.Blunt, 0x2F9A8A, 0xE2679A, Headgear.Flowers, Weapon.CrystalStaff, Mood.Laugh),
        new("Samira", HeroClass.Warrior, Team.South, Rank.R, Cut.Braids, Fringe.Swept, 0x3C3A58, 0x22B2C4, Headgear.Bandana, Weapon.Spear, Mood.Smile, 0xD79E74),
        new("Pip", HeroClass.Commander, Team.Mercenary, Rank.C, Cut.Short, Fringe.Curtain, 0xF0B25A, 0x8A5A3A, Headgear.Beret, Weapon.Pistol, Mood.Cat),
        new("Ilyra", HeroClass.Commander, Team.OtherWorld, Rank.UR, Cut.Long, Fringe.Swept, 0x8FE3E8, 0x8A54E0, Headgear.Crown, Weapon.Baton),

        new("Mina", HeroClass.Warrior, Team.Empire, Rank.C, Cut.Buns, Fringe.Spiky, 0xB5713F, 0x3F8F5A, Headgear.None, Weapon.Longsword, Mood.Laugh),
        new("Yukiho", HeroClass.Wizard, Team.East, Rank.UR, Cut.Long, Fringe.Curtain, 0xDDEBFA, 0x3E86D8, Headgear.BunnyEars, Weapon.Orb),
        new("Bramble", HeroClass.Warrior, Team.Forest, Rank.C, Cut.TwinTails, Fringe.Swept, 0x9A6A3C, 0xD6573C, Headgear.CatEars, Weapon.Hammer, Mood.Cat),
        new("Coralie", HeroClass.Wizard, Team.South, Rank.R, Cut.Curls, Fringe.Parted, 0x4FA8E8, 0xE85C7C, Headgear.Ribbon, Weapon.MoonWand),
        new("Sable", HeroClass.Commander, Team.Mercenary, Rank.SR, Cut.Bob, Fringe.OverEye, 0x6E7690, 0xD24A4A, Headgear.CatEars, Weapon.Rapier, Mood.Calm),
        new("Lumi", HeroClass.Warrior, Team.OtherWorld, Rank.UR, Cut.TwinTails, Fringe.Blunt, 0xF7C6F0, 0x5A5AE0, Headgear.Halo, Weapon.Katana, Mood.Laugh),
    ];

    static readonly string[] MoreNames =
    [
        "Aveline", "Brisa", "Cosima", "Delphi", "Elowen", "Freya", "Ginger", "Hilda", "Isolde", "Juniper", "Kirsa", "Lotte",
        "Maple", "Nerine", "Orla", "Primrose", "Quilla", "Runa", "Saffi", "Thessa", "Una", "Verity", "Willa", "Xanthe",
    ];

    static readonly uint[] HairColors =
        [0xFFB27A, 0x7D6BC8, 0xF3E3A6, 0x59B7A8, 0xD65A70, 0x8C6650, 0xB9D3F2, 0x4C4A66, 0xF59CC0, 0xA6C96A];

    public static readonly HeroineLook[] All = [.. Named, .. Enumerable.Range(Named.Length, 116 - Named.Length).Select(Mixed)];

    static HeroineLook Mixed(int index) => new(
        MoreNames[index % MoreNames.Length],
        (HeroClass)(index % 3),
        (Team)(index * 5 / 3 % 6),
        index % 9 == 0 ? Rank.SR : Rank.UR,
        (Cut)(index * 7 % 10),
        (Fringe)(index * 5 / 2 % 6),
        HairColors[index * 3 / 2 % HairColors.Length],
        HairColors[(index + 4) % HairColors.Length],
        (Headgear)(index * 11 % 18),
        Weapons(index),
        (Mood)(index % 4));

    static Weapon Weapons(int index) => (index % 3) switch
    {
        0 => (Weapon)(index / 3 % 6),
        1 => (Weapon)(6 + index / 3 % 5),
        _ => (Weapon)(11 + index / 3 % 5),
    };
}
