using Tarnwick.Game.Battle;
using Fighter = Tarnwick.Game.Battle.Player;

namespace Tarnwick.Game.Features.Characters;

// Three parties to change between. The present one follows every change of its members.
public sealed partial class CharacterEquipManager
{
    /// <summary>Brings back the party of the last game.</summary>
    public void PresetInit()
    {
        MendOwned();
        currentIndex = Player.equippedCharacter.Value;
        TakePreset();
    }

    public void ChangePreset(int preset)
    {
        if (NormalStage.IsPlayed) NormalStage.AskToRestart("New/Party_Preset_Msg", () => ChangePresetDoing(preset));
        else Change(() => ChangePresetDoing(preset));
    }

    /// <summary>The stage begins anew with the other party, also when no side mode ends with it.</summary>
    void ChangePresetDoing(int preset)
    {
        NormalStage.Return();
        Player.currentCharacterPreset.Value = preset;
        TakePreset();
        if (Fighter.instance != null) StageInitializer.InitStage(Player.currentStageIndex.Value, true);
        QuestManager.instance.Count(EQuestType.ChangeForming);
    }

    /// <summary>Whoever has a level was met, whatever an old save says.</summary>
    static void MendOwned()
    {
        for (int character = 0; character < DB_PlayerGameData.characterAllCount; character++)
            if (Player.characterLevelArr[character].Value > 0 && !CharacterInfo.IsOwned(character)) Player.characterUnlockArr[character].Value = 1;
    }

    void TakePreset()
    {
        if (Player.CurrentPreset() is not { } party) return;
        DB_Pref.SaveTogether(() =>
        {
            Player.equippedCharacter.Value = party[0].Value;
            for (int slot = 0; slot < SupportPlaces.Count; slot++) Player.subCharacterEquipArr[slot].Value = party[slot + 1].Value;
            KeepRanks();
        });
        ForgetSupporters();
        TellLeader();
    }
}
