using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Boards;

/// <summary>Growth boards whose chapters can be swept today.</summary>
static class BoardBadges
{
    public static IEnumerable<RedDotCondition> All => WorldGrowth.Boards.Select(static board => new RedDotCondition($"Menu/GrowthBoards/{board.Name}",
        () => Lit(board.CanSweep), OnSweepChanged));
}
