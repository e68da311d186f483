using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.RuleWords;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Heroines whose first reward waits, and places without a supporter.</summary>
static class HeroineBadges
{
    public static IEnumerable<RedDotCondition> All =>
    [
        new("Heroines/List/New", static () => Forced(Open("Heroines/New") && HasNewcomer()), OnCharacterChanged, OnCollectionChanged, OnDiamondChanged),
        .. Each(0, SupportPlaces.Count - 1, static place => new($"Heroines/List/Supporter/{place}",
            () => Lit(Saved.subCharacterEquipArr[place].Own == -1 && Open("Heroines/Supporters") && SupportPlaces.IsOpen(place)), OnCharacterChanged)),
    ];

    /// <summary>Somebody whose first reward has not been taken.</summary>
    static bool HasNewcomer()
    {
        for (int i = 0; i < DB_PlayerGameData.characterAllCount; i++)
            if (CharacterInfo.IsOwned(i) && Saved.characterFirstRwdArr[i].Value == 0) return true;
        return false;
    }
}
