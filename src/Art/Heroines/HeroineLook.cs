namespace Tarnwick.Art.Heroines;

public enum HeroClass { Warrior, Commander, Wizard }

public enum Team { Empire, East, Forest, South, Mercenary, OtherWorld }

public enum Rank { C, R, SR, UR }

public enum Cut { Long, Wavy, TwinTails, LowTwins, Ponytail, Braids, Bob, Buns, Curls, Short }

public enum Fringe { Parted, Blunt, Swept, Spiky, Curtain, OverEye }

public enum Mood { Smile, Laugh, Cat, Calm }

public enum Headgear
{
    None, Crown, Ribbon, CatEars, WitchHat, Horns, Halo, Flowers, OfficerCap,
    WingedCirclet, FoxMask, Antlers, Goggles, Beret, Bandana, Kanzashi, BunnyEars, Tiara,
}

public enum Weapon
{
    Longsword, Greatsword, Katana, Spear, Axe, Hammer,
    Rapier, Pistol, Banner, Bow, Baton,
    CrystalStaff, MoonWand, Orb, Book, Fan,
}

/// <summary>All that makes one heroine look like herself. Chibi, portrait and full picture are drawn from it.</summary>
public sealed record HeroineLook(
    string Name, HeroClass Class, Team Team, Rank Rank,
    Cut Cut, Fringe Fringe, uint Hair, uint Eyes,
    Headgear Headgear, Weapon Weapon, Mood Mood = Mood.Smile, uint Skin = 0xFFE6D4);
