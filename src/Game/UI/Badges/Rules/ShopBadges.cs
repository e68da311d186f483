using Tarnwick.Game.Battle.Stage;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.Purchases;
using static Tarnwick.Game.UI.Badges.RuleWords;

namespace Tarnwick.Game.UI.Badges;

/// <summary>What the shop gives for nothing, and what a purchase still owes.</summary>
static class ShopBadges
{
    const int FirstQuest = 18, SummonLevelOfSpecial = 6, BonusDays = 3, PurchaseDays = 7;

    public static IEnumerable<RedDotCondition> All =>
    [
        new("Shop/Diamonds/Free", static () => Forced(Player.buyCntDiaFreePack.Value == 0 && Quest >= FirstQuest), OnDiamondChanged),
        new("Shop/Packages/Free", static () => Forced(Player.buyCntFreePack0.Value == 0 && Quest >= FirstQuest), OnGoodsChanged),
        new("Shop/Special/Free",
            static () => Lit(Player.buyCntFreePack1.Value == 0 && GameManager.instance?.GetSummonLevel() >= SummonLevelOfSpecial), OnGoodsChanged),
        new("Shop/Special2/Free", static () => Lit(Player.buyCntFreePack2.Value == 0), OnGoodsChanged),
        new("Shop/Events/Free", static () => Lit(Player.eventSeolPackBuyCnt0.Value == 0), OnAttendance),
        new("Shop/Monthly/Supply",
            static () => Lit(Player.availMonthSupplyPack.Value == 1 && Player.buyCntMonthSupplyPack.Value > 0), OnAttendance, OnPurchaseItemUIUpdate),
        new("Shop/Monthly/Summon",
            static () => Lit(Player.availMonthSummonPack.Value == 1 && Player.buyCntMonthSummonPack.Value > 0), OnAttendance, OnPurchaseItemUIUpdate),
        new("Shop/FirstPurchase/Bonus", static () => Lit(HasBonus()), OnAttendance, OnPurchaseItemUIUpdate),
        .. Each(1, PurchaseDays, static day => new($"Shop/Packages/PurchaseDays/{day}", () => Forced(IsPurchaseDay(day)), OnSevenBuyChanged)),
    ];

    static bool HasBonus() => Player.vipAcc.Value > 0 && Player.bonusGetCnt.Value < Math.Min(Player.bonusAttDate.Value, BonusDays);

    static bool IsPurchaseDay(int day) =>
        Player.sevenBuyRwdCnt.Value + 1 == day && Player.sevenBuyEventCnt.Value >= day && Player.sevenBuyLimitTime_Client.Value >= 1;
}
