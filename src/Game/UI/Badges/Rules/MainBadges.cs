using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Quests;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.UI.Badges.RuleWords;

namespace Tarnwick.Game.UI.Badges;

/// <summary>What has a mark or a tile of its own: mail, attendance, roulette, soul box, the friend, ranking, boosts, fishing.</summary>
static class MainBadges
{
    const int Days = 28, QuestOfRoulette = 142, SoulsOfBox = 5, QuestOfBoosts = 18, BoostsOfDay = 3, BoughtForGood = 2, StageOfFishing = 100;

    static readonly (int Claimed, int Affinity)[] FriendGifts = GameTable.Open("badge-npc-rewards.csv")
        .Read(static row => (row.Int("npcDialogueRewardCnt"), row.Int("npcDialogueNumber")));

    public static IEnumerable<RedDotCondition> Mail => [new("Mail", static () => Forced(Player.mailCount > 0), OnMailChanged)];

    public static IEnumerable<RedDotCondition> Attendance =>
    [
        new("Days28/Gift", static () => Lit(Player.attendanceDayRwdCnt.Value < Math.Min(Player.attendanceDay.Value, Days)), OnAttendance),
        new("Days28/NewRound", static () => Forced(Player.attendanceDayRwdCnt.Value >= Days && Player.attendanceDay.Value >= Days), OnAttendance),
    ];

    public static IEnumerable<RedDotCondition> Roulette => [new("Roulette", static () => Forced(CanSpin()), OnRouletteChanged)];

    public static IEnumerable<RedDotCondition> SoulBox =>
        [new("SoulBox", static () => Lit(Player.repeatBoxSoulTowerCnt.Value >= SoulsOfBox), OnSoulTowerClearChanged)];

    public static IEnumerable<RedDotCondition> Friend => Each(0, FriendGifts.Length - 1, static gift => new($"Friend/{gift}",
        () => Forced(IsNext(FriendGifts[gift])), OnGoodsChanged));

    public static IEnumerable<RedDotCondition> Ranking =>
        [new("Menu/Ranking", static () => Lit(Player.stgRewardCnt.Value == 1), OnMissionChanged, OnAttendance)];

    public static IEnumerable<RedDotCondition> Boosts =>
    [
        Boost("Damage", Player.damageBuffCount, Player.getDamageBuffTime),
        Boost("Gold", Player.goldBuffCount, Player.getGoldBuffTime),
        Boost("Exp", Player.expBuffCount, Player.getExpBuffTime),
        Boost("Items", Player.itemBuffCount, Player.getItemBuffTime),
    ];

    public static IEnumerable<RedDotCondition> Fishing =>
    [
        new("Menu/Fishing/Shop", static () => Forced(Player.fishFreeBuyCnt.Value == 0 && Stage >= StageOfFishing), OnAttendance),
        new("Menu/Fishing/Month",
            static () => Lit(Player.fishMonthPackAvail.Value == 1 && Player.fishMonthPackBuyCnt.Value > 0 && IsAhead(Player.fishMonthPackLimitTime)), OnFishingChanged),
    ];

    static bool IsNext((int Claimed, int Affinity) gift) =>
        Player.npcDialogueRewardCnt.Value == gift.Claimed && QuestManager.instance.npcDialogueNumber >= gift.Affinity;

    static bool CanSpin() => Quest >= QuestOfRoulette && !IsAhead(Player.rTime) && Player.rRwdCnt.Value < Settings.i_roulette_normal_cnt + Settings.i_roulette_ad_cnt;

    static bool IsAhead(DB_PrefLong end) => ZtTime.Ins.GetRestOfTimeSec_ToEnd(end.Value) > 0;

    static RedDotCondition Boost(string name, DB_PrefInt taken, DB_PrefInt left) => new($"Menu/Boosts/{name}",
        () => Lit(taken.Value < BoostsOfDay && left.Value == 0 && Quest >= QuestOfBoosts && Player.infinityBuff.Value < BoughtForGood), OnBuffChanged);
}
