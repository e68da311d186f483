using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.SoulBoxes;

/// <summary>A full box.</summary>
static class SoulBoxBadges
{
    public static IEnumerable<RedDotCondition> All => [new("SoulBox", static () => Lit(SoulBox.IsFull), OnSoulTowerClearChanged)];
}
