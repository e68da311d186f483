namespace Tarnwick.Game.Core;

/// <summary>What a rule says about its badge.</summary>
public enum BadgeState
{
    Out,

    /// <summary>Lit, but only for players who have come far enough to look after their badges.</summary>
    Lit,

    /// <summary>Lit for everyone.</summary>
    Forced,
}
