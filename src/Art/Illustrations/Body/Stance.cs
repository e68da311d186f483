namespace Tarnwick.Art.Illustrations;

/// <summary>What a hand does.</summary>
public enum HandForm { Grip, Palm, Relaxed, Fist, Point, Open, Hidden }

/// <summary>Where a hand is and which way it points.</summary>
public sealed record ArmPose(float X, float Y, HandForm Form, float Degrees = 0, bool BehindBody = false);

public enum LegPose { Rest, Crossed, Wide, Skip, Lunge, Float }

/// <summary>How the weapon is carried.</summary>
public enum Carry
{
    /// <summary>In the hand, before everything else.</summary>
    Held,

    /// <summary>On her shoulder or before her body: below both arms and the head.</summary>
    OnBody,

    /// <summary>One in each hand.</summary>
    Pair,

    /// <summary>Over both fists, in line with the forearms.</summary>
    Worn,
}

/// <summary>
/// How she stands. Arms are given in the frame of her chest, which leans about the waist.
/// The weapon arm is the one at the viewer's right, as in the fight.
/// </summary>
public sealed record Stance(ArmPose Weapon, float WeaponDegrees, ArmPose Free, LegPose Legs = LegPose.Rest, float Lean = 0, float Tilt = 0, float Turn = 4, Carry Carry = Carry.Held)
{
    /// <summary>How much higher or lower she is than when she stands straight.</summary>
    public float Rise => Legs switch { LegPose.Float => 46, LegPose.Lunge => -30, _ => 0 };

    /// <summary>The weapon stands on the ground, so the hand on it keeps still.</summary>
    public bool Rests(Heroines.Weapon weapon) => WeaponBook.Stands(weapon) || WeaponDegrees == 180;
}
