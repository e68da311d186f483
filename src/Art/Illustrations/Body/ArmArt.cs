using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Arms with what they hold.</summary>
static class ArmArt
{
    const float Upper = 92, Lower = 88, HandSize = 1.12f;

    public static void Free(Ink ink, Sitter she)
    {
        var pose = she.Stance.Free;
        var arm = Reach(pose, -1);
        if (pose.Form == HandForm.Palm) Tray(ink, she, arm, -1);
        else if (pose.Form == HandForm.Grip) Gripping(ink, she, arm, she.Stance.WeaponDegrees);
        else
        {
            SleeveArt.Draw(ink, she, arm);
            ink.At(arm.End.X, arm.End.Y, pose.Degrees, HandSize, () => Hands.Free(ink, pose.Form, SleeveArt.Hand(she)));
        }
    }

    /// <summary>The arm at the viewer's right; the weapon lies between palm and fingers.</summary>
    public static void Armed(Ink ink, Sitter she)
    {
        var pose = she.Stance.Weapon;
        var arm = Reach(pose, 1);
        if (pose.Form == HandForm.Palm)
        {
            Tray(ink, she, arm, 1);
            Weapon(ink, she);
            return;
        }
        SleeveArt.Draw(ink, she, arm);
        Fingers(ink, she, arm, she.Stance.WeaponDegrees, () => { if (!she.Stance.Shouldered) Weapon(ink, she); });
    }

    public static void Weapon(Ink ink, Sitter she) =>
        ink.At(she.Stance.Weapon.X, she.Stance.Weapon.Y, she.Stance.WeaponDegrees, 1, () => WeaponBook.Draw(ink, she));

    static void Gripping(Ink ink, Sitter she, Limb arm, float degrees)
    {
        SleeveArt.Draw(ink, she, arm);
        Fingers(ink, she, arm, degrees, () => { });
    }

    static void Fingers(Ink ink, Sitter she, Limb arm, float degrees, Action between)
    {
        var color = SleeveArt.Hand(she);
        var hand = arm.End;
        ink.At(hand.X, hand.Y, degrees, HandSize, () => Hands.Behind(ink, Wrist(arm, degrees), color));
        between();
        float side = Wrist(arm, degrees).X > 0 ? -1 : 1;
        ink.At(hand.X, hand.Y, degrees, HandSize, () => Hands.Around(ink, side, color));
    }

    /// <summary>Where the wrist is, seen from a handle that is turned.</summary>
    static SKPoint Wrist(Limb arm, float degrees)
    {
        float dx = arm.Middle.X - arm.End.X, dy = arm.Middle.Y - arm.End.Y, length = MathF.Sqrt(dx * dx + dy * dy);
        var turned = SKMatrix.CreateRotationDegrees(-degrees).MapVector(dx / length * 16, dy / length * 16);
        return new(turned.X, turned.Y);
    }

    static void Tray(Ink ink, Sitter she, Limb arm, float outward)
    {
        SleeveArt.Draw(ink, she, arm);
        ink.At(arm.End.X, arm.End.Y, 0, HandSize, () => Hands.Tray(ink, SleeveArt.Hand(she), outward));
    }

    static Limb Reach(ArmPose pose, float side) => Limb.Reach(new(54 * side, -628), new(pose.X, pose.Y), Upper, Lower);
}
