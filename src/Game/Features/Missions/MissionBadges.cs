using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Missions;

/// <summary>One badge a board of missions; any goal that is met lights it.</summary>
static class MissionBadges
{
    public static IEnumerable<RedDotCondition> All =>
        MissionBoard.All.Select(static board => new RedDotCondition(board.Badge, () => Lit(board.Calls), OnMissionChanged, OnAttendance));
}
