namespace Tarnwick.Art.Heroines;

/// <summary>Where the hands are and how the weapon and the body lean.</summary>
public sealed record Pose(SKPoint Front, SKPoint Back, float WeaponAngle, float Lean = 0)
{
    public static readonly Pose Stand = new(new(76, -82), new(-58, -86), 30);
    public static readonly Pose Strike = new(new(82, -122), new(-66, -102), 74, 7);
}
