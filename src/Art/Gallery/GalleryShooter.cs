using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Gallery;

/// <summary>Dolly with her cork gun. She stands around her feet and turns arm and gun towards what she aims at.</summary>
public static class GalleryShooter
{
    /// <summary>Directions of her gun, from straight ahead upwards, and the degrees between two.</summary>
    public const int Aims = 8;
    public const float DegreesAnAim = 10;

    const int She = 59;
    const float Lowest = 6, ArmAtLowest = -48, ArmADegree = .55f;

    static readonly HeroineRig Rig = HeroineRig.Of(She);

    /// <summary>What she points at, in degrees; upwards is negative.</summary>
    public static float DegreesOf(int aim) => Lowest - aim * DegreesAnAim;

    public static int AimFor(float degrees) => Math.Clamp((int)MathF.Round((Lowest - degrees) / DegreesAnAim), 0, Aims - 1);

    /// <param name="isBack">The shot has pushed her back.</param>
    public static Picture Aiming(int aim, bool isBack = false) => Posed(
        new(ArmAtLowest + DegreesOf(aim) * ArmADegree, DegreesOf(aim), 30, isBack ? -7 : -4, isBack ? -4 : 0, 0, 10), Lids.Open);

    /// <summary>She has hit a friend.</summary>
    public static Picture Sorry { get; } = Posed(new(-20, 40, 60, 5), Lids.Hurt);

    public static Picture Happy { get; } = Posed(new(-100, -70, 70, -3, 0, -20, 14), Lids.Happy);

    static Picture Posed(Stance stance, Lids lids) => Rig.Still(stance, .3f, lids);
}
