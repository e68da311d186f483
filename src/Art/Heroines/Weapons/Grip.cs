namespace Tarnwick.Art.Heroines;

public enum Attack { Swing, Thrust, Shoot, Cast }

/// <summary>
/// How a weapon is held and used. Angles are degrees from upright, clockwise: at rest, and when it points at the enemy.
/// </summary>
public sealed record Grip(Attack Attack, float Rest, float Forward = 90)
{
    /// <summary>The other hand holds a second one.</summary>
    public bool Pair { get; init; }

    /// <summary>It is worn on the hand and covers it.</summary>
    public bool Worn { get; init; }

    public static Grip For(Weapon weapon) => weapon switch
    {
        Weapon.Longsword or Weapon.Greatsword or Weapon.Katana or Weapon.Axe or Weapon.Hammer or Weapon.Club or Weapon.Pickaxe or Weapon.FryingPan => new(Attack.Swing, 32),
        Weapon.Anchor => new(Attack.Swing, 24),
        Weapon.Scythe => new(Attack.Swing, 8),
        Weapon.Whip => new(Attack.Swing, 26, 60),
        Weapon.TwinBlades or Weapon.Chakram => new(Attack.Swing, 40) { Pair = true },
        Weapon.Claws => new(Attack.Thrust, 48) { Pair = true, Worn = true },
        Weapon.Gauntlets => new(Attack.Thrust, 20) { Pair = true, Worn = true },
        Weapon.Rapier => new(Attack.Thrust, 34),
        Weapon.Spear or Weapon.Halberd or Weapon.Trident or Weapon.Lance => new(Attack.Thrust, 12),
        Weapon.Pistol => new(Attack.Shoot, 66),
        Weapon.Cannon => new(Attack.Shoot, 70),
        Weapon.Crossbow => new(Attack.Shoot, 58),
        Weapon.Musket => new(Attack.Shoot, 34),
        Weapon.Bow => new(Attack.Shoot, 12, 0),
        Weapon.Lute => new(Attack.Cast, 38, 44),
        Weapon.Flute or Weapon.Microphone => new(Attack.Cast, 24, 40),
        Weapon.Orb or Weapon.Book or Weapon.Fan or Weapon.Talisman or Weapon.Flask or Weapon.Mirror or Weapon.Cards or Weapon.Doll or Weapon.Harp => new(Attack.Cast, 14, 24),
        _ => new(Attack.Cast, 12, 52),
    };
}
