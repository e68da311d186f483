namespace Tarnwick.Game.Battle;

/// <summary>A great boss at the end of a long road. <see cref="RaidFight"/> knows how it goes.</summary>
sealed class WorldRaid(CsvRow row) : BattleMode(row)
{
    const float Size = 8, Speed = 15;

    internal override bool IsEndless => true;

    internal override bool EndsInCrowd => true;

    internal override GameScenePopupIndex? WayBack => GameScenePopupIndex.WorldRaidTabView;

    internal override EnemyStrength Strength => new(999999999999999999999999m);

    internal override float WalkSpeed => Speed;

    internal override int BackgroundOf(int stage) => stage;

    internal override void Begin(EnemySpawnManager fight, int stage) => fight.InitStage(RaidBoss.OfStage(stage).Bodies, StageData!);

    internal override bool IsElite(bool isLastWave) => true;

    internal override float PlaceOf(int enemy, bool isLastWave) => EnemySpawnManager.PlaceInCrowd(enemy);

    /// <summary>The boss by its number; those after the first are only there to be hit.</summary>
    internal override EnemyLook Dress(EnemyLook look, bool isOpaque) =>
        new(look.Area, isOpaque ? 0 : CurrentFight.Ins.currentRaidType, Size, HasBar: false);

    internal override void Advance(float seconds) => RaidFight.Ins.Advance(seconds);

    internal override IEnumerator<Wait>? EndByTime()
    {
        RaidResult.Ins.Take();
        EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL);
        GameEndManager.instance?.ReInitStage();
        return null;
    }

    internal override string MusicOf(BGMPlayer player) => player.raidClipPath;
}
