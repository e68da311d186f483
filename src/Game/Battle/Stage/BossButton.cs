namespace Tarnwick.Game.Battle;

/// <summary>Challenges the boss of the present stage.</summary>
public static class BossButton
{
    /// <summary>Newcomers needn't wait for a stage change to end.</summary>
    const int LastPatientStage = 3;

    public static void ChallengeBoss()
    {
        int stage = DB_PlayerGameData.Ins.currentStageIndex.Value;
        if (stage >= ZtGameSetting.Ins.i_stage_max) UI_Controller.Ins.ShowToastForScene("New/Max_Stage_Block");
        else if (GameManager.instance.isStageChange && stage > LastPatientStage)
        {
            GameEndManager.instance!.CallsBoss = true;
            UI_Controller.Ins.ShowToastForScene("New/Menu_StageSelect_Error");
        }
        else Enter();
    }

    /// <summary>He has kept her waiting, and told her so: that mustn't stand over his time.</summary>
    internal static void EnterCalled()
    {
        UI_Controller.Ins.EndToast();
        Enter();
    }

    static void Enter()
    {
        GameManager.instance.ResetNum();
        GuideHand.Ins.GoFromBoss();
        EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL_BOSS);
        StageInitializer.InitStage(DB_PlayerGameData.Ins.currentStageIndex.Value, true);
        SoundManager.instance.Play("Sounds/SFX/BattleStart");
    }
}
