namespace Tarnwick.Game.Battle;

/// <summary>Leaves a boss or a side mode for the normal stage. A run that is left so pays nothing.</summary>
public static class ExitButton
{
    public static void ExitStage()
    {
        if (EnemySpawnManager.instance is not { } enemies) return;
        var hub = GameManager.instance;
        if (hub.isStageChange)
        {
            UI_Controller.Ins.ShowToastForScene("New/Menu_StageSelect_Error");
            return;
        }
        GuideHand.Ins.Come();
        var left = enemies.Mode;
        enemies.SetDungeonType(DungeonType.NORMAL);
        StageInitializer.InitStage(DB_PlayerGameData.Ins.currentStageIndex.Value, true);
        SoundManager.instance.Play("Sounds/SFX/BattleStart");
        if (left.WayBack is { } window) PopupManager.instance.Popup(window);
    }
}
