namespace Tarnwick.Game.Battle;

/// <summary>The campaign's present stage, where the player is whenever no challenge is under way.</summary>
public static class NormalStage
{
    /// <summary>No challenge is under way that a change would end.</summary>
    public static bool IsPlayed => Mode == DungeonType.NORMAL;

    static DungeonType Mode => EnemySpawnManager.instance?.dungeonType ?? DungeonType.NORMAL;

    /// <summary>Makes a change for which the player must be back; she is asked first if that ends a challenge.</summary>
    public static void ReturnFor(Action change)
    {
        if (IsPlayed)
        {
            change();
            return;
        }
        string question = Mode == DungeonType.NORMAL_BOSS ? "New/Party_Preset_Msg_Boss" : "New/Party_Preset_Msg_Con";
        UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("New/Popup_Guidance"), TD.Text(question), () =>
        {
            Return();
            change();
        });
    }

    /// <summary>Ends a challenge because the player has changed what she fights with. On a normal stage nothing happens.</summary>
    public static void Return()
    {
        if (EnemySpawnManager.instance is not { dungeonType: not DungeonType.NORMAL } enemies) return;
        enemies.SetDungeonType(DungeonType.NORMAL);
        StageInitializer.InitStage(DB_PlayerGameData.Ins.currentStageIndex.Value, initBackground: true);
        GameManager.instance.autoBossBattleToggle = false;
    }
}
