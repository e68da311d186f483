namespace Tarnwick.Game.Battle;

/// <summary>A whole main scene without anything that shows it. The player has chosen her first heroine.</summary>
public abstract class StageTest : IDisposable
{
    protected StageTest(bool isNewcomer = false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        BattleRandom.Ins.Seed(3);
        if (!isNewcomer) (Data.fSelCha.Value, Data.equippedCharacter.Value, Data.questGuideNumber.Value) = (1, 1, 60);
    }

    protected static DB_PlayerGameData Data => DB_PlayerGameData.Ins;
    protected static GameManager Hub => GameManager.instance;
    protected static EnemySpawnManager Enemies => EnemySpawnManager.instance!;
    protected static Player Heroine => Player.instance!;
    protected static GameEndManager Ending => GameEndManager.instance!;
    protected static BossTimeManager Countdown => BossTimeManager.instance!;

    protected HeadlessGame Game { get; } = new();

    protected void Open()
    {
        Game.Game.Load(new GameScene());
        Game.Run(.6);
    }

    protected static void Enter(DungeonType mode, int stage = 0)
    {
        Enemies.SetDungeonType(mode);
        StageInitializer.InitStage(stage, true);
    }

    /// <summary>Nobody dies and nobody hurts, so that only time decides.</summary>
    protected static void Toughen()
    {
        foreach (var enemy in Enemies.currentWave) enemy.hp = enemy.maxHp = decimal.MaxValue / 4;
    }

    protected void Run(double seconds) => Game.Run(seconds);

    public void Dispose() => Game.Dispose();
}
