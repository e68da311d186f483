namespace Tarnwick.Game.Features.Summon;

/// <summary>How long the next card waits when a good thing has landed.</summary>
static class RevealPace
{
    /// <summary>Seconds by rank, N to UR.</summary>
    static readonly float[] HandGear = [0, 0, 0, .5f, 1, 0], Others = [0, 0, 0, .2f, .5f, 1];

    /// <summary>Who has summoned little is still glad about the third rank.</summary>
    const int GladUntilLevel = 6, ThirdRank = 2;
    const float Glad = .2f;

    public static float After(SummonKind kind, int rank)
    {
        if (kind != SummonKind.Weapons && kind != SummonKind.Rings) return Others[rank];
        return rank == ThirdRank && kind.Progress is { Level: <= GladUntilLevel } ? Glad : HandGear[rank];
    }
}
