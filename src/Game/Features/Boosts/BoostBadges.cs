using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Boosts;

/// <summary>Boosts that can begin.</summary>
static class BoostBadges
{
    public static IEnumerable<RedDotCondition> All => Boost.All.Select(static boost => new RedDotCondition($"Menu/Boosts/{boost.Name}",
        () => Lit(boost.CanBegin && Open("Boosts")), OnBuffChanged, OnAttendance));
}
