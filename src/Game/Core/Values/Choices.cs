/*
 * Checks saved numbers that pick an entry from a table, a roster or a list of presets, and puts
 * back the starting value of one that is out of range. MendChoices walks the pairs from Choices,
 * each an exclusive upper limit with the values it governs. The limits come from row counts, array
 * lengths and progress, so the saved values must be loaded before it runs.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>
/// Saved numbers that each name one of several things: a heroine, a weapon, a preset. One that names nothing would end
/// every start, so it counts as empty or as the first.
/// </summary>
public sealed partial class DB_PlayerGameData
{
    static readonly int Weapons = Rows("weapons"), Rings = Rows("rings"), ClassGear = Rows("class-equipment"), Skills = Rows("skills");
    static readonly int AbilityKinds = Rows("ability-effects"), ForgeGrades = Rows("forge-grades"), SubStats = Rows("forge-sub-stats");
    /// <summary>
    /// Sets are limited by their highest number, not by rows: if the highest is 11, then 0 to 11
    /// pass.
    /// </summary>
    static readonly int ForgeSets = GameTable.Open("forge-sets.csv").Rows.Max(static row => row.Int("set")) + 1;

    /// <summary>
    /// Built anew on each read, so the stage limit follows stageClearIndex: with 7 there,
    /// currentStageIndex may be 0 to 7.
    /// </summary>
    IEnumerable<(int Count, IEnumerable<DB_PrefInt> Values)> Choices =>
    [
        (characterAllCount, [equippedCharacter, equippedCharacterProfile, .. subCharacterEquipArr, .. characterPresetOne, .. characterPresetTwo, .. characterPresetThree]),
        (characterAllCount, [.. forestFormingArr, .. eastFormingArr, .. southFormingArr, .. mercenaryFormingArr, .. empireFormingArr, .. otherWorldFormingArr, .. worldRaidFormingArr]),
        (stageClearIndex.Value + 1, [currentStageIndex]),
        // after the guide's quests others repeat for ever
        (int.MaxValue, [questGuideNumber]),
        (Weapons, [equippedWeapon]),
        (Rings, [equippedRing]),
        (ClassGear, [.. equipClassWeapon, .. equipClassAccessory]),
        (Skills, [.. skillInventory.SelectMany(static preset => preset), .. fateSkill]),
        (skillInventory.Length, [skillPresetIndex]),
        (presetAbilityList.Length, [abilityPresetIndex]),
        (AbilityKinds, AbilityPlaces.Select(static place => place.Kind)),
        (EnvVar.abilityEffects[0].Length, AbilityPlaces.Select(static place => place.Grade)),
        (presetForgeList.Length, [nowForgePresetNum]),
        (ForgeGrades, ForgedItems.Select(static item => item.Rare)),
        (presetForgeList[0].Length, ForgedItems.Select(static item => item.Part)),
        (ForgeSets, ForgedItems.Select(static item => item.Set)),
        (SubStats, ForgedItems.SelectMany(static item => new[] { item.Sub1Stat, item.Sub2Stat, item.Sub3Stat })),
    ];

    IEnumerable<AbilitySlot> AbilityPlaces => presetAbilityList.SelectMany(static preset => preset);

    IEnumerable<ForgeRecord> ForgedItems => presetForgeList.SelectMany(static preset => preset).Concat(createForgeList);

    void MendChoices()
    {
        // The lower limit is the smaller of the starting value and 0. A slot that starts at -1 may
        // stay -1, while a party leader that starts at 1 may be 0 but not -1.
        foreach (var (count, values) in Choices)
            foreach (var value in values)
                if (value.Value >= count || value.Value < Math.Min(value.Initial, 0)) value.Value = value.Initial;
    }

    static int Rows(string table) => GameTable.Open($"{table}.csv").Rows.Count;
}
