/*
 * Lists the red dots of the growth window, each with a rule and the events that make it worth
 * asking again. One stands for the level, and one more is made for each class seal and each team.
 */
using Tarnwick.Game.Features.Characters;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>Levels that can be had in the growth window.</summary>
static class GrowthBadges
{
    /// <summary>
    /// The level needs both enough experience and an open gate. Each seal or team gets a key from
    /// its own name and is lit by its CanRise.
    /// </summary>
    public static IEnumerable<RedDotCondition> All =>
    [
        new("Growth/Level", static () => Forced(Saved.playerExp.Value >= PlayerLevel.GetExpMax() && Open("Growth/Level")), OnLevelUpChanged),
        .. ClassSeal.All.Select(static seal => new RedDotCondition($"Growth/Seals/{seal.Class}", () => Forced(seal.CanRise), OnGoodsChanged, OnMissionChanged)),
        .. TeamReinforcement.All.Select(static team => new RedDotCondition($"Growth/Teams/{team.Team}", () => Forced(team.CanRise), OnTeamReinforceChanged)),
    ];
}
