using Tarnwick.Game.Features.Summon;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.Purchases;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Shop;

/// <summary>What the shop gives for nothing, and what a purchase still owes.</summary>
static class ShopBadges
{
    const int SummonLevelOfSpecial = 6, BonusDays = 3;

    public static IEnumerable<RedDotCondition> All =>
    [
        new("Shop/Diamonds/Free", static () => Forced(Saved.buyCntDiaFreePack.Value == 0 && Open("Shop/Free")), Saved.buyCntDiaFreePack),
        new("Shop/Packages/Free", static () => Forced(Saved.buyCntFreePack[0].Value == 0 && Open("Shop/Free")), Saved.buyCntFreePack[0]),
        new("Shop/Special/Free",
            static () => Lit(Saved.buyCntFreePack[1].Value == 0 && SummonLevel.GetSummonLevel() >= SummonLevelOfSpecial), Saved.buyCntFreePack[1], OnSummonRewardChanged),
        new("Shop/Special2/Free", static () => Lit(Saved.buyCntFreePack[2].Value == 0), Saved.buyCntFreePack[2]),
        new("Shop/Events/Free", static () => Lit(Saved.eventSeolPackBuyCnt[0].Value == 0 && ShopTab.HasEvents), Saved.eventSeolPackBuyCnt[0], OnAttendance),
        new("Shop/Monthly/Supply",
            static () => Lit(Saved.availMonthSupplyPack.Value == 1 && Saved.buyCntMonthSupplyPack.Value > 0), OnAttendance, OnPurchaseItemUIUpdate),
        new("Shop/Monthly/Summon",
            static () => Lit(Saved.availMonthSummonPack.Value == 1 && Saved.buyCntMonthSummonPack.Value > 0), OnAttendance, OnPurchaseItemUIUpdate),
        new("Shop/FirstPurchase/Bonus", static () => Lit(HasBonus()), OnAttendance, OnPurchaseItemUIUpdate),
        .. Each(1, PurchaseDays.Rewards.Count, static day => new($"Shop/Packages/PurchaseDays/{day}", () => Forced(PurchaseDays.CanClaim(day)), OnSevenBuyChanged)),
    ];

    static bool HasBonus() => Saved.vipAcc.Value > 0 && Saved.bonusGetCnt.Value < Math.Min(Saved.bonusAttDate.Value, BonusDays);
}
