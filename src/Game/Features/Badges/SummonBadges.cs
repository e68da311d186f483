using Tarnwick.Game.Features.Summon;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>Rewards for summon levels and for the draws of a pick-up, and summons that an ad pays.</summary>
static class SummonBadges
{
    const int HeroineRewards = 6, LastGearReward = 11, PickUpRewards = 8, LastAd = 5, FirstChosenPickUp = 1000;

    /// <summary>The last reward of weapons and rings can be had again for as much experience.</summary>
    const int RepeatedExp = 5000;

    public static IEnumerable<RedDotCondition> All =>
    [
        .. Each(0, HeroineRewards - 1, static row => new($"Summon/Heroines/Rewards/{row}",
            () => Lit(Saved.summonCharacterRewardStep.Value + 1 == row && SummonLevel.GetSummonLevel() > row + 1), OnSummonRewardChanged)),
        .. PickUp("PickUp1", Saved.pickupRwdCnt0, Saved.pickupBuyCnt0, static () => Setting.i_pickup_idx_1 != -1, Draws),
        .. PickUp("PickUp2", Saved.pickupRwdCnt1, Saved.pickupBuyCnt1, static () => Setting.i_pickup_idx_2 != -1, Draws),
        .. PickUp("PickUp3", Saved.pickupRwdCnt2, Saved.pickupBuyCnt2, static () => Setting.i_pickup_idx_3 != -1, DrawsOfEvent),
        .. PickUp("Chosen", Saved.pickupRwdCnt3, Saved.pickupBuyCnt3, static () => Setting.i_pickup_idx_2 >= FirstChosenPickUp, Draws),
        .. Gear("Weapons", Saved.summonWeaponRewardStep, Saved.weaponSummonLevel, Saved.weaponSummonExp, Saved.weaponAdsWatchCount, Saved.weaponAdsTime),
        .. Gear("Rings", Saved.summonAccessoryRewardStep, Saved.ringSummonLevel, Saved.ringSummonExp, Saved.ringAdsWatchCount, Saved.ringAdsTime),
    ];

    static IEnumerable<RedDotCondition> PickUp(string name, DB_PrefInt claimed, DB_PrefInt drawn, Func<bool> runs, Func<int, int> goal) =>
        Each(0, PickUpRewards - 1, row => new($"Summon/Heroines/{name}/{row}",
            () => Lit(claimed.Value + 1 == row && runs() && drawn.Value >= goal(row)), OnSummonRewardChanged, OnGoodsChanged));

    static int Draws(int row) => row <= 5 ? 1500 * (row + 1) : 3000 * row - 6000;

    static int DrawsOfEvent(int row) => row <= 3 ? 1000 * (row + 1) : 2000 * row - 2000;

    static IEnumerable<RedDotCondition> Gear(string name, DB_PrefInt claimed, DB_PrefInt level, DB_PrefInt exp, DB_PrefInt ads, DB_PrefLong nextAd)
    {
        return Each(0, LastGearReward, row => new($"Summon/Gear/{name}/Rewards/{row}", () => Lit(claimed.Value + 1 == row && IsReached(row)), OnSummonRewardChanged))
            .Append(new($"Summon/Gear/{name}/Ad", () => Lit(ads.Value <= LastAd && Now >= nextAd.Value), OnDiamondChanged));

        bool IsReached(int row) => row < LastGearReward ? level.Value > row : level.Value == LastGearReward && exp.Value >= RepeatedExp;
    }

    static long Now => RunningGame.Current.Get<WallClock>().UtcNow.LocalDateTime.Ticks;
}
