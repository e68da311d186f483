using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Sets of the collection that are complete.</summary>
static class CollectionBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        new("Menu/Collection/Heroines", static () => HasReady(CollectionEntry.Characters), OnCollectionChanged),
        new("Menu/Collection/Skills", static () => HasReady(CollectionEntry.Skills), OnCollectionChanged),
        new("Menu/Collection/Gear", static () => HasReady(CollectionEntry.Equipment), OnCollectionChanged),
    ];

    static BadgeState HasReady(CollectionEntry[] sets) => Lit(Array.Exists(sets, static set => set.canLevelUp));
}
