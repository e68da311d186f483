/*
 * Describes attacks as three key stances and blends between them over time. HeroineMotions picks a
 * table by kind of attack with For, then asks one of its moves for the stance at each moment
 * through At, and the rig turns that stance into places of parts. A move leaves the resting stance
 * and comes back to it, so attacks can follow one another without a jump in the stance.
 */
namespace Tarnwick.Art.Heroines;

/// <summary>An attack: she gathers, strikes and lets it swing out.</summary>
readonly record struct AttackMove(Stance Gather, Stance Strike, Stance Follow)
{
    /// <summary>
    /// StrikeAt is the share of the time at which the strike stance is reached in full: .4 * .44 =
    /// .176 seconds, the moment the still attack pictures show.
    /// </summary>
    public const float Seconds = .44f, StrikeAt = .4f;
    const float GatherAt = .2f, FollowAt = .62f;

    /// <param name="part">How much of the attack has passed, 0 to 1.</param>
    public Stance At(float part, in Stance rest) => part switch
    {
        < GatherAt => Stance.Between(rest, Gather, Soft(part / GatherAt)),
        < StrikeAt => Stance.Between(Gather, Strike, Fast((part - GatherAt) / (StrikeAt - GatherAt))),
        < FollowAt => Stance.Between(Strike, Follow, Soft((part - StrikeAt) / (FollowAt - StrikeAt))),
        _ => Stance.Between(Follow, rest, Soft((part - FollowAt) / (1 - FollowAt))),
    };

    /// <summary>
    /// Starts and ends at speed zero, so the stance doesn't jerk where two phases meet.
    /// </summary>
    static float Soft(float t) => t * t * (3 - 2 * t);

    /// <summary>
    /// Starts at full speed and slows into the strike. At part .3 the phase is half over, but
    /// Fast(.5) = .75: the arm of the first swing is already at -122 + .75 * 86 = -57.5.
    /// </summary>
    static float Fast(float t) => 1 - (1 - t) * (1 - t);
}

/// <summary>Three attacks for each way to use a weapon.</summary>
static class AttackMoves
{
    /// <summary>
    /// Numbers follow the order of Stance: arm, blade, free arm, lean, x, y, stride; those left out
    /// are 0. Each table needs three moves, since the motions ask for 0 to 2.
    /// </summary>
    static readonly AttackMove[] Swings =
    [
        new(new(-122, -150, 20, -8, -10), new(-36, 6, 48, 11, 24, 0, 16), new(-14, 30, 42, 9, 22, 0, 14)),
        new(new(26, 70, -8, 9, -4), new(-80, -50, 56, -9, 20, -20, -18), new(-94, -76, 50, -7, 18, -18, -12)),
        new(new(-66, -190, 30, -12, -14, 0, -10), new(-48, -6, 62, 15, 38, -6, 24), new(-26, 20, 50, 12, 36, 0, 22)),
    ];

    static readonly AttackMove[] Thrusts =
    [
        new(new(34, -2, -20, -7, -18), new(-46, 0, 56, 10, 24, 0, 24), new(-40, 2, 48, 8, 20, 0, 20)),
        new(new(-84, -10, 20, -6, -10), new(-62, 14, 64, 12, 30, -36, -18), new(-50, 18, 54, 10, 28, -16, -10)),
        new(new(30, 26, -10, 8, -8), new(-66, -26, 40, -6, 30, -4, 20), new(-72, -32, 36, -6, 26, 0, 16)),
    ];

    static readonly AttackMove[] Shots =
    [
        new(new(-46, 0, 24, 2, 4), new(-54, -14, 36, -7, -12, 0, 12), new(-48, -4, 28, -2, -6, 0, 8)),
        new(new(-64, -22, 30, -3, 0), new(-74, -38, 44, -10, -12, -10, -12), new(-64, -24, 34, -5, -8, 0, -6)),
        new(new(-34, 6, 20, 8, 8, 0, 18), new(-42, -6, 30, 2, -4, 0, 24), new(-36, 4, 24, 6, 2, 0, 20)),
    ];

    static readonly AttackMove[] Spells =
    [
        new(new(14, 6, -6, 5, -4), new(-52, -36, 76, -5, 18, -18, -10), new(-48, -30, 66, -4, 14, -10, -6)),
        new(new(-84, -60, 30, -7, -8), new(-46, 14, 44, 10, 22, 0, 16), new(-40, 8, 36, 7, 18, 0, 12)),
        new(new(-20, -20, 12, 0, 0, 4), new(-44, -20, 92, 3, 16, -26, 12), new(-46, -18, 78, 2, 10, -12, 8)),
    ];

    public static AttackMove[] For(Attack attack) => attack switch
    {
        Attack.Swing => Swings,
        Attack.Thrust => Thrusts,
        Attack.Shoot => Shots,
        _ => Spells,
    };
}
