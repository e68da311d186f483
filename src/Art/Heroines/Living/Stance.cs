namespace Tarnwick.Art.Heroines;

/// <summary>
/// How a heroine holds herself at a moment. Arms turn from where they hang; the weapon's angle counts from where it
/// points at the enemy, negative is raised.
/// </summary>
readonly record struct Stance(float Arm, float Blade, float FreeArm = 0, float Lean = 0, float X = 0, float Y = 0, float Stride = 0)
{
    public static Stance Between(in Stance a, in Stance b, float t) => new(
        Mix(a.Arm, b.Arm, t), Mix(a.Blade, b.Blade, t), Mix(a.FreeArm, b.FreeArm, t), Mix(a.Lean, b.Lean, t),
        Mix(a.X, b.X, t), Mix(a.Y, b.Y, t), Mix(a.Stride, b.Stride, t));

    static float Mix(float a, float b, float t) => a + (b - a) * t;
}
