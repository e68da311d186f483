namespace Tarnwick.Game.Features.Summon;

/// <summary>What the player has saved about her summons of weapons, or of rings.</summary>
readonly record struct HandGearCounts
{
    public required (DB_PrefInt Seed, DB_PrefInt Draws) Luck { get; init; }
    public required (DB_PrefInt ByDiamonds, DB_PrefInt ByTickets) Made { get; init; }
    public required DB_PrefInt Level { get; init; }
    public required DB_PrefInt Exp { get; init; }

    /// <summary>For missions: ever, and in the first seven days.</summary>
    public required (DB_PrefInt Ever, DB_PrefInt OfSevenDays) Missions { get; init; }

    public required DB_PrefInt Claimed { get; init; }
    public required (DB_PrefInt Seed, DB_PrefInt Draws) RewardLuck { get; init; }

    /// <summary>The ads that were watched for it today, and ever.</summary>
    public required (DB_PrefInt Today, DB_PrefInt Ever) Ads { get; init; }

    public required DB_PrefLong NextAd { get; init; }

    public static HandGearCounts OfWeapons(DB_PlayerGameData player) => new()
    {
        Luck = (player.weaponSummonSeedValue, player.weaponSummonSeedCount),
        Made = (player.sumWeaponDiamondSummonCount, player.sumWeaponTicketSummonCount),
        Level = player.weaponSummonLevel,
        Exp = player.weaponSummonExp,
        Missions = (player.repeatSummonWeapon, player.sevenWeaponSumCnt),
        Claimed = player.summonWeaponRewardStep,
        RewardLuck = (player.weaponSummonLevelSeedValue, player.weaponSummonLevelSeedCount),
        Ads = (player.weaponAdsWatchCount, player.weaponAdsViewCnt),
        NextAd = player.weaponAdsTime,
    };

    public static HandGearCounts OfRings(DB_PlayerGameData player) => new()
    {
        Luck = (player.accessorySummonSeedValue, player.accessorySummonSeedCount),
        Made = (player.sumRingDiamondSummonCount, player.sumRingTicketSummonCount),
        Level = player.ringSummonLevel,
        Exp = player.ringSummonExp,
        Missions = (player.repeatSummonAccessory, player.sevenRingSumCnt),
        Claimed = player.summonAccessoryRewardStep,
        RewardLuck = (player.ringSummonLevelSeedValue, player.ringSummonLevelSeedCount),
        Ads = (player.ringAdsWatchCount, player.ringAdsViewCnt),
        NextAd = player.ringAdsTime,
    };
}
