using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Skills;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>Heroines who wait for something, places without a supporter, skills that can grow, and sets that are complete.</summary>
static class HeroineBadges
{
    /// <summary>Before these, an empty place or a new face is no news.</summary>
    public static IEnumerable<RedDotCondition> All =>
    [
        new("Heroines/List/New", static () => Forced(Open("Heroines/New") && HasNewcomer()), OnCharacterChanged, OnCollectionChanged, OnDiamondChanged),
        .. Each(0, SupportPlaces.Count - 1, static place => new($"Heroines/List/Supporter/{place}",
            () => Lit(Saved.subCharacterEquipArr[place].Own == -1 && Open("Heroines/Supporters") && SupportPlaces.IsOpen(place)), OnCharacterChanged)),
        .. Each(0, Saved.skillLevel.Length - 1, static skill => new($"Heroines/Skills/{skill}",
            () => Lit(SkillGrowth.LevelOf(skill) < SkillGrowth.MaxLevel && SkillGrowth.CopiesOf(skill) >= SkillGrowth.Need(skill)), OnSkillCountChanged)),
    ];

    public static IEnumerable<RedDotCondition> Collection =>
    [
        new("Menu/Collection/Heroines", static () => HasReady(CollectionEntry.Characters), OnCollectionChanged),
        new("Menu/Collection/Skills", static () => HasReady(CollectionEntry.Skills), OnCollectionChanged),
        new("Menu/Collection/Gear", static () => HasReady(CollectionEntry.Equipment), OnCollectionChanged),
    ];

    static BadgeState HasReady(CollectionEntry[] sets) => Lit(Array.Exists(sets, static set => set.canLevelUp));

    /// <summary>Somebody whose first reward has not been taken.</summary>
    static bool HasNewcomer()
    {
        for (int i = 0; i < DB_PlayerGameData.characterAllCount; i++)
            if (CharacterInfo.IsOwned(i) && Saved.characterFirstRwdArr[i].Value == 0) return true;
        return false;
    }
}
