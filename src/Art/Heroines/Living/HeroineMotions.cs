/*
 * Builds the table of motions that FigureFilm plays by name. Each motion is a function of the
 * seconds passed: it works out a stance and lets the rig write it into the parts. The motions keep
 * no state of their own, so any moment can be painted by itself, as the still pictures do.
 */
namespace Tarnwick.Art.Heroines;

/// <summary>What a heroine of the fight can do, by name.</summary>
static class HeroineMotions
{
    public const float StepSeconds = .6f;
    const float HitSeconds = .4f, JumpSeconds = .7f, BlinkEvery = 3.4f;

    /// <param name="number">Lets heroines side by side blink at different times.</param>
    public static Dictionary<string, Motion> For(HeroineRig rig, int number)
    {
        var attacks = AttackMoves.For(rig.Grip.Attack);
        // The time is cut off at the end of the attack, so a motion that runs on stays in the
        // resting stance.
        Motion Attack(int which) => (seconds, parts) =>
            rig.Pose(parts, attacks[which].At(Math.Min(1, seconds / AttackMove.Seconds), rig.Rest), seconds);

        return new()
        {
            ["idle"] = (seconds, parts) => rig.Pose(parts, rig.Rest, seconds, Blink(seconds, number)),
            ["walk"] = (seconds, parts) => Walk(rig, seconds, parts),
            ["hover"] = (seconds, parts) => Hover(rig, seconds, parts, Blink(seconds, number)),
            ["attack"] = (seconds, parts) => Attack((int)(seconds / AttackMove.Seconds) % 3)(seconds % AttackMove.Seconds, parts),
            ["attack0"] = Attack(0),
            ["attack1"] = Attack(1),
            ["attack2"] = Attack(2),
            ["pose"] = (seconds, parts) => rig.Pose(parts, ShowWeapon(rig), seconds, Blink(seconds, number)),
            ["hit"] = (seconds, parts) => Hit(rig, seconds, parts),
            ["cheer"] = (seconds, parts) => Cheer(rig, seconds, parts),
        };
    }

    /// <summary>
    /// Eyes are shut for the last .13 of every 3.4 seconds. The number shifts the clock by less
    /// than 2 seconds: for 28 it is 10.36 % 2 = .36, so the first blink comes at about 2.91.
    /// </summary>
    static Lids Blink(float seconds, int number) => (seconds + number * .37f % 2) % BlinkEvery > BlinkEvery - .13f ? Lids.Closed : Lids.Open;

    /// <summary>She holds up what she fights with, beside her face.</summary>
    static Stance ShowWeapon(HeroineRig rig) => rig.Grip.Attack == Attack.Shoot
        ? new(-46, -8, 30, -3, 6)
        : new(-56, 18 - rig.Grip.Forward, 40, -3, 4);

    static void Walk(HeroineRig rig, float seconds, Span<PartPose> parts)
    {
        // The body rises twice in each cycle, once for either leg. At .15 seconds step is 1:
        // stride 27, body up by 9, and the free arm at -12 against the weapon arm at 1.
        float step = MathF.Sin(seconds / StepSeconds * MathF.Tau), bounce = MathF.Abs(step);
        rig.Pose(parts, rig.Rest with { Arm = -8 + 9 * step, FreeArm = 12 - 24 * step, Lean = 4, Y = -9 * bounce, Stride = 27 * step }, seconds);
    }

    static void Hover(HeroineRig rig, float seconds, Span<PartPose> parts, Lids lids)
    {
        float wave = MathF.Sin(seconds * 2.2f);
        rig.Pose(parts, rig.Rest with { FreeArm = 26 + 5 * wave, Y = -22 + 8 * wave, Stride = 9 }, seconds, lids);
        rig.HideShadow(parts);
    }

    static void Hit(HeroineRig rig, float seconds, Span<PartPose> parts)
    {
        // Stops at 0, because squaring a negative value would bring the pain back after .4
        // seconds. Halfway, .5 becomes .25, so she recovers quickly at first.
        float hurt = Math.Max(0, 1 - seconds / HitSeconds);
        hurt *= hurt;
        rig.Pose(parts, Stance.Between(rig.Rest, new(-40, rig.Rest.Blade - 24, 62, -17, -24, -6, -14), hurt), seconds, Lids.Hurt);
    }

    static void Cheer(HeroineRig rig, float seconds, Span<PartPose> parts)
    {
        float jump = MathF.Abs(MathF.Sin(seconds / JumpSeconds * MathF.PI));
        // The rig adds grip.Forward back to the blade, so every weapon ends up at the same 16
        // degrees, however it points when aimed.
        rig.Pose(parts, new(-78 + 10 * jump, -rig.Grip.Forward + 16, 96 + 14 * jump, -3, 0, -38 * jump, 14 * jump), seconds, Lids.Happy);
    }
}
