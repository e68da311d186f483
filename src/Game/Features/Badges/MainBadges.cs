using Tarnwick.Game.Features.Fishing;
using Tarnwick.Game.Features.Roulette;
using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>What has a mark or a tile of its own: mail, attendance, roulette, soul box, the friend, ranking, boosts, fishing.</summary>
static class MainBadges
{
    const int Days = 28, SoulsOfBox = 5;

    public static IEnumerable<RedDotCondition> Mail => [new("Mail", static () => Forced(Saved.mailCount > 0), OnMailChanged)];

    public static IEnumerable<RedDotCondition> Attendance =>
    [
        new("Days28/Gift", static () => Lit(Saved.attendanceDayRwdCnt.Value < Math.Min(Saved.attendanceDay.Value, Days)), OnAttendance),
        new("Days28/NewRound", static () => Forced(Saved.attendanceDayRwdCnt.Value >= Days && Saved.attendanceDay.Value >= Days), OnAttendance),
    ];

    public static IEnumerable<RedDotCondition> Roulette => [new("Roulette", static () => Forced(CanSpin()), OnRouletteChanged)];

    public static IEnumerable<RedDotCondition> SoulBox =>
        [new("SoulBox", static () => Lit(Saved.repeatBoxSoulTowerCnt.Value >= SoulsOfBox), OnSoulTowerClearChanged)];

    public static IEnumerable<RedDotCondition> Friend =>
    [
        .. AffinityGift.All.Select(static gift => new RedDotCondition($"Friend/{gift.Step}", () => Forced(gift.IsReady), Saved.npcDialogueCnt, Saved.npcDialogueRewardCnt)),
        new("Friend/Choice", static () => Forced(FriendsChoice.IsReady), Saved.npcDialogueCnt, Saved.npcDialogueRewardCnt),
    ];

    public static IEnumerable<RedDotCondition> Ranking =>
        [new("Menu/Ranking", static () => Lit(Saved.stgRewardCnt.Value == 1), OnMissionChanged, OnAttendance)];

    public static IEnumerable<RedDotCondition> Boosts => Boost.All.Select(static boost => new RedDotCondition($"Menu/Boosts/{boost.Name}",
        () => Lit(boost.CanBegin && Open("Boosts")), OnBuffChanged, OnAttendance));

    public static IEnumerable<RedDotCondition> Fishing =>
    [
        new("Menu/Fishing/Shop", static () => Forced(Saved.fishFreeBuyCnt.Value == 0 && Open("Fishing")), OnAttendance),
        new("Menu/Fishing/Month",
            static () => Lit(Saved.fishMonthPackAvail.Value == 1 && Saved.fishMonthPackBuyCnt.Value > 0 && IsAhead(Saved.fishMonthPackLimitTime)), Saved.fishMonthPackAvail, OnFishingChanged),
        new("Menu/Fishing/Energy", static () => Lit(IsFishing && FishingEnergy.Rested >= FishingEnergy.MostRested / 2), OnFishingChanged),
        new("Menu/Fishing/Book", static () => Lit(IsFishing && Fish.All.Any(static fish => fish.CanGrow || fish.CanBeGround)), OnFishingChanged),
    ];

    static bool IsFishing => RunningGame.Current.Get<Openings>().IsOpen("Fishing/Water");

    static bool CanSpin() => Open("Roulette") && Wheel.IsReady;

    static bool IsAhead(DB_PrefLong end) => ZtTime.Ins.GetRestOfTimeSec_ToEnd(end.Value) > 0;
}
