using Tarnwick.Game.Battle;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>Seven abilities that count together. The player keeps four sets and uses one; each has luck of its own.</summary>
public sealed class AbilitySet
{
    public const int Golden = 4, Best = 5;

    const int PlacesOfSet = 7, FirstPrice = 10, RollsOfSevenDays = 30, Last = 3, SlateLevel = 300;

    static readonly AbilitySet[] Sets = [.. Enumerable.Range(0, Last + 1).Select(static number => new AbilitySet(number))];

    readonly int _number;

    AbilitySet(int number)
    {
        _number = number;
        Places = [.. Enumerable.Range(0, PlacesOfSet).Select(place => new AbilityPlace(number, place))];
    }

    public static IReadOnlyList<AbilitySet> All => Sets;

    public static AbilitySet Current => Sets[Player.abilityPresetIndex.Value];

    public static bool HaveBegun => QuestGate.IsOpen("Heroines/Abilities");

    public IReadOnlyList<AbilityPlace> Places { get; }

    /// <summary>Only the last set waits for something: a grown slate that can be swept.</summary>
    public bool IsOpen => _number < Last || Player.slateChapterSweep.Value == 1 && Player.slateGrowthLev.Value >= SlateLevel;

    /// <summary>Each kept place doubles it.</summary>
    public int Price => FirstPrice << Places.Count(static place => place.IsKept);

    public bool CanRoll => GoodsKind.Of(GoodsType.Dice).Amount >= Price && Places.Any(static place => place.Rolls);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    (DB_PrefInt Seed, DB_PrefInt Draws) Luck => _number switch
    {
        0 => (Player.abilitySeedValue, Player.abilitySeedCount),
        1 => (Player.abilitySeedValue2, Player.abilitySeedCount2),
        2 => (Player.abilitySeedValue3, Player.abilitySeedCount3),
        _ => (Player.abilitySeedValue4, Player.abilitySeedCount4),
    };

    /// <summary>What the next roll would take away, from this grade on.</summary>
    public IEnumerable<AbilityPlace> AtRisk(int grade) => Places.Where(place => place.Rolls && place.Grade >= grade);

    /// <summary>New abilities for every open place that isn't kept. A challenge under way ends.</summary>
    public bool Roll()
    {
        if (!CanRoll) return false;
        NormalStage.Return();
        GrowthShop.Ins.Buy(GoodsType.Dice, Price, RollPlaces, CloudSaveReason.AbilitiesRolled);
        if (Player.sevenAbilityCnt.Value >= RollsOfSevenDays) return true;
        Player.sevenAbilityCnt.Value++;
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        return true;
    }

    /// <summary>Uses this set from now on.</summary>
    public void Use()
    {
        if (!IsOpen || this == Current) return;
        NormalStage.Return();
        GrowthShop.Ins.Grow(() =>
        {
            Player.abilityPresetIndex.Value = _number;
            Player.UpdateAbilityEffect();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnAbilityPresetChanged);
    }

    void RollPlaces()
    {
        var (seed, draws) = Luck;
        foreach (var place in Places)
            if (place.Rolls) place.Roll(seed, draws);
        Player.UpdateAbilityEffect();
        QuestManager.instance.Count(EQuestType.AbilityReroll);
    }
}
