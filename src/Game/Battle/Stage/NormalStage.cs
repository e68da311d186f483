namespace Tarnwick.Game.Battle;

/// <summary>The campaign's present stage, where the player is whenever no challenge is under way.</summary>
public static class NormalStage
{
    /// <summary>No challenge is under way that a change would end.</summary>
    public static bool IsPlayed => Mode == DungeonType.NORMAL;

    static DungeonType Mode => EnemySpawnManager.instance?.dungeonType ?? DungeonType.NORMAL;

    /// <summary>Makes a change for which the player must be back; she is asked first if that ends a challenge.</summary>
    public static void ReturnFor(Action change, string aboutBoss = "New/Party_Preset_Msg_Boss", string aboutRun = "New/Party_Preset_Msg_Con") => AskFirst(() =>
    {
        Return();
        change();
    }, aboutBoss, aboutRun);

    /// <summary>The same for a change that returns by itself, once it is really made.</summary>
    public static void AskFirst(Action change, string aboutBoss, string aboutRun)
    {
        if (IsPlayed) change();
        else Ask(aboutBoss, aboutRun, change);
    }

    /// <summary>Makes a change with which even a normal stage begins anew; she is asked first if that ends a challenge.</summary>
    public static void RestartFor(Action change)
    {
        if (IsPlayed) RestartAfter(change);
        else Ask("New/Popup_Guidance_Info_Boss", "New/Popup_Guidance_Info_Content", () => RestartAfter(change));
    }

    /// <summary>The same for those who have asked already.</summary>
    public static void RestartAfter(Action change)
    {
        change();
        Restart();
    }

    /// <summary>Asks before a change with which the stage begins anew, and a challenge ends.</summary>
    public static void AskToRestart(string question, Action yes)
    {
        if (IsPlayed) UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("New/Popup_Guidance"), TD.Text(question), yes);
        else UI_PopUp.AskBeforeLoss(TD.Text("New/Popup_Guidance"), TD.Text(question), yes);
    }

    /// <summary>Ends a challenge because the player has changed what she fights with. On a normal stage nothing happens.</summary>
    public static void Return()
    {
        if (!IsPlayed) Restart();
    }

    static void Ask(string aboutBoss, string aboutRun, Action yes) =>
        UI_PopUp.AskBeforeLoss(TD.Text("New/Popup_Guidance"), TD.Text(Mode == DungeonType.NORMAL_BOSS ? aboutBoss : aboutRun), yes);

    static void Restart()
    {
        if (EnemySpawnManager.instance is not { } enemies) return;
        enemies.SetDungeonType(DungeonType.NORMAL);
        StageInitializer.InitStage(DB_PlayerGameData.Ins.currentStageIndex.Value, initBackground: true);
        GameManager.instance.autoBossBattleToggle = false;
    }
}
