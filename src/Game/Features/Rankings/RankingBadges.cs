using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>The reward for the place that the player had.</summary>
static class RankingBadges
{
    public static IEnumerable<RedDotCondition> All => [new("Menu/Ranking", static () => Lit(Saved.stgRewardCnt.Value == 1), OnMissionChanged, OnAttendance)];
}
