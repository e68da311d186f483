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
        [Weapon.Spear] = Poles.Spear,
        [Weapon.Axe] = Poles.Axe,
        [Weapon.Hammer] = Poles.Hammer,
        [Weapon.Banner] = Poles.Banner,
        [Weapon.CrystalStaff] = Poles.CrystalStaff,
        [Weapon.Pistol] = Shots.Pistol,
        [Weapon.Bow] = Shots.Bow,
        [Weapon.Baton] = Charms.Baton,
        [Weapon.MoonWand] = Charms.MoonWand,
        [Weapon.Orb] = Charms.Orb,
        [Weapon.Book] = Charms.Book,
        [Weapon.Fan] = Charms.Fan,
    };

    public static void Draw(Ink ink, Sitter she)
    {
        if (All.TryGetValue(she.Look.Weapon, out var draw)) draw(ink, she);
        else ink.At(0, 0, 0, 1.7f, () => WeaponArt.Draw(ink, she.Look.Weapon, she.Dyes));
    }
}
