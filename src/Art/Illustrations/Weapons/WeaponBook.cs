using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The weapons of large pictures: held at 0,0 and pointing up.</summary>
static class WeaponBook
{
    internal static readonly SKColor Wood = Colors.Hex(0x9A6040), Steel = Colors.Hex(0xE2EDF8), Paper = Colors.Hex(0xFFF6E0);

    static readonly Dictionary<Weapon, Action<Ink, Sitter>> All = new()
    {
        [Weapon.Longsword] = Blades.Longsword,
        [Weapon.Greatsword] = Blades.Greatsword,
        [Weapon.Katana] = Blades.Katana,
        [Weapon.Rapier] = Blades.Rapier,

        [Weapon.Axe] = Heavy.Axe,
        [Weapon.Hammer] = Heavy.Hammer,
        [Weapon.Club] = Heavy.Club,
        [Weapon.Anchor] = Heavy.Anchor,
        [Weapon.Pickaxe] = Heavy.Pickaxe,
        [Weapon.Scythe] = Heavy.Scythe,
        [Weapon.FryingPan] = Heavy.FryingPan,
        [Weapon.Brush] = Heavy.Brush,

        [Weapon.Spear] = Poles.Spear,
        [Weapon.Halberd] = Poles.Halberd,
        [Weapon.Trident] = Poles.Trident,
        [Weapon.Lance] = Poles.Lance,
        [Weapon.Banner] = Poles.Banner,
        [Weapon.Broom] = Poles.Broom,

        [Weapon.CrystalStaff] = Staffs.Crystal,
        [Weapon.SunStaff] = Staffs.Sun,
        [Weapon.FlameStaff] = Staffs.Flame,
        [Weapon.BlossomStaff] = Staffs.Blossom,

        [Weapon.TwinBlades] = Worn.TwinBlade,
        [Weapon.Gauntlets] = Worn.Gauntlet,
        [Weapon.Claws] = Worn.Claws,
        [Weapon.Chakram] = Worn.Chakram,
        [Weapon.Whip] = Worn.Whip,

        [Weapon.Pistol] = Shots.Pistol,
        [Weapon.Bow] = Shots.Bow,
        [Weapon.Musket] = Shots.Musket,
        [Weapon.Crossbow] = Shots.Crossbow,
        [Weapon.Cannon] = Shots.Cannon,

        [Weapon.Lute] = Music.Lute,
        [Weapon.Flute] = Music.Flute,
        [Weapon.Microphone] = Music.Microphone,
        [Weapon.Harp] = Music.Harp,
        [Weapon.Bell] = Music.Bell,

        [Weapon.Baton] = Charms.Baton,
        [Weapon.MoonWand] = Charms.MoonWand,
        [Weapon.Orb] = Charms.Orb,
        [Weapon.Book] = Charms.Book,
        [Weapon.Fan] = Charms.Fan,

        [Weapon.Lantern] = Trinkets.Lantern,
        [Weapon.Talisman] = Trinkets.Talisman,
        [Weapon.Cards] = Trinkets.Cards,
        [Weapon.Flask] = Trinkets.Flask,
        [Weapon.Mirror] = Trinkets.Mirror,
        [Weapon.Doll] = Trinkets.Doll,
        [Weapon.Parasol] = Trinkets.Parasol,
    };

    /// <summary>Its end rests on the ground, so it must not sway.</summary>
    public static bool Stands(Weapon weapon) => weapon is Weapon.Spear or Weapon.Halberd or Weapon.Trident or Weapon.Banner or Weapon.Broom
        or Weapon.Scythe or Weapon.CrystalStaff or Weapon.SunStaff or Weapon.FlameStaff or Weapon.BlossomStaff;

    public static void Draw(Ink ink, Sitter she)
    {
        if (All.TryGetValue(she.Look.Weapon, out var draw)) draw(ink, she);
        else ink.At(0, 0, 0, 1.7f, () => WeaponArt.Draw(ink, she.Look.Weapon, she.Dyes));
    }
}
