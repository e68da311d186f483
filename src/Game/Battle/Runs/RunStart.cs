using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>How the run of every side mode begins. What it costs is taken at its end.</summary>
public static class RunStart
{
    /// <summary>False while the stage changes, if the server wants it so; the player is told.</summary>
    public static bool IsFree()
    {
        if (ZtGameSetting.Ins.i_stage_dungeon_can == 1 || !GameManager.instance.isStageChange) return true;
        UI_Controller.Ins.ShowToastForScene("New/Menu_StageSelect_Error");
        return false;
    }

    /// <summary>Closes all windows and starts it in place of the fight under way.</summary>
    /// <param name="stage">Its floor or point; the present stage for modes without any.</param>
    public static void Enter(DungeonType mode, int? stage = null)
    {
        PopupManager.instance.HidePopupAll();
        EnemySpawnManager.instance!.SetDungeonType(mode);
        StageInitializer.InitStage(stage ?? DB_PlayerGameData.Ins.currentStageIndex.Value, true);
        SoundManager.instance.Play("Sounds/SFX/BattleStart");
        GlobalEventModule.EmitEvent(DataChanged.OnDungeonChanged);
    }
}
