using System.Diagnostics;
using Tarnwick.Game;
using Tarnwick.Game.Battle.Skills;
using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.Units;
using Tarnwick.Game.Core;
using Tarnwick.Game.Stats;

namespace Tarnwick.Bench;

/// <summary>A normal stage that is fought again and again with nobody looking.</summary>
sealed class IdleBattle : IDisposable
{
    readonly TarnwickGame _game = new(new GameOptions());

    /// <param name="grow">Makes the player who fights.</param>
    public IdleBattle(int stage, Action<DB_PlayerGameData> grow)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        player.currentStageIndex.Value = player.stageClearIndex.Value = stage;
        grow(player);
        PlayerStatManager.instance.InitStat();
        _game.Load(new GameScene());
        SkillManager.instance!.InitSkillAll(true);
        BeginStage();
    }

    /// <summary>Game seconds that pass in one second on the wall.</summary>
    public double Speed(double forSeconds)
    {
        for (int i = 0; i < 100; i++) Run(5);
        var watch = Stopwatch.StartNew();
        double passed = 0;
        while (watch.Elapsed.TotalSeconds < forSeconds) passed += Run(5);
        return passed / watch.Elapsed.TotalSeconds;
    }

    public void Dispose() => _game.Dispose();

    double Run(int seconds)
    {
        for (int i = 0; i < seconds * 60; i++) _game.Scene.Step();
        if (EnemySpawnManager.instance!.waveIndex > EnemySpawnManager.instance.waveCount) BeginStage();
        return seconds;
    }

    static void BeginStage()
    {
        int stage = DB_PlayerGameData.Ins.currentStageIndex.Value;
        EnemySpawnManager.instance!.InitStage(stage, StageManager.instance.GetWorldData(stage));
        Player.instance!.x = -6.5f;
        Player.instance.SetTargetX(3.5f);
    }
}
