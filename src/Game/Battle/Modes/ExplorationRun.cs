namespace Tarnwick.Game.Battle;

/// <summary>A stage of the exploration: a great crowd, then its boss.</summary>
sealed partial class ExplorationRun(CsvRow row) : BattleMode(row)
{
    const int FullCrowd = 100, StagesWithWayBack = 2;
    const float Gap = 40, Way = 43, SecondsUntilWindow = 1;

    public override string Name => Explorer.NameOf(Explorer.Target);

    public override bool CountsEnemies => true;

    internal override bool GoesOnByItself => false;

    internal override EnemyStrength Strength => EnemyStrength.Weakened(Enemy.SetExploreMaxHp());

    static int World => Explorer.WorldOf(Explorer.Target);

    internal override int BackgroundOf(int stage) => World;

    internal override void Begin(EnemySpawnManager fight, int stage) => fight.InitStage(stage, StageManager.instance.worldDataList[World]);

    internal override void HelpBeginner(Player heroine)
    {
        if (Explorer.Won > LastHelpedStage) return;
        Encourage();
        heroine.OnBuffExplore();
    }

    /// <summary>The first place is less crowded.</summary>
    internal override int CountOfWave(int stage, int wave, StageDataScriptableObject who) => Explorer.Target != 0 ? FullCrowd : (Explorer.Won % Explorer.StagesOfPlace) switch
    {
        < 2 => 34,
        < 6 and var won => won * 10 + 20,
        _ => FullCrowd,
    };

    internal override float Ahead(float gap) => Gap;

    internal override float WayToWave(float gap, bool isBoss) => Way;

    internal override void Drop(Enemy enemy) => enemy.Pop(GoodsType.Diamond, 1);

    internal override void Complete(EnemySpawnManager fight)
    {
        fight.WonBox = Win();
        ExploreReward.instance.Show(fight.WonBox);
    }

    internal override IEnumerator<Wait> EndByTime()
    {
        base.EndByTime();
        return LeadBack();
    }

    /// <summary>Who has lost a stage finds herself before it again.</summary>
    static IEnumerator<Wait> LeadBack()
    {
        yield return Wait.RealSeconds(SecondsUntilWindow);
        if (Explorer.Won < StagesWithWayBack) yield break;
        PopupManager.instance.PopupByItself(GameScenePopupIndex.ExplorePopup);
        PopupManager.instance.PopupByItself(GameScenePopupIndex.ExploreDetailPopup);
        PopupManager.instance.PopupByItself(GameScenePopupIndex.ExploreEnterPopup);
    }
}
