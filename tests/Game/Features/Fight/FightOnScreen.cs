using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>A normal stage under way, with or without somebody who looks.</summary>
sealed class FightOnScreen : IDisposable
{
    readonly HeadlessGame _game = new();

    public FightOnScreen(bool isSeen = true)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        DB_PlayerGameData.Ins.playerLevel.Value = 50;
        BattleRandom.Ins.Seed(7);
        View = isSeen ? new BattleView() : null;
        _game.Game.Load(new Node { Fills = true, Content = [new GameScene(), View] });
        _game.Step();
    }

    public BattleView? View { get; }
    public EnemySpawnManager Enemies => EnemySpawnManager.instance!;
    public double Now => _game.Scene.Clock.Time;

    public void Run(double seconds) => _game.Run(seconds);

    /// <summary>Makes the wave stand for as long as the test needs it.</summary>
    public void Toughen()
    {
        foreach (var enemy in Enemies.currentWave) enemy.hp = enemy.maxHp = decimal.MaxValue / 4;
    }

    public T Find<T>() where T : Node => _game.Find<T>();

    public void Draw() => _game.Picture(1280, 720).Dispose();

    public void Dispose() => _game.Dispose();
}
