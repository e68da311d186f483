/*
 * Draws each arm as a sleeve first and then the hand, with the weapon before, between or after the
 * parts of the hand as the stance asks. Free and Armed choose the way by Carry and hand form, and
 * Reach bends the arm from shoulder to hand.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Arms with what they hold.</summary>
static class ArmArt
{
    const float Upper = 92, Lower = 88, HandSize = 1.12f;

    /// <summary>The arm at the viewer's left.</summary>
    public static void Free(Ink ink, Sitter she)
    {
        var (pose, arm) = (she.Stance.Free, Reach(she.Stance.Free, -1));
        switch (she.Stance.Carry)
        {
            case Carry.Worn: Fisted(ink, she, arm); return;
            case Carry.Pair: Gripping(ink, she, arm, -150, () => WeaponBook.Draw(ink, she)); return;
        }
        // An empty action means that this hand brings no weapon of its own. A gripping hand takes
        // the weapon's angle, not that of its pose, so that it fits the same shaft.
        if (pose.Form == HandForm.Palm) Tray(ink, she, arm, -1, () => { });
        else if (pose.Form == HandForm.Grip) Gripping(ink, she, arm, she.Stance.WeaponDegrees, () => { });
        else
        {
            // Hands.Free draws nothing for Hidden, so only the sleeve shows.
            SleeveArt.Draw(ink, she, arm);
            ink.At(arm.End.X, arm.End.Y, pose.Degrees, HandSize, () => Hands.Free(ink, pose.Form, SleeveArt.Hand(she)));
        }
    }

    /// <summary>The arm at the viewer's right. A weapon lies between palm and fingers.</summary>
    public static void Armed(Ink ink, Sitter she)
    {
        var (stance, arm) = (she.Stance, Reach(she.Stance.Weapon, 1));
        // A weapon carried OnBody is left out here, because it belongs below both arms.
        if (stance.Carry == Carry.Worn) Fisted(ink, she, arm);
        else if (stance.Weapon.Form == HandForm.Palm) Tray(ink, she, arm, 1, () => Weapon(ink, she));
        else Gripping(ink, she, arm, stance.WeaponDegrees, () => { if (stance.Carry != Carry.OnBody) WeaponBook.Draw(ink, she); });
    }

    public static void Weapon(Ink ink, Sitter she) =>
        ink.At(she.Stance.Weapon.X, she.Stance.Weapon.Y, she.Stance.WeaponDegrees, 1, () => WeaponBook.Draw(ink, she));

    static void Gripping(Ink ink, Sitter she, Limb arm, float degrees, Action between)
    {
        SleeveArt.Draw(ink, she, arm);
        // The wrist is worked out in the handle's frame, where palm and fingers are drawn. Its
        // side then decides the mirroring of the fingers.
        var (hand, wrist, color) = (arm.End, Wrist(arm, degrees), SleeveArt.Hand(she));
        ink.At(hand.X, hand.Y, degrees, HandSize, () => Hands.Behind(ink, wrist, color));
        ink.At(hand.X, hand.Y, degrees, 1, between);
        ink.At(hand.X, hand.Y, degrees, HandSize, () => Hands.Around(ink, wrist.X > 0 ? -1 : 1, color));
    }

    static void Fisted(Ink ink, Sitter she, Limb arm)
    {
        SleeveArt.Draw(ink, she, arm);
        ink.At(arm.End.X, arm.End.Y, arm.Degrees, HandSize, () => Hands.Free(ink, HandForm.Fist, SleeveArt.Hand(she)));
        // At 0 degrees the forearm points down. The extra 180 turns the weapon's -y along the
        // forearm, and the shift of -14 puts it that far beyond the end of the arm.
        ink.At(arm.End.X, arm.End.Y, arm.Degrees + 180, 1, () => ink.At(0, -14, 0, 1, () => WeaponBook.Draw(ink, she)));
    }

    /// <summary>Where the wrist is, seen from a handle that is turned.</summary>
    static SKPoint Wrist(Limb arm, float degrees)
    {
        // Goes 16 from the hand towards the elbow and turns that step back by the handle's angle:
        // with the elbow straight left and a handle at 90 degrees, (-16,0) becomes (0,16). The
        // length is that of the lower bone, 88, so it is not zero.
        float dx = arm.Middle.X - arm.End.X, dy = arm.Middle.Y - arm.End.Y, length = MathF.Sqrt(dx * dx + dy * dy);
        return SKMatrix.CreateRotationDegrees(-degrees).MapVector(dx / length * 16, dy / length * 16);
    }

    static void Tray(Ink ink, Sitter she, Limb arm, float outward, Action carried)
    {
        SleeveArt.Draw(ink, she, arm);
        carried();
        ink.At(arm.End.X, arm.End.Y, 0, HandSize, () => Hands.Tray(ink, SleeveArt.Hand(she), outward));
    }

    /// <summary>
    /// The arm stops at a reach of 179.5, so hands are placed at arm.End and not at the point of
    /// the pose.
    /// </summary>
    static Limb Reach(ArmPose pose, float side) => Limb.Reach(new(54 * side, -628), new(pose.X, pose.Y), Upper, Lower);
}
