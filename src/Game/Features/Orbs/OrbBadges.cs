using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>Chapters that can be swept for orbs, stones that wait, and the free pack.</summary>
static class OrbBadges
{
    const int StageOfOrbs = 1400;

    public static IEnumerable<RedDotCondition> All =>
    [
        new("Menu/GrowthBoards/Orbs/Sweep", static () => Lit(WorldGrowth.Orbs.CanSweep), OnSweepChanged),
        new("Menu/GrowthBoards/Orbs/Stones", static () => Lit(OrbStones.AreWaiting && Stage >= StageOfOrbs), OnSweepChanged),
        new("Menu/GrowthBoards/Orbs/Shop", static () => Forced(Saved.buyCntOrbFreePack.Value == 0 && Stage >= StageOfOrbs), Saved.buyCntOrbFreePack),
    ];
}
