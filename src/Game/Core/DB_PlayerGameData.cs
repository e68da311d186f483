namespace Tarnwick.Game.Core;

/// <summary>
/// Everything that is saved for the signed-in player. Values load on their first read, so none is read before
/// sign-in has settled whose they are; <see cref="InitData"/> makes the first reads.
/// </summary>
public sealed partial class DB_PlayerGameData
{
    public const int characterAllCount = 116;
    public const int collectionCount = 85;

    const int NoPresetYet = -1;

    public DB_PlayerGameData() => subCharacterEquipArr =
        [equippedSubCharacterOne, equippedSubCharacterTwo, equippedSubCharacterThree, equippedSubCharacterFour];

    public static DB_PlayerGameData Ins => RunningGame.Current.Get<DB_PlayerGameData>();

    /// <summary>Called once after sign-in, when a cloud save has been taken in.</summary>
    public void InitData()
    {
        MendChoices();
        if (currentCharacterPreset.Value == NoPresetYet) KeepPartyAsFirstPreset();
        if (CurrentPreset() is null) currentCharacterPreset.Value = 0;
        if (CurrentPreset() is { } party) equippedCharacter.Value = party[0].Value;
        UpdateAbilityEffect();
    }

    /// <summary>Adds up the abilities of the current preset.</summary>
    public void UpdateAbilityEffect()
    {
        Span<float> totals = stackalloc float[abilityEffects.Length];
        foreach (var slot in presetAbilityList[abilityPresetIndex.Value])
        {
            var (kind, grade) = (slot.Kind.Value, slot.Grade.Value);
            if ((uint)kind < (uint)totals.Length && (uint)grade < (uint)EnvVar.abilityEffects[kind].Length) totals[kind] += EnvVar.abilityEffects[kind][grade];
        }
        for (int kind = 0; kind < totals.Length; kind++) abilityEffects[kind].Value = totals[kind];
    }

    void KeepPartyAsFirstPreset()
    {
        characterPresetOne[0].Value = equippedCharacter.Value;
        for (int i = 0; i < subCharacterEquipArr.Length; i++) characterPresetOne[i + 1].Value = subCharacterEquipArr[i].Value;
        currentCharacterPreset.Value = 0;
    }

    internal DB_PrefInt[]? CurrentPreset() => currentCharacterPreset.Value switch
    {
        0 => characterPresetOne,
        1 => characterPresetTwo,
        2 => characterPresetThree,
        _ => null,
    };
}
