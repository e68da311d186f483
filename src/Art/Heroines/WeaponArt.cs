/*
 * Picks the drawing method for a weapon and passes it the ink and palette unchanged. The methods
 * draw around the origin with up as negative y, so the caller has to move and turn the ink first.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Weapons, held at 0,0 and pointing up.</summary>
public static class WeaponArt
{
    public static void Draw(Ink ink, Weapon weapon, TeamPalette team)
    {
        // There is no default case, so a weapon that isn't listed draws nothing and raises no
        // error.
        switch (weapon)
        {
            case Weapon.Longsword: WarriorWeapons.Sword(ink, team, 15, 150); break;
            // Both swords share one drawing; 27 and 196 give this one a blade 54 wide at the guard
            // and 196 high.
            case Weapon.Greatsword: WarriorWeapons.Sword(ink, team, 27, 196); break;
            case Weapon.Katana: WarriorWeapons.Katana(ink, team); break;
            case Weapon.Spear: WarriorWeapons.Spear(ink, team); break;
            case Weapon.Axe: WarriorWeapons.Axe(ink, team); break;
            case Weapon.Hammer: WarriorWeapons.Hammer(ink, team); break;
            case Weapon.Rapier: CommanderWeapons.Rapier(ink, team); break;
            case Weapon.Pistol: CommanderWeapons.Pistol(ink, team); break;
            case Weapon.Banner: CommanderWeapons.Banner(ink, team); break;
            case Weapon.Bow: CommanderWeapons.Bow(ink, team); break;
            case Weapon.Baton: CommanderWeapons.Baton(ink, team); break;
            case Weapon.CrystalStaff: WizardWeapons.CrystalStaff(ink, team); break;
            case Weapon.MoonWand: WizardWeapons.MoonWand(ink, team); break;
            case Weapon.Orb: WizardWeapons.Orb(ink, team); break;
            case Weapon.Book: WizardWeapons.Book(ink, team); break;
            case Weapon.Fan: WizardWeapons.Fan(ink, team); break;
        }
    }
}
