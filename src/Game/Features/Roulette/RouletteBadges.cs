/*
 * Ties the roulette's red dot and its herald to Wheel.IsReady and the OnRouletteChanged event; the
 * dot also asks whether the roulette is open.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>A spin that can be had now.</summary>
static class RouletteBadges
{
    public static IEnumerable<RedDotCondition> All => [new("Roulette", static () => Forced(Open("Roulette") && Wheel.IsReady), OnRouletteChanged)];

    public static IEnumerable<TimeHerald> Heralds => [new(static () => Wheel.IsReady, OnRouletteChanged)];
}
