using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>The nine tiers of critical hits, 0 to 8. A critical rate above 1 makes tiers certain, one after the other.</summary>
static class CriticalHit
{
    public const int None = -1;
    const int Last = 8;

    /// <summary>From this tier on, a tier takes two points of the rate.</summary>
    const int FirstWide = 6;

    /// <summary>What the draws for the tiers above the first reach up to.</summary>
    const float DrawsUpTo = 1.01f;

    public static int Draw(float rate, BattleRandom random)
    {
        if (rate <= 1) return random.Share() < rate ? 0 : None;
        float level = rate <= FirstWide ? rate - 1 : FirstWide - 1 + (rate - FirstWide) / 2;
        int certain = (int)level;
        if (certain >= Last) return Last;
        float more = level - certain;
        return more > 0 && random.Between(0, DrawsUpTo) < more ? certain + 1 : certain;
    }

    /// <summary>Each tier multiplies by those below it; what the player has added to a tier counts once.</summary>
    public static float Multiplier(int tier, PlayerStatData stats)
    {
        if (tier == None) return 1;
        float first = stats.GetCriticalDamage();
        if (tier == 0) return first;
        float sum = first * stats.GetSuperCriticalDamage();
        if (tier == 1) return sum;
        float below = Base(0, stats) * Base(1, stats);
        for (int i = 2; i < tier; i++)
        {
            float own = Base(i, stats);
            sum += below * (Full(i, stats) - own);
            below *= own;
        }
        return sum + below * Full(tier, stats);
    }

    static float Full(int tier, PlayerStatData stats) => tier switch
    {
        2 => stats.GetTrueCriticalDamage(),
        3 => stats.GetExtremeCriticalDamage(),
        4 => stats.GetTranscendenceCriticalDamage(),
        5 => stats.GetTrueTranscendenceCriticalDamage(),
        6 => stats.GetExtremeTranscendenceCriticalDamage(),
        7 => stats.GetHolyCriticalDamage(),
        _ => stats.GetRuinCriticalDamage(),
    };

    static float Base(int tier, PlayerStatData stats) => tier switch
    {
        0 => stats.CriticalDamageOriginal(),
        1 => stats.GetSuperCriticalDamageOriginal(),
        2 => stats.GetTureCriticalDamageOriginal(),
        3 => stats.GetExtremeCriticalDamageOriginal(),
        4 => stats.GetTranscendenceCriticalDamageOriginal(),
        5 => stats.GetTrueTranscendenceCriticalDamageOriginal(),
        6 => stats.GetExtremeTranscendenceCriticalDamageOriginal(),
        _ => stats.GetHolyCriticalDamageOriginal(),
    };
}
