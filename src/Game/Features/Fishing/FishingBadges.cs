/*
 * Pairs each fishing badge with the check that lights it and the event or saved value it is tied
 * to. The checks read saved data and the clock afresh on each call. The energy badge and the
 * herald share HasEnergy, so both keep to one threshold.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>Gifts of the fishing shop, energy that has rested, and fish that can grow.</summary>
static class FishingBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        new("Menu/Fishing/Shop", static () => Forced(Saved.fishFreeBuyCnt.Value == 0 && Setting.i_fishing_package_lock == 0 && Open("Fishing")), OnAttendance),
        new("Menu/Fishing/Month",
            static () => Lit(Saved.fishMonthPackAvail.Value == 1 && Saved.fishMonthPackBuyCnt.Value > 0 && IsAhead(Saved.fishMonthPackLimitTime)), Saved.fishMonthPackAvail, OnFishingChanged),
        new("Menu/Fishing/Energy", static () => Lit(IsFishing && HasEnergy), OnFishingChanged),
        new("Menu/Fishing/Book", static () => Lit(IsFishing && Fish.All.Any(static fish => fish.CanGrow || fish.CanBeGround)), OnFishingChanged),
    ];

    /// <summary>
    /// Energy rests by the clock alone, without a saved value changing, hence a herald beside the
    /// badge.
    /// </summary>
    public static IEnumerable<TimeHerald> Heralds => [new(static () => HasEnergy, OnFishingChanged)];

    static bool IsFishing => QuestGate.IsOpen("Fishing/Water");

    /// <summary>
    /// Half of 30: lit from 15 rested on.
    /// </summary>
    static bool HasEnergy => FishingEnergy.Rested >= FishingEnergy.MostRested / 2;

    static bool IsAhead(DB_PrefLong end) => ZtTime.Ins.GetRestOfTimeSec_ToEnd(end.Value) > 0;
}
