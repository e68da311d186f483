namespace Tarnwick.Game.Core;

/// <summary>What a rule says about its badge.</summary>
public enum BadgeState
{
    /// <summary>The rule has nothing to say now, and the badge stays as it is.</summary>
    Unchanged,

    Out,

    /// <summary>Lit, but only for players who have come far enough to look after their badges.</summary>
    Lit,

    /// <summary>Lit for everyone.</summary>
    Forced,
}
