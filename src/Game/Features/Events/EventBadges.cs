using Tarnwick.Game.Features.Collaboration;
using Tarnwick.Game.Features.MiniGames;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Events;

/// <summary>Gifts of the events: for newcomers, for kills, for days of a collaboration, and for the mini game of these two weeks.</summary>
static class EventBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        .. Each(0, DayGifts.Newcomer.Rows.Count - 1, static gift => new($"Events/Gifts/{gift}",
            () => Forced(Open("Events/Gifts") && DayGifts.Now.StateOf(gift) == ClaimState.Ready), DayGifts.Changes)),
        .. Each(0, KillsOfDay.Free.Rows.Count - 1, static row => new($"Events/Kills/{row}",
            () => Lit(KillsOfDay.Free.StateOf(row) == ClaimState.Ready), KillsOfDay.Changes)),
        .. Each(1, CollaborationDays.Gifts.Rows.Count, static day => new($"Events/Collaboration/{day}",
            () => Forced(CollaborationDays.IsUnderWay && CollaborationDays.StateOf(day - 1) == ClaimState.Ready), CollaborationDays.Changes)),
        new("Events/MiniGame/Day", static () => OfMiniGame(static game => !game.IsPaid), OnHalfMiniEventChanged),
        new("Events/MiniGame/Missions",
            static () => OfMiniGame(static game => game.Missions.Any(static mission => mission.State == ClaimState.Ready)), OnHalfMiniEventMissionChanged, OnHalfMiniEventChanged),
    ];

    /// <summary>Only one mini game runs at a time, and its badges are the same ones.</summary>
    static BadgeState OfMiniGame(Func<MiniGame, bool> waits) => Forced(Setting.i_mini_tap_lock == 1 && waits(MiniGame.Running));
}
