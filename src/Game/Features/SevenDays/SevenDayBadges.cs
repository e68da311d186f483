using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>The missions of the seven days, and what is paid for their number.</summary>
static class SevenDayBadges
{
    static SevenDayBook Days => SevenDayBook.Ins;

    public static IEnumerable<RedDotCondition> All =>
    [
        .. Days.Missions.Select(OfMission),
        .. Each(0, Days.Steps.Rows.Count - 1, static step => new($"Events/SevenDays/Steps/{step}", () => Forced(!Days.AreAllClaimed && IsNext(step)), Days.Claims)),
        // by then the window has no tab for them, so that their icon alone calls
        new("SevenDays/Last", static () => Forced(Days.AreAllClaimed && Days.Steps.Waiting > 0), Days.Claims),
    ];

    static RedDotCondition OfMission(SevenDayMission mission, int number) => new(
        $"Events/SevenDays/{mission.Day}/{number % SevenDayBook.Days}",
        () => Lit(mission.State == ClaimState.Ready && Open("SevenDays")),
        mission.Changes);

    static bool IsNext(int step) => Days.Steps.Claimed == step && Days.Steps.Waiting > 0;
}
