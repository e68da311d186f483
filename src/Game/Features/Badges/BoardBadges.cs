using Tarnwick.Game.Features.Orbs;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>The growth boards, whose chapters can be swept once a day.</summary>
static class BoardBadges
{
    const int StageOfOrbs = 1400;

    public static IEnumerable<RedDotCondition> All =>
    [
        .. WorldGrowth.Boards.Select(static board => Sweep(board.Name, board)),
    ];

    public static IEnumerable<RedDotCondition> Orbs =>
    [
        Sweep("Orbs/Sweep", WorldGrowth.Orbs),
        new("Menu/GrowthBoards/Orbs/Stones", static () => Lit(OrbStones.AreWaiting && Stage >= StageOfOrbs), OnSweepChanged),
        new("Menu/GrowthBoards/Orbs/Shop", static () => Forced(Saved.buyCntOrbFreePack.Value == 0 && Stage >= StageOfOrbs), Saved.buyCntOrbFreePack),
    ];

    static RedDotCondition Sweep(string name, WorldGrowth growth) => new($"Menu/GrowthBoards/{name}", () => Lit(growth.CanSweep), OnSweepChanged);
}
