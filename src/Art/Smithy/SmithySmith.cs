using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Smithy;

/// <summary>Hilda with her hammer, in still pictures. She stands around her feet; the anvil is to her right.</summary>
public static class SmithySmith
{
    /// <summary>She is larger than she was drawn.</summary>
    public const float Size = 1.3f;

    /// <summary>How far from the anvil she stands to hit its middle.</summary>
    public const float Reach = 322;

    /// <summary>Pictures of one breath.</summary>
    public const int Breaths = 4;

    const int She = 10;
    const float BreathSeconds = 2.4f;

    static readonly HeroineRig Rig = HeroineRig.Of(She);

    /// <summary>She waits by the fire.</summary>
    public static Picture Waits(int breath) => Posed(new(0, Rig.Rest.Blade, 4, Swing(breath)), breath, Lids.Open);

    /// <summary>The hammer is up.</summary>
    public static Picture Aims(int breath) => Posed(new(-92 + 2 * Swing(breath), -96, 24, -5, -6, 0, 8), breath, Lids.Open);

    public static Picture Strikes { get; } = Struck(Lids.Open);
    public static Picture Triumphs { get; } = Struck(Lids.Happy);
    public static Picture Winces { get; } = Struck(Lids.Hurt);
    public static Picture Cheers { get; } = Posed(new(-100, -70, 110, 0, 0, -16, 12), 1, Lids.Happy);

    static Picture Struck(Lids lids) => Posed(new(-36, 6, 52, 12, 20, 0, 18), 0, lids);

    static float Swing(int breath) => 2 * MathF.Sin(MathF.Tau * breath / Breaths);

    static Picture Posed(Stance stance, int breath, Lids lids) => Rig.Still(stance, breath * BreathSeconds / Breaths, lids);
}
