/*
 * Says how a weapon is carried and what movement it attacks with, as an immutable record chosen by
 * weapon. For builds a new record on a call, and equal settings compare equal because records
 * compare by value. The angles fit drawings that point up: a turn of 90 degrees clockwise makes
 * such a weapon point right.
 */
namespace Tarnwick.Art.Heroines;

public enum Attack { Swing, Thrust, Shoot, Cast }

/// <summary>
/// How a weapon is held and used. Angles are degrees from upright, clockwise: at rest, and when it points at the enemy.
/// </summary>
public sealed record Grip(Attack Attack, float Rest, float Forward = 90)
{
    /// <summary>The other hand holds a second one.</summary>
    public bool Pair { get; init; }

    /// <summary>
    /// Stays at 1 unless For sets it; the values there run from .76 for the scythe to 1.25 for the
    /// pistol.
    /// </summary>
    public float Size { get; init; } = 1;

    /// <summary>It is worn on the hand and covers it.</summary>
    public bool Worn { get; init; }

    /// <summary>
    /// Arms without a second angle swing round to 90, so a longsword goes from 32 to 90, a turn of
    /// 58 degrees. The bow ends at 0 because its arrow is already drawn pointing right. A weapon
    /// without an arm of its own gets the last one: cast, from 12 to 52 degrees, at size 1. Worn is
    /// set only together with Pair.
    /// </summary>
    public static Grip For(Weapon weapon) => weapon switch
    {
        Weapon.Longsword or Weapon.Greatsword or Weapon.Katana or Weapon.Club or Weapon.FryingPan => new(Attack.Swing, 32),
        Weapon.Hammer or Weapon.Axe => new(Attack.Swing, 26),
        Weapon.Pickaxe => new(Attack.Swing, 44),
        Weapon.Anchor => new(Attack.Swing, 38) { Size = .94f },
        Weapon.Scythe => new(Attack.Swing, 22, 58) { Size = .76f },
        Weapon.Broom => new(Attack.Cast, 40, 56),
        Weapon.Whip => new(Attack.Swing, 16, 60),
        Weapon.TwinBlades or Weapon.Chakram => new(Attack.Swing, 40) { Pair = true, Size = 1.1f },
        Weapon.Claws => new(Attack.Thrust, 48) { Pair = true, Worn = true, Size = 1.1f },
        Weapon.Gauntlets => new(Attack.Thrust, 20) { Pair = true, Worn = true, Size = 1.2f },
        Weapon.Rapier => new(Attack.Thrust, 34),
        Weapon.Lance => new(Attack.Thrust, 22) { Size = .9f },
        Weapon.Spear or Weapon.Halberd or Weapon.Trident => new(Attack.Thrust, 12) { Size = .96f },
        Weapon.Pistol => new(Attack.Shoot, 66) { Size = 1.25f },
        Weapon.Cannon => new(Attack.Shoot, 70),
        Weapon.Crossbow => new(Attack.Shoot, 58) { Size = 1.06f },
        Weapon.Musket => new(Attack.Shoot, 34),
        Weapon.Bow => new(Attack.Shoot, 6, 0) { Size = .84f },
        Weapon.Lute => new(Attack.Cast, 38, 44),
        Weapon.Cards or Weapon.Fan or Weapon.Talisman => new(Attack.Cast, 40, 52) { Size = .9f },
        Weapon.Parasol => new(Attack.Cast, 24, 60) { Size = .96f },
        Weapon.Banner => new(Attack.Cast, 4, 40),
        Weapon.Flute or Weapon.Microphone => new(Attack.Cast, 24, 40) { Size = .9f },
        Weapon.Orb or Weapon.Book or Weapon.Flask or Weapon.Mirror or Weapon.Doll or Weapon.Harp => new(Attack.Cast, 16, 60) { Size = 1.1f },
        _ => new(Attack.Cast, 12, 52),
    };
}
