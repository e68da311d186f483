using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Fate;

/// <summary>Fate: material for a level or a star, empty places for its skills, and copies of heroines that nobody needs any more.</summary>
static class FateBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        new("Menu/Fate/Growth/UseAll", static () => Lit(FateGrowth.CanFill()), OnFateChanged),
        new("Menu/Fate/Growth/Star", static () => Lit(FateStars.CanLight), OnFateChanged),
        .. Each(0, FateSkills.Stars.Count - 1, static place => new($"Menu/Fate/Growth/Skills/{place}", () => Lit(FateSkills.IsEmpty(place)), OnFateChanged)),
        new("Menu/Fate/Disassembly", static () => Forced(Disassembly.HasSurplus()), OnFateChanged, OnCharacterChanged),
    ];
}
