namespace Tarnwick.Game.Battle;

/// <summary>The boss of a stage, alone. Whoever beats it opens the next stage.</summary>
sealed class BossFight(CsvRow row) : BattleMode(row)
{
    const int LastHelpedStage = 99, FirstBoss = 1, LastQuestWithMoreHelp = 5;
    const decimal Toughness = 3.3m;

    internal override EnemyStrength Strength
    {
        get
        {
            double stage = Saved.currentStageIndex.Value;
            return EnemyStrength.Weakened(Saturating.Product(Enemy.SetEnemyHp(stage), Toughness), Enemy.SetArmor(stage), Enemy.SetEvasion(stage));
        }
    }

    /// <summary>Automatic challenges go on with the next boss.</summary>
    internal override DungeonType Next =>
        GameManager.instance.autoBossBattleToggle && Saved.currentStageIndex.Value < ZtGameSetting.Ins.i_stage_max ? Type : DungeonType.NORMAL;

    public override FightLine LineOf(EnemySpawnManager fight) => new(FightMeasure.Boss, fight.currentWave is [var boss, ..] ? boss.HpShare : 0);

    internal override void HelpBeginner(Player heroine)
    {
        if (ZtGameSetting.Ins.i_chapter1_move_buff != 1 || Saved.currentStageIndex.Value > LastHelpedStage) return;
        Encourage();
        heroine.OnBuffNormalBoss();
        bool isFirst = Saved.currentStageIndex.Value == FirstBoss && Saved.questGuideNumber.Value <= LastQuestWithMoreHelp;
        if (isFirst && QuestManager.instance.Asks(EQuestType.StageReached)) heroine.OnBuffSPNormalBoss();
    }

    internal override void Complete(EnemySpawnManager fight) => BossVictory.Take(fight.stageIndex);

    internal override string MusicOf(BGMPlayer player) => player.ClipOfWorld;
}
