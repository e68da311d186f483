using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Settings;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// The start of play, once everything in the scene has woken.
public sealed partial class GameManager
{
    const int NobodyChosen = -1, LastLevelOfNewcomer = 2, QuestOfPets = 25;

    /// <summary>She has not chosen her first heroine yet. Who has fought without the choice being noted has made it.</summary>
    bool IsNewcomer => _player.fSelCha.Value == NobodyChosen && _player.playerExp.Value == 0 && _player.playerLevel.Value <= LastLevelOfNewcomer;

    internal void StartPlay()
    {
        AlramOptionPopup.FirstSetting();
        NoteFirstDay();
        if (IsNewcomer) SelectCharacter.instance.Begin();
        else
        {
            EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL);
            CharacterEquipManager.instance.PresetInit();
            StageInitializer.InitStage(_player.currentStageIndex.Value, true);
        }
        StartBGM();
        SetHotTime(ZtGameSetting.Ins.IsHotTime);
        SetSevenPurchaset();
        CouponOnOffIos();
        ClassEquipSet();
        LevelUp(null);
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnRouletteChanged);
        GlobalEventModule.AddEvent(DataChanged.OnExpChanged, LevelUp);
        if (CheckUR5Awaken()) CheckFateContents();
        if (_player.questGuideNumber.Value >= QuestOfPets) CheckPetContents();
    }

    /// <summary>Levels rise by themselves, as many at once as the experience brings.</summary>
    void LevelUp(object? _)
    {
        if (!PlayerLevel.Rise()) return;
        LevelEffects++;
        BattleShow.Ins.Sounds.Add(new("Sounds/SFX/Fishing_reward", Rewinds: true));
    }
}
