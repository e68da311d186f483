using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>A battlefield with the heroine and nobody else. Draws are repeatable.</summary>
public abstract class FightTest : IDisposable
{
    readonly HeadlessGame _game = new();

    protected FightTest()
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        BattleRandom.Ins.Seed(1);
        PlayerStatManager.instance.InitStat();
        Stats = new();
        _game.Scene.Root.Add(new HubPulse());
        Enemies = _game.Scene.Root.Add(new EnemySpawnManager());
        Heroine = _game.Scene.Root.Add(new Player());
        Stats[Stat.attackRange] = 1;
        Stats[Stat.continuousAttack] = 1;
        Stats[Stat.criticalPercent] = 0;
    }

    protected static DB_PlayerGameData Data => DB_PlayerGameData.Ins;
    protected static ZtGameSetting Settings => ZtGameSetting.Ins;
    protected static PlayerStatData Sheet => PlayerStatManager.statData;

    protected KeptStats Stats { get; }
    protected Scene Scene => _game.Scene;
    protected static GameManager Hub => GameManager.instance;
    protected EnemySpawnManager Enemies { get; }
    protected Player Heroine { get; }

    /// <summary>Waves of exactly so many enemies.</summary>
    protected void Fight(DungeonType mode, int enemies = 3, int stage = 0)
    {
        Enemies.SetDungeonType(mode);
        Enemies.InitStage(stage, new("field", enemies, enemies));
    }

    /// <summary>Puts her before the wave, ready to fire.</summary>
    protected void Face()
    {
        Heroine.isMoving = false;
        Heroine.StartAttack();
    }

    protected void Run(double seconds) => _game.Run(seconds);

    protected void RunUntil(Func<bool> hasCome) => _game.RunUntil(hasCome);

    public void Dispose() => _game.Dispose();
}
