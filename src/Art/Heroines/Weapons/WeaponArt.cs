/*
 * Turns a Weapon value into a picture on the given Ink. Draw asks Of for a drawing routine and
 * runs it at once; Of only chooses. The shapes themselves come from helper classes grouped by
 * kind, whose methods take an Ink and a TeamPalette so that they fit one switch. No state is kept
 * between calls.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Weapons, held at 0,0 and pointing up; guns too.</summary>
public static class WeaponArt
{
    /// <summary>
    /// Of hands back a delegate and the second pair of brackets calls it, so ink and team matter
    /// only in that second step.
    /// </summary>
    public static void Draw(Ink ink, Weapon weapon, TeamPalette team) => Of(weapon)(ink, team);

    /// <summary>
    /// A value without an arm of its own falls to the last one and comes out as the crystal staff,
    /// so a weapon newly added to the enum draws that, without an exception, until it gets an arm.
    /// Blades.Sword needs two more numbers, hence the lambdas around it.
    /// </summary>
    static Action<Ink, TeamPalette> Of(Weapon weapon) => weapon switch
    {
        Weapon.Longsword => (ink, team) => Blades.Sword(ink, team, 15, 150),
        Weapon.Greatsword => (ink, team) => Blades.Sword(ink, team, 27, 196),
        Weapon.Katana => Blades.Katana,
        Weapon.TwinBlades => Blades.Dagger,
        Weapon.Rapier => Blades.Rapier,
        Weapon.Chakram => Blades.Chakram,
        Weapon.Claws => Blades.Claws,
        Weapon.Gauntlets => Blades.Gauntlet,
        Weapon.Scythe => PoleArms.Scythe,
        Weapon.Spear => PoleArms.Spear,
        Weapon.Halberd => PoleArms.Halberd,
        Weapon.Trident => PoleArms.Trident,
        Weapon.Lance => PoleArms.Lance,
        Weapon.Banner => PoleArms.Banner,
        Weapon.Axe => HeavyArms.Axe,
        Weapon.Hammer => HeavyArms.Hammer,
        Weapon.Club => HeavyArms.Club,
        Weapon.Anchor => HeavyArms.Anchor,
        Weapon.Pickaxe => HeavyArms.Pickaxe,
        Weapon.FryingPan => HeavyArms.FryingPan,
        Weapon.Whip => HeavyArms.Whip,
        Weapon.Pistol => Shooters.Pistol,
        Weapon.Musket => Shooters.Musket,
        Weapon.Crossbow => Shooters.Crossbow,
        Weapon.Cannon => Shooters.Cannon,
        Weapon.Bow => Shooters.Bow,
        Weapon.Lute => Instruments.Lute,
        Weapon.Flute => Instruments.Flute,
        Weapon.Harp => Instruments.Harp,
        Weapon.Bell => Instruments.Bell,
        Weapon.Microphone => Instruments.Microphone,
        Weapon.Baton => Staffs.Baton,
        Weapon.MoonWand => Staffs.MoonWand,
        Weapon.SunStaff => Staffs.Sun,
        Weapon.FlameStaff => Staffs.Flame,
        Weapon.BlossomStaff => Staffs.Blossom,
        Weapon.Broom => Staffs.Broom,
        Weapon.Lantern => Staffs.Lantern,
        Weapon.Parasol => Staffs.Parasol,
        Weapon.Brush => Staffs.Brush,
        Weapon.Orb => Curios.Orb,
        Weapon.Book => Curios.Book,
        Weapon.Fan => Curios.Fan,
        Weapon.Talisman => Curios.Talismans,
        Weapon.Flask => Curios.Flask,
        Weapon.Mirror => Curios.Mirror,
        Weapon.Cards => Curios.Cards,
        Weapon.Doll => Curios.Doll,
        _ => Staffs.Crystal,
    };
}
