using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Essence;

/// <summary>Worlds whose essence can rise, and those that have tickets to give.</summary>
static class EssenceBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        .. WorldEssence.All.Select(static essence => new RedDotCondition($"Menu/Essence/{essence.World}", () => Lit(essence.CanRise), OnEssenceChanged)),
        .. WorldEssence.All.Where(static essence => essence.Tickets != null)
            .Select(static essence => new RedDotCondition($"Menu/Essence/Reward/{essence.World}", () => Forced(essence.CanClaim), OnEssenceChanged)),
    ];
}
