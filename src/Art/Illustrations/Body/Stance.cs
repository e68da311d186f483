namespace Tarnwick.Art.Illustrations;

/// <summary>What a hand does.</summary>
public enum HandForm { Grip, Palm, Relaxed, Fist, Point, Open, Hidden }

/// <summary>Where a hand is and which way it points.</summary>
public sealed record ArmPose(float X, float Y, HandForm Form, float Degrees = 0, bool BehindBody = false);

public enum LegPose { Rest, Crossed, Wide, Skip }

/// <summary>
/// How she stands. Arms are given in the frame of her chest, which leans about the waist.
/// The weapon arm is the one at the viewer's right, as in the fight.
/// </summary>
public sealed record Stance(ArmPose Weapon, float WeaponDegrees, ArmPose Free, LegPose Legs = LegPose.Rest, float Lean = 0, float Tilt = 0, float Turn = 4)
{
    /// <summary>The weapon lies on her shoulder, behind her head.</summary>
    public bool Shouldered { get; init; }
}
