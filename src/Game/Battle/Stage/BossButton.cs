namespace Tarnwick.Game.Battle;

/// <summary>Challenges the boss of the present stage.</summary>
public static class BossButton
{
    /// <summary>Newcomers needn't wait for a stage change to end.</summary>
    const int LastPatientStage = 3;

    public static void ChallengeBoss()
    {
        var hub = GameManager.instance;
        int stage = DB_PlayerGameData.Ins.currentStageIndex.Value;
        if (hub.isStageChange && stage > LastPatientStage)
        {
            UI_Controller.Ins.ShowToastForScene("New/Menu_StageSelect_Error");
            return;
        }
        hub.ResetNum();
        if (stage >= ZtGameSetting.Ins.i_stage_max)
        {
            UI_Controller.Ins.ShowToastForScene("New/Max_Stage_Block");
            return;
        }
        GuideHand.Ins.GoFromBoss();
        EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL_BOSS);
        StageInitializer.InitStage(stage, true);
        SoundManager.instance.Play("Sounds/SFX/BattleStart");
    }
}
