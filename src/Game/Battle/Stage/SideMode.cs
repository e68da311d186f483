using Tarnwick.Game.App;
using Tarnwick.Game.Battle.Units;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Battle.Stage;

/// <summary>What changes the player's line-up ends a boss fight or a dungeon, so she is asked first.</summary>
static class SideMode
{
    static DungeonType Mode => EnemySpawnManager.instance?.dungeonType ?? DungeonType.NORMAL;

    public static bool IsRunning => Mode != DungeonType.NORMAL;

    public static void Change(Action change)
    {
        if (!IsRunning)
        {
            change();
            return;
        }
        string question = Mode == DungeonType.NORMAL_BOSS ? "New/Party_Preset_Msg_Boss" : "New/Party_Preset_Msg_Con";
        UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("New/Popup_Guidance"), TD.Text(question), () => LeaveFor(change));
    }

    /// <summary>The player has her own party back before the change; the stage begins anew after it.</summary>
    public static void LeaveFor(Action change)
    {
        EnemySpawnManager.instance?.SetDungeonType(DungeonType.NORMAL);
        change();
        if (EnemySpawnManager.instance is null) return;
        StageInitializer.InitStage(DB_PlayerGameData.Ins.currentStageIndex.Value, true);
        GameManager.instance?.autoBossBattleToggle = false;
    }
}
